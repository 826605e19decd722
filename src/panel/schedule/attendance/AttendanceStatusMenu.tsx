/*
 * Shows one participant in a dialog where the status, the note and a return to the saved state are
 * at hand. Changes go out at once through onSet, onNote and onRevert, and the new row comes back
 * through the props; closing the dialog therefore saves nothing and loses nothing. The note part
 * has its own small state, which decides between a link, plain text and the field, and takes care
 * that the field does not vanish under somebody who is typing.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { hapticFeedback } from '../../../core/device';
import type { AttendanceStatus, ClassOccurrence } from '../../../core/records';
import { formatDate, formatTime, shortDay } from '../../../core/time';
import { Button, DialogFoot, Icon, type IconName, LinkButton, Modal, Notice, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type AttendanceRowState, longestNote } from './rows';
import { attendanceStatuses, attendanceStatusInfo } from './statuses';

interface Props {
  row: AttendanceRowState;
  occurrence: ClassOccurrence;
  busy: boolean;
  /**
   * Opens the note field straight away. It is read when the note part mounts, so a later change of
   * this prop has no effect.
   */
  startWithNote: boolean;
  onSet: (status: AttendanceStatus) => void;
  onNote: (note: string) => void;
  onRevert: () => void;
  onClose: () => void;
}

/** Every status of one participant, and the note. */
export function AttendanceStatusMenu(props: Props) {
  const { row, occurrence, busy, onSet, onRevert, onClose } = props;
  // Joins the lasting reason, a row that is not editable, with the passing one, a busy list. The
  // notice below looks at row.editable alone, so it does not flash up during a save.
  const canEdit = row.editable && !busy;
  // The reasons are tested in order: enrolled, guest, then unsaved changes. Somebody who left the
  // group with an unsaved mark has enrolled false, guest false and dirty true, and so reads that
  // the list will not save these changes. The disabled fieldset switches off all the status
  // buttons together.
  return (
    <Modal
      title={row.p.name}
      subject={[occurrence.name, formatDate(occurrence.start, shortDay), formatTime(occurrence.start)].join(' · ')}
      onClose={onClose}
    >
      <div class="modal-body ova-menu">
        <Report row={row} />
        {!row.editable && (
          <Notice icon="Lock">
            {translate(
              row.enrolled
                ? 'Masz dostęp tylko do podglądu tej listy obecności.'
                : row.guest
                  ? 'Ta osoba odrabia tu zajęcia. Zapisany status pozostaje bez zmian.'
                  : row.dirty
                    ? 'Ta osoba nie należy już do grupy. Lista nie zapisze tych zmian.'
                    : 'Ta osoba nie należy już do grupy. Zapisany status pozostaje bez zmian.',
            )}
          </Notice>
        )}
        <fieldset class="ova-options" aria-label={translate('Status obecności')} disabled={!canEdit}>
          {attendanceStatuses.map((status) => {
            const { icon, label, hint } = attendanceStatusInfo[status];
            return (
              <button
                key={status}
                type="button"
                class={`tone-${status}`}
                aria-pressed={status === row.status}
                onClick={() => {
                  // The dialog stays open after a choice, so that a note can follow or the status
                  // can be corrected.
                  onSet(status);
                  hapticFeedback('tap');
                }}
              >
                <Icon name={icon} size={18} />
                <span>
                  <b>{translate(label)}</b>
                  <small>{translate(hint)}</small>
                </span>
                {status === row.status && <Icon name="Check" size={18} />}
              </button>
            );
          })}
        </fieldset>
        <Note {...props} canEdit={canEdit} />
      </div>
      <DialogFoot>
        {row.dirty && canEdit && (
          <Button type="button" secondary icon="RotateCcw" onClick={onRevert}>
            {translate('Przywróć zapisany stan')}
          </Button>
        )}
        <Button type="button" onClick={onClose}>
          {translate('Gotowe')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}

/**
 * Shows nothing without a reported absence. The closing sentence about saving appears while the
 * status is still prefilled from the report.
 */
function Report({ row: { reported, prefilled } }: { row: AttendanceRowState }) {
  if (!reported) return null;
  const { created_at, reason } = reported;
  return (
    <Notice icon="CalendarX2">
      <p>{translate('Opiekun zgłosił nieobecność {0}.', `${formatDate(created_at)} ${formatTime(created_at)}`)}</p>
      {reason && <p>{translate('Powód: {0}', reason)}</p>}
      {prefilled && <p>{translate('Status „Usprawiedliwiony” zostanie zapisany razem z listą.')}</p>}
    </Notice>
  );
}

function Note({ row, canEdit, startWithNote, onNote }: Props & { canEdit: boolean }) {
  const [open, setOpen] = useState(startWithNote);
  // A note needs a status to go with, so an unmarked participant cannot be given one yet.
  const canWrite = canEdit && !!row.status;
  // Once it was written in, it stays and holds the focus, also when nothing can be added any more.
  const begun = useRef(false);
  // Once true, it stays true until the dialog closes. Opened for a note on an unmarked person,
  // open is true but canWrite false, and the hint shows; choosing a status makes canWrite true,
  // and the field appears without another tap. If the list then gets busy, the field stays and
  // turns read-only.
  begun.current ||= open && canWrite;
  // The status is asked for again, since taking it back must hide the field even after writing has
  // begun.
  if (begun.current && row.status) return <NoteField note={row.note} readOnly={!canWrite} onNote={onNote} />;
  // The link just sets open; the render that follows turns that into the field through begun.
  const link = (icon: IconName, label: string) => (
    <LinkButton onClick={() => setOpen(true)}>
      <Icon name={icon} size={16} />
      {label}
    </LinkButton>
  );
  if (row.note) {
    return (
      <div class="ova-note">
        <b>{translate('Notatka')}</b>
        <p>{row.note}</p>
        {canWrite && link('Pencil', translate('Edytuj notatkę'))}
      </div>
    );
  }
  if (canWrite) return <div class="ova-note">{link('NotebookPen', translate('Dodaj notatkę'))}</div>;
  // Reached without a note and without the right to write one now. Whoever may edit lacks just the
  // status and is told so; for others there is nothing to say.
  return canEdit ? <p class="sub">{translate('Notatkę dodasz po wybraniu statusu.')}</p> : null;
}

function NoteField({ note, readOnly, onNote }: { note: string; readOnly: boolean; onNote: Props['onNote'] }) {
  const area = useRef<HTMLTextAreaElement>(null);
  // A dialog that opens with the field gives it the focus itself, and remembers where the focus was before.
  useLayoutEffect(() => {
    // Runs once, before the browser paints. A tapped link leaves the focus in the dialog, or on
    // the body once the link is removed, and the field then takes it. If the focus is still on
    // something outside, the dialog is just opening and is left to handle it.
    const dialog = area.current?.closest('[role="dialog"]');
    if (dialog?.contains(document.activeElement) || document.activeElement === document.body) area.current?.focus();
  }, []);
  return (
    <TextAreaField
      ref={area}
      label={translate('Notatka do obecności')}
      hint={translate('Opiekunowie uczestnika mogą zobaczyć tę notatkę.')}
      placeholder={translate('Np. odebrany wcześniej przez opiekuna')}
      maxLength={longestNote}
      // The list holds it with the marks.
      data-kept
      readOnly={readOnly}
      value={note}
      onValue={onNote}
    />
  );
}
