import { moneyAsTyped, parseMoney } from '../../../core/money';
import type { EventOffer, OrganizationDocument } from '../../../core/records';
import { warsawToday } from '../../../core/time';
import { translate } from '../../../ui/translation';
import type { CampTurn, TurnTerms } from './api';

/** A turn as it is typed. A new one has no event until somebody chooses it. */
export function turnForm(turn?: CampTurn) {
  return {
    name: turn?.name ?? '',
    event_id: turn?.event_id,
    start: turn?.start ?? '',
    end: turn?.end ?? '',
    due: turn?.due ?? '',
    capacity: String(turn?.capacity ?? 20),
    price: moneyAsTyped(turn?.price ?? 50_000),
    deposit: moneyAsTyped(turn?.deposit ?? 10_000),
    transport: turn?.transport ?? '',
    accommodation: turn?.accommodation ?? '',
    contact: turn?.contact ?? '',
    checklist: turn?.checklist?.join('\n') ?? '',
    documents: turn?.documents ?? [],
    published: turn?.published ?? false,
  };
}

type TurnForm = ReturnType<typeof turnForm>;

export function turnTerms(form: TurnForm): TurnTerms {
  return {
    ...form,
    event_id: form.event_id ?? '',
    capacity: Number(form.capacity),
    price: parseMoney(form.price) ?? 0,
    deposit: parseMoney(form.deposit) ?? 0,
    checklist: form.checklist.split('\n').filter((line) => line.trim()),
  };
}

/** What whoever has a place goes by. */
const planOf = ({ start, end, due, transport, accommodation, contact, checklist }: TurnTerms) =>
  JSON.stringify([start, end, due, transport, accommodation, contact, checklist]);

export const isReplanned = (turn: CampTurn, terms: TurnTerms) => planOf(turnTerms(turnForm(turn))) !== planOf(terms);

type Days = Pick<TurnTerms, 'start' | 'end'>;

/** Whether the event's days hold the turn's; a day that is still missing lies anywhere. */
export const liesIn = (event: Days, { start, end }: Days) =>
  [start, end].every((day) => !day || (event.start <= day && day <= event.end));

/**
 * What a new turn is proposed: the next event, and once its days are there, the one that holds them. None or several are
 * left to the office: beside a turn of another event, families book and pay the event itself, and are on no list.
 */
export function proposedEvent(events: readonly EventOffer[], turn: Days): string {
  const today = warsawToday();
  const coming = events.filter(({ start }) => start >= today).sort((a, b) => a.start.localeCompare(b.start));
  const fitting = turn.start ? events.filter((event) => liesIn(event, turn)) : coming.slice(0, 1);
  return fitting.length === 1 ? fitting[0]!.id : '';
}

/**
 * What a turn can require. A document that is gone keeps its box while it is required: the server refuses the turn until
 * it is unticked. So does one for the staff alone, which no family could accept.
 */
export function documentOptions(documents: readonly OrganizationDocument[], required: ReadonlySet<string>) {
  const gone = [...required].filter((id) => !documents.some((document) => document.id === id));
  return [
    ...documents
      .filter(({ id, audience }) => audience !== 'staff' || required.has(id))
      .map(({ id, name, version, audience }) => ({
        value: id,
        label: `${name} · v${version}`,
        note: audience === 'staff' && translate('Rodziny go nie widzą'),
      })),
    ...gone.map((id) => ({ value: id, label: translate('Dokument niedostępny') })),
  ];
}
