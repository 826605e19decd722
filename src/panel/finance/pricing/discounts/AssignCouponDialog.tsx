/*
 * Lets the user give an active coupon code to one participant, optionally tied to one tariff. The
 * form holds the code, the search text, the person and the tariff; the coupon, the tariffs on
 * offer and the visible names are worked out from it on each render. PricingDialog receives the
 * check, the request and the messages, while its outlets pass through untouched from the tab.
 */
import { joinFacts } from '../../../../core/facts';
import { useForm } from '../../../../core/hooks';
import { nameOptions } from '../../../../core/labels';
import { useSearch } from '../../../../core/search';
import { ErrorNote, Field, SearchField, SelectField, useFirstRows } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { tariffOptions } from '../fields';
import { type DialogOutlets, PricingDialog } from '../PricingDialog';
import type { TariffChoice } from '../records';
import { formatShortDay } from '../wording';
import { assignCoupon, type Discount } from './api';
import type { People } from './people';

interface Props extends DialogOutlets {
  /** The active ones. */
  coupons: readonly Discount[];
  tariffs: readonly TariffChoice[];
  people: People;
}

/**
 * The search field appears from the thirteenth person on; up to twelve names are simply listed.
 */
const mostWithoutSearch = 12;
/**
 * Limits the options drawn in the select. When matches is shorter than found, a hint tells both
 * numbers and asks for a narrower search.
 */
const mostPeople = 300;
const idOf = ({ value }: { value: string }) => value;
const labelOf = ({ label }: { label: string }) => label;

export function AssignCouponDialog({ coupons, tariffs, people, ...outlets }: Props) {
  // The first coupon is chosen at the start. With no coupons the code is empty, no coupon is found
  // and the check refuses.
  const { form, change, field } = useForm(() => ({ code: coupons[0]?.code ?? '', query: '', person: '', tariff: '' }));
  const coupon = coupons.find(({ code }) => code === form.code);
  // A coupon without tariff ids applies to every tariff, so all are offered; otherwise just the
  // listed ones are.
  const covered = coupon?.tariff_ids?.length ? tariffs.filter(({ id }) => coupon.tariff_ids?.includes(id)) : tariffs;
  const found = useSearch(nameOptions(people.all), labelOf)(form.query);
  // If the chosen person is missing from these rows, participant_id becomes empty and the check
  // refuses. form.person still keeps the choice, so it counts again once the name is back in the
  // list.
  const matches = useFirstRows(found, mostPeople, { chosen: [form.person], idOf, search: form.query });
  // Nobody gets a code whose name is not on screen.
  const participant_id = matches.some(({ value }) => value === form.person) ? form.person : '';

  // Picking another code also clears the tariff, as the new coupon may not cover the old choice.
  // An empty tariff is sent as null, which the hint explains as the first matching charge. The
  // notice names the last valid day if the coupon has one.
  return (
    <PricingDialog
      {...outlets}
      narrow
      title={translate('Przypisz kod uczestnikowi')}
      submitLabel={joinFacts(translate('Przypisz kod'), form.code)}
      check={() => (coupon && participant_id ? '' : translate('Wybierz kod i uczestnika.'))}
      send={() => assignCoupon({ code: form.code, participant_id, tariff_id: form.tariff || null })}
      notice={
        coupon?.valid_to
          ? translate('Przypisano kod ważny do {0}.', formatShortDay(coupon.valid_to))
          : translate('Przypisano kod. Rabat zostanie naliczony przy najbliższym wystawieniu należności.')
      }
      fallback={translate('Nie udało się przypisać kodu.')}
    >
      <SelectField
        label={translate('Kod rabatowy')}
        options={coupons.map(({ code = '', name }) => ({ value: code, label: joinFacts(code, name) }))}
        value={form.code}
        onValue={(code) => change({ code, tariff: '' })}
      />
      <Field label={translate('Uczestnik')}>
        {(control) => (
          <>
            <ErrorNote>{people.error}</ErrorNote>
            {people.all.length > mostWithoutSearch && (
              <SearchField label={translate('Szukaj osoby')} maxLength={80} {...field('query')} />
            )}
            <select
              {...control}
              class="select"
              value={participant_id}
              onChange={(event) => change({ person: event.currentTarget.value })}
            >
              <option value="">{translate('Wybierz uczestnika')}</option>
              {matches.map(({ value, label }) => (
                <option key={value} value={value}>
                  {label}
                </option>
              ))}
            </select>
            {form.query.trim() && matches.length === 0 && (
              <p class="field-hint" role="status">
                {translate('Brak pasujących uczestników')}
              </p>
            )}
            {matches.length < found.length && (
              <p class="field-hint">
                {translate('Widać {0} z {1}. Zawęź wyszukiwanie.', matches.length, found.length)}
              </p>
            )}
          </>
        )}
      </Field>
      <SelectField
        label={translate('Dla taryfy (opcjonalnie)')}
        hint={translate('Bez wyboru kod obejmie pierwszą pasującą należność uczestnika.')}
        options={tariffOptions(covered)}
        {...field('tariff')}
      >
        <option value="">{translate('Dowolna taryfa')}</option>
      </SelectField>
    </PricingDialog>
  );
}
