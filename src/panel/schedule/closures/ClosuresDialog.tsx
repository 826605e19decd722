/*
 * Runs the dialog for days off: loads the list, sends the writes and shows one of three faces, the
 * list, the entry form or the holiday picker. The faces report back through callbacks, and every
 * change goes through `write`, so they share one `busy`, `error` and `notice`. A write that
 * succeeds announces the change, returns to the list and reloads it. One that fails leaves the
 * face open, with what was typed still in it.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useAction, useExpiry, useLoad } from '../../../core/hooks';
import type { BootstrapData, Closure } from '../../../core/records';
import { warsawToday } from '../../../core/time';
import { Modal, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { archiveClosure, createClosure, importHolidays, loadManagedClosures, updateClosure } from './api';
import { ClosureForm } from './ClosureForm';
import { ClosureListFace } from './ClosureListFace';
import { type ClosureFields, type ClosuresView, plannerErrorText } from './closures';
import { HolidaysPanel } from './HolidaysPanel';
import { notifyClosuresChanged } from './use-closures';
import './closures.css';

interface Props {
  data: BootstrapData;
  onClose: () => void;
}

/**
 * A form without `closure` adds an entry, one with it changes that entry.
 */
type Face = { kind: 'list' } | { kind: 'holidays' } | { kind: 'form'; closure?: Closure };

const newsTime = 5000;

/** Adds, changes, removes and restores days off. */
export function ClosuresDialog({ data, onClose }: Props) {
  // Taken once, so the default day and the marking of past entries do not shift if the dialog
  // stays open over midnight.
  const [today] = useState(warsawToday);
  const [view, setView] = useState<ClosuresView>('active');
  const [face, setFace] = useState<Face>({ kind: 'list' });
  // The view is the key as well as the argument, so changing the tab asks for the other list.
  const list = useLoad(() => loadManagedClosures(view === 'removed'), { key: view });
  const { run, busy, error, notice, clear } = useAction();

  /** Unknown until the first answer; the server refuses what a person may not change. */
  const wholeOrganization = useRef(true);
  // Written while drawing, so the faces below get the new value at once. A ref keeps the last
  // answer when there is no `data`, and an answer without the field counts as permission.
  if (list.data) wholeOrganization.current = list.data.can_organization !== false;

  // Only the news of success goes away by itself; an error has no time limit here.
  useExpiry(notice, newsTime, clear);

  const content = useRef<HTMLDivElement>(null);
  // What was pressed may be gone after a write; the keyboard goes on from the list.
  useLayoutEffect(() => {
    // Focus falls back to the body when the focused element is removed, for example the row that
    // was just archived. If a field of the new face has already taken the focus, this leaves it
    // there.
    if (document.activeElement === document.body) {
      content.current?.querySelector<HTMLElement>('[aria-selected="true"]')?.focus();
    }
  }, [face, list.data]);

  // The faces share one `error`, so it is cleared first; a refusal from the form would otherwise
  // appear again above the list.
  const show = (next: Face) => {
    clear();
    setFace(next);
  };

  // The comma in `<T,>` keeps the type parameter from being read as a JSX tag.
  const write = async <T,>(send: () => Promise<T>, news: string | ((answer: T) => string)) => {
    const done = await run(send, { notice: news });
    if (!done) return;
    notifyClosuresChanged();
    // Set directly and not through `show`, which would clear the notice that `run` has just been
    // given.
    setFace({ kind: 'list' });
    void list.reload({ silent: true });
  };

  // Turns the form's empty strings into what the server is sent: with no last day the entry ends
  // on its first, so 18 January alone becomes 18 to 18, and no branch becomes null, the whole
  // organization.
  const saveClosure = (fields: ClosureFields, closure?: Closure) => {
    const body = {
      name: fields.name.trim(),
      kind: fields.kind,
      start_day: fields.from,
      end_day: fields.to || fields.from,
      branch_id: fields.branch || null,
      note: fields.note.trim(),
    };
    return closure
      ? write(() => updateClosure(closure, body), translate('Zapisano zmiany w dniu wolnym.'))
      : write(() => createClosure(body), translate('Dodano dzień wolny.'));
  };

  const archive = (closure: Closure, archived: boolean) =>
    write(
      () => archiveClosure(closure, archived),
      translate(archived ? 'Usunięto dzień wolny z kalendarza.' : 'Przywrócono dzień wolny.'),
    );

  // The news depends on the answer, as the server tells how many were added; without a number it
  // says 0.
  const addHolidays = (year: number, days: string[]) =>
    write(
      () => importHolidays(year, days),
      ({ added = 0 }) => translate('Dodano święta państwowe: {0}.', added),
    );

  // A failed write goes before a failed load, as it concerns what the person has just done.
  const failure = error
    ? plannerErrorText(error, translate('Nie udało się zapisać zmiany'))
    : list.error
      ? plannerErrorText(list.error, translate('Nie udało się wczytać dni wolnych'))
      : '';

  // Each face puts this at its top. The failure is added for the list only, because the form and
  // the holiday picker show `error` beside their own buttons.
  const lead = (
    <>
      <p class="footnote">
        {translate(
          'Święta, ferie i dni zamknięcia placówki. Przy tworzeniu serii (Powtórz co tydzień) i kopiowaniu semestru te dni są pomijane. Zajęcia już zaplanowane w te dni nie są odwoływane automatycznie.',
        )}
      </p>
      {notice && (
        <Notice tone="success" live="status">
          {notice}
        </Notice>
      )}
      {face.kind === 'list' && failure && (
        <Notice tone="red" live="alert">
          <b>{translate('Coś poszło nie tak')}</b>
          <p>{failure}</p>
        </Notice>
      )}
    </>
  );

  return (
    <Modal title={translate('Dni wolne')} focusForm={false} locked={!!busy} onClose={onClose}>
      <div ref={content}>
        {face.kind === 'form' && (
          <ClosureForm
            lead={lead}
            closure={face.closure}
            today={today}
            branches={data.branches ?? []}
            wholeOrganization={wholeOrganization.current}
            busy={!!busy}
            error={error}
            onSave={saveClosure}
            onCancel={() => show({ kind: 'list' })}
          />
        )}
        {face.kind === 'holidays' && (
          <HolidaysPanel
            lead={lead}
            today={today}
            busy={!!busy}
            error={error}
            onAdd={addHolidays}
            onBack={() => show({ kind: 'list' })}
          />
        )}
        {face.kind === 'list' && (
          <ClosureListFace
            lead={lead}
            data={data}
            today={today}
            view={view}
            onView={(next) => {
              // News and errors of the old view would make no sense above the other list.
              clear();
              setView(next);
            }}
            closures={list.data?.items}
            loading={list.loading}
            wholeOrganization={wholeOrganization.current}
            busy={busy}
            onAdd={() => show({ kind: 'form' })}
            onHolidays={() => show({ kind: 'holidays' })}
            onEdit={(closure) => show({ kind: 'form', closure })}
            onArchive={archive}
            onClose={onClose}
          />
        )}
      </div>
    </Modal>
  );
}
