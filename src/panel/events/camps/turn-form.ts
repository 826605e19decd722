import { moneyAsTyped, parseMoney } from '../../../core/money';
import type { OrganizationDocument } from '../../../core/records';
import { translate } from '../../../ui/translation';
import type { CampTurn, TurnTerms } from './api';

/** A turn as it is typed; without one, a new turn of this event. */
export function turnForm(turn: CampTurn | undefined, eventId = '') {
  return {
    name: turn?.name ?? '',
    event_id: turn?.event_id ?? eventId,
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
    capacity: Number(form.capacity),
    price: parseMoney(form.price) ?? 0,
    deposit: parseMoney(form.deposit) ?? 0,
    checklist: form.checklist.split('\n').filter((line) => line.trim()),
  };
}

/** A required document that is gone keeps a box: the server refuses the turn until it is unticked. */
export function documentOptions(documents: readonly OrganizationDocument[], turn?: CampTurn) {
  const gone = (turn?.documents ?? []).filter((id) => !documents.some((document) => document.id === id));
  return [
    ...documents.map(({ id, name, version }) => ({ value: id, label: `${name} · v${version}` })),
    ...gone.map((id) => ({ value: id, label: translate('Dokument niedostępny') })),
  ];
}
