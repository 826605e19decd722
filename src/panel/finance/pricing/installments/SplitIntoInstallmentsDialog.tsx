/*
 * Lets an editor choose an unpaid charge, set the number of instalments, the first day and the
 * interval, and see the schedule before creating the plan. The search narrows the candidates, the
 * choice and the fields form one `split`, and `useSchedule` turns that into a preview. The same
 * `split` is sent on submit, which is possible only while the preview is current. The helpers at
 * the end draw the chosen charge and the schedule.
 */
import { joinFacts } from '../../../../core/facts';
import { useForm } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { useSearch } from '../../../../core/search';
import { warsawToday } from '../../../../core/time';
import { DataTable, FieldGrid, SearchField, SelectField, TextField } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import { numberOptions } from '../form';
import { PricingErrorAlert } from '../notices';
import { type DialogOutlets, PricingDialog } from '../PricingDialog';
import { formatShortDay, pricingErrorText } from '../wording';
import { createPlan, type InstallmentCandidate, type InstallmentPreview } from './api';
import { useSchedule } from './schedule';

/**
 * The search field appears from nine candidates on; eight or fewer are left to the select alone.
 */
const mostWithoutSearch = 8;
/**
 * Missing parts join as empty text, so a charge without a description can still be found by name
 * or participant.
 */
const searchText = (charge: InstallmentCandidate) =>
  [charge.name, charge.participant_name, charge.description].join(' ');
const dueText = ({ due }: InstallmentCandidate) => translate('termin {0}', formatShortDay(due));

/**
 * The outlets, such as `save` and `onClose`, are passed on to `PricingDialog` untouched.
 */
interface Props extends DialogOutlets {
  candidates: readonly InstallmentCandidate[];
}

export function SplitIntoInstallmentsDialog({ candidates, ...outlets }: Props) {
  const today = warsawToday();
  // All values are text, as the inputs need; `count` and `interval` become numbers in `split`. An
  // empty `picked` means that nobody has chosen yet.
  const { form, change, field } = useForm({
    query: '',
    picked: '',
    count: '3',
    // Follows the charge until somebody enters a day.
    first_due: undefined as string | undefined,
    interval: '1',
  });
  // Searches the full list of candidates each time, so deleting letters brings charges back.
  const find = useSearch(candidates, searchText);
  const matches = find(form.query);
  // The picked charge counts only while it is among the matches; otherwise the first match takes
  // its place. With no match there is no charge, and the select shows its empty option.
  const charge = matches.find(({ id }) => id === form.picked) ?? matches[0];
  // Also while a wrong letter finds none.
  const last = charge ?? candidates.find(({ id }) => id === form.picked);
  // A due day still ahead is kept, while a past one gives way to today: with today 2026-10-10, a
  // charge due 2026-10-15 starts on that day and one due 2026-09-20 starts today. Days in this
  // form sort correctly as text. An entered day stays even when another charge is chosen, and an
  // emptied field stays empty, since `??` replaces only null and undefined.
  const first_due = form.first_due ?? (charge?.due && charge.due >= today ? charge.due : today);
  // Shared by the preview and by `createPlan`, so the plan is requested with the very values the
  // schedule was asked for. Adding a setting to only one of them would break that.
  const split = {
    invoice_id: charge?.id ?? '',
    count: Number(form.count),
    first_due,
    interval_months: Number(form.interval),
  };
  // `preview` may still belong to earlier values; `current` tells whether it can be relied on for
  // sending.
  const { preview, current, error } = useSchedule(split);

  // `current` guards sending twice, through the disabled button and through `check`. The request
  // also carries the version of the chosen charge as it was when the dialog opened. The notice
  // needs three Polish forms: 3 takes "raty", 5 takes "rat". Below the fields an error takes
  // precedence over a preview, so an old schedule is not shown beside it; the waiting text appears
  // only when there is a charge to wait for.
  return (
    <PricingDialog
      {...outlets}
      title={translate('Rozłóż należność na raty')}
      submitLabel={joinFacts(translate('Rozłóż na raty'), charge?.participant_name)}
      submitDisabled={!current}
      check={() => (current ? '' : translate('Wybierz należność i sprawdź harmonogram.'))}
      send={() => createPlan({ ...split, expected_version: charge?.version ?? 0 })}
      notice={translate(
        polishForm(
          split.count,
          'Należność rozłożono na {0} ratę. Opiekunowie zobaczą terminy w zakładce Płatności.',
          'Należność rozłożono na {0} raty. Opiekunowie zobaczą terminy w zakładce Płatności.',
          'Należność rozłożono na {0} rat. Opiekunowie zobaczą terminy w zakładce Płatności.',
        ),
        split.count,
      )}
      fallback={translate('Nie udało się rozłożyć należności na raty.')}
    >
      {candidates.length > mostWithoutSearch && (
        <SearchField
          label={translate('Szukaj należności')}
          maxLength={80}
          value={form.query}
          // What was typed chooses. The chosen one stays where it is meant as well as another, as once this is emptied.
          onValue={(query) => change({ query, picked: (find(query, last)[0] ?? last)?.id ?? '' })}
        />
      )}
      <SelectField
        label={translate('Należność')}
        options={matches.map((one) => ({
          value: one.id,
          label: joinFacts(one.participant_name, one.name, formatMoney(one.amount), dueText(one)),
        }))}
        value={split.invoice_id}
        onValue={(picked) => change({ picked })}
      >
        {!charge && <option value="">{translate('Brak pasujących należności')}</option>}
      </SelectField>
      {charge ? (
        <ChosenCharge charge={charge} />
      ) : (
        <p class="footnote" role="status">
          {translate('Brak pasujących należności')}
        </p>
      )}
      <FieldGrid>
        <SelectField span="third" label={translate('Liczba rat')} options={numberOptions(2, 12)} {...field('count')} />
        <TextField
          span="third"
          type="date"
          label={translate('Termin pierwszej raty')}
          required
          min={today}
          {...field('first_due')}
          value={first_due}
        />
        <SelectField
          span="third"
          label={translate('Odstęp między ratami')}
          options={[
            { value: '1', label: translate('Co miesiąc') },
            { value: '2', label: translate('Co 2 miesiące') },
            { value: '3', label: translate('Co 3 miesiące') },
          ]}
          {...field('interval')}
        />
      </FieldGrid>
      {error !== undefined ? (
        <PricingErrorAlert text={pricingErrorText(error, translate('Nie udało się przygotować harmonogramu.'))} />
      ) : preview ? (
        <ScheduleTable preview={preview} outdated={!current} />
      ) : (
        charge && (
          <p class="footnote" role="status">
            {translate('Przygotowuję harmonogram…')}
          </p>
        )
      )}
    </PricingDialog>
  );
}

/**
 * Repeats the choice in full, because the option in the select has no description. That helps to
 * tell apart charges with the same name and amount.
 */
function ChosenCharge({ charge }: { charge: InstallmentCandidate }) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: it holds no fields
    <div class="row is-tall tf-chosen" role="group" aria-label={translate('Wybrana należność')}>
      <div class="grow">
        <b>{charge.participant_name || translate('Uczestnik')}</b>
        <p>{charge.name}</p>
        {charge.description && <small>{charge.description}</small>}
      </div>
      <p class="tf-sum">
        <b class="amount">{formatMoney(charge.amount)}</b>
        <small class="footnote">{dueText(charge)}</small>
      </p>
    </div>
  );
}

/**
 * An outdated schedule stays visible and is marked busy rather than removed, so the dialog does
 * not jump at each change. The visible caption is hidden from screen readers because the table
 * carries the same one.
 */
function ScheduleTable({ preview, outdated }: { preview: InstallmentPreview; outdated: boolean }) {
  const caption = translate('Harmonogram rat');
  return (
    <div class="field tf-preview" aria-busy={outdated}>
      <p class="field-label" aria-hidden="true">
        {caption}
      </p>
      <div class="card">
        <DataTable
          caption={caption}
          rows={preview.items ?? []}
          rowKey={({ seq }) => String(seq)}
          columns={[
            {
              key: 'seq',
              label: translate('Rata'),
              // The count comes from the preview, not from the form: after a change from 3 to 6,
              // the old table still reads 1/3 until the new schedule arrives.
              cell: ({ seq }) => `${seq}/${preview.count}`,
              total: translate('Suma rat'),
            },
            { key: 'due', label: translate('Termin'), cell: ({ due }) => formatShortDay(due) },
            {
              key: 'amount',
              label: translate('Kwota'),
              numeric: true,
              main: true,
              // The total under this column is the `sum` from the preview, not added up here. The
              // remark that it equals the charge appears only when `sum` and `total` are the same.
              cell: ({ amount }) => formatMoney(amount),
              total: (
                <>
                  {formatMoney(preview.sum)}
                  {preview.sum === preview.total && <small>{translate('równa kwocie należności')}</small>}
                </>
              ),
            },
          ]}
        />
      </div>
    </div>
  );
}
