/*
 * Holds the look of each delivery state together with the actions it permits, so that both come
 * from one table. deliveryState looks a status up and translates its label, while countInState
 * adds up the server's summary for one state.
 */
import { entryOf } from '../../../../core/tables';
import type { StatusLook } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { DeliveryCentreData, DeliveryState } from './api';

interface StateRules extends StatusLook {
  /**
   * Left out means not offered: a delivery in `sending` can be neither cancelled nor retried, a
   * `blocked` one can be both.
   */
  cancel?: boolean;
  retry?: boolean;
}

/**
 * `satisfies` makes the type check fail when a DeliveryState has no entry here.
 */
const states = {
  queued: { label: text('W kolejce'), tone: 'gold', cancel: true },
  retry: { label: text('Ponowna próba'), tone: 'gold', cancel: true },
  blocked: { label: text('Oczekuje na konfigurację'), tone: 'gold', cancel: true, retry: true },
  sending: { label: text('Wysyłanie'), tone: 'gold' },
  accepted: { label: text('Przyjęta przez dostawcę'), tone: 'green' },
  delivered: { label: text('Dostarczona'), tone: 'green' },
  unknown: { label: text('Niepewny wynik'), tone: 'pink', retry: true },
  dead_letter: { label: text('Wymaga interwencji'), tone: 'pink', retry: true },
  failed: { label: text('Odrzucona'), tone: 'gold', retry: true },
  skipped: { label: text('Pominięta'), tone: 'gold' },
  cancelled: { label: text('Anulowana'), tone: 'gold' },
} satisfies Record<DeliveryState, StateRules>;

/** A state's translated look and what can be done in it. An unknown one shows its own name and offers nothing. */
export function deliveryState(status: string): StateRules {
  const known = entryOf<StateRules>(states, status);
  // The entry is copied before its label is replaced, so the table keeps the untranslated one for
  // later calls.
  return known ? { ...known, label: translate(known.label) } : { label: status, tone: 'gold' };
}

export function countInState({ summary }: DeliveryCentreData, state: DeliveryState): number {
  // A state may occur in several entries: queued 2 and queued 3 give 5. No summary gives 0.
  return (summary ?? []).reduce((sum, { status, count }) => (status === state ? sum + count : sum), 0);
}
