import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { noticesOf } from './state';

/** What people find in their inboxes. */
export function seedNotices(world: World, { now }: Seeding): void {
  const messages: [
    who: string,
    category: string,
    title: string,
    body: string,
    path: string | null,
    ago: number,
    read?: boolean,
  ][] = [
    ['parent', 'payment', 'Nowa należność', 'Zestawienie za ten miesiąc czeka w płatnościach.', '/panel/platnosci', 30],
    [
      'parent',
      'waitlist',
      'Zwolniło się miejsce',
      'Pływanie, sobota rano: potwierdź zapis w ciągu 24 godzin.',
      '/panel/rezerwacje',
      5,
    ],
    ['parent', 'class_reminder', 'Zajęcia już dziś', 'Nie zapomnij o stroju na zmianę.', '/panel/kalendarz', 3, true],
    [
      'instructor',
      'absence',
      'Zgłoszona nieobecność',
      'Jedna osoba nie przyjdzie na najbliższe zajęcia.',
      '/panel/obecnosci',
      2,
    ],
    ['instructor', 'schedule', 'Odwołane zajęcia', 'Awaria ogrzewania w budynku.', '/panel/kalendarz', 26, true],
    ['owner', 'digest', 'Zaległe płatności', 'Zestawienie tygodnia jest gotowe.', '/panel/platnosci', 12],
    ['owner', 'enrollment', 'Nowy zapis', 'Ceramika ma kolejną osobę.', '/panel/grupy', 28],
    ['owner', 'workflow', 'Zadanie po terminie', 'Umowa z basenem na drugie półrocze.', '/panel/zadania', 50],
    ['owner', 'system', 'Kopia danych', 'Przygotowany plik został już usunięty.', null, 90, true],
    [
      'manager',
      'absence',
      'Prośba o zastępstwo',
      'Akrobatyka, młodsi: potrzebna jest osoba na jeden termin.',
      '/panel/obsada',
      8,
    ],
    ['reception', 'payment', 'Wpłata do uzgodnienia', 'Przelew bez numeru należności.', '/panel/platnosci', 7],
  ];
  const notices = messages
    .map(([who, category, title, body, path, ago, read], index) => ({
      id: seedId('notice', index),
      user_id: accountOf(world, who).id,
      title,
      body,
      category,
      path,
      urgent: false,
      created_at: iso(now - hours(ago)),
      read_at: read ? iso(now - hours(ago - 1)) : null,
    }))
    .sort((a, b) => (a.created_at < b.created_at ? 1 : -1));
  noticesOf(world).push(...notices);
}
