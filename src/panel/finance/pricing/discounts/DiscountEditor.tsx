/*
 * Adds or edits a discount of any of the three kinds in one dialog. The kind decides which fields
 * are drawn, and the presence of an initial record decides between the wording for adding and for
 * editing. All fields write to one form made by discountForm. From there discountRefusal supplies
 * the text that holds back a wrong form, and discountTerms turns the form into what saveDiscount
 * sends. A new field therefore has to be known to those helpers as well as drawn here.
 */
import { joinFacts } from '../../../../core/facts';
import { useForm } from '../../../../core/hooks';
import { CheckField, ChoiceGroup, ErrorNote, FieldGrid, NumberField, TextField, tidied } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { MoneyInput, ParticipantMultiPicker, TariffMultiPicker } from '../fields';
import { type DialogOutlets, PricingDialog } from '../PricingDialog';
import type { TariffChoice } from '../records';
import { type Discount, type DiscountKind, saveDiscount } from './api';
import { discountForm, discountRefusal, discountTerms } from './discount-form';
import type { People } from './people';

/**
 * Looked up by kind and then by adding or editing. The sibling discount reads the same both ways,
 * but needs both entries because the lookup is the same for every kind.
 */
const titles = {
  sibling: { adding: text('Rabat rodzeństwa'), editing: text('Rabat rodzeństwa') },
  rule: { adding: text('Nowy rabat stały'), editing: text('Edytuj rabat') },
  coupon: { adding: text('Nowy kod rabatowy'), editing: text('Edytuj kod rabatowy') },
} satisfies Record<DiscountKind, object>;

const appliedNotice = text('Dodano rabat. Obejmie należności wystawiane od teraz.');
/**
 * Used after adding; an edit has one notice for all kinds. A sibling discount or a rule works on
 * charges from now on, while a code does nothing until it is assigned, so its notice tells the
 * user to do that next.
 */
const addedNotices = {
  sibling: appliedNotice,
  rule: appliedNotice,
  coupon: text('Dodano kod. Przypisz go uczestnikom, których ma objąć.'),
} satisfies Record<DiscountKind, string>;

interface Props extends DialogOutlets {
  /**
   * Must agree with initial when a record is edited, since the kind alone picks the title and the
   * fields. DiscountsTab takes it from the record itself.
   */
  kind: DiscountKind;
  /** None for a new discount. */
  initial?: Discount;
  tariffs: readonly TariffChoice[];
  /**
   * Needed for a rule alone, the one kind that is limited to chosen participants in this dialog.
   */
  people: People;
}

/** A text field, so that the form's own check sees exactly what was typed. */
const digits = { inputMode: 'numeric', autoComplete: 'off', className: 'input num' } as const;

export function DiscountEditor({ kind, initial, tariffs, people, ...outlets }: Props) {
  // The form is built from both values, so a new discount starts from what discountForm gives for
  // its kind and an edited one from its record.
  const { form, change, field } = useForm(() => discountForm(kind, initial));

  // The submit button spells out a wide reach before anything is saved: a new rule with no
  // participants and no tariffs chosen reads as adding, for all participants and all tariffs.
  // Empty lists mean everyone, not no one, so clearing the last choice widens the discount. For a
  // rule or a coupon just the field of the chosen value_kind is drawn, but the whole form, with
  // percent and amount, goes to discountRefusal and discountTerms. The code is passed through an
  // upper-case step, and the last valid day takes the first one as its lower limit.
  return (
    <PricingDialog
      {...outlets}
      title={translate(titles[kind][initial ? 'editing' : 'adding'])}
      submitLabel={joinFacts(
        translate(initial ? 'Zapisz zmiany' : 'Dodaj'),
        kind === 'rule' && !form.participant_ids.length && translate('Wszyscy uczestnicy'),
        !form.tariff_ids.length && translate('Wszystkie taryfy'),
      )}
      check={() => discountRefusal(form)}
      send={() => saveDiscount(discountTerms(form), initial)}
      notice={translate(initial ? 'Zapisano zmiany rabatu.' : addedNotices[kind])}
      fallback={translate('Nie udało się zapisać rabatu.')}
    >
      <TextField
        label={translate('Nazwa')}
        required
        minLength={2}
        maxLength={120}
        autoComplete="off"
        {...field('name')}
      />
      {kind === 'sibling' ? (
        <FieldGrid>
          <TextField
            span="half"
            label={translate('Rabat dla 2. dziecka (%)')}
            required
            {...digits}
            {...field('second')}
          />
          <TextField
            span="half"
            label={translate('Rabat dla 3. i kolejnych (%)')}
            hint={translate('Puste pole oznacza ten sam rabat co dla 2. dziecka.')}
            {...digits}
            {...field('third')}
          />
        </FieldGrid>
      ) : (
        <FieldGrid>
          <ChoiceGroup
            boxed
            label={translate('Rodzaj rabatu')}
            options={[
              { value: 'percent', label: translate('Procentowy') },
              { value: 'amount', label: translate('Kwotowy') },
            ]}
            {...field('value_kind')}
          />
          {form.value_kind === 'amount' ? (
            <MoneyInput
              label={translate('Kwota rabatu')}
              hint={translate('Odejmowana od każdej należności objętej rabatem.')}
              {...field('amount')}
            />
          ) : (
            <TextField span="half" label={translate('Rabat (%)')} required {...digits} {...field('percent')} />
          )}
        </FieldGrid>
      )}
      {kind === 'coupon' && (
        <FieldGrid>
          <TextField
            span="third"
            label={translate('Kod')}
            required
            maxLength={32}
            autoComplete="off"
            autoCapitalize="characters"
            spellcheck={false}
            {...tidied(field('code'), (code) => code.toUpperCase())}
          />
          <TextField span="third" label={translate('Limit użyć (opcjonalnie)')} {...digits} {...field('max_uses')} />
          <NumberField
            span="third"
            label={translate('Użycia na osobę')}
            min={1}
            max={100}
            {...field('per_participant')}
          />
        </FieldGrid>
      )}
      <FieldGrid>
        <TextField span="half" type="date" label={translate('Ważny od (opcjonalnie)')} {...field('valid_from')} />
        <TextField
          span="half"
          type="date"
          label={translate('Ważny do (opcjonalnie)')}
          min={form.valid_from}
          {...field('valid_to')}
        />
      </FieldGrid>
      <p class="footnote">
        {translate(
          kind === 'coupon'
            ? 'Kod musi być ważny w dniu przypisania i w dniu wystawienia należności.'
            : 'Rabat obejmuje należności za okresy, które pokrywają się z datami ważności.',
        )}
      </p>
      <TariffMultiPicker
        label={translate('Taryfy objęte rabatem')}
        hint={translate('Bez zaznaczenia rabat obejmuje wszystkie taryfy.')}
        tariffs={tariffs}
        {...field('tariff_ids')}
      />
      {kind === 'rule' && (
        <>
          <ErrorNote>{people.error}</ErrorNote>
          <ParticipantMultiPicker
            label={translate('Uczestnicy (puste = wszyscy)')}
            people={people.all}
            {...field('participant_ids')}
          />
        </>
      )}
      <CheckField label={translate('Rabat aktywny')} checked={form.active} onValue={(active) => change({ active })} />
    </PricingDialog>
  );
}
