/*
 * Carries a tariff through its form and back. One function fills the fields from a stored or new
 * tariff, another gives the first reason not to send them, and a third turns the typed text into
 * the terms that the server takes. The warning about neighbouring tariffs stands apart from that
 * path: it only compares one tariff with a list and blocks nothing.
 */
import { warsawToday } from '../../../../core/time';
import { translate } from '../../../../ui/translation';
import { formatZlotyInput, parseZlotyAmount } from '../amount';
import { periodRefusal } from '../wording';
import type { Tariff, TariffGroup, TariffTerms } from './api';

/**
 * The numbers become text for the inputs. entries, due_day and installments use ||, so 0 falls
 * back to the default just as null does, while ?? keeps a stored false in prorate and active.
 */
export function tariffForm(group: TariffGroup | undefined, tariff: Partial<Tariff> = {}) {
  return {
    name: tariff.name ?? '',
    group_id: tariff.group_id ?? group?.id ?? '',
    kind: tariff.kind ?? 'monthly',
    amount: formatZlotyInput(tariff.amount),
    entries: String(tariff.entries || 8),
    pass_product_id: tariff.pass_product_id ?? '',
    starts: tariff.starts ?? '',
    ends: tariff.ends ?? '',
    prorate: tariff.prorate ?? true,
    due_day: String(tariff.due_day || 10),
    installments: String(tariff.installments || 1),
    applies_to: tariff.applies_to ?? 'all',
    participant_ids: tariff.participant_ids ?? [],
    description: tariff.description ?? '',
    active: tariff.active ?? true,
  };
}

export type TariffForm = ReturnType<typeof tariffForm>;

/** The first reason for which the form is not sent, or "". The name and the numbers are left to the server. */
export function tariffRefusal({ amount, kind, starts, ends, applies_to, participant_ids }: TariffForm): string {
  if (!parseZlotyAmount(amount)) return translate('Podaj kwotę taryfy większą od zera.');
  // Only a season must have both days. For the other kinds an open end is fine, since
  // periodRefusal refuses nothing when either day is empty.
  if (kind === 'season' && !(starts && ends)) return translate('Podaj daty rozpoczęcia i zakończenia sezonu.');
  const nobody = applies_to === 'selected' && participant_ids.length === 0;
  return periodRefusal(starts, ends) || (nobody ? translate('Wybierz co najmniej jednego uczestnika.') : '');
}

type Charging = Pick<TariffForm, 'group_id' | 'kind' | 'applies_to' | 'participant_ids' | 'active'> &
  Pick<TariffTerms, 'starts' | 'ends'> & { id?: string };

/**
 * Days compare as text, which follows the calendar as long as they are written YYYY-MM-DD. A
 * missing end or a missing day gives false, so an open side never rules out an overlap.
 */
const endsBefore = ({ ends }: Charging, day: string | null) => !!ends && !!day && ends < day;
const shareSomebody = (a: Charging, b: Charging) =>
  [a, b].some(({ applies_to }) => applies_to === 'all') ||
  a.participant_ids.some((id) => b.participant_ids.includes(id));

/** Names the other tariffs that charge somebody for the same thing and time, as an old price does beside a new one; or "". */
export function besideText(tariff: Charging, tariffs: readonly Tariff[], today = warsawToday()): string {
  // With today at 2026-10-21 this is 2026-10-01, so a tariff that ended on 2026-10-05 still counts
  // and one that ended on 2026-09-30 does not.
  const month = `${today.slice(0, 7)}-01`;
  // Two periods overlap when neither ends before the other starts, so ending on the other's first
  // day is still an overlap.
  const beside = tariffs.filter(
    (one) =>
      one.id !== tariff.id &&
      one.group_id === tariff.group_id &&
      one.kind === tariff.kind &&
      !one.group_missing &&
      [one, tariff].every((each) => each.active && !endsBefore(each, month)) &&
      !endsBefore(one, tariff.starts) &&
      !endsBefore(tariff, one.starts) &&
      shareSomebody(one, tariff),
  );
  const names = beside.map(({ name }) => translate('„{0}”', name)).join(', ');
  return names && translate('Oprócz tej taryfy naliczymy też {0}.', names);
}

/** The form keeps what was typed for another kind; only here is it left out. */
export function tariffTerms(form: TariffForm): TariffTerms {
  const isPass = form.kind === 'pass';
  return {
    ...form,
    name: form.name.trim(),
    amount: parseZlotyAmount(form.amount) ?? 0,
    entries: isPass ? Number(form.entries) : null,
    pass_product_id: (isPass && form.pass_product_id) || null,
    starts: form.starts || null,
    ends: form.ends || null,
    due_day: Number(form.due_day),
    installments: form.kind === 'season' ? Number(form.installments) : 1,
    participant_ids: form.applies_to === 'selected' ? form.participant_ids : [],
    description: form.description.trim(),
  };
}
