import { entryOf } from '../../core/tables';
import { text } from '../../ui/translation';

/** What cancelling an enrollment would do to its charges. */
export interface EnrollmentCancelPreview {
  billing: { action: string; items?: BillingImpactItem[] };
}

/** One charge; amounts in grosze. */
export interface BillingImpactItem {
  invoice_id: string;
  name?: string;
  amount: number;
  paid: number;
  action: string;
  /** The correction that will be booked. */
  reversal: number;
}

const outcomes: Readonly<Record<string, string>> = {
  none: text('Brak należności do rozliczenia.'),
  blocked: text('Trwa płatność online tej należności. Poczekaj na jej zakończenie i spróbuj ponownie.'),
  cancelled: text('Nieopłacona należność zostanie anulowana z korektą.'),
  credited: text('Nieopłacona część zostanie anulowana; wpłata czeka na decyzję recepcji.'),
};

/** The outcome of a cancellation in one sentence, in Polish. */
export function cancelOutcome(action: string): string {
  return entryOf(outcomes, action) ?? text('Otrzymana wpłata czeka na decyzję recepcji — bez automatycznego zwrotu.');
}

const impacts: Readonly<Record<string, string>> = {
  cancel: text('Należność zostanie anulowana'),
  credit: text('Nieopłacona część zostanie anulowana'),
  keep: text('Wpłata czeka na decyzję recepcji'),
  review: text('Wymaga ręcznego rozliczenia'),
  blocked: text('Trwa płatność online'),
  retain: text('Pozostaje do zapłaty'),
  return: text('Zaliczona wcześniej wpłata wraca do rozliczenia'),
};

/** What happens to one charge, in Polish; "" for an action that is not known. */
export function billingImpact(action: string): string {
  return entryOf(impacts, action) ?? '';
}
