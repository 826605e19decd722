import type { ClassOccurrence } from '../../../src/core/records';
import type { NotificationCategory } from '../../../src/panel/communication/notifications/categories';
import type { Seeding } from '../../area';
import { hours, iso } from '../../clock';
import { attendees } from '../../people';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { noticesOf, phonesOf } from './state';

interface Entry {
  category: NotificationCategory;
  title: string;
  body: string;
  /** The section that it leads to; null when its record is gone. */
  section: string | null;
  /** Hours ago. */
  ago: number;
  urgent?: boolean;
}

/** What is older has been read. */
const unreadFor = 32;

const when = new Intl.DateTimeFormat('pl-PL', {
  timeZone: 'Europe/Warsaw',
  day: 'numeric',
  month: 'long',
  hour: '2-digit',
  minute: '2-digit',
});
const classLine = ({ name, start }: ClassOccurrence) => `${name}, ${when.format(new Date(start))}.`;

const entry = (
  category: Entry['category'],
  title: string,
  body: string,
  section: string | null,
  ago: number,
): Entry => ({ category, title, body, section, ago });

const office = [
  entry('digest', 'Zaległe płatności', 'Zestawienie tygodnia jest gotowe.', 'platnosci', 12),
  entry('enrollment', 'Nowy zapis', 'Ceramika ma kolejną osobę.', 'grupy', 28),
  entry('workflow', 'Zadanie po terminie', 'Umowa z basenem na drugie półrocze.', 'zadania', 50),
  entry('store', 'Nowe zamówienie', 'Koszulka klubowa, odbiór osobisty w recepcji.', 'sklep', 61),
  entry('system', 'Kopia danych', 'Przygotowany plik został już usunięty.', null, 90),
  entry('digest', 'Zaległe płatności', 'Zestawienie tygodnia jest gotowe.', 'platnosci', 180),
];

/** By sample account. */
const written: Record<string, Entry[]> = {
  owner: office,
  admin: office,
  manager: [
    entry('absence', 'Prośba o zastępstwo', 'Akrobatyka, młodsi: potrzebna jest osoba na jeden termin.', 'obsada', 8),
  ],
  reception: [entry('payment', 'Wpłata do uzgodnienia', 'Przelew bez numeru należności.', 'platnosci', 7)],
  instructor: [
    entry('absence', 'Zgłoszona nieobecność', 'Jedna osoba nie przyjdzie na najbliższe zajęcia.', 'obecnosci', 2),
    entry('message', 'Agata Wójcicka', 'Napisała do Ciebie wiadomość.', 'wiadomosci', 40),
  ],
  parent: [
    entry(
      'waitlist',
      'Zwolniło się miejsce',
      'Pływanie, sobota rano: potwierdź zapis w ciągu 24 godzin.',
      'rezerwacje',
      5,
    ),
    entry('message', 'Natalia Śliwińska', 'Napisała do Ciebie wiadomość.', 'wiadomosci', 9),
    entry('payment', 'Nowa należność', 'Zestawienie za ten miesiąc czeka w płatnościach.', 'platnosci', 30),
    entry('announcement', 'Rzeczy znalezione', 'Bluzy i bidony czekają w recepcji.\nZapraszamy po odbiór.', null, 45),
    entry('store', 'Zamówienie gotowe do odbioru', 'Koszulka klubowa czeka w recepcji.', 'sklep', 70),
    entry('attendance', 'Obecność zapisana', 'Zuzanna była na zajęciach.', 'kalendarz', 120),
  ],
};

/** A person is told of a class a day ahead: a reminder, or that it is cancelled. */
function aboutClasses(classes: ClassOccurrence[], now: number): Entry[] {
  return classes
    .map((occurrence): Entry => {
      const ago = (now - Date.parse(occurrence.start)) / hours(1) + 24;
      if (occurrence.status !== 'cancelled')
        return entry('class_reminder', 'Jutro zajęcia', classLine(occurrence), 'kalendarz', ago);
      const body = `${classLine(occurrence)}\n${occurrence.cancel_reason ?? ''}`.trim();
      return { ...entry('schedule', 'Odwołane zajęcia', body, 'kalendarz', ago > 0 ? ago : 26), urgent: true };
    })
    .filter(({ ago }) => ago > 0);
}

/** What people find in their inboxes. */
export function seedNotices(world: World, { now }: Seeding): void {
  const { occurrences } = world.data;
  const parent = accountOf(world, 'parent');
  const instructor = accountOf(world, 'instructor');
  const told = occurrences.filter(({ status, start }) => status === 'cancelled' || Date.parse(start) < now + hours(24));
  const groups = new Set(
    world.data.enrollments
      .filter(({ participant_id }) => parent.participant_ids.includes(participant_id))
      .map(({ group_id }) => group_id),
  );
  const classesOf: Record<string, ClassOccurrence[]> = {
    parent: told.filter(
      (occurrence) =>
        groups.has(occurrence.group_id) &&
        attendees(world, occurrence).some((id) => parent.participant_ids.includes(id)),
    ),
    instructor: told.filter(({ instructor_id }) => instructor_id === instructor.id),
  };

  const notices = noticesOf(world);
  for (const [who, entries] of Object.entries(written)) {
    const user_id = accountOf(world, who).id;
    [...entries, ...aboutClasses(classesOf[who] ?? [], now)].forEach(
      ({ section, ago, urgent = false, ...words }, place) => {
        notices.push({
          ...words,
          id: seedId(`notice ${who}`, place),
          user_id,
          path: section && `/panel/${section}`,
          urgent,
          created_at: iso(now - hours(ago)),
          read_at: ago > unreadFor ? iso(now - hours(ago - 1)) : null,
        });
      },
    );
  }
  notices.sort((a, b) => b.created_at.localeCompare(a.created_at));
  phonesOf(world)[instructor.id] = { number: '+48500000214' };
}
