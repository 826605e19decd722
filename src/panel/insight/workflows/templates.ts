/*
 * Supplies the starting contents for new processes and new actions, and the list of ready-made
 * templates. A template is newWorkflow with its own name, event and single action, and that action
 * is newAction with some values replaced. These objects are shared by everything that imports
 * them, so they must be copied and never changed in place; the editor's functions do so.
 */
import { text } from '../../../ui/translation';
import type { DomainEventName, WorkflowAction, WorkflowRule } from './api';

// The texts of processes are the organization's data: they are stored in Polish whatever the interface's language.

export const newAction: WorkflowAction = {
  type: 'create_task',
  title: 'Nowe zadanie',
  message: 'Sprawdź szczegóły zdarzenia i wykonaj właściwą operację.',
  due_days: 1,
  priority: 'normal',
};

/**
 * Having no id makes saveWorkflow create a new process instead of changing a stored one, and
 * version 0 goes along as its expected_version. With enabled false, the user has to tick the box
 * for running after publication.
 */
export const newWorkflow: WorkflowRule = {
  name: 'Nowy proces',
  event: 'participant.enrolled',
  match: 'all',
  conditions: [],
  actions: [newAction],
  enabled: false,
  version: 0,
};

/**
 * Takes only what differs from newAction. The 'order.paid' template gives a title and a message,
 * so it keeps type 'create_task', 1 day and priority 'normal'.
 */
function template(name: string, event: DomainEventName, action: Partial<WorkflowAction>): WorkflowRule {
  // The later spread wins, so values in action override the defaults. The array and the action are
  // new for each template, but the empty conditions array is the one in newWorkflow.
  return { ...newWorkflow, name, event, actions: [{ ...newAction, ...action }] };
}

/**
 * The list's order is the order of the cards. Names must stay unique, because WorkflowTemplates
 * uses them as keys. They are wrapped in text() as the cards translate them, while titles and
 * messages are plain data.
 */
export const workflowTemplates = [
  template(text('Kontynuacja sezonu'), 'schedule.daily', {
    title: 'Przygotuj ofertę kontynuacji',
    message: 'Sprawdź kończące się sezony i zaproś rodziny do kontynuacji.',
  }),
  template(text('Odwołanie zajęć'), 'class.cancelled', {
    type: 'request_decision',
    title: 'Uzgodnij odrabianie lub zwrot',
    message: 'Skontaktuj się z rodziną i potwierdź wybór rozwiązania.',
  }),
  template(text('Wysyłka strojów'), 'order.paid', {
    title: 'Przygotuj klubowe zamówienie',
    message: 'Sprawdź rozmiary, personalizację i adres odbiorcy.',
  }),
  template(text('Zastępstwo instruktora'), 'class.changed', {
    title: 'Sprawdź obsadę i dojazd',
    message: 'Potwierdź kwalifikacje, salę i dostępność wyposażenia.',
  }),
  template(text('Obóz · gotowość dokumentów'), 'participant.enrolled', {
    title: 'Sprawdź dokumenty i zgody wyjazdu',
    message: 'Zweryfikuj wymagane dokumenty, kontakt i plan transportu.',
  }),
  template(text('Szkoła językowa'), 'participant.enrolled', {
    title: 'Ustal poziom językowy',
    message: 'Przygotuj spotkanie poziomujące i materiały dla uczestnika.',
  }),
  template(text('Pracownia sztuki'), 'participant.enrolled', {
    title: 'Przygotuj zestaw materiałów',
    message: 'Sprawdź wyposażenie i potrzebne zgody na portfolio.',
  }),
  template(text('Robotyka · przygotowanie'), 'schedule.daily', {
    title: 'Sprawdź zestawy i baterie',
    message: 'Przygotuj stanowiska, projekty i kompletność zestawów.',
  }),
  template(text('Muzyka · recital'), 'class.changed', {
    title: 'Uzgodnij repertuar i instrumenty',
    message: 'Sprawdź rezerwację sali, strojenie i zgody na nagranie.',
  }),
  template(text('Sport · turniej'), 'participant.enrolled', {
    title: 'Sprawdź zgłoszenie zawodnika',
    message: 'Zweryfikuj kategorię, wymagane dokumenty i skład.',
  }),
  template(text('Recepcja · należności'), 'payment.failed', {
    title: 'Skontaktuj się w sprawie należności',
    message: 'Sprawdź wynik operatora przed ponownym żądaniem płatności.',
  }),
  template(text('Sklep · reklamacja'), 'order.return_requested', {
    title: 'Rozpatrz zgłoszenie rodziny',
    message: 'Sprawdź zamówienie, stan towaru i zasadność zwrotu.',
  }),
];
