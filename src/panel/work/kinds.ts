/*
 * Holds the fixed vocabulary of the work area: the stages, choices, wording and icons that boards,
 * editor and overview look up by kind or by stored value. The object keys are the values kept in
 * the items, while the Polish texts are only what is displayed. Other code depends on those keys
 * by name: isFinished tests for won, done and closed, and formOf falls back to manual, normal and
 * general, so a renamed key has to change there too.
 */
import type { Labels } from '../../core/labels';
import type { WorkItemKind } from '../../core/records';
import { entryOf } from '../../core/tables';
import type { IconName } from '../../ui';
import { text } from '../../ui/translation';

/** A new item begins in the first stage of its kind. */
export const workStages: Record<WorkItemKind, Labels> = {
  leads: {
    new: text('Nowy kontakt'),
    contact: text('Rozmowa'),
    offer: text('Oferta'),
    won: text('Zapisany'),
    closed: text('Zamknięty'),
  },
  support: { open: text('Nowe'), progress: text('W obsłudze'), closed: text('Rozwiązane') },
  tasks: { todo: text('Do zrobienia'), progress: text('W toku'), done: text('Gotowe') },
};

/**
 * The editor preselects normal when an item has no priority.
 */
export const priorities: Labels = { low: text('Niski'), normal: text('Normalny'), high: text('Wysoki') };

export const leadSources: Labels = {
  manual: text('Dodany ręcznie'),
  website: text('Strona internetowa'),
  referral: text('Polecenie'),
  phone: text('Telefon'),
};

/**
 * The key general is the editor's fallback for a support item without a category.
 */
export const ticketCategories: Labels = {
  general: text('Ogólne'),
  schedule: text('Organizacja zajęć'),
  payment: text('Rozliczenia'),
  technical: text('Techniczne'),
};

interface KindWords {
  icon: IconName;
  eyebrow: string;
  slogan: string;
  lead: string;
  /** Names the button and the dialog that make one. */
  create: string;
}

/**
 * The Record type makes the compiler demand an entry here for each kind, just as it does for
 * workStages.
 */
export const workKinds: Record<WorkItemKind, KindWords> = {
  leads: {
    icon: 'ContactRound',
    eyebrow: text('RELACJE, KTÓRE ROSNĄ'),
    slogan: text('Od pierwszego „dzień dobry” do pierwszych zajęć.'),
    lead: text('Historia kontaktu, opiekun i termin kolejnego kroku. Wszystko w jednym miejscu.'),
    create: text('Nowy kontakt'),
  },
  support: {
    icon: 'MessageCircle',
    eyebrow: text('DOBRA OBSŁUGA ZACZYNA SIĘ OD ROZMOWY'),
    slogan: text('Każda sprawa ma swój ciąg dalszy.'),
    lead: text('Odpowiedzi i rozwiązania w bezpiecznej przestrzeni Twojej organizacji.'),
    create: text('Nowe zgłoszenie'),
  },
  tasks: {
    icon: 'ListTodo',
    eyebrow: text('WSPÓLNY PLAN. KONKRETNY POSTĘP.'),
    slogan: text('Wiesz, co dalej. Wiesz, kto działa.'),
    lead: text('Przypisz osobę, ustal termin i przejdź przez listę krok po kroku.'),
    create: text('Nowe zadanie'),
  },
};

/**
 * Takes any string because an alert's kind comes from the server; one that has no entry gets the
 * support icon instead of failing on undefined.
 */
export const kindIcon = (kind: string) => (entryOf(workKinds, kind) ?? workKinds.support).icon;
