import type { OrgModuleKey } from '../../core/modules';
import type { AccessArea, UserRole } from '../../core/session';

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

const leaders = ['owner', 'admin', 'platform'] as const;
const officeLeaders = ['owner', 'admin', 'manager'] as const;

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
  automatyzacje: { area: 'workflows', roles: leaders },
  strona: { area: 'sites', roles: leaders },
  marka: { area: 'sites', roles: leaders },
  ai: { area: 'ai' },
  ustawienia: { area: 'settings', roles: leaders },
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
  katalog: { area: 'catalog', roles: leaders },
  biblioteka: {},
  cwiczenia: { module: 'learning' },
  firma: { area: 'settings', roles: leaders },
  rozliczenia: { area: 'finance' },
  wyciagi: { area: 'finance', roles: officeLeaders },
  uprawnienia: { area: 'settings', roles: leaders },
  dziennik: { area: 'settings', roles: officeLeaders },
  'ochrona-danych': { area: 'participants', roles: ['owner', 'admin'] },
  zaangazowanie: { area: 'operations', module: 'renewals' },
  'bezpieczenstwo-rodziny': { area: 'participants', module: 'pickup' },
  turnieje: { area: 'operations', module: 'tournaments' },
  moduly: { area: 'settings', roles: leaders },
  'partner-api': { area: 'settings', module: 'partner_api', roles: leaders },
  branze: { area: 'operations', module: 'camps' },
  odkrywaj: {},
  odrabianie: {},
  konto: {},
  obecnosci: {},
  dyspozycyjnosc: { area: 'staff' },
} satisfies Record<string, SectionGate>;

/** The second segment of a panel path; the home is the empty key. */
export type PanelSectionKey = keyof typeof sectionGates;
