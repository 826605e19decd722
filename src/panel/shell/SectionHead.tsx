/*
 * Draws the heading above a section: title, subtitle, today's date and, for staff, a button to add
 * a class. It stays away where the section brings a heading itself. Titles come from the
 * navigation list of the person's role, so one section can be named differently for a parent and
 * an instructor.
 */
import { firstName } from '../../core/records';
import { isStaff, type SessionUser } from '../../core/session';
import { formatDate } from '../../core/time';
import { Button, PageHead } from '../../ui';
import { text, translate } from '../../ui/translation';
import { resourceKindOf, resourceKinds } from '../resources';
import type { NavItem } from './navigation';

/** Sections that bring a title of their own. */
const ownTitle = [
  'wiadomosci',
  'biblioteka',
  'raporty',
  'cennik',
  'wyciagi',
  'cwiczenia',
  'ogloszenia',
  'pomoc',
  'ochrona-danych',
];

const titlesOutsideTheList = new Map([
  ['konto', text('Moje konto')],
  ['obecnosci', text('Obecności')],
  ['rezerwacje', text('Rezerwacje')],
  ['partner-api', text('Dane organizacji')],
]);

/**
 * On the home only the platform role gets this greeting; for the others the home counts as having
 * its own title.
 */
function hasOwnTitle(section: string, { role }: SessionUser): boolean {
  if (section === '') return role !== 'platform';
  return ownTitle.includes(section) || (section === 'odkrywaj' && role === 'parent');
}

interface Props {
  section: string;
  user: SessionUser;
  visible: readonly NavItem[];
  onAddClass: () => void;
}

export function SectionHead({ section, user, visible, onAddClass }: Props) {
  if (hasOwnTitle(section, user)) return null;
  const isHome = section === '';
  // The visible list wins over the map. An owner at 'partner-api' reads 'Integracje API' while the
  // module is on, and 'Dane organizacji' when it is off and the item is missing from the list.
  const label = visible.find(({ key }) => key === section)?.label ?? titlesOutsideTheList.get(section) ?? 'Orvano';
  const kind = resourceKindOf(section);
  return (
    <PageHead
      title={isHome ? `${translate('Dzień dobry, {0}!', firstName(user.name))} 👋` : translate(label)}
      subtitle={
        isHome
          ? translate('Tu dzieje się rozwój. Wszystko pod kontrolą.')
          : translate(kind ? resourceKinds[kind].desc : 'Twoja przestrzeń do dobrej organizacji.')
      }
    >
      <p class="section-date">
        <b>{formatDate(Date.now(), { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' })}</b>
        {translate('Dobry dzień na nowe możliwości!')}
      </p>
      {isStaff(user.role) && section !== 'kalendarz' && (
        <Button type="button" secondary icon="Plus" className="frame-action" onClick={onAddClass}>
          {translate('Dodaj zajęcia')}
        </Button>
      )}
    </PageHead>
  );
}
