/*
 * Holds the form parts for a provider's budget, rates and consent, and the checkbox they share
 * with the dialog. They keep no values of their own: `bind` returns the current value, the error
 * and the change handler for a field name, and each control spreads that result.
 */
import { useId } from 'preact/hooks';
import { warsawToday } from '../../../../core/time';
import { CheckField, ErrorNote, FieldGrid, NumberField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';

/** Ties a control to one of the provider's values, and to what the server said against it. */
export interface Binding {
  name: string;
  /**
   * Text for checkboxes too, where 'true' means ticked and anything else, even '', means not.
   */
  value: string;
  /**
   * Left out when there is nothing against the value, or when it has been edited since the
   * refusal.
   */
  error?: string;
  /**
   * Text fields report a text and checkboxes a boolean, which comes back through `value` as 'true'
   * or 'false'.
   */
  onValue: (value: string | boolean) => void;
}

/**
 * A checkbox with its error below. `value` and `error` are taken out of the binding because they
 * need translating into `checked` and the aria attributes; the name, label and handler pass
 * through as they are.
 */
export function ProviderCheck({ value, error, ...check }: Binding & { label: string }) {
  // Generated for each instance, so that several checkboxes in one form point to their own errors.
  // The reference is set only while there is an error.
  const errorId = useId();
  return (
    <div>
      <CheckField {...check} checked={value === 'true'} aria-invalid={!!error} aria-describedby={error && errorId} />
      <ErrorNote id={errorId}>{error}</ErrorNote>
    </div>
  );
}

/**
 * The names given to `bind` are the keys under which the values are stored and the server's
 * refusals are looked up, so they must change together with those. The limit starts at 0.01 and
 * moves in steps of 0.01, while a rate may be 0 and have any number of decimals. The pricing date
 * is bounded by today in Warsaw.
 */
export function BudgetAndConsent({ bind }: { bind: (field: string) => Binding }) {
  return (
    <>
      <fieldset class="block int-group">
        <legend>{translate('Budżet i stawki')}</legend>
        <FieldGrid>
          <NumberField
            span="half"
            label={translate('Miesięczny limit kosztów (PLN)')}
            min={0.01}
            step={0.01}
            {...bind('monthly_limit')}
          />
          <TextField
            span="half"
            label={translate('Data sprawdzenia cennika')}
            type="date"
            max={warsawToday()}
            {...bind('pricing_checked_at')}
          />
          <NumberField
            span="half"
            label={translate('Stawka za wejście (PLN / 1 mln tokenów)')}
            min={0}
            step="any"
            {...bind('input_rate')}
          />
          <NumberField
            span="half"
            label={translate('Stawka za wyjście (PLN / 1 mln tokenów)')}
            min={0}
            step="any"
            {...bind('output_rate')}
          />
        </FieldGrid>
        <ProviderCheck
          label={translate('Potwierdzam stawki w PLN z uwzględnieniem kursu waluty')}
          {...bind('pricing_confirmed')}
        />
        <p class="footnote">
          {translate(
            'Stawki sprawdź w cenniku dostawcy dla wybranego modelu i przelicz na PLN. Potwierdzenie jest ważne 14 dni; po tym czasie asystent wstrzyma płatne zapytania.',
          )}
        </p>
      </fieldset>
      <fieldset class="block int-group">
        <legend>{translate('Zgoda organizacji')}</legend>
        <ProviderCheck
          label={translate('Zgadzamy się na wysyłanie ogólnych treści do AI w chmurze')}
          {...bind('cloud_opt_in')}
        />
        <p class="footnote">
          {translate(
            'Do dostawcy trafia wyłącznie treść wpisana w asystencie, bez danych uczestników. Serwer blokuje adresy e-mail, numery telefonów i nazwiska uczestników. Zmiana zgody jest zapisywana w dzienniku zdarzeń.',
          )}
        </p>
      </fieldset>
    </>
  );
}
