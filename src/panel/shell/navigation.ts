/*
 * Works out which sections a person finds in the panel and which may open. A role selects one
 * fixed list, visibleSections strikes out what the section gates forbid, and groupNavItems
 * arranges the rest under the drawer's headings. isSectionAvailable takes that filtered list and
 * adds a few sections that open without being in it. Nothing here holds state, so the results have
 * to be worked out again when the user or the modules change.
 */
import { type PanelSectionKey, type SectionGate, sectionGates } from '../../core/sections';
import { canRead, isOwnerOrAdmin, isStaff, type SessionUser } from '../../core/session';
import type { IconName } from '../../ui';
import { text } from '../../ui/translation';

/** A section in a role's list: its key, its label and its icon. */
export interface NavItem {
  /**
   * The type ties each item to an entry in sectionGates, so the lookup in visibleSections finds a
   * gate for every listed key.
   */
  key: PanelSectionKey;
  label: string;
  icon: IconName;
}

const list = (...items: [PanelSectionKey, string, IconName][]): NavItem[] =>
  items.map(([key, label, icon]) => ({ key, label, icon }));

/**
 * Serves every role without a list of its own, from owner to reception, and relies on the gates to
 * shorten it. The order matters: it is the order shown, and it also holds inside each drawer
 * group.
 */
const organizerList = list(
  ['', text('Pulpit'), 'House'],
  ['kalendarz', text('Kalendarz'), 'CalendarDays'],
  ['grupy', text('Grupy i zajęcia'), 'Layers3'],
  ['uczestnicy', text('Uczestnicy'), 'Users'],
  ['programy', text('Programy'), 'BookOpen'],
  ['platnosci', text('Płatności'), 'Wallet'],
  ['cennik', text('Cennik i opłaty'), 'Tag'],
  ['kadra', text('Kadra'), 'UserRoundCheck'],
  ['placowki', text('Placówki'), 'Building2'],
  ['obiekty', text('Obiekty'), 'MapPin'],
  ['wiadomosci', text('Wiadomości'), 'MessageCircle'],
  ['ogloszenia', text('Ogłoszenia'), 'Megaphone'],
  ['dokumenty', text('Dokumenty i zgody'), 'Files'],
  ['postepy', text('Postępy'), 'Award'],
  ['obozy', text('Obozy i wydarzenia'), 'Tent'],
  ['raporty', text('Raporty'), 'ChartNoAxesCombined'],
  ['zadania', text('Zadania'), 'ListTodo'],
  ['crm', text('CRM'), 'ContactRound'],
  ['sklep', text('Sklep'), 'ShoppingBag'],
  ['automatyzacje', text('Automatyzacje'), 'Workflow'],
  ['strona', text('Strona placówki'), 'PanelsTopLeft'],
  ['marka', text('Marka i aliasy'), 'Palette'],
  ['ai', text('Orva AI'), 'Sparkles'],
  ['ustawienia', text('Ustawienia'), 'Settings'],
  ['import', text('Import danych'), 'Download'],
  ['wynagrodzenia', text('Wynagrodzenia'), 'Coins'],
  ['dostepy', text('Dostępy i zaproszenia'), 'UserRoundCheck'],
  ['powiadomienia', text('Powiadomienia'), 'BellRing'],
  ['rezerwacje', text('Rezerwacje'), 'CalendarCheck'],
  ['karnety', text('Karnety'), 'CreditCard'],
  ['operacje', text('Centrum dnia'), 'Activity'],
  ['pomoc', text('Centrum pomocy'), 'CircleHelp'],
  ['materialy', text('Pracownia zajęć'), 'NotebookPen'],
  ['obsada', text('Plan kadry'), 'UserRoundCheck'],
  ['katalog', text('Kategorie i aliasy'), 'Layers3'],
  ['biblioteka', text('Biblioteka startowa'), 'BookOpenCheck'],
  ['cwiczenia', text('Biblioteka ćwiczeń'), 'Dumbbell'],
  ['firma', text('Profil firmy'), 'Building2'],
  ['rozliczenia', text('Rozliczenia online'), 'ReceiptText'],
  ['wyciagi', text('Wyciągi bankowe'), 'Banknote'],
  ['uprawnienia', text('Uprawnienia'), 'ShieldCheck'],
  ['dziennik', text('Dziennik zdarzeń'), 'History'],
  ['ochrona-danych', text('Ochrona danych'), 'ShieldCheck'],
  ['zaangazowanie', text('Odnowienia i frekwencja'), 'Repeat'],
  ['bezpieczenstwo-rodziny', text('Opiekunowie i odbiory'), 'ShieldCheck'],
  ['turnieje', text('Turnieje'), 'Trophy'],
  ['moduly', text('Moduły organizacji'), 'ToggleLeft'],
  ['partner-api', text('Integracje API'), 'KeyRound'],
  ['branze', text('Turnusy i zasoby'), 'Tent'],
);

/**
 * A key here still has to pass its gate: 'karnety' shows to a parent only with the 'passes' module
 * on. The labels are the family's own, so 'uczestnicy' reads 'Moja rodzina'.
 */
const familyList = list(
  ['', text('Start'), 'House'],
  ['zaangazowanie', text('Odnowienia i odrabianie'), 'Repeat'],
  ['turnieje', text('Turnieje'), 'Trophy'],
  ['bezpieczenstwo-rodziny', text('Bezpieczeństwo dziecka'), 'ShieldCheck'],
  ['odkrywaj', text('Odkrywaj'), 'Search'],
  ['kalendarz', text('Kalendarz'), 'CalendarDays'],
  ['platnosci', text('Płatności'), 'Wallet'],
  ['uczestnicy', text('Moja rodzina'), 'Users'],
  ['odrabianie', text('Odrabianie'), 'CalendarCheck'],
  ['wiadomosci', text('Wiadomości'), 'MessageCircle'],
  ['ogloszenia', text('Ogłoszenia'), 'Megaphone'],
  ['dokumenty', text('Dokumenty i zgody'), 'Files'],
  ['postepy', text('Postępy'), 'Award'],
  ['cwiczenia', text('Ćwiczenia domowe'), 'Dumbbell'],
  ['ai', text('Asystent AI'), 'Sparkles'],
  ['pomoc', text('Pomoc'), 'CircleHelp'],
  ['konto', text('Moje konto'), 'UserRound'],
  ['obozy', text('Obozy i wydarzenia'), 'Tent'],
  ['sklep', text('Sklep'), 'ShoppingBag'],
  ['powiadomienia', text('Powiadomienia'), 'BellRing'],
  ['rezerwacje', text('Rezerwacje'), 'CalendarCheck'],
  ['karnety', text('Karnety'), 'CreditCard'],
  ['materialy', text('Materiały i zadania'), 'BookOpen'],
  ['branze', text('Turnusy i wyjazdy'), 'Tent'],
);

/**
 * 'obecnosci' and 'dyspozycyjnosc' are in no other list. Other staff can still open the first
 * through isSectionAvailable.
 */
const instructorList = list(
  ['', text('Mój dzień'), 'House'],
  ['sklep', text('Sprzedawcy i rozliczenia'), 'ShoppingBag'],
  ['bezpieczenstwo-rodziny', text('Odbiory i zgody'), 'DoorOpen'],
  ['turnieje', text('Turnieje'), 'Trophy'],
  ['zaangazowanie', text('Sygnały frekwencji'), 'TrendingUp'],
  ['kalendarz', text('Kalendarz'), 'CalendarDays'],
  ['obecnosci', text('Obecności'), 'ClipboardCheck'],
  ['grupy', text('Moje grupy'), 'Users'],
  ['materialy', text('Konspekty'), 'NotebookPen'],
  ['cwiczenia', text('Biblioteka ćwiczeń'), 'Dumbbell'],
  ['postepy', text('Postępy'), 'Award'],
  ['dyspozycyjnosc', text('Dyspozycyjność'), 'Clock3'],
  ['obsada', text('Zastępstwa'), 'UserRoundCheck'],
  ['wiadomosci', text('Wiadomości'), 'MessageCircle'],
  ['ogloszenia', text('Ogłoszenia'), 'Megaphone'],
  ['dokumenty', text('Dokumenty'), 'Files'],
  ['ai', text('Orva AI'), 'Sparkles'],
  ['konto', text('Moje konto'), 'UserRound'],
  ['wynagrodzenia', text('Moje rozliczenia'), 'Coins'],
  ['powiadomienia', text('Powiadomienia'), 'BellRing'],
  ['rezerwacje', text('Rezerwacje'), 'CalendarCheck'],
  ['zadania', text('Moje zadania'), 'ListTodo'],
  ['pomoc', text('Pomoc'), 'CircleHelp'],
);

/**
 * Module gates do not shorten this list, but areas and roles still do.
 */
const operatorList = list(
  ['', text('Centrum platformy'), 'ShieldCheck'],
  ['partner-api', text('Wnioski o usunięcie'), 'Trash2'],
  ['crm', text('Kontakty'), 'ContactRound'],
  ['ustawienia', text('Integracje'), 'Settings'],
  ['pomoc', text('Centrum pomocy'), 'CircleHelp'],
  ['konto', text('Bezpieczeństwo'), 'ShieldCheck'],
  ['firma', text('Profil firmy'), 'Building2'],
);

/**
 * An unrecognized role also falls through to the organizer list, where the areas and role
 * conditions of the gates decide what remains.
 */
function navListForRole({ role }: Pick<SessionUser, 'role'>): readonly NavItem[] {
  if (role === 'platform') return operatorList;
  if (role === 'parent') return familyList;
  return role === 'instructor' ? instructorList : organizerList;
}

/**
 * Only has is needed, which lets everyModule answer yes to any name without listing the modules.
 */
type Modules = Pick<ReadonlySet<string>, 'has'>;

/**
 * One failed condition is enough to hide the section. An empty gate, such as that of 'placowki',
 * passes them all and hides nothing.
 */
function isHidden(gate: SectionGate, user: SessionUser, modules: Modules | undefined): boolean {
  if (gate.area && !canRead(user, gate.area)) return true;
  if (gate.roles && !gate.roles.includes(user.role)) return true;
  if (gate.notRoles?.includes(user.role)) return true;
  if (gate.notSampleOperator && user.role === 'platform' && user.synthetic) return true;
  // Unknown modules count as switched off. For an owner, 'karnety' is hidden with undefined or an
  // empty set and shows once the set has 'passes'.
  return !!gate.module && user.role !== 'platform' && !modules?.has(gate.module);
}

/** Stands for the modules until they are known. */
export const everyModule: Modules = { has: () => true };

/** The sections that the person may open, in the order of the role's list. Before the modules are known, gated ones hide. */
export function visibleSections(user: SessionUser, modules: Modules | undefined): NavItem[] {
  return navListForRole(user).filter(({ key }) => !isHidden(sectionGates[key], user, modules));
}

/**
 * The position in this array is the group's number, and groupMembers uses the same numbering. The
 * last heading has no row there, because it takes whatever is left over.
 */
const drawerGroups = [
  text('Codzienna praca'),
  text('Uczestnicy i rodziny'),
  text('Finanse'),
  text('Zespół i obiekty'),
  text('Komunikacja i sprzedaż'),
  text('Rozwój i wydarzenia'),
  text('Ustawienia'),
];

/**
 * Row by row this must match drawerGroups: the third row belongs to 'Finanse'. Adding or moving a
 * group means changing both arrays together.
 */
const groupMembers: PanelSectionKey[][] = [
  ['', 'kalendarz', 'grupy', 'zadania', 'rezerwacje', 'operacje'],
  ['uczestnicy', 'programy', 'dokumenty', 'postepy', 'zaangazowanie', 'bezpieczenstwo-rodziny'],
  ['platnosci', 'cennik', 'wynagrodzenia', 'karnety', 'rozliczenia', 'wyciagi'],
  ['kadra', 'placowki', 'obiekty', 'dostepy', 'obsada', 'branze'],
  ['wiadomosci', 'ogloszenia', 'crm', 'sklep', 'strona', 'marka', 'powiadomienia', 'katalog'],
  ['obozy', 'raporty', 'automatyzacje', 'ai', 'materialy', 'biblioteka', 'cwiczenia', 'turnieje'],
];

/** A key that no other group names belongs to the last one. */
function groupIndex(key: PanelSectionKey): number {
  // 'cennik' is found in row 2. 'firma' is in no row, so the search gives -1 and the key goes to
  // index 6, 'Ustawienia'. A new section left out of the rows lands there as well.
  const index = groupMembers.findIndex((keys) => keys.includes(key));
  return index < 0 ? drawerGroups.length - 1 : index;
}

/** The drawer's items; the first one of each group carries the group's name. */
export function groupNavItems(items: readonly NavItem[], grouped: boolean): (NavItem & { heading: string })[] {
  // Without grouping the items keep the role's order and get an empty heading, so callers receive
  // the same shape either way.
  if (!grouped) return items.map((item) => ({ ...item, heading: '' }));
  // The sort is stable, so items of one group stay in the role's order. It works on the new array
  // made by map and leaves the caller's list untouched.
  const sorted = items.map((item) => ({ item, group: groupIndex(item.key) })).sort((a, b) => a.group - b.group);
  // A heading appears where the group differs from that of the item before. Groups 0, 0, 2 give
  // 'Codzienna praca', an empty string and 'Finanse'. The first item has nothing before it and so
  // gets a heading, while a group with no visible items gets none.
  return sorted.map(({ item, group }, index) => ({
    ...item,
    heading: group === sorted[index - 1]?.group ? '' : (drawerGroups[group] ?? ''),
  }));
}

/**
 * These keys depend on the role alone, and neither the access policy nor the modules are
 * consulted. Each key should also be in that role's list, as the tests check.
 */
export function bottomBarKeys({ role }: Pick<SessionUser, 'role'>): PanelSectionKey[] {
  if (role === 'parent') return ['', 'odkrywaj', 'kalendarz', 'wiadomosci'];
  if (role === 'instructor') return ['', 'kalendarz', 'obecnosci', 'wiadomosci'];
  if (role === 'platform') return ['', 'ustawienia', 'konto'];
  return ['', 'kalendarz', 'uczestnicy', 'wiadomosci'];
}

/**
 * Whether the section may open. The account is everybody's, and the staff reach the attendance list by links. Notifications
 * lead to a seat that has come free also where individual appointments are switched off, and to the organization's closure
 * where the partner API is.
 */
export function isSectionAvailable(key: string, visible: readonly NavItem[], user: SessionUser): boolean {
  // The conditions before the last do not depend on the visible list, so those sections open even
  // while the modules are unknown. An owner reaches 'rezerwacje' with no modules loaded, but
  // 'karnety' has to wait for the list. The 'partner-api' exception still respects a policy that
  // closes settings. An unknown key matches nothing and gives false.
  return (
    key === '' ||
    key === 'konto' ||
    (key === 'obecnosci' && isStaff(user.role)) ||
    (key === 'rezerwacje' && user.role !== 'platform') ||
    (key === 'partner-api' && isOwnerOrAdmin(user.role) && canRead(user, 'settings')) ||
    visible.some((item) => item.key === key)
  );
}
