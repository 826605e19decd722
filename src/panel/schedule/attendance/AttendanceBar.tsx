/*
 * Draws the bar that saves a class list and tells how the last save went. Both buttons and the
 * feedback read the same list state: saveAttendance starts the save, busy turns the label into a
 * progress text, and the outcome comes back as feedback. Marking everybody is left to the caller
 * through onMarkAll, which may want to ask first.
 */
import { useRef } from 'preact/hooks';
import { Button, Icon, IconButton, LinkButton, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { AttendanceListState } from './use-attendance-list';

/**
 * Keyed by the tone of the feedback, so each tone needs an entry here. The const assertion keeps
 * the values as literal icon names instead of plain strings.
 */
const icons = { success: 'CircleCheck', offline: 'WifiOff', error: 'AlertTriangle' } as const;

/** Always within the thumb's reach: what became of the last save, everybody present, and the save. */
export function AttendanceBar({ list, onMarkAll }: { list: AttendanceListState; onMarkAll: () => void }) {
  // A locked list still lets marks made by hand be saved: locked, not busy, toSave 3 and unsaved 1
  // leaves the save button enabled, while the same with unsaved 0 disables it.
  const { counts, busy, locked, saveAttendance } = list;
  const markAll = translate('Oznacz wszystkich jako obecnych');
  // The section has tabIndex -1, so a script can put the focus on it although the Tab key passes
  // it by.
  const bar = useRef<HTMLElement>(null);
  useKeptFocus(bar, busy);
  return (
    <section ref={bar} class="ova-save" tabIndex={-1} aria-label={translate('Zapisywanie obecności')}>
      <Feedback list={list} />
      <Button
        type="button"
        secondary
        title={markAll}
        aria-label={markAll}
        disabled={locked || counts.editable === 0}
        onClick={onMarkAll}
      >
        <Icon name="CheckCheck" size={18} />
        <span class="w-mid">{translate('Wszyscy obecni')}</span>
        <span class="w-full">{markAll}</span>
      </Button>
      <Button
        type="button"
        busy={busy}
        // Marks made by hand before a pause know which versions they were made over.
        disabled={counts.toSave === 0 || (locked && !busy && counts.unsaved === 0)}
        aria-describedby="ova-to-save"
        onClick={saveAttendance}
      >
        {busy ? translate('Zapisywanie…') : translate('Zapisz obecność')}
        {!busy && counts.toSave > 0 && (
          <span class="ova-badge num" aria-hidden="true">
            {counts.toSave}
          </span>
        )}
      </Button>
      <span id="ova-to-save" class="sr-only">
        {counts.toSave > 0
          ? translate('Niezapisane zmiany: {0}', counts.toSave)
          : translate('Brak niezapisanych zmian')}
      </span>
    </section>
  );
}

function Feedback({ list: { feedback, closeFeedback, reload } }: { list: AttendanceListState }) {
  const isError = feedback?.tone === 'error';
  // The text is a function called at each render. After a conflict the message also offers a
  // reload, and passes true to it, unlike the plain reload of the quick actions.
  const line = feedback && (
    <p class={`ova-feedback is-${feedback.tone}`} role={isError ? 'alert' : undefined}>
      <Icon name={icons[feedback.tone]} size={18} />
      <span>
        {feedback.text()}{' '}
        {feedback.conflict && <LinkButton onClick={() => reload(true)}>{translate('Odśwież dane')}</LinkButton>}
      </span>
      <IconButton icon="X" label={translate('Zamknij komunikat')} onClick={closeFeedback} />
    </p>
  );
  // The message appears in one of two places: an error as an alert of its own, anything else
  // inside the lasting status region. Moving an error into that region would nest one live region
  // in another.
  return (
    <>
      {/* Stands there before the text comes, so that screen readers notice it. */}
      <div class="ova-news" role="status">
        {!isError && line}
      </div>
      {isError && line}
    </>
  );
}
