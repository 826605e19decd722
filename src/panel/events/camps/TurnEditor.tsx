/*
 * Edits a turn, or creates one when none is given. The fields keep what is typed as text; on each
 * render that text, completed with a proposed event, is turned into the terms that `saveTurn`
 * sends. The same terms are compared with the stored turn and its bookings, which yields the
 * advice and hints about families who already have a place.
 */
import { joinFacts } from '../../../core/facts';
import { useForm, useNewest } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import { formatDayKey, formatDayRange, shortDate } from '../../../core/time';
import {
  CheckField,
  Checklist,
  MoneyField,
  NoOptionsHint,
  NumberField,
  SelectField,
  TextAreaField,
  TextField,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { adviceToTell } from '../advice';
import { type CampTurn, saveTurn } from './api';
import { CampEditor } from './CampEditor';
import type { CampDialogProps } from './dialog';
import { outsideGroups } from './outside-groups';
import { documentOptions, isReplanned, liesIn, proposedEvent, turnForm, turnTerms } from './turn-form';

interface Props extends CampDialogProps {
  /**
   * Absent for a new turn, which also switches off the comparisons with stored values.
   */
  turn?: CampTurn;
  data: BootstrapData;
}

/**
 * Shown under the event field when there is no event to choose, as the required field then offers
 * nothing but its blank option.
 */
const missingEvent = { object: text('wydarzenie'), path: '/panel/obozy' };

export function TurnEditor({ turn, data, ...dialog }: Props) {
  const events = data.events ?? [];
  const { form: typed, field, change } = useForm(() => turnForm(turn));
  // The proposal follows the typed dates until somebody chooses. Choosing the blank option gives
  // an empty string, which `??` keeps, so the proposal does not come back against the user's will.
  const form = { ...typed, event_id: typed.event_id ?? proposedEvent(events, typed) };
  const terms = turnTerms(form);
  // A mother has booked since the list was loaded, and nobody else tells her of the change.
  useNewest(dialog.records.follow);
  // Those on the waiting list are left out. A new turn has no id, so no booking matches it and the
  // list is empty.
  const booked =
    dialog.records.data?.bookings.filter((one) => one.turn_id === turn?.id && one.status === 'booked') ?? [];
  const isBooked = booked.length > 0;
  // Empty unless a booked participant is in no active group. It ends both the advice on a changed
  // plan and the note on withdrawing the turn.
  const apart =
    outsideGroups(booked, data).length > 0 ? translate('Osobno powiadom rodziny spoza grup z listy zapisów.') : '';
  // The chosen event held the turn's stored days but does not hold the typed ones. With an event
  // on 1–14 July and a turn on 5–9 July, moving the end to 16 July finds that event, and the hint
  // tells that its own days are unchanged.
  const left = events.find(
    (event) => event.id === form.event_id && turn && liesIn(event, turn) && !liesIn(event, form),
  );
  // The advice needs a stored turn, someone booked and a changed plan; a new price alone does not
  // bring it up. In the event field `value` has to follow the spread of `field('event_id')`, or
  // the proposal would be sent without being shown. The hint on the balance date appears only if
  // the stored price exceeds the deposit, since otherwise no balance is left to pay.
  return (
    <CampEditor
      title={translate('Konfiguracja turnusu')}
      send={() => saveTurn(terms, turn)}
      advice={turn && isBooked && isReplanned(turn, terms) && `${translate(adviceToTell)} ${apart}`}
      {...dialog}
    >
      <TextField span="half" label={translate('Nazwa')} required {...field('name')} />
      <SelectField
        span="half"
        label={translate('Wydarzenie')}
        required
        options={[
          { value: '', label: translate('Wybierz wydarzenie') },
          ...events.map(({ id, name, start, end, location }) => ({
            value: id,
            label: joinFacts(
              start === end ? formatDayKey(start, shortDate) : formatDayRange(start, end),
              name,
              location,
            ),
          })),
        ]}
        hint={events.length === 0 && <NoOptionsHint what={missingEvent} />}
        {...field('event_id')}
        value={form.event_id}
      />
      <TextField span="third" type="date" label={translate('Od dnia')} required {...field('start')} />
      <TextField
        span="third"
        type="date"
        label={translate('Do dnia')}
        required
        hint={left && translate('W „Obozach i wydarzeniach” nadal: {0}.', formatDayRange(left.start, left.end))}
        {...field('end')}
      />
      <TextField
        span="third"
        type="date"
        label={translate('Termin dopłaty')}
        required
        hint={
          isBooked &&
          turn &&
          turn.price > turn.deposit &&
          form.due !== turn.due &&
          translate('Sprawdź termin wystawionych dopłat w Płatnościach.')
        }
        {...field('due')}
      />
      <NumberField span="third" label={translate('Limit miejsc')} required min={0} {...field('capacity')} />
      <MoneyField span="third" label={translate('Cena · PLN')} required {...field('price')} />
      <MoneyField span="third" label={translate('Zaliczka · PLN')} required {...field('deposit')} />
      <TextAreaField
        label={translate('Plan transportu')}
        placeholder={translate('Transport organizowany indywidualnie')}
        rows={2}
        maxLength={1000}
        {...field('transport')}
      />
      <TextAreaField
        label={translate('Zakwaterowanie i plan pobytu')}
        rows={2}
        maxLength={1000}
        {...field('accommodation')}
      />
      <TextAreaField label={translate('Kontakt organizacyjny')} rows={2} maxLength={1000} {...field('contact')} />
      <TextAreaField
        label={translate('Lista rzeczy i przygotowania · jeden punkt w wierszu')}
        rows={4}
        {...field('checklist')}
      />
      <Checklist
        label={translate('Dokumenty wymagane przed zapisem')}
        options={documentOptions(data.documents ?? [], new Set([...(turn?.documents ?? []), ...form.documents]))}
        {...field('documents')}
      />
      <CheckField
        label={translate('Opublikuj turnus dla rodzin')}
        note={
          isBooked &&
          turn?.published &&
          !form.published &&
          `${translate('Jeśli odwołujesz, powiedz rodzinom i sprawdź ich należności.')} ${apart}`
        }
        checked={form.published}
        onValue={(published) => change({ published })}
      />
    </CampEditor>
  );
}
