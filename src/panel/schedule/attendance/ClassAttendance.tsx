/*
 * Puts together everything about one chosen class: head, notices, tabs, save bar, print sheet and
 * the dialogs. The marks live in the list state from the props; here is just what is open, that is
 * the tab, the menu, the confirmation and the scanner. Each tab reports a row, the menu remembers
 * the participant's id, and at each render the row is looked up again, so the dialog follows the
 * list. The parent gives a key by class, which is what resets all this state.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { dataIndex } from '../../../core/records';
import { Icon, LinkButton, lazyDialog, Notice, SegmentedTabs, useDialogClosed } from '../../../ui';
import { translate } from '../../../ui/translation';
import { isWithinCheckinWindow } from '../checkin';
import { ActionsTab } from './ActionsTab';
import { AttendanceBar } from './AttendanceBar';
import { AttendancePrintSheet } from './AttendancePrintSheet';
import { AttendanceStatusMenu } from './AttendanceStatusMenu';
import { ClassHead } from './ClassHead';
import type { ClassProps } from './class-props';
import { ListTab } from './ListTab';
import { MarkAllDialog } from './MarkAllDialog';
import { NotesTab } from './NotesTab';
import type { AttendanceRowState } from './rows';
import { useWideList } from './use-wide-list';

/**
 * The scanner's code is loaded on demand rather than with the list. The import is mapped to the
 * component because it is a named export.
 */
const AttendanceScanner = lazyDialog(() =>
  import('../checkin/AttendanceScanner').then((module) => module.AttendanceScanner),
);

type Tab = 'list' | 'notes' | 'actions';

/** The list of the chosen class. Another class begins with a new one. */
export function ClassAttendance(props: ClassProps) {
  const { data, occurrence, list } = props;
  const { readOnly, rows, counts, marking, locked } = list;
  const [tab, setTab] = useState<Tab>('list');
  // Holds the id and not the row, which would go stale with the next change of the list. typed
  // tells that the note in the menu was last typed to something other than the saved one.
  const [menu, setMenu] = useState<{ participant: string; note: boolean; typed?: boolean }>();
  const [confirmAll, setConfirmAll] = useState(false);
  const [scanning, setScanning] = useState(false);

  // Serves twice: the width is measured on it, and it takes the focus when a dialog's opener has
  // gone. The tabIndex of -1 below makes that focus possible.
  const panel = useRef<HTMLDivElement>(null);
  const wide = useWideList(panel);
  // Who has left the group leaves no button behind, and the next key must not mark the neighbour.
  useDialogClosed((openerIsGone) => openerIsGone && panel.current?.focus({ preventScroll: true }));

  // Kept between renders, so that the rows, which are memoised, are not drawn anew for a new
  // function.
  const openMenu = useCallback((row: AttendanceRowState) => setMenu({ participant: row.p.id, note: false }), []);
  const openNote = useCallback((row: AttendanceRowState) => setMenu({ participant: row.p.id, note: true }), []);
  const found = menu && rows.find(({ p }) => p.id === menu.participant);
  // Who leaves the group under the hand that writes of them stays in sight: the next key must not mark somebody else.
  const written = useRef<AttendanceRowState>(undefined);
  // Keeps the last enrolled row of the participant in the menu. If p1 is enrolled, each render
  // stores the fresh row; once p1 is no longer enrolled, the ids still match and the stored row
  // stays. With the menu closed both sides differ, found is undefined, and the store is emptied.
  if (found?.enrolled || written.current?.p.id !== menu?.participant) written.current = found;
  // An enrolled participant gets the very object from rows, which the comparison in the effect
  // below relies on. Anybody else gets a copy that cannot be edited, so the dialog turns into a
  // view of what was there.
  const menuRow = found?.enrolled ? found : written.current && { ...written.current, enrolled: false, editable: false };
  // A note that was taken back is the saved one again, but not under the hand that types it, where the next letter may follow.
  useLayoutEffect(() => {
    // Without a dependency list this runs after each render. A note spared because it is being
    // typed gets its turn when the menu closes, as that renders again with menu undefined.
    for (const row of rows)
      if (row.noteTakenBack && !(menu?.typed && row === menuRow)) marking.setNote(row, row.baseNote);
  });
  // A note of nothing but spaces counts as none, both in the notes tab and in its number.
  const noted = rows.filter(({ note }) => note.trim());
  const index = dataIndex(data);
  // The satisfies check demands a label for every tab, so a new key in Tab cannot be forgotten
  // here.
  const labels = {
    list: translate('Obecność'),
    notes: translate('Notatki'),
    actions: translate('Szybkie akcje'),
  } satisfies Record<Tab, string>;

  const markAll = () => {
    // Asks when counts.otherEditable is above 0, and the dialog's answer then supplies the mode;
    // otherwise everybody is marked without a question.
    if (counts.otherEditable > 0) setConfirmAll(true);
    else marking.markAll('all');
  };

  // The scan button needs a list that can be written, a class that is not cancelled and the
  // check-in window. The save bar needs at least one person enrolled. The print sheet gets
  // enrolled people and guests, so others who merely have an old record stay off the paper.
  return (
    <>
      <ClassHead {...props} />
      <Banners {...props} />
      {!readOnly && occurrence.status !== 'cancelled' && isWithinCheckinWindow(occurrence, Date.now()) && (
        <button type="button" class="ova-qr" onClick={() => setScanning(true)}>
          <Icon name="ScanQrCode" size={24} />
          <span>
            <b>{translate('Skanuj kody QR')}</b>
            <small>{translate('Rodzic pokazuje kod z aplikacji — obecność zapisze się od razu.')}</small>
          </span>
          <Icon name="ChevronRight" />
        </button>
      )}
      <SegmentedTabs
        label={translate('Widok listy obecności')}
        value={tab}
        onChange={setTab}
        items={[
          { key: 'list', label: counts.enrolled ? translate('Obecność ({0})', counts.enrolled) : labels.list },
          { key: 'notes', label: labels.notes, count: noted.length },
          { key: 'actions', label: labels.actions },
        ]}
      />
      <div ref={panel} class="ova-panel" role="tabpanel" tabIndex={-1} aria-label={labels[tab]}>
        {tab === 'list' && <ListTab user={props.user} list={list} wide={wide} onMenu={openMenu} />}
        {tab === 'notes' && <NotesTab {...props} noted={noted} onNote={openNote} />}
        {tab === 'actions' && <ActionsTab {...props} />}
      </div>
      {!readOnly && counts.enrolled > 0 && <AttendanceBar list={list} onMarkAll={markAll} />}
      <AttendancePrintSheet
        occurrence={occurrence}
        group={index.groups.get(occurrence.group_id)}
        room={index.rooms.get(occurrence.room_id ?? '')}
        rows={rows.filter(({ enrolled, guest }) => enrolled || guest)}
        dirty={counts.unsaved > 0}
      />
      {menu && menuRow && (
        <AttendanceStatusMenu
          key={menu.participant}
          row={menuRow}
          occurrence={occurrence}
          busy={locked}
          startWithNote={menu.note}
          onSet={(status) => marking.setStatus(menuRow, status)}
          onNote={(note) => {
            // Noted before the note itself is set, so the effect above spares this row. With "ill"
            // saved, typing "ill," gives true and deleting the comma gives false again. A menu
            // that has closed meanwhile stays closed.
            setMenu((old) => old && { ...old, typed: note !== menuRow.baseNote });
            marking.setNote(menuRow, note);
          }}
          onRevert={() => marking.revert(menuRow)}
          onClose={() => setMenu(undefined)}
        />
      )}
      {confirmAll && (
        <MarkAllDialog
          occurrence={occurrence}
          counts={counts}
          onMark={(mode) => {
            // Takes the question away first, then marks in the mode that was chosen there.
            setConfirmAll(false);
            marking.markAll(mode);
          }}
          onClose={() => setConfirmAll(false)}
        />
      )}
      {scanning && (
        <AttendanceScanner
          occurrence={occurrence}
          marks={index.attendance.get(occurrence.id)}
          onCheckedIn={list.takeScan}
          onClose={() => {
            // Scans are taken into the list one by one through takeScan; closing also fetches the
            // list afresh. Nothing waits for that promise, so the dialog goes away at once.
            setScanning(false);
            void list.refresh();
          }}
        />
      )}
    </>
  );
}

/** What one should know before marking, in order of weight. */
function Banners({ occurrence, list }: ClassProps) {
  const { readOnly, counts, restored, marking } = list;
  const cancelled = occurrence.status === 'cancelled';
  // A cancelled class leaves out the notices about the start and about reported absences: with 2
  // reports it shows the cancellation alone. The notice that the class has not begun goes once now
  // reaches the start. Discarding restored changes here asks no question, unlike the tile among
  // the quick actions.
  return (
    <>
      {restored && (
        <Notice icon="RotateCcw">
          {translate('Przywrócono niezapisane zmiany ({0}). Zapisz je lub odrzuć.', counts.unsaved)}{' '}
          <LinkButton disabled={list.busy} onClick={marking.discardAll}>
            {translate('Odrzuć zmiany')}
          </LinkButton>
        </Notice>
      )}
      {readOnly && <Notice icon="Lock">{translate('Masz dostęp tylko do podglądu tej listy obecności.')}</Notice>}
      {cancelled && (
        <Notice tone="amber">{translate('Te zajęcia zostały odwołane. Obecność zwykle nie jest potrzebna.')}</Notice>
      )}
      {!cancelled && !readOnly && Date.parse(occurrence.start) > list.now && (
        <Notice icon="Clock3">
          {translate('Zajęcia jeszcze się nie rozpoczęły. Możesz przygotować listę wcześniej.')}
        </Notice>
      )}
      {!cancelled && counts.reported > 0 && (
        <Notice icon="CalendarX2">
          {translate(
            counts.prefilled > 0
              ? 'Zgłoszone nieobecności: {0}. Te osoby wstępnie oznaczono jako usprawiedliwione — zapisz listę, aby to potwierdzić.'
              : 'Zgłoszone nieobecności: {0}.',
            counts.reported,
          )}
        </Notice>
      )}
    </>
  );
}
