import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';
import type { BillingChoice, BillingImpactItem, EnrollmentCancelPreview } from '../api';

type Billing = EnrollmentCancelPreview['billing'];

const paymentUnderWay = text('Trwa płatność online tej należności. Poczekaj na jej zakończenie i spróbuj ponownie.');

const outcomes = {
  none: text('Brak należności do rozliczenia.'),
  blocked: paymentUnderWay,
  cancelled: text('Nieopłacona należność zostanie anulowana z korektą.'),
  credited: text('Nieopłacona część zostanie anulowana; wpłata czeka na decyzję recepcji.'),
};

/** The outcome of a cancellation in one sentence. */
export function cancelOutcome({ action }: Billing): string {
  return translate(
    entryOf(outcomes, action) ?? 'Otrzymana wpłata czeka na decyzję recepcji — bez automatycznego zwrotu.',
  );
}

/** What the panel says before it lists the charges. */
export function cancelLead({ action }: Billing, settle: boolean): string {
  if (action === 'none') return translate('Ten zapis nie ma należności do rozliczenia.');
  if (action === 'blocked') return translate(paymentUnderWay);
  return translate(
    settle
      ? 'Nieopłacone należności tego zapisu zostaną anulowane z korektą w rozliczeniach. Wpłaty pozostają bez zmian.'
      : 'Sprawdź skutki rozliczeniowe przed potwierdzeniem. Wpisy księgowe nie są usuwane — zmiany zapisują się jako korekty.',
  );
}

/** The server previews "reverse"; with "retain" every charge stays as it is. */
export function chosenImpact({ items }: Billing, choice: BillingChoice): BillingImpactItem[] {
  return (items ?? []).map((item) => (choice === 'retain' ? { ...item, action: 'retain', reversal: 0 } : item));
}

/** A charge that is being paid online may be kept, but not cancelled. */
export function mayCancel({ action }: Billing, choice: BillingChoice, settle = false): boolean {
  return action === 'blocked' ? choice === 'retain' : !(settle && action === 'none');
}
