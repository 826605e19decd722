import { nameOptions, optionsOf } from '../../core/labels';
import { readGrosze } from '../../core/money';
import {
  type BootstrapData,
  type Category,
  type ClassOccurrence,
  categoryOfOffer,
  type EventOffer,
  type Group,
  type Invoice,
  occurrenceStatusLabels,
} from '../../core/records';
import { type AccessArea, canRead, canWrite, isStaff, type SessionUser } from '../../core/session';
import { deviceDateTimeInput, deviceDateTimeToUtc, warsawToday } from '../../core/time';
import { text, translate } from '../../ui/translation';
import { adviceToTell } from '../events';
import type { EditorKind } from './api';
import { moneyKeys, type ResourceField, type ResourceFieldType, resourceKinds, resourceOptions } from './kinds';

export type FormValues = Record<string, string | number | boolean>;
type Row = Readonly<Record<string, unknown>>;

const occurrenceFields: readonly ResourceField[] = [
  ['name', text('Nazwa zajęć'), 'text'],
  ['group_id', text('Grupa'), 'groups'],
  ['start', text('Początek'), 'datetime-local'],
  ['end', text('Koniec'), 'datetime-local'],
  ['room_id', text('Sala'), 'rooms'],
  ['instructor_id', text('Prowadzący'), 'staff'],
  ['status', text('Status'), 'occstatus', 'scheduled'],
  ['topic', text('Temat / informacje'), 'textarea'],
];

export function editorFields(kind: EditorKind): readonly ResourceField[] {
  return kind === 'occurrences' ? occurrenceFields : resourceKinds[kind].fields;
}

/** What the form starts with, from the row under edit, a prefill, or the defaults of the kind. */
export function initialValues(
  fields: readonly ResourceField[],
  row: Row | undefined,
  categories: readonly Category[],
): FormValues {
  return Object.fromEntries(fields.map((field) => [field[0], initialValue(field, row, categories)]));
}

function initialValue(
  [key, , type, initial]: ResourceField,
  row: Row | undefined,
  categories: readonly Category[],
): FormValues[string] {
  const category = type === 'category' && row && categoryOfOffer(categories, row);
  if (category) return category.id;
  const own = row?.[key] as FormValues[string] | null | undefined;
  if (own !== undefined && own !== null) return type === 'datetime-local' ? deviceDateTimeInput(String(own)) : own;
  if (initial !== undefined) {
    const isTyped = type === 'text' || type === 'textarea';
    return isTyped && !row?.id ? translate(String(initial)) : initial;
  }
  return type === 'checkbox' ? false : type === 'number' ? 0 : '';
}

export interface FieldOption {
  value: string;
  label: string;
}

/** The areas of an access policy that close the rows of a field. All others can be seen by whoever gets the form. */
const rowAreas: Partial<Record<ResourceFieldType, AccessArea>> = {
  category: 'catalog',
  groups: 'schedule',
  participants: 'participants',
};

interface Choice {
  data: BootstrapData;
  user: SessionUser;
  chosen: unknown;
  /** What was chosen when the form was opened. */
  opened?: unknown;
  /** Who leads the group that a class is for. */
  leader?: string | null;
}

/** What a field offers to choose; undefined for a field that is typed, also because the person may not see its rows. */
export function fieldOptions(
  type: ResourceFieldType,
  { data, user, chosen, opened, leader }: Choice,
): FieldOption[] | undefined {
  const list = resourceOptions[type];
  if (list) return list.map(([value, label]) => ({ value, label: translate(label) }));
  const area = rowAreas[type];
  // The server may leave out an empty list as well as one that this person may not see.
  const unsent = area && !canRead(user, area) ? undefined : [];
  switch (type) {
    case 'occstatus':
      return optionsOf(occurrenceStatusLabels);
    case 'category':
      return (data.categories ?? unsent)
        ?.filter(({ id, effective_enabled }) => effective_enabled || id === chosen)
        .map((category) => ({ value: category.id, label: categoryLabel(category) }));
    case 'staff': {
      // Somebody without an account cannot be named by one.
      const people = new Map([[user.id, user.name]]);
      for (const { user_id, name } of data.staff ?? []) if (user_id) people.set(user_id, name);
      // Somebody who has left keeps the classes that were held.
      const led = data.occurrences?.find((one) => one.instructor_name && one.instructor_id === chosen);
      if (led?.instructor_id && !people.has(led.instructor_id)) {
        people.set(led.instructor_id, led.instructor_name ?? '');
      }
      // Whoever may not see the staff can keep the person who is set, take the one whom a group has, or choose herself.
      const unseen = [
        [opened, text('Dotychczasowy prowadzący')],
        [leader, text('Prowadzący grupy')],
        [chosen, text('Prowadzący innej grupy')],
      ] as const;
      for (const [id, label] of canRead(user, 'staff') ? [] : unseen) {
        if (id && !people.has(String(id))) people.set(String(id), translate(label));
      }
      return [...people].map(([value, label]) => ({ value, label }));
    }
    case 'groups':
    case 'rooms':
    case 'branches':
    case 'participants': {
      const rows = data[type] ?? unsent;
      return rows && nameOptions(rows);
    }
  }
}

function categoryLabel({ name, path, effective_enabled }: Category): string {
  const names = path?.length ? path : [name];
  return names.map((part) => translate(part)).join(' / ') + (effective_enabled ? '' : translate(' · nieaktywna'));
}

export function isFieldRequired(
  [key, , type, , optional]: ResourceField,
  values: FormValues,
  user: SessionUser,
  row?: Row,
): boolean {
  if (type === 'textarea' || type === 'checkbox' || type === 'occstatus') return false;
  // Whoever only adds seats need not find somebody to lead.
  if (type === 'staff' && (!canRead(user, 'staff') || (row?.id && !row[key]))) return false;
  if (key === 'online_url') return values.delivery === 'online' || values.delivery === 'hybrid';
  return !optional;
}

interface FieldNote {
  hint?: string;
  /** It is shown, and changed somewhere else or no more. */
  fixed?: boolean;
}

const hints: Readonly<Record<string, string>> = {
  'invoices.description': text('Rodzina widzi ten opis jako tytuł należności.'),
  'occurrences.topic': text('Widoczne dla rodzin.'),
};

/** What a field's change does elsewhere: said once it is `changed`. */
function changeHint(
  kind: EditorKind,
  key: string,
  row: Row | undefined,
  user: SessionUser,
  changed: readonly string[],
  values: FormValues,
) {
  if (kind === 'groups' && key === 'level' && changed.includes(key)) {
    return text('Odrabiać można tylko w grupach o tym samym poziomie.');
  }
  if (kind === 'events' && key === 'price' && readGrosze(values.price) === 0) {
    return text('Aby mieć listę zapisanych, dodaj turnus.');
  }
  if (!row?.id) return undefined;
  if (kind === 'groups' && key === 'room_id' && changed.includes(key)) {
    return text('Zaplanowane zajęcia zachowują swoją salę.');
  }
  // People accept a version, and every change makes a new one.
  if (kind === 'documents' && key === 'body' && changed.length > 0 && values.required !== false) {
    return text('Po zmianie poproś wszystkich o nową akceptację.');
  }
  if (kind === 'events') return eventHint(key, row, user, changed);
  if (kind === 'occurrences' && key === 'instructor_id' && changed.includes(key)) return leaderHint(values, user);
}

/** Whoever is given a coming class hears of it from nobody else. */
function leaderHint({ instructor_id, status, start }: FormValues, user: SessionUser) {
  const isComing = status === 'scheduled' && Date.parse(String(start)) > Date.now();
  return isComing && instructor_id && instructor_id !== user.id
    ? text('Powiedz o tym nowemu prowadzącemu.')
    : undefined;
}

/** Families who have a place on an event that is still to come hear of its change from nobody else. */
function eventHint(key: string, row: Partial<EventOffer>, user: SessionUser, changed: readonly string[]) {
  if (row.published === false || String(row.end) < warsawToday()) return undefined;
  if (key === 'published' && row.published && changed.includes(key)) {
    return text('Jeśli odwołujesz, powiedz rodzinom i sprawdź ich należności.');
  }
  const moved = ['start', 'end', 'location'].find((one) => changed.includes(one));
  return key === moved && canWrite(user, 'messages') ? adviceToTell : undefined;
}

/** What is to be known of a field before anybody writes there, and once the fields `changed` hold something else. */
export function fieldNote(
  kind: EditorKind,
  key: string,
  row: Row | undefined,
  user: SessionUser,
  changed: readonly string[] = [],
  values: FormValues = {},
): FieldNote {
  if (kind === 'participants' && key === 'notes') {
    const toStaff = text('Opiekunowie uczestnika widzą tę notatkę i mogą ją zmienić. Prowadzący jej nie widzi.');
    const toFamily = text(
      'Telefon, e-mail i notatkę widzą też pozostali opiekunowie dziecka. Prowadzący nie widzi notatki.',
    );
    return { hint: isStaff(user.role) ? toStaff : toFamily };
  }
  if (kind === 'participants' && key === 'name' && !row?.id && !isStaff(user.role)) {
    return { hint: text('Jeśli dziecko już tu chodzi, poproś organizatora o dostęp.') };
  }
  if (kind !== 'invoices' || !row?.id || !(key === 'participant_id' || key === 'amount')) {
    return { hint: hints[`${kind}.${key}`] ?? changeHint(kind, key, row, user, changed, values) };
  }
  const { status, paid_amount } = row as Partial<Invoice>;
  if (status === 'cancelled') return { fixed: true, hint: text('Ta należność jest anulowana.') };
  if (!paid_amount && status !== 'paid' && status !== 'partial') return {};
  const hint = key === 'amount' ? text('Kwotę zmienia „Korekta”.') : text('Zapisano już wpłatę za tę osobę.');
  return { fixed: true, hint };
}

/**
 * What a choice puts into a class's form: a group its name, room and instructor, a start the end of the drawn length. The
 * group that the class was opened with brings back the class's own: somebody may stand in for the group's instructor.
 */
export function broughtToClass(
  key: string,
  value: FormValues[string],
  row: Row | undefined,
  groups: readonly Group[] = [],
): FormValues {
  const time = (instant: unknown) => Date.parse(String(instant));
  if (key === 'start') return { end: deviceDateTimeInput(time(value) + time(row?.end) - time(row?.start)) };
  if (key !== 'group_id' || groups.length === 0) return {};
  const opened = row?.group_id === value && (row as Partial<ClassOccurrence>);
  const source: Partial<Group> = opened || groups.find(({ id }) => id === value) || {};
  return { name: source.name ?? '', room_id: source.room_id ?? '', instructor_id: source.instructor_id ?? '' };
}

const announced = ['start', 'end', 'room_id', 'status'];

/** Whether families are waiting for something else than a class's form has saved: by itself it tells nobody. */
export function concernsFamilies(changed: readonly string[], start: unknown): boolean {
  return changed.some((key) => announced.includes(key)) && Date.parse(String(start)) > Date.now();
}

/** What is sent to the server, but for the version of a changed record. */
export function recordBody(
  fields: readonly ResourceField[],
  values: FormValues,
  row: Row | undefined,
  categories: readonly Category[],
): Record<string, unknown> {
  const body: Record<string, unknown> = { ...values };
  for (const [key, , type] of fields) {
    const value = values[key];
    if (type === 'number') body[key] = moneyKeys.includes(key) ? (readGrosze(value) ?? 0) : Number(value);
    if (type === 'datetime-local') body[key] = deviceDateTimeToUtc(String(value));
    if (type === 'staff' && value === '') {
      // No account is no key; but a change that left it out would keep the account that was just taken away.
      if (row?.id && row[key]) body[key] = null;
      else delete body[key];
    }
    const category = type === 'category' && categories.find(({ id }) => id === value);
    if (category) {
      body[key] = category.name;
      body.category_id = category.id;
    }
  }
  return body;
}
