import { withQuery } from '../../../core/api';
import { dropRefused, type KeptWrite, useKeptWrites } from '../../../core/device/known-attendance';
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

function RefusedWrite({ write: { body, refusal }, data, user, open }: Props & { write: KeptWrite }) {
  const occurrence = visibleOccurrences(data, user).find((one) => one.id === body.occurrence_id);
  const roster = occurrenceRoster(data, occurrence);
  const lost = body.items.filter((mark) => !canWrite(user, 'schedule') || !isForList(mark, roster));
  const { participants } = dataIndex(data);
  const marks = lost.map(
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
      {lost.length < body.items.length && body.occurrence_id !== open && (
        <LinkButton href={withQuery('/panel/obecnosci', { occurrence: body.occurrence_id })}>
          {translate('Otwórz listę obecności')}
        </LinkButton>
      )}
      {/* No list can show these marks any more, so they stand here, to be passed on. */}
      {lost.length > 0 && (
        <>
          {marks.join(', ')}.{' '}
          <LinkButton onClick={() => void dropRefused(lost)}>{translate('Odrzuć zmiany')}</LinkButton>
        </>
      )}
    </Notice>
  );
}
