import { withQuery } from '../../../core/api';
import { dropRefusedAttendance } from '../../../core/device';
import { type KeptWrite, useKeptWrites } from '../../../core/device/known-attendance';
import { type BootstrapData, dataIndex, visibleOccurrences } from '../../../core/records';
import { canWrite, type SessionUser } from '../../../core/session';
import { formatTerm, shortDay } from '../../../core/time';
import { LinkButton, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { isForList, occurrenceRoster } from './roster';
import { attendanceStatusLabel } from './statuses';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  /** The class whose list stands below. */
  open?: string;
}

/** Marks that the phone had kept and the server did not take, until they are saved anew or given up. */
export function RefusedWrites(props: Props) {
  const writes = useKeptWrites();
  return (
    <>
      {writes.map((write) => write.refusal !== undefined && <RefusedWrite key={write.id} write={write} {...props} />)}
    </>
  );
}

function RefusedWrite({ write: { id, body, refusal }, data, user, open }: Props & { write: KeptWrite }) {
  const occurrence = visibleOccurrences(data, user).find((one) => one.id === body.occurrence_id);
  const editable = canWrite(user, 'schedule') && isForList(body, occurrenceRoster(data, occurrence));
  const { participants } = dataIndex(data);
  const marks = body.items.map(
    ({ participant_id, status }) =>
      `${participants.get(participant_id)?.name ?? translate('Uczestnik')}: ${attendanceStatusLabel(status)}`,
  );
  return (
    <Notice tone="amber">
      {occurrence && (
        <b>
          {occurrence.name} · {formatTerm(occurrence.start, shortDay)}.{' '}
        </b>
      )}
      {translate('Obecność nie została zapisana. {0}', refusal ?? '')}{' '}
      {editable && body.occurrence_id !== open && (
        <LinkButton href={withQuery('/panel/obecnosci', { occurrence: body.occurrence_id })}>
          {translate('Otwórz listę obecności')}
        </LinkButton>
      )}
      {/* No list can show these marks any more, so they stand here, to be passed on. */}
      {!editable && (
        <>
          {marks.join(', ')}.{' '}
          <LinkButton onClick={() => void dropRefusedAttendance([id])}>{translate('Odrzuć zmiany')}</LinkButton>
        </>
      )}
    </Notice>
  );
}
