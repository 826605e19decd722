/*
 * Maps the codes used in workflow data to the labels shown in the editor's selects. The codes are
 * what is stored and sent, so renaming a key changes the data, while changing a label affects only
 * the display. The events and condition fields listed here also stand in when the studio's data
 * has no list of its own.
 */
import { text } from '../../../ui/translation';
import type { DomainEventName, WorkflowActionType } from './api';

/**
 * The satisfies check makes a missing or unknown event name a compile error. Names known only to a
 * newer server have no label here; the select still adds the draft's own event.
 */
export const domainEvents = {
  'participant.enrolled': text('Nowy zapis'),
  'enrollment.cancelled': text('Anulowanie zapisu'),
  'enrollment.transferred': text('Przeniesienie do innej grupy'),
  'absence.reported': text('Zgłoszenie nieobecności'),
  'payment.confirmed': text('Potwierdzona wpłata'),
  'payment.failed': text('Nieudana płatność'),
  'payment.refunded': text('Zwrot płatności'),
  'invoice.issued': text('Nowa należność'),
  'class.changed': text('Zmiana zajęć'),
  'class.cancelled': text('Odwołanie zajęć'),
  'attendance.recorded': text('Zapisana obecność'),
  'announcement.published': text('Opublikowane ogłoszenie'),
  'order.created': text('Nowe zamówienie'),
  'order.paid': text('Opłacone zamówienie'),
  'order.changed': text('Etap zamówienia'),
  'order.return_requested': text('Zgłoszenie zwrotu'),
  'document.needs_acceptance': text('Dokument do akceptacji'),
  'support.ticket_created': text('Nowe zgłoszenie'),
  'schedule.daily': text('Codziennie'),
} satisfies Record<DomainEventName, string>;

/**
 * All of these types are offered for every action, plus the action's current type if it is not
 * among them.
 */
export const actionTypes = {
  create_task: text('Utwórz zadanie'),
  notify_staff: text('Powiadom obsługę'),
  notify_guardian: text('Powiadom rodzinę'),
  request_decision: text('Poproś obsługę o decyzję'),
} satisfies Record<WorkflowActionType, string>;

/**
 * The codes have meaning in the draft functions: "exists" removes the value, and "greater_than"
 * and "less_than" make it a number. A new operator is treated as a text comparison unless
 * comparesSizes is extended.
 */
export const operators = {
  equals: text('Równe'),
  not_equals: text('Różne'),
  exists: text('Istnieje'),
  greater_than: text('Większe od'),
  less_than: text('Mniejsze od'),
};

/**
 * The key amount is special: ConditionFields gives it a money input and conditionOf converts its
 * text to grosze. The other keys differ only in their labels.
 */
export const workflowConditionFields = {
  participant_id: text('Uczestnik'),
  group_id: text('Grupa'),
  occurrence_id: text('Termin zajęć'),
  invoice_id: text('Należność'),
  order_id: text('Zamówienie'),
  amount: text('Kwota w groszach'),
  status: text('Stan'),
  category: text('Kategoria'),
  branch_id: text('Oddział'),
  kind: text('Rodzaj zmiany zajęć'),
  urgent: text('Pilne'),
};
