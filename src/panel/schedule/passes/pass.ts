import type { Pass, PassState } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDayKey } from '../../../core/time';
import type { Tone } from '../../../ui';
import { text } from '../../../ui/translation';

interface PassStateLook {
  label: string;
  tone: Tone;
  /** Pays for bookings. */
  usable?: boolean;
  /** Can no longer be taken back by the staff. */
  over?: boolean;
}

const passStates: Record<PassState, PassStateLook> = {
  active: { label: text('Gotowy do użycia'), tone: 'green', usable: true },
  scheduled: { label: text('Ważny od wybranej daty'), tone: 'blue', usable: true },
  awaiting_payment: { label: text('Oczekuje na wpłatę'), tone: 'amber' },
  expired: { label: text('Ważność zakończona'), tone: 'muted', over: true },
  exhausted: { label: text('Wykorzystany'), tone: 'muted' },
  revoked: { label: text('Wycofany'), tone: 'muted', over: true },
};

export function passState({ status, state }: Pick<Pass, 'status' | 'state'>): PassState {
  return status && Object.hasOwn(passStates, status) ? status : state;
}

/** A state that a newer server adds is shown by its name. */
export function passLook(pass: Pick<Pass, 'status' | 'state'>): PassStateLook {
  const state = passState(pass);
  return entryOf(passStates, state) ?? { label: state, tone: 'muted' };
}

/** The passes that can pay for a booking of this participant. */
export function passesToBookWith(passes: readonly Pass[], participantId: string): Pass[] {
  return passes.filter(
    (pass) => pass.participant_id === participantId && pass.funded && pass.remaining > 0 && passLook(pass).usable,
  );
}

/** What the ticket and the summary count. */
export function passTotals(passes: readonly Pass[]) {
  const usable = passes.filter((pass) => passLook(pass).usable);
  return {
    visits: usable.reduce((sum, { remaining }) => sum + remaining, 0),
    usable: usable.length,
    unpaid: passes.filter((pass) => passState(pass) === 'awaiting_payment').length,
  };
}

const shortDate = { day: 'numeric', month: 'short', year: 'numeric' } as const;

export function validity({ starts, expires }: Pick<Pass, 'starts' | 'expires'>): string {
  return `${formatDayKey(starts, shortDate)} – ${formatDayKey(expires, shortDate)}`;
}
