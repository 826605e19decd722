/*
 * Serves a club's tariffs over HTTP: it lists them with figures from members and charges, creates
 * them and changes them. Both writing paths pass the body through readTerms, which builds a
 * complete set of terms, so a PATCH must send them all and not only what differs. A change also
 * has to name the stored version, and it may not alter the basis of the period while charges that
 * are not void exist. Checks come before the store is touched, so a refused request leaves it as
 * it was.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Tariff, TariffKind, TariffList, TariffTerms } from '../../../src/panel/finance/pricing/tariffs/api';
import { body, change, type Env, refuse } from '../../http';
import { byName } from '../../lists';
import { members } from '../../people';
import { checkReach } from '../../reach';
import { find, numberField, oneOf, textField } from '../../records';
import type { World } from '../../world';
import { passProductsOf } from '../passes/state';
import {
  canEdit,
  editorWorld,
  idsField,
  mostGrosze,
  participantIds,
  periodFields,
  readerWorld,
  reject,
} from './checks';
import { byId, groupBy } from './lookup';
import { addMonths, leastInstallment } from './plans';
import { covers } from './run';
import { chargesOf, tariffsOf } from './state';

const kinds: TariffKind[] = ['monthly', 'per_occurrence', 'season', 'pass'];

function readTerms(world: World, sent: Record<string, unknown>): TariffTerms {
  const name = textField(sent.name, 'name', 2, 120);
  const kind = oneOf(kinds, sent.kind, 'kind');
  const amount = numberField(sent.amount, 'amount', 1, mostGrosze);
  const [starts, ends] = periodFields(sent, 'starts', 'ends');
  const installments = numberField(sent.installments, 'installments', 1, 12);
  if (kind === 'season') {
    // reject does not return, so both dates are known to be set from here on.
    if (!starts || !ends) reject('Taryfa sezonowa wymaga daty rozpoczęcia i zakończenia sezonu');
    // The limit itself is excluded: a season from 2026-09-01 must end before 2027-10-01, so
    // 2027-09-30 is the last day allowed. Dates written year first compare correctly as text.
    if (ends >= addMonths(starts, 13)) reject('Sezon może trwać najwyżej 13 miesięcy');
  } else if (installments > 1) {
    reject('Raty ustawisz w taryfie sezonowej. Pojedynczą należność rozłożysz na raty w zakładce Raty.');
  }
  // With the 1 zł that the message names, three instalments need at least 300 grosze in all.
  if (installments > 1 && amount < installments * leastInstallment) {
    reject('Każda rata musi wynosić co najmniej 1 zł. Zmniejsz liczbę rat.');
  }
  // A missing or zero count gets this plain message before the range is checked below.
  if (kind === 'pass' && !sent.entries) reject('Podaj liczbę wejść w karnecie');
  // The single optional id becomes a list of one or none, so that idsField can check it like the
  // others.
  const product = sent.pass_product_id ? [sent.pass_product_id] : [];
  // Values that do not fit are settled quietly: entries become null unless it is a pass, proration
  // needs a literal true, and a tariff is active unless false is sent.
  return {
    name,
    group_id: String(sent.group_id),
    kind,
    amount,
    entries: kind === 'pass' ? numberField(sent.entries, 'entries', 1, 200) : null,
    pass_product_id: idsField(product, passProductsOf(world), 'Karnet nie należy do organizacji')[0] ?? null,
    starts,
    ends,
    prorate: sent.prorate === true,
    due_day: numberField(sent.due_day, 'due_day', 1, 28),
    installments,
    applies_to: sent.applies_to === 'selected' ? 'selected' : 'all',
    participant_ids: participantIds(world, sent.participant_ids),
    description: textField(sent.description, 'description', 0, 500),
    active: sent.active !== false,
  };
}

/** What the period of a charge is made of: changing it would let the same time be charged again. */
const periodBasis = ({ group_id, kind, starts, ends }: TariffTerms) =>
  [group_id, kind, ...(kind === 'season' ? [starts, ends] : [])].join();

function listTariffs(world: World): TariffList {
  const people = byId(world.data.participants);
  const groups = world.data.groups
    .map(({ id, name, price }) => ({
      id,
      name,
      price,
      participants: members(world, id)
        .map((member) => ({ id: member, name: people.get(member)?.name ?? '' }))
        .sort(byName),
    }))
    .sort(byName);
  const groupsById = byId(groups);
  // Void charges count neither in the figures here nor as a bar to changing the tariff below.
  const standing = chargesOf(world).filter(({ status }) => status !== 'void');
  const charges = groupBy(standing, ({ tariff_id }) => tariff_id);
  const items = tariffsOf(world).map((tariff): Tariff => {
    // The group may be gone. Its tariff is still listed, marked as missing, with an empty name and
    // no members.
    const group = groupsById.get(tariff.group_id);
    const enrolled = group?.participants ?? [];
    // Holds one entry per charge, not per month: two children charged for March count as 2. Sorted
    // as text, 'YYYY-MM' leaves the latest month last.
    const months = (charges.get(tariff.id) ?? []).map(({ month }) => month).sort();
    return {
      ...tariff,
      group_name: group?.name ?? '',
      group_missing: !group,
      enrolled: enrolled.length,
      covered: enrolled.filter(({ id }) => covers(tariff, id)).length,
      charges: months.length,
      last_billed: months.at(-1) ?? '',
    };
  });
  return { items, groups, pass_products: passProductsOf(world).map(({ id, name }) => ({ id, name })) };
}

export function tariffPaths(api: Hono<Env>) {
  api.get('/tariffs', (call) => {
    const { items, groups, ...rest } = listTariffs(readerWorld(call));
    const { has } = call.get('reach');
    // A tariff carries its group_id, but a group has only its own id, so that is wrapped to fit
    // the same check.
    const seen = { items: items?.filter(has), groups: groups?.filter(({ id }) => has({ group_id: id })) };
    return call.json({ ...rest, ...seen, can_edit: canEdit(call) } satisfies TariffList);
  });

  api.post('/tariffs', async (call) => {
    const world = editorWorld(call);
    const tariff = { ...readTerms(world, await body(call)), id: randomUUID(), version: 1 };
    // Called only to refuse an unknown group; it must stay before the tariff is stored.
    find(world.data.groups, tariff.group_id);
    tariffsOf(world).unshift(tariff);
    return call.json(tariff satisfies Tariff, 201);
  });

  api.patch('/tariffs/:id', async (call) => {
    const world = editorWorld(call);
    const sent = await body(call);
    const tariff =
      tariffsOf(world).find(({ id }) => id === call.req.param('id')) ??
      refuse(404, 'NOT_FOUND', 'Nie znaleziono taryfy');
    // Judged by the tariff's present group, before the version or the new terms are looked at.
    checkReach(call, tariff);
    if (sent.expected_version !== tariff.version) {
      refuse(409, 'VERSION_CONFLICT', 'Taryfa została zmieniona. Odśwież dane.');
    }
    const terms = readTerms(world, sent);
    // The group is looked up only when it changes, so a tariff whose group is gone can still be
    // edited, for instance to pause it.
    if (terms.group_id !== tariff.group_id) find(world.data.groups, terms.group_id);
    const billed = chargesOf(world).some(({ tariff_id, status }) => tariff_id === tariff.id && status !== 'void');
    // Name, amount and discounts' targets stay free to change; for kinds other than a season the
    // dates do too, since periodBasis leaves them out.
    if (billed && periodBasis(terms) !== periodBasis(tariff)) {
      reject(
        'Taryfa ma już wystawione należności. Aby zmienić grupę, rodzaj lub daty sezonu, wstrzymaj ją i utwórz nową taryfę.',
      );
    }
    return call.json(change(tariff, terms) satisfies Tariff);
  });
}
