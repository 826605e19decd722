/*
 * Loads the children of one class and opens the handover dialog for the one pressed.
 * `useScreenRecords` holds the list and is asked to reload it every 30 seconds; the dialog can
 * also ask for a silent reload through `look`. Each reload flows back into the open dialog,
 * because its entry is looked up again in the newest list. After a recorded handover the dialog
 * closes first and the list is then refreshed with the confirmation.
 */
import { joinFacts } from '../../../../core/facts';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import { type BootstrapData, dataIndex } from '../../../../core/records';
import { formatDate, formatTime } from '../../../../core/time';
import { Button, LoadFailure, Notice, PanelEmptyState, Pill, Row, ScreenOutcome, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { loadRoster } from '../api';
import { Initial } from '../pieces';
import type { HandoverRoster, RosterEntry } from '../records';
import type { Refresh } from '../safety-action';
import { withDistinctNames } from '../words';
import { HandoverDialog } from './HandoverDialog';

interface Props {
  occurrenceId: string;
  data: BootstrapData;
  /** Nobody is handed over while the list is being loaded for somebody who has just come back. */
  locked: boolean;
  refresh: Refresh;
}

/** The children of one class, each collected or still waiting. */
export function Roster({ occurrenceId, data, locked, refresh }: Props) {
  const load = async () => {
    const roster = await loadRoster(occurrenceId);
    // Replaces just the items; the class, its window and `can_record` stay as loaded. `data` is
    // passed along for telling apart children with the same name.
    return { ...roster, items: withDistinctNames(roster.items, data) };
  };
  const records = useScreenRecords(load, { key: occurrenceId, every: 30_000, onDone: refresh });
  // Holds its own class: the next child's dialog may be open when the list's reload fails.
  const { dialog, open, close } = useOpened<{ entry: RosterEntry; occurrence: HandoverRoster['occurrence'] }>();
  const { data: roster, loading } = records;
  // Closing comes first, so the form for a child already handed over does not stand open during
  // the refresh. The confirmation travels with the refresh instead of being shown here.
  const complete = (confirmation: string) => {
    close();
    void records.refresh(confirmation);
  };

  // The list stays on screen during reloads and after a failed one; the skeleton appears just
  // while there is no list at all. The dialog finds its child by `participant_id` and keeps the
  // entry it was opened with if that child is no longer listed, so it does not vanish in the
  // middle of a handover.
  return (
    <>
      <ScreenOutcome error="" notice={records.notice} busy={!!records.busy} />
      {loading && !roster && (
        <div class="card">
          <Skeleton shape="rows" label={translate('Wczytywanie listy uczestników')} />
        </div>
      )}
      {roster && (
        <Children
          roster={roster}
          data={data}
          locked={locked}
          onOpen={(entry) => open({ entry, occurrence: roster.occurrence })}
        />
      )}
      {/* Below the list, and apart from what was pressed: a line that drops moves no other child under the finger. */}
      {records.loadFailure && (
        <section>
          <LoadFailure of={{ ...records, error: records.loadFailure }} />
        </section>
      )}
      {dialog && (
        <HandoverDialog
          occurrence={dialog.occurrence}
          entry={
            roster?.items.find(({ participant_id }) => participant_id === dialog.entry.participant_id) ?? dialog.entry
          }
          look={() => records.reload({ silent: true })}
          onDone={complete}
          onClose={close}
        />
      )}
    </>
  );
}

interface ChildrenProps {
  roster: HandoverRoster;
  data: BootstrapData;
  locked: boolean;
  /**
   * Gets the bare entry; `Roster` adds the class that was on screen at that moment.
   */
  onOpen: (entry: RosterEntry) => void;
}

function Children({ roster, data, locked, onOpen }: ChildrenProps) {
  // `window` is renamed so that it does not hide the browser's global of that name.
  const { occurrence, can_record, window: hours, items } = roster;
  return (
    <>
      {!can_record && (
        <Notice tone="amber" icon="Lock">
          {translate(
            'Odbiór można zarejestrować od {0} do {1} ({2}). Te zajęcia są poza oknem.',
            formatTime(hours.from),
            formatTime(hours.until),
            formatDate(hours.until),
          )}
        </Notice>
      )}
      {items.length === 0 ? (
        <PanelEmptyState
          icon="Users"
          title={translate('Brak uczestników')}
          text={translate('Na tych zajęciach nie ma aktywnych zapisów.')}
        />
      ) : (
        <ul class="card rows fs-people">
          {items.map((entry) => (
            <ChildRow
              key={entry.participant_id}
              entry={entry}
              absence={absenceText(data, occurrence.id, entry.participant_id)}
              disabled={!can_record || locked}
              onOpen={() => onOpen(entry)}
            />
          ))}
        </ul>
      )}
    </>
  );
}

/** Whether a child is not there to be collected. Over what its family has reported, its mark counts. */
function absenceText(data: BootstrapData, occurrenceId: string, childId: string): string {
  // Undefined when the class has no marks or this child has none; then the family's report
  // decides.
  const mark = dataIndex(data).attendance.get(occurrenceId)?.get(childId)?.status;
  // A report the family has withdrawn does not count. Without `absences` the result is undefined,
  // which works as not reported below.
  const isReported = data.absences?.some(
    (report) =>
      report.occurrence_id === occurrenceId && report.participant_id === childId && report.status !== 'withdrawn',
  );
  // With a mark, anything but `absent` or `excused` gives no pill, even if an absence was
  // reported. Without a mark, the report alone decides. Example: `absent` without a report gives
  // "Nieobecny", `absent` with one gives "Zgłoszona nieobecność", and no mark with no report gives
  // an empty string.
  if (mark ? mark !== 'absent' && mark !== 'excused' : !isReported) return '';
  return translate(isReported ? 'Zgłoszona nieobecność' : 'Nieobecny');
}

interface ChildRowProps {
  entry: RosterEntry;
  absence: string;
  /**
   * Set outside the time window or while the desk is loading. An absence does not set it: a child
   * marked absent can still be handed over, should it have come after all.
   */
  disabled: boolean;
  onOpen: () => void;
}

/**
 * A child already handed over shows the time in place of the button, so a second handover cannot
 * be started from its row.
 */
function ChildRow({ entry, absence, disabled, onOpen }: ChildRowProps) {
  const { participant_id, name, persons } = entry;
  return (
    <Row
      lead={<Initial id={participant_id} name={name} />}
      title={
        <>
          {name} {absence && <Pill tone="amber">{absence}</Pill>}
        </>
      }
      detail={joinFacts(
        persons.length > 0
          ? translate('Osób upoważnionych: {0}', persons.length)
          : translate('Brak osób upoważnionych'),
        entry.code_active && translate('kod aktywny'),
      )}
      end={
        entry.handed_over ? (
          <Pill tone="green">{translate('Odebrany o {0}', formatTime(entry.handed_over_at))}</Pill>
        ) : (
          <Button
            type="button"
            lead
            icon="UserCheck"
            aria-label={translate('Zarejestruj odbiór: {0}', name)}
            disabled={disabled}
            onClick={onOpen}
          >
            {translate('Zarejestruj odbiór')}
          </Button>
        )
      }
    />
  );
}
