/*
 * Draws the dialog in which a family narrows and sorts the offers. It keeps no state of its own:
 * each control shows a value from `query` and reports a change through `onChange`, after which the
 * owner is expected to pass a new `query` and `resultCount`. The age can be set by a participant's
 * button or typed in a field, and both write the same `query.age`, so they follow each other.
 */
import { nameInFamily, type Participant } from '../../../core/records';
import {
  ageFromBirthDate,
  ageLabel,
  Button,
  CheckField,
  ChipGroup,
  ChoiceGroup,
  DialogFoot,
  FieldGrid,
  Modal,
  MoneyField,
  NumberField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { activeFilters, discoverySortOptions, noFilters, type Query, weekdayOptions } from './filters';

interface Props {
  query: Query;
  participants: readonly Participant[];
  favoriteCount: number;
  /**
   * Shown on the button that closes the sheet. That button applies nothing, as the changes have
   * already been reported.
   */
  resultCount: number;
  /**
   * Gets only the keys that changed, so the owner must merge them into the query it holds instead
   * of replacing it.
   */
  onChange: (values: Partial<Query>) => void;
  onClose: () => void;
}

/** Twins share an age, so their two buttons are pressed together. */
function quickAges(participants: readonly Participant[]) {
  // Gives one button for each participant with a known age; `flatMap` drops the empty array
  // returned for the others. The age becomes text because `query.age` is text and the pressed
  // state is compared with `===`.
  return participants.flatMap(({ id, name, birth_date }) => {
    const age = ageFromBirthDate(birth_date);
    return age === null
      ? []
      : { id, age: String(age), label: `${nameInFamily(name, participants)} · ${ageLabel(birth_date)}` };
  });
}

/** Every change applies at once. */
export function FilterSheet({ query, participants, favoriteCount, resultCount, onChange, onClose }: Props) {
  // Choosing the value that is already set clears it: with age "8" set, pressing "8" sends an
  // empty string, which `matchingOffers` takes as no age limit.
  const toggle = (key: 'age' | 'weekday', value: string) => onChange({ [key]: value === query[key] ? '' : value });
  // The clearing button sends `noFilters`, which has no search, category or order, so those three
  // survive it. It is disabled while `activeFilters` finds nothing to clear.
  return (
    <Modal narrow title={translate('Filtry')} onClose={onClose}>
      <div class="modal-body fd-sheet">
        <div>
          <CheckField
            instant
            label={translate('Tylko wolne miejsca')}
            checked={query.freeOnly}
            onValue={(freeOnly) => onChange({ freeOnly })}
          />
          <CheckField
            instant
            label={translate('Zapisane ({0})', favoriteCount)}
            checked={query.savedOnly}
            onValue={(savedOnly) => onChange({ savedOnly })}
          />
        </div>
        <fieldset class="field choices">
          <legend class="field-label">{translate('Wiek uczestnika')}</legend>
          <div class="chip-row">
            {quickAges(participants).map(({ id, age, label }) => (
              <button
                key={id}
                type="button"
                class="chip"
                aria-pressed={age === query.age}
                onClick={() => toggle('age', age)}
              >
                {label}
              </button>
            ))}
          </div>
        </fieldset>
        <FieldGrid>
          <NumberField
            span="half"
            short
            label={translate('Dokładny wiek')}
            placeholder={translate('Dowolny')}
            min={0}
            max={120}
            value={query.age}
            onValue={(age) => onChange({ age })}
          />
          <MoneyField
            span="half"
            short
            label={translate('Cena do (PLN)')}
            placeholder={translate('Bez limitu')}
            value={query.price}
            onValue={(price) => onChange({ price })}
          />
        </FieldGrid>
        <div class="field fd-days">
          <span class="field-label" aria-hidden="true">
            {translate('Dzień tygodnia')}
          </span>
          <ChipGroup<string>
            label={translate('Dzień tygodnia')}
            options={weekdayOptions.map(({ key, name, short }) => ({
              id: key,
              title: translate(short),
              name: translate(name),
            }))}
            value={query.weekday}
            onValue={(day) => toggle('weekday', day)}
          />
        </div>
        <ChoiceGroup
          label={translate('Kolejność')}
          options={discoverySortOptions.map(({ value, label }) => ({ value, label: translate(label) }))}
          value={query.order}
          onValue={(order) => onChange({ order })}
        />
      </div>
      <DialogFoot>
        <Button
          type="button"
          secondary
          disabled={activeFilters(query).length === 0}
          onClick={() => onChange(noFilters)}
        >
          {translate('Wyczyść filtry')}
        </Button>
        <Button type="button" onClick={onClose}>
          {translate('Pokaż wyniki ({0})', resultCount)}
        </Button>
      </DialogFoot>
    </Modal>
  );
}
