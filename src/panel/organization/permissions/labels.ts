/*
 * Gives access areas and staff roles the names under which the permissions screen shows them.
 */
import { labelOf } from '../../../core/labels';
import type { AccessArea } from '../../../core/session';
import { text } from '../../../ui/translation';

/**
 * `satisfies` ties the keys to `AccessArea`: an area that is missing here, or one that is not in
 * the type, fails the type check.
 */
const areas = {
  participants: text('Uczestnicy i rodziny'),
  schedule: text('Zajęcia i kalendarz'),
  finance: text('Płatności i finanse'),
  staff: text('Kadra i wynagrodzenia'),
  store: text('Sklep i zamówienia'),
  workflows: text('Workflow Studio'),
  documents: text('Dokumenty'),
  learning: text('Postępy i materiały'),
  messages: text('Komunikacja'),
  reports: text('Raporty i audyt'),
  sites: text('Strony i marka'),
  ai: text('Orva AI'),
  catalog: text('Kategorie i aliasy'),
  settings: text('Konfiguracja organizacji'),
  operations: text('Operacje i zadania'),
  crm: text('CRM i kontakty'),
} satisfies Record<AccessArea, string>;

/**
 * No type guards these keys. A role comes as a plain string, so a new one has to be added here by
 * hand.
 */
const roles = {
  admin: text('Administrator'),
  manager: text('Menedżer'),
  reception: text('Recepcja'),
  instructor: text('Prowadzący'),
};

export const areaLabel = (area: string) => labelOf(areas, area);
export const memberRoleLabel = (role: string) => labelOf(roles, role);
