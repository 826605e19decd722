/*
 * Lists the bookings of one turn and offers what may be done with each: accept from the waiting
 * list, mark today's presence, or cancel. The list picks the turn's bookings and works out today's
 * date once, and each row finds its own mark and name from the shared data. Rows do not send
 * anything themselves; they hand a function to `onChange`, and `busy` from the caller disables
 * their buttons.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import type { Names } from '../../../core/labels';
import { type BootstrapData, dataIndex } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { useNow } from '../../../core/time';
import { AskFirst, Button, LinkButton, Row } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type CampsData, type CampTurn, cancelBooking, markDay, promoteBooking, type TurnBooking } from './api';
import { outsideGroups } from './outside-groups';

interface Props {
  turn: CampTurn;
  /** What a place costs. */
  fee: string;
  camps: CampsData;
  data: BootstrapData;
  names: Names;
  admin: boolean;
  /** A family gives back its place until the day before the first one. */
  isFinal: boolean;
  busy: boolean;
  /**
   * Receives the request unsent, so that the caller decides when it starts and what follows.
   */
  onChange: (send: () => Promise<unknown>) => void;
}

/**
 * Waiting has no entry here; the row falls back to the words for the waiting list.
 */
const bookingStates = { booked: text('Zapisany'), cancelled: text('Anulowany') };
const presenceStates = { present: text('Obecny'), absent: text('Nieobecny'), excused: text('Usprawiedliwiony') };

export function TurnBookings(props: Props) {
  const { turn, camps, data, admin } = props;
  // The server keeps the daily presence by the date in UTC.
  const today = new Date(useNow()).toISOString().slice(0, 10);
  const bookings = camps.bookings.filter(({ turn_id }) => turn_id === turn.id);
  // Only the office is told who is booked from outside the groups; for a family the list stays
  // empty.
  const outside = admin ? outsideGroups(bookings, data) : [];
  const list = useRef<HTMLElement>(null);
  // A new status takes away the button that set it; the focus must stay in the dialog.
  useLayoutEffect(() => {
    // When a focused button vanishes the browser falls back to the body, so focus held elsewhere
    // is left alone. The statuses are joined into one string, such as 'booked,waiting', because a
    // new array on every drawing would run the effect each time. The section's `tabIndex` of -1
    // lets it take focus from code without becoming a tab stop.
    if (document.activeElement === document.body) list.current?.focus({ preventScroll: true });
  }, [bookings.map(({ status }) => status).join()]);
  return (
    <section ref={list} tabIndex={-1}>
      <h3>{translate(admin ? 'Lista uczestników i obecność' : 'Zapisy rodziny')}</h3>
      {bookings.length === 0 ? (
        <p class="footnote">{translate('Nikt nie jest jeszcze zapisany.')}</p>
      ) : (
        <ul class="rows">
          {bookings.map((booking) => (
            <TurnBookingRow
              key={booking.id}
              booking={booking}
              isOutside={outside.includes(booking)}
              today={today}
              {...props}
            />
          ))}
        </ul>
      )}
    </section>
  );
}

function TurnBookingRow(props: Props & { booking: TurnBooking; isOutside: boolean; today: string }) {
  const { booking, isOutside, today, turn, fee, camps, data, names, admin, isFinal, busy, onChange } = props;
  const { status } = booking;
  const name = names.get(booking.participant_id) ?? translate('Uczestnik');
  const subject = (
    <>
      <b>{name}</b> · {turn.name}
    </>
  );
  // `today` is the UTC day: at 00:30 on the 2nd in a UTC+2 zone it is still the 1st, and the mark
  // of the 1st is found.
  const mark = camps.daily.find(({ booking_id, day }) => booking_id === booking.id && day === today);
  const presence = entryOf(presenceStates, mark?.status);
  // Allergies stand there. A family reads its own note on the child's card.
  const note = admin && status !== 'cancelled' && dataIndex(data).participants.get(booking.participant_id)?.notes;
  // Presence works as a switch. With no mark, or with 'absent' or 'excused', the button offers
  // present; after 'present' it offers absent.
  const isPresent = mark?.status === 'present';

  // What the person is warned about before cancelling. Somebody waiting loses only the place in
  // the queue, while a booked place may pass to another, and a paid turn also leaves a payment to
  // look at.
  const loses =
    status === 'waiting' ? (
      translate('Miejsce na liście oczekujących przepadnie.')
    ) : (
      <>
        {translate('Miejsce może przypaść kolejnej osobie.')}{' '}
        {turn.price > 0 && translate('Potem sprawdź należność w Płatnościach.')}
      </>
    );

  // Builds the props shared by the row's buttons. The name in the label tells apart buttons that
  // read the same in every row.
  const action = (label: string, send: () => Promise<unknown>) => ({
    'aria-label': `${label}: ${name}`,
    disabled: busy,
    onClick: () => onChange(send),
    children: label,
  });

  // A cancelled booking has no actions, and `isFinal` takes them from a booked one but not from a
  // waiting one. Presence can be marked on the first and last day too: for a turn from the 1st to
  // the 7th the button is there on the 7th and gone on the 8th. `markDay` also gets the existing
  // mark, undefined at the first marking of the day.
  return (
    <Row
      title={name}
      detail={joinFacts(
        translate(isOutside ? 'Zapisany · poza grupą' : (entryOf(bookingStates, status) ?? 'Lista oczekujących')),
        presence && translate(presence),
      )}
      actions={
        status !== 'cancelled' &&
        (status === 'waiting' || !isFinal) && (
          <>
            {admin && status === 'waiting' && (
              <AskFirst harmless subject={subject} loses={fee}>
                <Button type="button" small {...action(translate('Przyjmij z listy'), () => promoteBooking(booking))} />
              </AskFirst>
            )}
            {admin && status === 'booked' && turn.start <= today && today <= turn.end && (
              <Button
                type="button"
                small
                secondary
                {...action(translate(isPresent ? 'Nieobecny dzisiaj' : 'Obecny dzisiaj'), () =>
                  markDay(booking, today, isPresent ? 'absent' : 'present', mark),
                )}
              />
            )}
            <AskFirst subject={subject} loses={loses}>
              <LinkButton danger {...action(translate('Anuluj zapis'), () => cancelBooking(booking))} />
            </AskFirst>
          </>
        )
      }
    >
      {note && <p class="typed">{note}</p>}
    </Row>
  );
}
