/*
 * Works out what a template can fill in by itself and what the writer must choose first. Values
 * about the class, the participant and the invoice are gathered from one context and then narrowed
 * by the template's rule. `templateCandidates` reads the same rule to decide which classes, rooms
 * and invoices to offer, and what is picked there returns in the context of the next fill. The
 * caller passes `now`, so the results do not depend on the clock.
 */
import type { BootstrapData, ClassOccurrence, Invoice, Room } from '../../../core/records';
import type { Language } from '../../../ui/translation';
import {
  type ClassContext,
  occurrencePlaceholderValues,
  templateOccurrenceChoice,
  venuePlaceholderKeys,
} from './class-values';
import { cleanPlaceholderText } from './format';
import type { FilledMessage } from './inserted';
import { type InvoiceContext, invoicePlaceholderKeys, invoicePlaceholderValues } from './invoice-values';
import {
  type MessageTemplate,
  mergePlaceholderValues,
  type OccurrenceMode,
  type PlaceholderValues,
  readTemplateFill,
  templatePlaceholders,
  textOf,
} from './template';

export type PlaceholderContext = ClassContext & InvoiceContext;

/** The values that the template's rule lets in. */
export function templateAutoValues(
  template: MessageTemplate,
  context: PlaceholderContext,
  language: Language,
  now: number,
): PlaceholderValues {
  const rule = readTemplateFill(template);
  const values = mergePlaceholderValues(
    occurrencePlaceholderValues(context, rule?.occurrence ?? 'next', language, now),
    { imie_uczestnika: cleanPlaceholderText(context.participantName) },
    invoicePlaceholderValues(context, language),
  );
  // Without a rule nothing is held back, and each value that could be found is let in.
  if (!rule) return values;
  // The old room must not be announced as the new one.
  const withheld = rule.room === 'pick' && !context.roomId ? venuePlaceholderKeys : [];
  // The rule is data, so a key such as `constructor` may stand in it. `Object.hasOwn` keeps
  // inherited members from passing as values.
  const keys = rule.auto.filter((key) => Object.hasOwn(values, key) && !withheld.includes(key));
  return mergePlaceholderValues(...keys.map((key) => ({ [key]: values[key] })));
}

export function fillTemplate(
  template: MessageTemplate,
  context: PlaceholderContext,
  extra: Record<string, string | undefined>,
  language: Language,
  now: number,
): FilledMessage {
  // A template without a subject uses its name. The change is made on a copy, so the template
  // itself stays as it was.
  const { subject, body } = textOf({ ...template, subject: template.subject || template.name });
  // `extra` joins after the rule has been applied, so the caller's values get in even if `auto`
  // does not list them.
  const values = mergePlaceholderValues(templateAutoValues(template, context, language, now), extra);
  // `original` keeps subject and body as one text, before any of `values` is put in.
  return { subject, body, original: `${subject}\n${body}`, values, earlier: [] };
}

/** What a template lets the writer choose from; a list is empty where it asks nothing. */
interface TemplateCandidates {
  mode: OccurrenceMode;
  occurrences: ClassOccurrence[];
  rooms: Room[];
  invoices: Invoice[];
}

export function templateCandidates(
  template: MessageTemplate | undefined,
  context: ClassContext,
  now: number,
): TemplateCandidates {
  // With no template the mode falls back to `next` and all three lists come out empty.
  const rule = template && readTemplateFill(template);
  const mode = rule?.occurrence ?? 'next';
  const { rooms = [] } = context.data;
  // In `next` the class is taken without asking, so none are offered. Rooms are copied before
  // sorting, because `sort` would reorder the shared data. A `groupId` of "" already means a
  // message to a group, so only `undefined` opens the invoices.
  return {
    mode,
    occurrences: mode === 'next' ? [] : templateOccurrenceChoice(context, mode, now).candidates,
    rooms: rule?.room === 'pick' ? [...rooms].sort((a, b) => a.name.localeCompare(b.name, 'pl')) : [],
    // One family's debt is none of the others' business.
    invoices: template && context.groupId === undefined && needsInvoice(template) ? openInvoices(context.data) : [],
  };
}

/** A participant's name alone is no reason to ask for an invoice. */
function needsInvoice(template: MessageTemplate): boolean {
  const { subject, body } = textOf(template);
  // An empty `auto` still counts as an answer: `??` turns to the placeholders in the text only
  // when there is no rule.
  const keys = readTemplateFill(template)?.auto ?? templatePlaceholders(subject, body);
  return keys.some((key) => key !== 'imie_uczestnika' && invoicePlaceholderKeys.includes(key));
}

/**
 * `filter` returns a new array, so sorting leaves the shared list alone. Due dates such as
 * 2026-01-31 sort correctly as text, and a missing one counts as "" and comes first.
 */
function openInvoices({ invoices = [] }: BootstrapData): Invoice[] {
  return invoices
    .filter(({ status }) => status !== 'paid' && status !== 'cancelled')
    .sort((a, b) => (a.due ?? '').localeCompare(b.due ?? ''));
}
