/*
 * Draws the days off under two tabs, current and removed, with the buttons for adding new ones.
 * The list, the view and the writes belong to the parent and come in as props; the only state kept
 * here is which entry's removal is being asked about. As that is a single id, opening the question
 * in one row closes it in another. Rows of the current view also get the number of classes still
 * planned in them.
 */
import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import type { BootstrapData, Closure } from '../../../core/records';
import { Button, DialogFoot, LoadingState, PanelEmptyState, SegmentedTabs } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClosureRow } from './ClosureRow';
import { type ClosuresView, plannedClassesCounter } from './closures';

interface Props {
  /** What the dialog says above each of its faces. */
  lead: ComponentChildren;
  data: BootstrapData;
  today: string;
  view: ClosuresView;
  onView: (view: ClosuresView) => void;
  /**
   * Undefined is not the same as empty: without a list the face shows the loading state or, once
   * loading is over, nothing, while an empty array gets the text about no entries.
   */
  closures: Closure[] | undefined;
  loading: boolean;
  wholeOrganization: boolean;
  /**
   * Only whether it is empty matters here: any other text means that a write is running and locks
   * the buttons.
   */
  busy: string;
  onAdd: () => void;
  onHolidays: () => void;
  onEdit: (closure: Closure) => void;
  /**
   * True removes the entry, false brings it back.
   */
  onArchive: (closure: Closure, archived: boolean) => void;
  onClose: () => void;
}

export function ClosureListFace(props: Props) {
  const { data, today, view, closures, loading, busy, onArchive } = props;
  /** The entry whose removal is being asked about. */
  const [asked, setAsked] = useState('');
  // The counter is made once and then asked for each row. Opening or closing a question redraws
  // the list but leaves `data` and `today` as they were, so it is not built again.
  const plannedIn = useMemo(() => plannedClassesCounter(data, today), [data, today]);
  const active = view === 'active';

  return (
    <>
      <div class="modal-body">
        {props.lead}
        <div class="line clo-bar">
          <SegmentedTabs
            label={translate('Widok dni wolnych')}
            value={view}
            onChange={(next) => {
              // Without this the question would still stand open in its row when the person comes
              // back to the current entries.
              setAsked('');
              props.onView(next);
            }}
            items={[
              { key: 'active', label: translate('Aktualne') },
              { key: 'removed', label: translate('Usunięte') },
            ]}
          />
          {active && (
            <div class="line clo-tools">
              {props.wholeOrganization && (
                <Button type="button" secondary disabled={!!busy} onClick={props.onHolidays}>
                  {translate('Dodaj święta państwowe')}
                </Button>
              )}
              <Button type="button" disabled={!!busy} icon="Plus" onClick={props.onAdd}>
                {translate('Dodaj dzień wolny')}
              </Button>
            </div>
          )}
        </div>
        {!closures ? (
          loading && <LoadingState compact label={translate('Wczytywanie dni wolnych')} rows={4} />
        ) : closures.length === 0 ? (
          <PanelEmptyState
            compact
            icon="CalendarX2"
            title={translate(active ? 'Nie ma jeszcze dni wolnych' : 'Brak usuniętych dni wolnych')}
            text={translate(
              active
                ? 'Dodaj ferie, przerwy świąteczne i dni zamknięcia placówki albo wczytaj święta państwowe.'
                : 'Tu trafiają wpisy usunięte z kalendarza. Można je przywrócić.',
            )}
          />
        ) : (
          <ul class="clo-list">
            {closures.map((closure) => (
              <ClosureRow
                key={closure.id}
                closure={closure}
                branches={data.branches ?? []}
                today={today}
                removed={!active}
                planned={active ? plannedIn(closure) : 0}
                busy={!!busy}
                asked={asked === closure.id}
                onAsk={(open) => setAsked(open ? closure.id : '')}
                onEdit={() => props.onEdit(closure)}
                onArchive={(archived) => onArchive(closure, archived)}
              />
            ))}
          </ul>
        )}
      </div>
      <DialogFoot>
        <Button type="button" secondary disabled={!!busy} onClick={props.onClose}>
          {translate('Zamknij')}
        </Button>
      </DialogFoot>
    </>
  );
}
