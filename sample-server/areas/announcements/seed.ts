/*
 * Fills the sample world with timetable changes and with announcements in five states: published,
 * archived, scheduled, draft and failed. One helper turns an author's name, an age in hours and a
 * few values into a whole stored row, working out dates, recipients and who has read it. Building
 * the list also stores the timetable changes, because one post embeds a summary of the room
 * change. Both results are appended to the lists kept in the announcements state, so a second run
 * on the same world would add everything again.
 */
import type { ClassOccurrence } from '../../../src/core/records';
import type { AudienceChoice } from '../../../src/panel/communication/announcements/announcement';
import type { Seeding } from '../../area';
import { addDays, days, daytimeAgo, iso, minutes, warsawInstant } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { recipientsOf } from './audience';
import { changedClass, slotOf, summaryOf } from './changes';
import { announcementsOf, type StoredAnnouncement, timetableChangesOf } from './state';

/** The timetable stands as it is after these changes: a class in another room, one at a later hour, one cancelled. */
function seedChanges(world: World, now: number) {
  const { occurrences, groups, rooms } = world.data;
  // Cancelled classes stay in this list, since one of them is picked below. Classes within the
  // next day are left out.
  const coming = occurrences.filter(({ start }) => Date.parse(start) > now + days(1));
  // Works backwards: the class as it now stands is the outcome, and `was` supplies the fields it
  // had before. The timetable itself is not altered. Only the first scheduled class of the group
  // is used, and the result is an empty list when the group has none.
  const cameFrom = (group: number, was: (one: ClassOccurrence) => Partial<ClassOccurrence>) =>
    coming
      .filter(({ group_id, status }) => group_id === groups[group]?.id && status === 'scheduled')
      .slice(0, 1)
      .map((one) => changedClass(world, { ...one, ...was(one) }, slotOf(world, one)));
  // A class that now starts at 17:00 is said to have started at 16:30, so the change reads as a
  // move to a later hour.
  const sooner = (instant: string) => iso(Date.parse(instant) - minutes(30));
  const cancelled = coming.find(({ status }) => status === 'cancelled');

  // Ages of 2, 6 and 27 hours keep the newest first, the order that the state expects. The room
  // change has to stay second, because the return below picks it by position.
  const changes = seedRows('timetable change', [
    {
      created_at: iso(daytimeAgo(now, 2)),
      reason: cancelled?.cancel_reason ?? '',
      items: cancelled ? [changedClass(world, cancelled, 'cancelled')] : [],
    },
    {
      created_at: iso(daytimeAgo(now, 6)),
      reason: 'Cyklinowanie parkietu',
      items: cameFrom(1, () => ({ room_id: rooms[3]?.id })),
    },
    {
      created_at: iso(daytimeAgo(now, 27)),
      reason: 'Dłuższe lekcje w szkole',
      items: cameFrom(6, ({ start, end }) => ({ start: sooner(start), end: sooner(end) })),
    },
  ]);
  // A change without classes is not stored, for example the first one when no coming class is
  // cancelled. The filter works on a copy, so the positions in `changes` stay as they were.
  timetableChangesOf(world).push(...changes.filter(({ items }) => items.length > 0));
  // This is the room change of `groups[1]`, the same group that the post carrying the summary is
  // addressed to.
  return summaryOf(changes[1]!);
}

export function seedAnnouncements(world: World, { now, today, chance }: Seeding): void {
  const { groups, branches } = world.data;
  // Used for every post that names no audience, and as the base of the one for a single branch.
  const everybody: AudienceChoice = {
    scope: 'organization',
    branch_ids: [],
    group_ids: [],
    roles: ['parents', 'staff'],
  };
  // Takes positions in the list of groups, not ids. The highest one used below is 15, so the world
  // needs at least 16 groups, or reading `id` throws.
  const toGroups = (...places: number[]): AudienceChoice => ({
    scope: 'groups',
    branch_ids: [],
    group_ids: places.map((place) => groups[place]!.id),
    roles: ['parents', 'instructors'],
  });
  // A negative count lies in the past: the open day post is 600 hours (25 days) old and expired 18
  // days ago, which gives the sample an expired announcement.
  const inDays = (count: number, time: string) => warsawInstant(addDays(today, count), time);
  const sampleReaders = ['owner', 'instructor', 'parent'].map((name) => accountOf(world, name).id);

  /** Written so many hours ago. The sample people have yet to read what is younger than two days. */
  const post = (author: string, ago: number, values: Partial<StoredAnnouncement> & { title: string; body: string }) => {
    const written = daytimeAgo(now, ago);
    const author_id = accountOf(world, author).id;
    // These defaults are needed early, to settle the recipients. The row lists both again after
    // the spread of `values`, so that they hold whatever the spread brings.
    const { status = 'published', audience = everybody } = values;
    // Drafts, scheduled and failed posts get neither a publication date nor recipients. An
    // archived post keeps both, as it was published once.
    const wasSent = status === 'published' || status === 'archived';
    // For other people the chance of having read a post grows with its age: 0.4 + 20 / 120 is
    // about 0.57 after 20 hours, and it stops at 0.9 from 60 hours on.
    const hasRead = (id: string) =>
      sampleReaders.includes(id) ? ago > 48 : chance.hits(Math.min(0.9, 0.4 + ago / 120));
    // Reading falls within the first 30 hours after writing, or within the whole age of a younger
    // post. With a draw of 0.5, a post 75 hours old was read 60 hours ago, and one 5 hours old 2.5
    // hours ago.
    const readAt = () => iso(daytimeAgo(now, ago - Math.min(ago, 30) * chance.next()));
    return {
      kind: values.change ? ('schedule_change' as const) : ('general' as const),
      place_name: '',
      address: '',
      map_url: '',
      pinned: false,
      urgent: false,
      change: null,
      created_at: iso(written),
      published_at: wasSent ? iso(written) : null,
      schedule_at: null,
      edited_at: null,
      expires_at: null,
      content_version: 1,
      failure: '',
      recipients: (wasSent ? recipientsOf(world, audience, author_id) : []).map((one) => ({
        ...one,
        read_at: hasRead(one.user_id) ? readAt() : null,
      })),
      ...values,
      status,
      audience,
      author_id,
    };
  };

  // The posts are not sorted by age: they start with 20, 44, 5 and 75 hours. The third calls
  // `seedChanges`, which stores the timetable changes as a side effect, so that call belongs here
  // just once.
  const announcements = seedRows('announcement', [
    post('manager', 20, {
      title: 'Pokaz na koniec półrocza',
      body: [
        'Zapraszamy rodziny na wspólny pokaz. Każda grupa pokaże kilka minut tego, czego się nauczyła.',
        '',
        'Plan popołudnia:',
        '15:30 zbiórka dzieci w szatniach',
        '16:00 balet, taniec współczesny i gitara',
        '16:45 akrobatyka i judo',
        '17:30 wystawa ceramiki i robotów, herbata i ciasto',
        '',
        'Prosimy o obuwie na zmianę. Dokładny dzień potwierdzą prowadzący.',
      ].join('\n'),
      place_name: 'Hala sportowa',
      address: `${branches[1]?.address}, ${branches[1]?.city}`,
      pinned: true,
      expires_at: inDays(21, '20:00'),
    }),
    post('reception', 44, {
      title: 'Wejście na basen od parkingu',
      body: 'Główne wejście jest zamknięte z powodu remontu schodów. Prosimy wchodzić od strony parkingu i przyjść 10 minut wcześniej.',
      audience: toGroups(2, 8),
      urgent: true,
      expires_at: inDays(6, '21:00'),
    }),
    post('reception', 5, {
      title: `Zmiana miejsca: ${groups[1]?.name}`,
      body: 'Dzień dobry,\n\nw hali trwa cyklinowanie parkietu, więc wracamy do Sali lustrzanej. Godzina się nie zmienia.',
      audience: toGroups(1),
      change: seedChanges(world, now),
    }),
    post('instructor', 75, {
      title: 'Stroje na akrobatykę',
      body: 'Proszę o obcisłe koszulki i związane włosy. Kolczyki i zegarki zostają w szatni.',
      audience: toGroups(0, 5),
      edited_at: iso(daytimeAgo(now, 70)),
      content_version: 2,
    }),
    post('admin', 170, {
      title: 'Nowe godziny recepcji',
      body: 'Recepcja na Bałutach czeka teraz na Was do 20:30.',
      audience: { ...everybody, scope: 'branch', branch_ids: [branches[1]!.id] },
    }),
    post('manager', 600, {
      title: 'Dzień otwarty dla rodzeństwa i przyjaciół',
      body: 'W sobotę każde dziecko może przyprowadzić jedną osobę na swoje zajęcia. Zapisy nie są potrzebne.',
      expires_at: inDays(-18, '18:00'),
    }),
    post('owner', 3, {
      title: 'Zapisy na następne półrocze',
      body: 'Obecni uczestnicy mają pierwszeństwo przez dwa tygodnie. Potem wolne miejsca otrzymają osoby z list oczekujących.',
      status: 'scheduled',
      schedule_at: inDays(3, '08:00'),
    }),
    post('instructor', 30, {
      title: 'Warsztaty z gościem',
      body: 'Odwiedzi nas tancerka teatru tańca. Termin i godzinę jeszcze ustalamy.',
      audience: toGroups(1, 15),
      status: 'draft',
    }),
    post('manager', 98, {
      title: 'Zebranie prowadzących',
      body: 'Omówimy grafik sal i dyżury.',
      audience: { ...toGroups(7), roles: ['instructors'] },
      status: 'failed',
      failure: 'Wybrani odbiorcy nie obejmują żadnej osoby.',
    }),
    post('reception', 900, {
      title: 'Rzeczy znalezione czekają w recepcji',
      body: 'Mamy cztery bluzy, dwa bidony i jedną baletkę. Nieodebrane oddamy do domu dziecka.',
      status: 'archived',
    }),
    // The operator has hidden this one.
    post('wojciech.kepa', 260, {
      title: 'Telefony do rodziców z ceramiki',
      body: 'Dla ułatwienia wspólnych dojazdów podaję numery wszystkich rodziców.',
      audience: toGroups(3),
    }),
  ]);
  announcementsOf(world).push(...announcements);
}
