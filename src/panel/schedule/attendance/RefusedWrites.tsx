import { useState } from 'preact/hooks';
import { withQuery } from '../../../core/api';
import { markKey } from '../../../core/device/attendance-rules';
import { dropRefused, useKeptWrites } from '../../../core/device/known-attendance';
import { joinFacts } from '../../../core/facts';
import { namesOf } from '../../../core/labels';
import { type BootstrapData, visibleOccurrences } from '../../../core/records';
import { canWrite, type SessionUser } from '../../../core/session';
import { formatTerm, shortDay } from '../../../core/time';
import { AskFirst, LinkButton, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { attendanceListKey, dropUnsavedEdits, unsavedLists } from './memories';
import { isForList, occurrenceRoster } from './roster';
import { rowSource, strayRows } from './rows';
import { attendanceStatusLabel } from './statuses';
import { keptMarks } from './use-kept-marks';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  /** The class whose list stands below. */
  open?: string;
}

interface Unsaved {
  occurrence_id: string;
  items: { participant_id: string; name?: string; status?: string; note?: string }[];
  /** The server's words. Without them the people have left the group, or the class has gone, before anything was sent. */
  refusal?: string;
}

/**
 * Marks that the phone had kept and the server did not take, until they are saved anew or given up, and unsaved ones of
 * people who have left the group since, or of a class that somebody else leads now. Who is among both is told of once, with
 * the newer word.
 */
export function RefusedWrites(props: Props) {
  const { data, user, open } = props;
  const kept = useKeptWrites();
  const refused = kept.filter(({ refusal }) => refusal !== undefined);
  const lists = unsavedLists(user);
  const [, drawAnew] = useState({});

  const strays = lists.flatMap(([occurrence_id, edits, isTold]) => {
    const occurrence = visibleOccurrences(data, user).find(({ id }) => id === occurrence_id);
    // What has come back to a list is shown there, once somebody opens it.
    const isShown = !isTold || occurrence_id === open;
    const source = rowSource(data, occurrence, occurrenceRoster(data, isShown ? occurrence : undefined));
    const rows = data.occurrences && strayRows(source, edits, keptMarks(kept, occurrence_id));
    return rows?.map(({ p: { id, name }, ...row }) => ({ ...row, occurrence_id, participant_id: id, name })) ?? [];
  });
  const writes = refused.map(({ id, body, refusal }) => {
    const newer = new Map(strays.map((mark) => [markKey(mark), mark]));
    const items = body.items.map((mark) => newer.get(markKey({ ...body, ...mark })) ?? mark);
    return { id, occurrence_id: body.occurrence_id, items, refusal };
  });
  const told = new Set<object>(writes.flatMap(({ items }) => items));
  const left = lists.map(([id]) => {
    return { id, occurrence_id: id, items: strays.filter((mark) => mark.occurrence_id === id && !told.has(mark)) };
  });

  const giveUp = ({ occurrence_id, items }: Unsaved) => {
    const isGiven = (id: string) => items.some(({ participant_id }) => participant_id === id);
    const given = refused.flatMap(({ body }) => (body.occurrence_id === occurrence_id ? body.items : []));
    void dropRefused(given.filter(({ participant_id }) => isGiven(participant_id)));
    const edits = lists.flatMap(([id, edits]) => (id === occurrence_id ? [...edits] : []));
    dropUnsavedEdits(attendanceListKey(user, occurrence_id), new Map(edits.filter(([id]) => isGiven(id))));
    drawAnew({});
  };
  return (
    <>
      {[...writes, ...left].map(
        ({ id, ...write }) =>
          write.items.length > 0 && <UnsavedMarks key={id} {...write} {...props} onGiveUp={giveUp} />,
      )}
    </>
  );
}

function UnsavedMarks(props: Unsaved & Props & { onGiveUp: (given: Unsaved) => void }) {
  const { occurrence_id, items, refusal, data, user, open, onGiveUp } = props;
  const occurrence = visibleOccurrences(data, user).find(({ id }) => id === occurrence_id);
  const roster = occurrenceRoster(data, occurrence);
  const lost = items.filter((mark) => !canWrite(user, 'schedule') || !isForList(mark, roster));
  const known = namesOf(data.participants ?? []);
  const names = lost.map(({ participant_id, name }) => known.get(participant_id) ?? (name || translate('Uczestnik')));
  const marks = lost.flatMap(({ participant_id, status, note }, index) => [
    `${names[index]}: ${joinFacts(status && attendanceStatusLabel(status), note)}`,
    <br key={participant_id} />,
  ]);
  return (
    <Notice tone="amber">
      {occurrence && (
        <b>
          {occurrence.name} · {formatTerm(occurrence.start, shortDay)}.{' '}
        </b>
      )}
      {translate(
        'Obecność nie została zapisana. {0}',
        refusal ?? (occurrence && lost.length > 0 ? `${translate('Spoza aktualnego składu grupy')}:` : ''),
      )}{' '}
      {lost.length < items.length && occurrence_id !== open && (
        <LinkButton href={withQuery('/panel/obecnosci', { occurrence: occurrence_id })}>
          {translate('Otwórz listę obecności')}
        </LinkButton>
      )}
      {/* No list can show these marks any more, so they stand here, to be passed on. */}
      {lost.length > 0 && (
        <>
          {marks}
          <AskFirst subject={occurrence?.name} loses={marks}>
            <LinkButton
              aria-label={joinFacts(translate('Odrzuć zmiany'), ...names)}
              onClick={() => onGiveUp({ occurrence_id, items: lost })}
            >
              {translate('Odrzuć zmiany')}
            </LinkButton>
          </AskFirst>
        </>
      )}
    </Notice>
  );
}
