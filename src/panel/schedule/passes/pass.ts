import { dueDay, type Invoice, isOpenInvoice, type Pass, type PassState } from '../../../core/records';
import { searchWords } from '../../../core/search';
import { entryOf } from '../../../core/tables';
import { formatDayKey, shortDate, warsawDayKey } from '../../../core/time';
import type { RecordState, StatusLook, Tone } from '../../../ui';
import { text } from '../../../ui/translation';

interface PassStateLook extends StatusLook {
  card?: RecordState;
  bar?: Tone;
  /** Pays for bookings. */
  usable?: boolean;
}

export const passStates: Record<PassState, PassStateLook> = {
  active: { label: text('Gotowy do użycia'), tone: 'green', usable: true },
  scheduled: { label: text('Ważny od wybranej daty'), tone: 'blue', usable: true },
  awaiting_payment: { label: text('Oczekuje na wpłatę'), tone: 'amber', card: 'waiting', bar: 'amber' },
  expired: { label: text('Ważność zakończona'), tone: 'muted', card: 'ended', bar: 'muted' },
  exhausted: { label: text('Wykorzystany'), tone: 'muted', card: 'ended', bar: 'muted' },
  revoked: { label: text('Wycofany'), tone: 'muted', card: 'ended', bar: 'muted' },
};

export function passLook(state: PassState): Partial<PassStateLook> {
  return entryOf(passStates, state) ?? {};
}

export const isUsable = (state: PassState) => !!passLook(state).usable;

/** What a pass can pay for follows its `status`, where the server sends one that we know. */
function standing({ status, state }: Pass): PassState {
  return status && entryOf(passStates, status) ? status : state;
}

/** There must be something left to take back: its entries, and once it has run out, the charge of an unpaid one. */
export function canRevoke({ state, status, remaining, funded }: Pass): boolean {
  const is = (wanted: PassState) => state === wanted || status === wanted;
  return remaining > 0 && !is('revoked') && !(is('expired') && funded);
}

/** The passes that can pay for a booking of this participant. */
export function passesToBookWith(passes: readonly Pass[], participantId: string): Pass[] {
  return passes
    .filter(({ participant_id, funded, remaining }) => participant_id === participantId && funded && remaining > 0)
    .filter((pass) => isUsable(pass.state) && isUsable(standing(pass)));
}

/**
 * Whether an open charge is for a pass whose days are over. Nothing but its words and its day tells which pass that is: no
 * pass begins before it was bought.
 */
export function isForEndedPass(invoice: Invoice, passes: readonly Pass[], today: string): boolean {
  const issued = warsawDayKey(invoice.created_at) || dueDay(invoice);
  const words = searchWords(invoice.description).trimEnd();
  const unpaid = passes
    .filter(({ participant_id, funded, state }) => {
      return participant_id === invoice.participant_id && !funded && state !== 'revoked';
    })
    .filter(({ name }) => words.endsWith(searchWords(name).trimEnd()))
    .sort((a, b) => a.starts.localeCompare(b.starts));
  const pass = unpaid.find(({ starts }) => starts >= issued) ?? unpaid.at(-1);
  return isOpenInvoice(invoice) && !!pass && pass.expires < today && issued <= pass.expires;
}

/** What the ticket and the summary count. */
export function passTotals(passes: readonly Pass[]) {
  const usable = passes.filter(({ state }) => isUsable(state));
  return {
    visits: usable.reduce((sum, { remaining }) => sum + remaining, 0),
    usable: usable.length,
    unpaid: passes.filter(({ state }) => state === 'awaiting_payment').length,
  };
}

export function validity({ starts, expires }: Pick<Pass, 'starts' | 'expires'>): string {
  return `${formatDayKey(starts, shortDate)} – ${formatDayKey(expires, shortDate)}`;
}
