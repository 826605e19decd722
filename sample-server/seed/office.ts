import type { ClassOccurrence, StaffingStatus, WorkItem } from '../../src/core/records';
import { addDays, days, hours, iso, minutes, warsawInstant } from '../clock';
import type { World } from '../world';
import { emailOf } from './accounts';
import { stageExercises } from './exercises';
import { ownChildren } from './program';
import { type Chance, seedId } from './random';

/** Gives rows of one kind their ids and first version. */
const rows = <T extends object>(kind: string, list: T[]) =>
  list.map((row, index) => ({ id: seedId(kind, index), version: 1, ...row }));

const account = (world: World, name: string) => world.accounts.find(({ email }) => email === emailOf(name))!;

export function addPapers(world: World, today: string): void {
  const { data } = world;
  data.documents = rows('document', [
    {
      name: 'Regulamin zajęć',
      version: 3,
      required: true,
      audience: 'all' as const,
      body: 'Zajęcia odbywają się według planu półrocza.\n\nNieobecność zgłoś najpóźniej przed rozpoczęciem zajęć: otrzymasz wtedy możliwość ich odrobienia w ciągu 30 dni.\n\nOpłatę za miesiąc wnosi się do dziesiątego dnia tego miesiąca. Rezygnację przyjmujemy na piśmie, z końcem miesiąca.',
    },
    {
      name: 'Zgoda na udział w zajęciach na basenie',
      required: true,
      audience: 'family' as const,
      body: 'Oświadczam, że moje dziecko nie ma przeciwwskazań do zajęć w wodzie. Zgadzam się na udzielenie pierwszej pomocy przez ratownika.',
    },
    {
      name: 'Standardy ochrony małoletnich',
      version: 2,
      required: true,
      audience: 'staff' as const,
      body: 'Każda osoba prowadząca zajęcia zna zasady bezpiecznej relacji z dzieckiem i wie, komu zgłosić niepokojącą sytuację.',
    },
    {
      name: 'Co zabrać na zajęcia?',
      required: false,
      audience: 'family' as const,
      body: 'Strój na zmianę, wodę i coś do związania włosów. Na judo: klapki na dojście do maty.',
    },
  ]);
  world.acceptances[account(world, 'parent').id] = [{ document_id: data.documents[0]!.id, document_version: 2 }];
  world.acceptances[account(world, 'instructor').id] = [{ document_id: data.documents[2]!.id, document_version: 2 }];

  const task = (name: string, due: number, status: string, priority: WorkItem['priority'], description = '') => ({
    name,
    due: addDays(today, due),
    status,
    priority,
    description,
  });
  data.tasks = rows('task', [
    task('Zamówić nowe maty do hali na Bałutach', 3, 'todo', 'high', 'Trzy sztuki, 5 cm. Stare mają rozcięte rogi.'),
    task('Zadzwonić do rodziców z listy oczekujących', 1, 'progress', 'normal'),
    task('Umowa z basenem na drugie półrocze', -2, 'todo', 'high', 'Czekamy na aneks z nowymi godzinami.'),
    task('Zdjęcia z pokazu tańca na stronę', 9, 'todo', 'low'),
    task('Przegląd apteczek', -6, 'done', 'normal'),
  ]);
  const lead = (name: string, status: string, message: string, index: number) => ({
    name,
    status,
    message,
    email: `kontakt${index}@przyklad.test`,
    phone: `+48 600 100 0${10 + index}`,
  });
  data.leads = rows('lead', [
    lead('Edyta Mączyńska', 'new', 'Pyta o ceramikę dla siedmiolatki, najlepiej we wtorki.', 1),
    lead('Szkoła Podstawowa nr 214', 'offer', 'Robotyka dla dwóch klas, od lutego.', 2),
    lead('Zbigniew Łoś', 'contact', 'Syn chodził na judo w innym klubie, chce dołączyć w połowie półrocza.', 3),
    lead('Przedszkole „Słoneczna Łąka”', 'won', 'Rytmika raz w tygodniu.', 4),
    lead('Mirosława Kępińska', 'closed', 'Przeprowadzka do Gdańska.', 5),
  ]);
  data.support = rows('ticket', [
    {
      name: 'Nie widzę zajęć sobotnich w kalendarzu',
      description: 'W telefonie są, na komputerze nie.',
      priority: 'normal' as const,
    },
  ]);
  data.workflows = rows('workflow', [
    {
      name: 'Powitanie nowej osoby',
      event: 'participant.enrolled',
      action: 'create_task',
      message: 'Zadzwoń po pierwszych zajęciach i zapytaj, jak było.',
      enabled: true,
    },
    { name: 'Nagła nieobecność', event: 'absence.reported', action: 'notify_admin', message: '', enabled: false },
  ]);
  data.sites = rows('site', [
    {
      name: world.organization.name,
      title: 'Popołudnia, na które się czeka',
      description: 'Ruch, muzyka, sztuka i nauka w trzech miejscach w Łodzi.',
      hero: 'hero' as const,
      color: '#5D5FEF',
      published: true,
    },
  ]);
  data.programs = rows('program', [
    {
      name: 'Akrobatyka od zera',
      category: 'Sport',
      age_min: 6,
      age_max: 13,
      level: 'Początkujący',
      description: 'Trzy semestry: przewroty, stanie na rękach, salto z asekuracją.',
    },
    {
      name: 'Żółta karta pływacka',
      category: 'Pływanie',
      age_min: 5,
      age_max: 9,
      level: 'Początkujący',
      description: 'Od oswojenia z wodą do przepłynięcia 25 metrów.',
    },
    {
      name: 'Mali konstruktorzy',
      category: 'Robotyka',
      age_min: 8,
      age_max: 12,
      level: 'Początkujący',
      description: 'Mechanika, czujniki i pierwszy własny program.',
    },
  ]).map((program) => ({ ...program, category_id: data.categories.find(({ name }) => name === program.category)?.id }));
  data.events = rows('event', [
    {
      name: 'Zimowisko taneczno-narciarskie',
      type: 'camp' as const,
      start: addDays(today, 40),
      end: addDays(today, 46),
      location: 'Szklarska Poręba',
      capacity: 32,
      price: 189000,
      image: 'camp' as const,
      published: true,
      description: 'Rano stok, po południu sala. Dzieci od 8 lat.',
    },
    {
      name: 'Warsztat: zbuduj własną lampę',
      type: 'workshop' as const,
      start: addDays(today, 11),
      end: addDays(today, 11),
      location: 'Pracownia robotyki',
      capacity: 12,
      price: 9500,
      image: 'robotics' as const,
      published: true,
      description: 'Lutujemy, kleimy i zabieramy do domu.',
    },
    {
      name: 'Turniej szachowy o Złotego Gońca',
      type: 'tournament' as const,
      start: addDays(today, 24),
      end: addDays(today, 24),
      location: 'Latawiec Śródmieście',
      capacity: 40,
      price: 2000,
      image: 'education' as const,
      published: true,
      description: 'Siedem rund po 15 minut, dwie kategorie wiekowe.',
    },
  ]);
  data.products = rows('product', [
    {
      name: 'Koszulka klubowa',
      description: 'Bawełna, rozmiary 116–164.',
      price: 5900,
      stock: 34,
      image: 'sport' as const,
      published: true,
    },
    {
      name: 'Czepek pływacki',
      description: 'Silikonowy, zielony z latawcem.',
      price: 2900,
      stock: 18,
      image: 'swimming' as const,
      published: true,
    },
    {
      name: 'Kimono, 120 cm',
      description: 'Używane jeden sezon, stan bardzo dobry.',
      price: 8900,
      stock: 0,
      image: 'sport' as const,
      published: false,
    },
  ]);
  data.skills = rows(
    'skill',
    ['Przewrót w tył', 'Kolejność kroków w układzie', 'Leżenie na plecach w wodzie'].map((name, index) => ({
      name,
      participant_id: data.participants[[1, 0, 2][index]!]!.id,
      description: 'Coraz pewniej, jeszcze z małą pomocą.',
      level: [70, 45, 85][index]!,
      approved: index !== 1,
    })),
  );
}

const stages: [name: string, minutes: number][] = [
  ['Powitanie i rozgrzewka', 12],
  ['Część główna', 40],
  ['Wspólny układ', 15],
  ['Rozciąganie i pożegnanie', 8],
];

export function addLessons({ data }: World, now: number): void {
  const plans: [group: number, name: string, objective: string, body: string][] = [
    [
      0,
      'Stanie na rękach przy ścianie',
      'Każde dziecko utrzyma pozycję przez pięć sekund.',
      'Zaczynamy od podpórki tyłem do ściany. Asekuracja w parach, zmiana co trzy próby.',
    ],
    [0, 'Przewrót w tył', 'Przewrót na miękkim skosie bez pomocy.', 'Klin, dwie materace. Uwaga na ułożenie dłoni.'],
    [2, 'Choreografia: część druga', 'Łączymy refren z wejściem.', 'Muzyka od 1:12. Najpierw grupami, potem razem.'],
    [4, 'Leżenie na plecach', 'Dzieci leżą bez deski przez dziesięć sekund.', 'Makaron pod kolanami, potem bez.'],
    [8, 'Czujnik odległości', 'Robot zatrzymuje się przed ścianą.', 'Zestawy po dwie osoby.'],
  ];
  data.lesson_plans = rows(
    'lesson plan',
    plans.map(([group, name, objective, body], index) => ({
      name,
      group_id: data.groups[group]!.id,
      objective,
      body,
      minutes: 75,
      stages: stages.map(([stage, length], order) => ({
        id: seedId('stage', `${index} ${order}`),
        name: stage,
        minutes: length,
        exercises: stageExercises(group, order, length),
      })),
      updated_at: iso(now - days(index + 1)),
    })),
  );
}

/** Declared times, one leave that leaves classes without their instructor, and substitutions in every state. */
export function addStaffing(world: World, now: number, today: string): void {
  const { data } = world;
  const leaders = data.staff.filter(({ role }) => role.startsWith('Instruktor'));
  const user = (index: number) => leaders[index]?.user_id ?? '';
  const range = (leader: number, name: string, status: 'available' | 'leave', from: number, to: number) => ({
    staff_id: user(leader),
    name,
    status,
    start: warsawInstant(addDays(today, from), '08:00'),
    end: warsawInstant(addDays(today, to), '20:00'),
  });
  data.availability = rows('availability', [
    range(0, 'Mogę poprowadzić zastępstwa', 'available', 3, 3),
    range(1, 'Urlop', 'leave', 6, 10),
    range(5, 'Wolne popołudnia', 'available', 1, 5),
    range(2, 'Konferencja plastyczna', 'leave', 20, 22),
  ]);

  const staffName = (id: string | null | undefined) => data.staff.find(({ user_id }) => user_id === id)?.name ?? '';
  /** Somebody who leads nothing else at that time. */
  const freeLeader = ({ start, end }: ClassOccurrence) => {
    const busy = data.occurrences.filter((one) => one.start < end && start < one.end).map((one) => one.instructor_id);
    return leaders.findLast(({ user_id }) => !busy.includes(user_id))?.user_id ?? '';
  };
  const path: StaffingStatus[] = ['open', 'offered', 'accepted', 'applied'];
  const coming = data.occurrences.filter(
    ({ start, status, instructor_id }) => status === 'scheduled' && instructor_id && Date.parse(start) > now + days(1),
  );
  const requests: [leader: number, status: StaffingStatus, reason: string][] = [
    [0, 'open', 'Mam wtedy badania kontrolne.'],
    [3, 'offered', 'Wyjazd z reprezentacją szkoły na zawody robotów.'],
    [4, 'accepted', 'Zebranie u syna w szkole.'],
    [5, 'applied', 'Kontuzja kolana, wracam za tydzień.'],
    [6, 'cancelled', 'Jednak dam radę przyjść.'],
  ];
  world.staffing = rows(
    'staffing',
    requests.flatMap(([leader, status, reason]) => {
      const original = user(leader);
      const occurrence = coming.find(({ instructor_id }) => instructor_id === original);
      if (!occurrence) return [];
      const target = freeLeader(occurrence);
      const steps = status === 'cancelled' ? (['open', 'cancelled'] as const) : path.slice(0, path.indexOf(status) + 1);
      const hasTarget = steps.length > 1 && status !== 'cancelled';
      if (status === 'applied') occurrence.instructor_id = target;
      return {
        version: steps.length,
        status,
        name: occurrence.name,
        occurrence: {
          id: occurrence.id,
          start: occurrence.start,
          end: occurrence.end,
          room_id: occurrence.room_id ?? null,
        },
        requester_id: original,
        original_id: original,
        original_name: staffName(original),
        target_id: hasTarget ? target : '',
        target_name: hasTarget ? staffName(target) : '',
        reason,
        history: steps.map((step, index) => ({
          status: step,
          at: iso(now - hours(30 - index * 6)),
          version: index + 1,
          ...(step !== 'open' && hasTarget ? { target_name: staffName(target) } : {}),
        })),
      };
    }),
  );
}

/** Absences that families have reported for coming classes, and the credits that such reports and cancellations gave. */
export function addAbsences({ data }: World, now: number, chance: Chance): void {
  const reasons = ['Gorączka', 'Wizyta u ortodonty', 'Wycieczka szkolna', 'Wyjazd do dziadków', ''];
  const members = (groupId: string) =>
    data.enrollments.filter(({ group_id, status }) => group_id === groupId && status === 'active');
  const credit = (
    participant_id: string,
    source_occurrence_id: string,
    status: 'available' | 'used' | 'expired',
    left = 24,
  ) =>
    data.credits.push({
      id: seedId('credit', data.credits.length),
      version: status === 'available' ? 1 : 2,
      participant_id,
      source_occurrence_id,
      status,
      expires: iso(now + days(left)),
    });

  const marked = new Set(data.attendance.map(({ occurrence_id, participant_id }) => occurrence_id + participant_id));
  const coming = data.occurrences.filter(
    ({ end, status }) => status === 'scheduled' && Date.parse(end) > now && Date.parse(end) < now + days(8),
  );
  for (const [index, { id, group_id }] of coming.entries()) {
    // The sample parent's children come to both classes around now.
    const free = members(group_id)
      .slice(1)
      .filter(({ participant_id }) => !marked.has(id + participant_id));
    if ((index > 2 && !chance.hits(0.3)) || !free.length) continue;
    const { participant_id } = chance.of(free);
    data.absences.push({
      id: seedId('absence', index),
      participant_id,
      occurrence_id: id,
      reason: chance.of(reasons),
      status: 'reported',
      created_at: iso(now - minutes(chance.between(90, 2000))),
    });
    credit(participant_id, id, 'available');
  }

  // The sample parent has one class to make up, and made one up already.
  const past = (group: number) =>
    data.occurrences.findLast(
      ({ group_id, end }) => group_id === data.groups[group]?.id && Date.parse(end) < now - days(2),
    );
  for (const [child, status] of [
    [1, 'available'],
    [2, 'used'],
  ] as const) {
    const missed = past(ownChildren[child]![1][0]!);
    const participant = data.participants[child];
    if (missed && participant) credit(participant.id, missed.id, status);
  }
  const cancelled = data.occurrences.find(({ status, end }) => status === 'cancelled' && Date.parse(end) < now);
  for (const { participant_id } of cancelled ? members(cancelled.group_id) : []) {
    credit(participant_id, cancelled!.id, chance.hits(0.3) ? 'used' : 'available', 21);
  }
}

/** What people find in their inboxes and on the notice board. */
export function addNews(world: World, now: number): void {
  const { data } = world;
  const post = (title: string, body: string, ago: number, values = {}) => ({
    title,
    body,
    pinned: false,
    urgent: false,
    published_at: iso(now - hours(ago)),
    expires_at: null,
    author_id: account(world, 'manager').id,
    group_ids: null,
    read_by: [] as string[],
    ...values,
  });
  world.announcements = rows('announcement', [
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
  world.unreadMessages = {
    [account(world, 'parent').id]: 2,
    [account(world, 'instructor').id]: 1,
    [account(world, 'owner').id]: 4,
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
  world.notices = messages
    .map(([who, category, title, body, path, ago, read], index) => ({
      id: seedId('notice', index),
      user_id: account(world, who).id,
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
