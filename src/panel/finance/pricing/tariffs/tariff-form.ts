import { translate } from '../../../../ui/translation';
import { formatZlotyInput, parseZlotyAmount } from '../amount';
import { periodRefusal } from '../wording';
import type { Tariff, TariffGroup, TariffTerms } from './api';

export function tariffForm(groups: readonly TariffGroup[], tariff: Partial<Tariff> = {}) {
  return {
    name: tariff.name ?? '',
    group_id: tariff.group_id ?? groups[0]?.id ?? '',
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
  if (kind === 'season' && !(starts && ends)) return translate('Podaj daty rozpoczęcia i zakończenia sezonu.');
  const nobody = applies_to === 'selected' && participant_ids.length === 0;
  return periodRefusal(starts, ends) || (nobody ? translate('Wybierz co najmniej jednego uczestnika.') : '');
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
