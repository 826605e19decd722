import type { OrgModuleKey } from '../modules';
import { type AccessArea, leaderRoles, managerRoles, ownerRoles, type UserRole } from '../session';

/** What must hold for a section to show. The server decides every request; gates only hide what would be refused. */
export interface SectionGate {
  /** The area of an access policy that closes it. */
  area?: AccessArea;
  /** The optional module that must be switched on. The platform's operator is never held back by modules. */
  module?: OrgModuleKey;
  roles?: readonly UserRole[];
  notRoles?: readonly UserRole[];
  notSampleOperator?: boolean;
}

export const sectionGates = {
  '': {},
  kalendarz: { area: 'schedule' },
  grupy: { area: 'schedule' },
  uczestnicy: { area: 'participants' },
  programy: { area: 'schedule' },
  platnosci: { area: 'finance' },
  cennik: { area: 'finance' },
  kadra: { area: 'staff' },
  placowki: {},
  obiekty: {},
  wiadomosci: { area: 'messages' },
  ogloszenia: { area: 'messages' },
  dokumenty: { area: 'documents' },
  postepy: { area: 'learning', module: 'progress' },
  obozy: { area: 'schedule', module: 'camps' },
  raporty: { area: 'reports' },
  zadania: { area: 'operations' },
  crm: { area: 'crm', notSampleOperator: true },
  sklep: { area: 'store', module: 'store' },
  automatyzacje: { area: 'workflows', roles: leaderRoles },
  strona: { area: 'sites', roles: leaderRoles },
  marka: { area: 'sites', roles: leaderRoles },
  ai: { area: 'ai' },
  ustawienia: { area: 'settings', roles: leaderRoles },
  import: { area: 'operations', notRoles: ['reception'] },
  wynagrodzenia: { area: 'staff', notRoles: ['reception'] },
  dostepy: { area: 'staff', notRoles: ['reception'] },
  powiadomienia: {},
  rezerwacje: { module: 'appointments' },
  karnety: { area: 'finance', module: 'passes' },
  operacje: { area: 'operations' },
  pomoc: {},
  materialy: { area: 'learning', module: 'learning' },
  obsada: { area: 'staff' },
  katalog: { area: 'catalog', roles: leaderRoles },
  biblioteka: {},
  cwiczenia: { module: 'learning' },
  firma: { area: 'settings', roles: leaderRoles },
  rozliczenia: { area: 'finance' },
  wyciagi: { area: 'finance', roles: managerRoles },
  uprawnienia: { area: 'settings', roles: leaderRoles },
  dziennik: { area: 'settings', roles: managerRoles },
  'ochrona-danych': { area: 'participants', roles: ownerRoles },
  zaangazowanie: { area: 'operations', module: 'renewals' },
  'bezpieczenstwo-rodziny': { area: 'participants', module: 'pickup' },
  turnieje: { area: 'operations', module: 'tournaments' },
  moduly: { area: 'settings', roles: leaderRoles },
  'partner-api': { area: 'settings', module: 'partner_api', roles: leaderRoles },
  branze: { area: 'operations', module: 'camps' },
  odkrywaj: {},
  odrabianie: {},
  konto: {},
  obecnosci: {},
  dyspozycyjnosc: { area: 'staff' },
} satisfies Record<string, SectionGate>;

/** The second segment of a panel path; the home is the empty key. */
export type PanelSectionKey = keyof typeof sectionGates;
