/*
 * Fills a world with sample tasks, leads and support tickets, each with a history that fits its
 * state. Three builders return rows as a person would describe them, with sign-in names and ages
 * in hours; seedWork turns each row into a stored item and writes its events. All dates are
 * counted from the `now` and `today` handed in, so overdue, current and finished work appears
 * whenever the seeding runs. Rows stand oldest first and are stored in that order.
 */
import type { WorkItemKind } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, hours, iso, warsawDay, warsawInstant } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { itemsOf, record, type StoredWorkItem } from './state';

/** Who wrote, how many hours ago, what; and whether only the office reads it. */
type Note = [author: string, ago: number, body: string, internal?: boolean];

/**
 * A row leaves out id and version because `add` derives both; `by`, `to`, `age` and `notes` are
 * taken off there and never reach the stored item.
 */
interface Case extends Omit<StoredWorkItem, 'id' | 'version'> {
  /** The sign-in names of who raised it and who has it. */
  by: string;
  /**
   * Left out, the item is stored without an assignee.
   */
  to?: string;
  /** In hours. */
  age: number;
  /**
   * Oldest first, since each one is appended to the history; their number also sets the item's
   * version.
   */
  notes?: Note[];
}

/** About so many hours ago: the whole of that day is pressed into the office's hours, from 9 to 19. */
function hoursAgo(now: number, count: number): number {
  const time = now - hours(count);
  // Midnight is Warsaw's, not that of the machine's own time zone.
  const midnight = Date.parse(warsawInstant(warsawDay(time), '00:00'));
  // Ten hours stand for twenty-four: 12:00 becomes 9:00 plus 5 hours, 14:00, and 23:00 becomes
  // about 18:35. Earlier times stay earlier, so an answer doesn't precede its question. The cap is
  // for early runs: at 06:00, one hour ago would turn into about 11:05, which is still to come.
  return Math.min(now, Math.round(midnight + hours(9) + ((time - midnight) * 10) / 24));
}

function tasks(today: string): Case[] {
  // A negative count is a day gone by: `due(-2)` on an unfinished task makes it two days overdue.
  const due = (count: number) => addDays(today, count);
  // Ticks the first `done` steps: a count of 1 with three texts gives step-0 done, step-1 and
  // step-2 open. The ids are unique only within one checklist.
  const steps = (done: number, ...texts: string[]) =>
    texts.map((text, place) => ({ id: `step-${place}`, text, done: place < done }));
  const rows: Case[] = [
    {
      name: 'Przegląd apteczek',
      status: 'done',
      due: due(-6),
      by: 'manager',
      to: 'reception',
      age: 300,
      checklist: steps(2, 'Sprawdzić daty ważności', 'Uzupełnić plastry i kompresy'),
    },
    {
      name: 'Zdjęcia z pokazu tańca na stronę',
      status: 'todo',
      priority: 'low',
      due: due(9),
      by: 'owner',
      age: 200,
      description: 'Tylko dzieci ze zgodą na wizerunek.',
    },
    {
      name: 'Lista strojów na pokaz semestralny',
      status: 'progress',
      due: due(5),
      by: 'manager',
      to: 'instructor',
      age: 150,
      description: 'Rozmiary zbieramy na najbliższych zajęciach.',
      checklist: steps(1, 'Wybrać kolory', 'Zebrać rozmiary', 'Przekazać listę recepcji'),
    },
    {
      name: 'Zamówić nowe maty do hali na Bałutach',
      status: 'todo',
      priority: 'high',
      due: due(3),
      by: 'manager',
      to: 'admin',
      age: 120,
      description: 'Trzy sztuki, 5 cm. Stare mają rozcięte rogi.',
    },
    {
      name: 'Umowa z basenem na drugie półrocze',
      status: 'todo',
      priority: 'high',
      due: due(-2),
      by: 'owner',
      to: 'owner',
      age: 100,
      description: 'Czekamy na aneks z nowymi godzinami.',
      checklist: steps(1, 'Potwierdzić godziny torów', 'Odebrać aneks', 'Podpisać i odesłać'),
      notes: [['admin', 30, 'Kierownik basenu obiecał aneks do końca tygodnia.']],
    },
    {
      name: 'Odebrać stroje z pralni przed pokazem',
      status: 'todo',
      due: due(-1),
      by: 'manager',
      to: 'reception',
      age: 75,
      description: 'Dwanaście kompletów, rachunek jest opłacony.',
    },
    {
      name: 'Zadzwonić do rodziców z listy oczekujących',
      status: 'progress',
      due: due(1),
      by: 'manager',
      to: 'reception',
      age: 28,
      description: 'Zapytać, czy nadal czekają na miejsce.',
    },
  ];
  // The default comes before the spread so that a row's own priority, 'low' or 'high', replaces
  // it.
  return rows.map((task) => ({ priority: 'normal', ...task }));
}

function leads(today: string): Case[] {
  // A count of -1 is yesterday; two leads that are still open have such a `follow_up`, so its time
  // has passed.
  const at = (count: number, time: string) => warsawInstant(addDays(today, count), time);
  const rows: Case[] = [
    {
      name: 'Mirosława Kępińska',
      status: 'closed',
      source: 'phone',
      by: 'reception',
      to: 'reception',
      age: 600,
      message: 'Szachy dla wnuka, raz w tygodniu.',
      closure_reason: 'Przeprowadzka do Gdańska.',
    },
    {
      name: 'Karolina Sędzicka',
      status: 'won',
      source: 'referral',
      by: 'reception',
      to: 'reception',
      age: 480,
      message: 'Córka chce tańczyć razem z koleżanką z klasy.',
      converted_at: at(-16, '16:20'),
    },
    {
      name: 'Rada Rodziców Szkoły Podstawowej nr 214 im. Łódzkich Włókniarek',
      status: 'offer',
      source: 'referral',
      by: 'owner',
      to: 'owner',
      age: 260,
      message: 'Robotyka dla dwóch klas, od nowego semestru.',
      follow_up: at(4, '10:00'),
      notes: [['owner', 70, 'Oferta wysłana. Decyzja zapadnie po zebraniu rodziców.']],
    },
    {
      name: 'Zbigniew Łoś',
      status: 'contact',
      source: 'phone',
      by: 'reception',
      to: 'reception',
      age: 120,
      message: 'Syn chodził na judo w innym klubie, chce dołączyć w połowie półrocza.',
      follow_up: at(-1, '16:30'),
      notes: [['reception', 96, 'Prosi o telefon po 16:00.']],
    },
    {
      name: 'Aneta Kwiecień',
      status: 'offer',
      source: 'website',
      by: 'reception',
      to: 'reception',
      age: 90,
      message: 'Angielski dla dwóch córek, pyta o zniżkę dla rodzeństwa.',
      follow_up: at(-1, '10:00'),
    },
    {
      name: 'Tomasz Grzęda',
      status: 'contact',
      source: 'manual',
      by: 'manager',
      to: 'manager',
      age: 50,
      message: 'Nauka pływania dla bliźniaków, 6 lat.',
      follow_up: at(2, '12:00'),
    },
    {
      name: 'Edyta Mączyńska',
      status: 'new',
      source: 'website',
      by: 'reception',
      age: 5,
      message: 'Pyta o ceramikę dla siedmiolatki, najlepiej we wtorki.',
    },
  ];
  // Contacts are made from the row's place: the first lead gets a phone ending in 011, the seventh
  // in 017. A row put in the middle shifts the contacts of all after it.
  return rows.map((lead, index) => ({
    ...lead,
    email: `kontakt${index + 1}@przyklad.test`,
    phone: `+48 600 100 0${11 + index}`,
  }));
}

function tickets(now: number): Case[] {
  // Takes the same count as the reply's note, so `first_response_at` equals that reply's time. In
  // the last ticket it is 22, the public answer, not 23, the internal note.
  const ago = (count: number) => iso(hoursAgo(now, count));
  const rows: Case[] = [
    {
      name: 'Faktura na firmę',
      status: 'closed',
      category: 'payment',
      by: 'parent',
      to: 'reception',
      age: 400,
      description: 'Czy mogę dostawać faktury na firmę męża?',
      first_response_at: ago(396),
      resolution: 'Dane firmy zapisane. Kolejne faktury wystawimy na nie.',
      notes: [['reception', 396, 'Tak, poprosimy o nazwę firmy i NIP.']],
    },
    {
      name: 'Głośnik w dużej sali przerywa',
      status: 'open',
      category: 'technical',
      by: 'instructor',
      age: 60,
      description: 'Po kwadransie gubi połączenie z telefonem. Na razie gram z własnego.',
    },
    {
      name: 'Bidon został na basenie',
      status: 'open',
      category: 'general',
      by: 'parent',
      age: 52,
      description: 'Niebieski, podpisany „Róża”. Czy ktoś go znalazł?',
    },
    {
      name: 'Nie widzę zajęć sobotnich w kalendarzu',
      status: 'progress',
      category: 'schedule',
      by: 'parent',
      to: 'admin',
      age: 26,
      description: 'W telefonie są, na komputerze nie.',
      first_response_at: ago(22),
      notes: [
        ['admin', 23, 'Zapis jest aktywny. Pewnie został włączony filtr jednego dziecka.', true],
        ['admin', 22, 'Dzień dobry, proszę sprawdzić, czy nad kalendarzem wybrane są wszystkie dzieci.'],
      ],
    },
  ];
  // The 48 hours run from the squeezed time of creation, the same as in the history. Squeezing
  // makes a time at most 9 hours later, so the unanswered ticket of 60 hours was raised at least
  // 51 hours ago and is past its term at whatever hour the seeding runs.
  return rows.map((ticket) => ({
    ...ticket,
    priority: 'normal',
    first_response_due_at: iso(hoursAgo(now, ticket.age) + hours(48)),
  }));
}

export function seedWork(world: World, { now, today }: Seeding): void {
  const add = (kind: WorkItemKind, { by, to, age, notes = [], ...values }: Case) => {
    // The id comes from kind and name, so two rows of one kind need different names. Each note
    // counts as a change: the ticket with two notes gets version 3.
    const item = {
      ...values,
      id: seedId(kind, values.name),
      version: 1 + notes.length,
      created_by: accountOf(world, by).id,
      assignee_id: to && accountOf(world, to).id,
    };
    // `record` would stamp the current time; the `created_at` given here replaces that default.
    const done = (author: string, ago: number) => ({
      actor_name: accountOf(world, author).name,
      created_at: iso(hoursAgo(now, ago)),
    });
    itemsOf(world, kind).push(item);
    record(world, item, { event: 'created', ...done(by, age) });
    for (const [author, ago, body, internal = false] of notes) {
      record(world, item, { event: 'reply', ...done(author, ago), body, internal });
    }
  };
  for (const task of tasks(today)) add('tasks', task);
  for (const lead of leads(today)) add('leads', lead);
  for (const ticket of tickets(now)) add('support', ticket);
}
