/*
 * Gives the sample accounts something to read: announcements, open invitations, counts of unread
 * messages and personal notices. Ages are written in hours and turned into instants before `now`,
 * so the news looks equally fresh at every build. Accounts and groups must already be in the
 * world, since authors, readers and addressed groups are looked up there.
 */
import { hours, iso } from '../clock';
import type { World } from '../world';
import { accountOf, emailOf } from './accounts';
import { seedId, seedRows } from './random';

/** What people find in their inboxes and on the notice board. */
export function addNews(world: World, now: number): void {
  const { data } = world;
  // The extra values are spread last, so they replace the defaults: a post is for no particular
  // group and unread unless its row says otherwise.
  const post = (title: string, body: string, ago: number, values = {}) => ({
    title,
    body,
    pinned: false,
    urgent: false,
    published_at: iso(now - hours(ago)),
    expires_at: null,
    author_id: accountOf(world, 'manager').id,
    group_ids: null,
    read_by: [] as string[],
    ...values,
  });
  // The pool notice goes to the groups at positions 4 and 5 and fails if they are missing. The
  // last post is marked as read by all accounts present at this moment, so accounts added later
  // would find it unread.
  world.announcements = seedRows('announcement', [
    post(
      'Pokaz na koniec półrocza',
      'Zapraszamy rodziny do Sali lustrzanej. Każda grupa pokaże kilka minut tego, czego się nauczyła. Po pokazie herbata i ciasto.',
      20,
      { pinned: true },
    ),
    post(
      'Basen zamknięty na trzy dni',
      'W przyszłym tygodniu trwa przegląd filtrów. Zajęcia odrobimy w soboty, propozycje terminów wyślemy osobno.',
      44,
      { urgent: true, group_ids: [4, 5].map((index) => data.groups[index]!.id) },
    ),
    post('Nowe godziny recepcji', 'Od poniedziałku recepcja na Bałutach czeka na Was do 20:30.', 170, {
      read_by: world.accounts.map(({ id }) => id),
    }),
  ]);

  const expires = iso(now + hours(48));
  world.invitations = [
    { token: 'zaproszenie-prowadzacego', email: emailOf('nowa.osoba'), role: 'instructor', expires },
    { token: 'zaproszenie-rodzica', email: emailOf('parent'), role: 'parent', expires },
  ];
  // Keyed by account id, not by the role name used for the lookup.
  world.unreadMessages = {
    [accountOf(world, 'parent').id]: 2,
    [accountOf(world, 'instructor').id]: 1,
    [accountOf(world, 'owner').id]: 4,
  };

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
  // Ids are given before sorting, so they follow the table while the list itself runs from newest
  // to oldest. A read notice was opened an hour after it came: one from 3 hours ago was read 2
  // hours ago. A read row therefore needs an age of at least 1, or it would be read in the future.
  world.notices = messages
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
}
