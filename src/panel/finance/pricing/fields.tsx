/*
 * Form fields for prices and discounts: an input for money and two checklists, for participants
 * and for tariffs. None keeps the value itself; it comes from the parent as text or ids, and
 * changes go back through `onValue`. The lists differ only in their options and texts.
 */
import { joinFacts } from '../../../core/facts';
import { nameOptions } from '../../../core/labels';
import { Checklist, Field } from '../../../ui';
import { translate } from '../../../ui/translation';
import { parseZlotyAmount } from './amount';
import type { Named, TariffChoice } from './records';

interface MoneyInputProps {
  label: string;
  hint?: string;
  /** Złoty as typed: begin it with `formatZlotyInput`, read it with `parseZlotyAmount`. */
  value: string;
  /**
   * Gets the raw text on every input, unparsed, so that a half-typed amount is not rewritten under
   * the cursor.
   */
  onValue: (value: string) => void;
}

/** Marks what is no amount while it is typed; refusing it is the form's business. */
export function MoneyInput({ label, hint, value, onValue }: MoneyInputProps) {
  // Blank is not marked, so an untouched field shows no error. The comparison is with null because
  // an amount read as 0 is readable; whether zero is allowed is decided elsewhere.
  const unreadable = value.trim() !== '' && parseZlotyAmount(value) === null;
  return (
    <Field span="half" label={label} hint={hint} error={unreadable ? translate('Wpisz kwotę, np. 149,00') : ''}>
      {(control) => (
        <div class="tf-money">
          <input
            {...control}
            class="input num"
            inputMode="decimal"
            autoComplete="off"
            required
            placeholder={translate('0,00')}
            value={value}
            onInput={(event) => onValue(event.currentTarget.value)}
          />
          <span aria-hidden="true">{translate('zł')}</span>
        </div>
      )}
    </Field>
  );
}

interface PickerProps {
  label: string;
  hint?: string;
  /** Ids, in the order of ticking. */
  value: string[];
  /**
   * Receives the list of ids for the parent to store as the new `value`.
   */
  onValue: (ids: string[]) => void;
}

/**
 * `people` is split off because the checklist takes ready options; the other props pass through
 * unchanged. The note counts the ticked ids, not the people listed.
 */
export function ParticipantMultiPicker({ people, ...picker }: PickerProps & { people: readonly Named[] }) {
  return (
    <Checklist
      {...picker}
      className="tf-people"
      note={translate('Wybrano: {0}', picker.value.length)}
      searchLabel={translate('Szukaj osoby')}
      options={nameOptions(people)}
      empty={translate('Brak uczestników do wyboru.')}
    />
  );
}

/** Last season's paused tariff may have the name of the new one. */
export const tariffOptions = (tariffs: readonly TariffChoice[]) =>
  tariffs.map(({ id, name, active }) => ({
    value: id,
    label: joinFacts(name, active === false && translate('wstrzymana')),
  }));

/**
 * Also usable with no tariffs: the empty text then says that the discount covers all future
 * charges, which matches an empty `tariff_ids`.
 */
export function TariffMultiPicker(props: PickerProps & { tariffs: readonly TariffChoice[] }) {
  const { tariffs, ...picker } = props;
  return (
    <Checklist
      {...picker}
      className="tf-people"
      options={tariffOptions(tariffs)}
      empty={translate('Nie masz jeszcze taryf. Rabat obejmie wszystkie przyszłe opłaty.')}
    />
  );
}
