/*
 * Draws the part of the form that says what changes: four switches and the fields that they bring
 * up. It holds no state; an input built here hands the parent one changed property and gets its
 * value back through `choices`. Cancelling outranks the other switches: they are disabled but keep
 * their ticks, and their fields go away, so unticking it brings the earlier entries back. The
 * reason can be given either way.
 */
import { joinFacts } from '../../../../core/facts';
import { CheckField, FieldGrid, Notice, SelectField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { RoomOption } from '../api';
import { PlaceFields } from '../PlaceFields';
import { type ChangeChoices, otherPlace } from './choices';

interface Props {
  choices: ChangeChoices;
  onChange: (values: Partial<ChangeChoices>) => void;
  /** Whether exactly one of the listed classes is chosen. */
  single: boolean;
  /**
   * May be empty; the entry for another place is offered all the same.
   */
  rooms: RoomOption[];
}

/** What happens to the chosen classes. */
export function ChangeFields({ choices, onChange, single, rooms }: Props) {
  const { time, day, place, cancel } = choices;
  // Ties a switch to the property of the same name. The computed key makes a partial with that
  // property alone, so the other choices stay untouched.
  const box = (name: 'time' | 'day' | 'place' | 'cancel') => ({
    checked: choices[name],
    onValue: (on: boolean) => onChange({ [name]: on }),
  });
  // The same for a typed or selected value, which is a string even for days and hours.
  const field = (name: 'newDay' | 'newStart' | 'newEnd' | 'room' | 'reason') => ({
    value: choices[name],
    onValue: (value: string) => onChange({ [name]: value }),
  });

  // The `day` tick can outlast the choice of a single class, so the date field tests `single` too.
  // With `day` ticked and two classes chosen the date goes but the hours stay, just as
  // `buildChangeSource` sends hours for `time` or `day` and a new day only for one listed class. A
  // step of 300 seconds is five minutes.
  return (
    <fieldset class="block an-fieldset">
      <legend>
        {translate('Co się zmienia?')} <small>{translate('Wybrane zajęcia: {0}', choices.occurrenceIds.length)}</small>
      </legend>
      <div class="an-switches">
        <CheckField label={translate('Godzina')} disabled={cancel} {...box('time')} />
        <CheckField
          label={translate('Dzień')}
          note={!single && translate('dla jednego terminu')}
          disabled={cancel || !single}
          {...box('day')}
        />
        <CheckField label={translate('Miejsce')} disabled={cancel} {...box('place')} />
        <CheckField label={translate('Zajęcia odwołane')} {...box('cancel')} />
      </div>
      <FieldGrid>
        {!cancel && day && single && (
          <TextField span="third" type="date" label={translate('Nowy dzień')} {...field('newDay')} />
        )}
        {!cancel && (time || day) && (
          <>
            <TextField span="third" short type="time" step={300} label={translate('Początek')} {...field('newStart')} />
            <TextField span="third" short type="time" step={300} label={translate('Koniec')} {...field('newEnd')} />
          </>
        )}
        {!cancel && place && (
          <SelectField
            label={translate('Nowe miejsce')}
            options={[
              { value: '', label: translate('Wybierz salę lub inne miejsce') },
              ...rooms.map(({ id, name, branch_name }) => ({ value: id, label: joinFacts(name, branch_name) })),
              { value: otherPlace, label: translate('Inne miejsce (wpiszę adres)') },
            ]}
            {...field('room')}
          />
        )}
        {!cancel && place && choices.room === otherPlace && <PlaceFields place={choices} onChange={onChange} />}
        <TextField
          label={translate('Powód (opcjonalnie)')}
          maxLength={500}
          placeholder={translate('np. remont sali, zawody, choroba prowadzącego')}
          {...field('reason')}
        />
      </FieldGrid>
      <Notice calm>
        {translate(
          'Ogłoszenie informuje o zmianie. Aby zmienić termin w grafiku, przenieś lub edytuj zajęcia w planie — wtedy zmiana pojawi się w zakładce „Ostatnie zmiany w grafiku”.',
        )}
      </Notice>
    </fieldset>
  );
}
