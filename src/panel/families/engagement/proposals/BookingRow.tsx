/*
 * Draws one booked make-up class with its undo button. The row keeps no state: the parent names
 * the write under way and carries out the undoing.
 */
import { joinFacts } from '../../../../core/facts';
import { dayAndTime, formatDate } from '../../../../core/time';
import { Button, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { engagementClassStart } from '../formats';
import type { MakeupBooking } from './api';

interface Props {
  booking: MakeupBooking;
  /** The name of the write under way: an undoing's is the id of its booking. */
  busy: string;
  onUndo: () => void;
}

export function BookingRow({ booking, busy, onUndo }: Props) {
  // `can_undo` is optional, and a missing value counts as no: the row says that undoing is over
  // and the button is disabled. When undoing is allowed but `undo_until` is empty, no deadline is
  // written.
  const { id, participant_name, group_name, can_undo, undo_until } = booking;
  // Used both in the visible detail and in the button's label, which tells apart the otherwise
  // identical buttons of several rows.
  const start = engagementClassStart(booking.start);
  return (
    <Row
      title={joinFacts(participant_name, group_name)}
      detail={
        <>
          <span class="eng-start">{start}</span>
          {can_undo
            ? undo_until && translate('Cofnięcie możliwe do {0}', formatDate(undo_until, dayAndTime))
            : translate('Cofnięcie nie jest już możliwe (mniej niż 2 godziny do zajęć)')}
        </>
      }
      actions={
        <Button
          type="button"
          secondary
          small
          icon="RotateCcw"
          aria-label={translate('Cofnij rezerwację: {0}, {1}', group_name, start)}
          busy={busy === id}
          disabled={!!busy || !can_undo}
          onClick={onUndo}
        >
          {translate('Cofnij')}
        </Button>
      }
    />
  );
}
