/*
 * Fills the inboxes of the sample accounts. Fixed entries are written down by account, while those
 * about classes, messages and announcements are derived from records already in the world, so
 * these must be seeded first. Both kinds take the form of an `Entry` with an age in hours, which
 * `seedNotices` turns into stored notices with times and paths. At the end it sorts the whole
 * list, because the inbox is read newest first.
 */
import type { ClassOccurrence } from '../../../src/core/records';
import type { NotificationCategory } from '../../../src/panel/communication/notifications/categories';
import type { Seeding } from '../../area';
import { daytimeAgo, hours, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { announcementsOf } from '../announcements/state';
import { hasExpired } from '../announcements/views';
import { conversationsOf } from '../messages/state';
import { isHidden } from '../safety/state';
import { noticesOf, phonesOf } from './state';

interface Entry {
  category: NotificationCategory;
  title: string;
  body: string;
  /** Where it leads below /panel; null when its record is gone. */
  section: string | null;
  /** Hours ago. */
  ago: number;
  /**
   * Left out by `entry`; `seedNotices` then takes it as false.
   */
  urgent?: boolean;
}

/** What is older has been read. */
const unreadFor = 32;

/** Hours ago, moved out of the night. */
const byDay = (now: number, ago: number) => (now - daytimeAgo(now, ago)) / hours(1);

/**
 * The fixed time zone keeps the class times in the texts the same wherever the server runs.
 */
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

/**
 * The owner and the admin share this array. That works because `seedNotices` copies each entry
 * before changing its age.
 */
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
  ],
  parent: [
    entry(
      'waitlist',
      'Zwolniło się miejsce',
      'Pływanie, sobota rano: potwierdź zapis w ciągu 24 godzin.',
      'rezerwacje',
      5,
    ),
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
      // The notice dates from 24 hours before the start. A class that begins in 10 hours was
      // announced 14 hours ago; one that begins in 30 hours gives -6 and is dropped by the filter
      // below.
      const ago = (now - Date.parse(occurrence.start)) / hours(1) + 24;
      if (occurrence.status !== 'cancelled')
        return entry('class_reminder', 'Jutro zajęcia', classLine(occurrence), 'kalendarz', ago);
      // Trimming removes the line break that is left when no reason was given.
      const body = `${classLine(occurrence)}\n${occurrence.cancel_reason ?? ''}`.trim();
      // A cancellation is told even when the class is more than a day away: its negative age is
      // replaced by about 26 hours, so the filter keeps it.
      return {
        ...entry('schedule', 'Odwołane zajęcia', body, 'kalendarz', ago > 0 ? ago : byDay(now, 26)),
        urgent: true,
      };
    })
    .filter(({ ago }) => ago > 0);
}

/** The last message that reached the person in each conversation, and the announcements for them. */
function aboutNews(world: World, userId: string, now: number): Entry[] {
  const ago = (instant: string) => (now - Date.parse(instant)) / hours(1);
  // Only messages from others that were meant for this person and are not hidden count. A
  // conversation without one, or whose sender has no account, gives no entry.
  const messages = conversationsOf(world).flatMap(({ id, subject, messages }) => {
    const last = messages.findLast(
      (message) => message.sender_id !== userId && message.audience.includes(userId) && !isHidden(world, message.id),
    );
    const sender = world.accounts.find((account) => account.id === last?.sender_id);
    return last && sender
      ? [entry('message', sender.name, subject, `wiadomosci?watek=${id}`, ago(last.created_at))]
      : [];
  });
  const announcements = announcementsOf(world).flatMap((announcement) => {
    const { id, title, status, published_at, recipients } = announcement;
    const reached = status === 'published' && recipients.some(({ user_id }) => user_id === userId);
    // The announcement must be published, have a publication time, name this person among its
    // recipients and not be hidden.
    if (!published_at || !reached || isHidden(world, id)) return [];
    // An expired one has left the feed in which a link looks for it.
    const section = hasExpired(announcement) ? 'ogloszenia' : `ogloszenia?id=${id}`;
    return [entry('announcement', 'Nowe ogłoszenie', title, section, ago(published_at))];
  });
  return [...messages, ...announcements];
}

/** What people find in their inboxes. */
export function seedNotices(world: World, { now }: Seeding): void {
  const { occurrences } = world.data;
  const parent = accountOf(world, 'parent');
  const instructor = accountOf(world, 'instructor');
  // Only active enrolments of the parent's own participants count, so classes of a group they have
  // left bring no reminders.
  const enrolled = world.data.enrollments.filter(
    ({ participant_id, status }) => status === 'active' && parent.participant_ids.includes(participant_id),
  );
  // Having a key here also decides who gets news: below, accounts without one receive just their
  // written entries.
  const classesOf: Record<string, ClassOccurrence[]> = {
    parent: occurrences.filter(({ group_id }) => enrolled.some((place) => place.group_id === group_id)),
    instructor: occurrences.filter(({ instructor_id }) => instructor_id === instructor.id),
  };

  const notices = noticesOf(world);
  for (const [who, entries] of Object.entries(written)) {
    const user_id = accountOf(world, who).id;
    const classes = classesOf[who];
    // Only the written ages are moved out of the night; those derived from records keep their real
    // times.
    const own = entries.map((one) => ({ ...one, ago: byDay(now, one.ago) }));
    const all = classes ? [...own, ...aboutClasses(classes, now), ...aboutNews(world, user_id, now)] : own;
    // The id comes from the account and the place in this list, so inserting an entry or changing
    // the order shifts the ids of those after it.
    all.forEach(({ section, ago, urgent = false, ...words }, place) => {
      // An entry older than 32 hours counts as read one hour after it arrived: an age of 50 gives
      // a reading time 49 hours ago, an age of 28 stays unread. A null section stays a null path,
      // which marks the target as gone.
      notices.push({
        ...words,
        id: seedId(`notice ${who}`, place),
        user_id,
        path: section && `/panel/${section}`,
        urgent,
        created_at: iso(now - hours(ago)),
        read_at: ago > unreadFor ? iso(now - hours(ago - 1)) : null,
      });
    });
  }
  // Entries were added account by account, so they need sorting by time. The list route cuts off
  // after 30 and would otherwise drop the wrong ones.
  notices.sort((a, b) => b.created_at.localeCompare(a.created_at));
  // Stored as already confirmed, so `enqueue` treats text messages to the instructor as
  // deliverable without a challenge.
  phonesOf(world)[instructor.id] = { number: '+48500000214' };
}
