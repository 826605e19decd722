/*
 * Fills the office side of the sample organization: documents and their acceptances, tasks, leads,
 * a support ticket, workflows, the site, programs, events, products, skills and lesson plans. Most
 * lists are written out as rows, passed through `seedRows` and assigned whole, so whatever the
 * list held before is replaced. Links to other records are made by position or by name, which is
 * why accounts, categories, participants and groups must be seeded first.
 */
import type { WorkItem } from '../../src/core/records';
import { addDays, days, iso } from '../clock';
import type { World } from '../world';
import { accountOf } from './accounts';
import { stageExercises } from './exercises';
import { seedId, seedRows } from './random';

/**
 * Needs the parent and instructor accounts, the categories and at least three participants. Due
 * dates and events are whole days counted from `today`.
 */
export function addPapers(world: World, today: string): void {
  const { data } = world;
  data.documents = seedRows('document', [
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
  // The parent accepted version 2 of the rules, which are now at version 3, so the current text is
  // still to be accepted.
  world.acceptances[accountOf(world, 'parent').id] = [{ document_id: data.documents[0]!.id, document_version: 2 }];
  // The instructor's acceptance matches the current version 2 of the staff document. Both lines
  // find documents by position, so a row added above would move the acceptances to other papers.
  world.acceptances[accountOf(world, 'instructor').id] = [{ document_id: data.documents[2]!.id, document_version: 2 }];

  // A negative `due` lies in the past. The pool contract, at -2 and still to do, is overdue, which
  // is what the owner's notice in news.ts speaks of; the one at -6 is already done.
  const task = (name: string, due: number, status: string, priority: WorkItem['priority'], description = '') => ({
    name,
    due: addDays(today, due),
    status,
    priority,
    description,
  });
  data.tasks = seedRows('task', [
    task('Zamówić nowe maty do hali na Bałutach', 3, 'todo', 'high', 'Trzy sztuki, 5 cm. Stare mają rozcięte rogi.'),
    task('Zadzwonić do rodziców z listy oczekujących', 1, 'progress', 'normal'),
    task('Umowa z basenem na drugie półrocze', -2, 'todo', 'high', 'Czekamy na aneks z nowymi godzinami.'),
    task('Zdjęcia z pokazu tańca na stronę', 9, 'todo', 'low'),
    task('Przegląd apteczek', -6, 'done', 'normal'),
  ]);
  // The index keeps contact details apart. Lead 1 gets a number ending in 011, and the number
  // keeps its length up to index 89.
  const lead = (name: string, status: string, message: string, index: number) => ({
    name,
    status,
    message,
    email: `kontakt${index}@przyklad.test`,
    phone: `+48 600 100 0${10 + index}`,
  });
  data.leads = seedRows('lead', [
    lead('Edyta Mączyńska', 'new', 'Pyta o ceramikę dla siedmiolatki, najlepiej we wtorki.', 1),
    lead('Szkoła Podstawowa nr 214', 'offer', 'Robotyka dla dwóch klas, od lutego.', 2),
    lead('Zbigniew Łoś', 'contact', 'Syn chodził na judo w innym klubie, chce dołączyć w połowie półrocza.', 3),
    lead('Przedszkole „Słoneczna Łąka”', 'won', 'Rytmika raz w tygodniu.', 4),
    lead('Mirosława Kępińska', 'closed', 'Przeprowadzka do Gdańska.', 5),
  ]);
  data.support = seedRows('ticket', [
    {
      name: 'Nie widzę zajęć sobotnich w kalendarzu',
      description: 'W telefonie są, na komputerze nie.',
      priority: 'normal' as const,
    },
  ]);
  // One rule is switched on and one off, so both states can be seen.
  data.workflows = seedRows('workflow', [
    {
      name: 'Powitanie nowej osoby',
      event: 'participant.enrolled',
      action: 'create_task',
      message: 'Zadzwoń po pierwszych zajęciach i zapytaj, jak było.',
      enabled: true,
    },
    { name: 'Nagła nieobecność', event: 'absence.reported', action: 'notify_admin', message: '', enabled: false },
  ]);
  data.sites = seedRows('site', [
    {
      name: world.organization.name,
      title: 'Popołudnia, na które się czeka',
      description: 'Ruch, muzyka, sztuka i nauka w trzech miejscach w Łodzi.',
      hero: 'hero' as const,
      color: '#5D5FEF',
      published: true,
    },
  ]);
  // The category's id is found by its exact name. A program whose category is not in the list gets
  // undefined instead of an error, so renaming a category must be repeated here.
  data.programs = seedRows('program', [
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
  // The end is the last day itself: the camp from day 40 to day 46 lasts seven days, and one-day
  // events start and end on the same date.
  data.events = seedRows('event', [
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
  // The last product is both out of stock and unpublished; the other two can be shown and have
  // stock.
  data.products = seedRows('product', [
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
  // The small arrays run in step with the names. The second skill belongs to participant 0 at
  // level 45 and is the only one not approved; the first and third go to participants 1 and 2.
  data.skills = seedRows(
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

/**
 * The lengths add up to 75 (12 + 40 + 15 + 8), the same as the `minutes` written into each lesson
 * plan, so a change here needs one there too.
 */
const stages: [name: string, minutes: number][] = [
  ['Powitanie i rozgrzewka', 12],
  ['Część główna', 40],
  ['Wspólny układ', 15],
  ['Rozciąganie i pożegnanie', 8],
];

export function addLessons({ data }: World, now: number): void {
  // The first column is a position in `data.groups`. Group 0 appears twice, so one group has more
  // than one plan.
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
  // Every plan gets its own copy of the four stages, with ids made from plan and stage positions,
  // such as "1 2" for the third stage of the second plan. `stageExercises` receives the group's
  // position, not its id. The first plan was updated a day ago and the fifth five days ago, so the
  // list runs from newest to oldest.
  data.lesson_plans = seedRows(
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
