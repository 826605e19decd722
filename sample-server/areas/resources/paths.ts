/*
 * Lists, creates and edits records of many kinds through the same three routes. The kind in the
 * path selects the field rules, the roles that may write, the beginning of a new record and, for
 * some kinds, a special way to edit. A write is checked in steps: the role, the single fields, the
 * person's reach, then the record as a whole. These checks work on values or a merged copy, and
 * the world is changed after them. Notifications and happenings follow the change, so their
 * listeners find the new state.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { ClassOccurrence, Group, Participant, SiteSettings, StaffProfile } from '../../../src/core/records';
import type { ResourceKind } from '../../../src/core/screen-props';
import type { UserRole } from '../../../src/core/session';
import { isTeam, leaderRoles, staffRoles } from '../../../src/core/session/roles';
import type { resourceKinds } from '../../../src/panel/resources/kinds';
import { iso } from '../../clock';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  notFound,
  Refusal,
  refuse,
  refuseValue,
} from '../../http';
import { guardians, isStaff, participantOf } from '../../people';
import { checkReach } from '../../reach';
import { find, isDay } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { ownAccount } from '../account/paths';
import { allInvoices } from '../archive/state';
import { sharedData } from '../bootstrap/paths';
import { classCancelled, classesMoved } from '../calendar/happenings';
import { isTooSmall, refuseObstacle, Timetable } from '../calendar/rules';
import { editCharge } from '../invoices/booking';
import { joinStaff, teamOf } from '../members/people';
import { notify } from '../notifications/notify';
import { keepRate } from '../payroll/state';
import { handOver } from '../staffing/new-leader';
import { checkNewChild } from './children';
import { siteSaved } from './happenings';

/**
 * The shape that the generic code relies on. Records are cast to it, so the compiler does not
 * notice a field that a kind lacks.
 */
type Row = { id: string; version: number } & Record<string, unknown>;
/**
 * The lists to which a field may point by id.
 */
type List = keyof World['data'] & ('categories' | 'rooms' | 'groups' | 'branches' | 'participants');

/** Looks at a sent value; the answer is what is wrong with it, or nothing. */
type Rule = (value: unknown, world: World) => string | undefined;
type Rules = Record<string, Rule>;

const isText = (value: unknown): value is string => typeof value === 'string';

/**
 * An empty value passes without reaching the inner rule. Null is then stored, which lets a form
 * clear a field, while `checked` leaves undefined out.
 */
const optional =
  (rule: Rule): Rule =>
  (value, world) =>
    value === '' || value === null || value === undefined ? undefined : rule(value, world);
/**
 * The least length is counted without outer spaces, the greatest with them: three spaces are no
 * name, and 200 letters with a space after them are too long for one.
 */
const text =
  (least: number, most: number): Rule =>
  (value) => {
    if (!isText(value) || value.trim().length < least) return 'Uzupełnij to pole.';
    return value.length > most ? `Ten tekst jest za długi (najwięcej ${most} znaków).` : undefined;
  };
/**
 * Both ends are allowed. A number sent as a string is refused, since `Number.isInteger` does not
 * convert it.
 */
const number =
  (least: number, most: number): Rule =>
  (value) =>
    Number.isInteger(value) && Number(value) >= least && Number(value) <= most
      ? undefined
      : `Podaj liczbę całkowitą od ${least} do ${most}.`;
const choice =
  (...values: string[]): Rule =>
  (value) =>
    values.includes(String(value)) ? undefined : 'Wybierz jedną z możliwości.';
/**
 * Looks in the whole world, not just in what the person may reach.
 */
const record =
  (list: List): Rule =>
  (value, { data }) =>
    data[list].some(({ id }) => id === value) ? undefined : 'Wybierz pozycję z listy.';

const name = text(1, 200);
const longText = optional(text(0, 10_000));
const day: Rule = (value) => (isDay(value) ? undefined : 'Wybierz datę.');
/**
 * `checked` recognizes this very function to decide which times to rewrite, so a field that wraps
 * it, for example in `optional`, would be stored as it was sent.
 */
const instant: Rule = (value) => (Number.isNaN(Date.parse(String(value))) ? 'Wybierz datę i godzinę.' : undefined);
const flag: Rule = (value) => (typeof value === 'boolean' ? undefined : 'Wybierz tak albo nie.');
const email = optional((value) =>
  /^\S+@\S+\.\S+$/.test(String(value)) ? undefined : 'Podaj prawidłowy adres e-mail.',
);
const person: Rule = (value, world) => (teamOf(world).has(String(value)) ? undefined : 'Wybierz osobę z listy.');
/**
 * A card does not collide with itself: an edit that leaves `user_id` as it was never gets to this
 * rule.
 */
const freeAccount: Rule = (value, world) =>
  world.data.staff.some(({ user_id }) => user_id === value)
    ? 'To konto ma już ktoś inny z kadry.'
    : person(value, world);
const webLink = optional((value) =>
  /^https:\/\/\S+$/.test(String(value)) ? undefined : 'Podaj adres zaczynający się od https://.',
);
/**
 * Accepted for each kind, as `checked` adds it to the rules; groups replace it with the stricter
 * `groupNames`.
 */
const aliases = optional((value) =>
  Array.isArray(value) && value.length <= 64 && value.every(isText) ? undefined : 'Podaj najwyżej 64 nazwy.',
);
const groupNames = optional((value) =>
  Array.isArray(value) && value.length <= 32 && value.every((one) => isText(one) && /^.{2,70}$/u.test(one))
    ? undefined
    : 'Podaj najwyżej 32 nazwy, każdą od 2 do 70 znaków.',
);
const siteSections = optional((value) =>
  Array.isArray(value) && value.every((key) => ['hero', 'offers', 'team', 'contact', 'faq'].includes(key))
    ? undefined
    : 'Wybierz jedną z możliwości.',
);
/**
 * Whole grosze, from nothing to 1 000 000 zł.
 */
const grosze = number(0, 100_000_000);
/**
 * Each bound is judged alone here; `checkRecord` compares the two.
 */
const ages = { age_min: number(0, 120), age_max: number(0, 120) };
const category = { category: optional(text(0, 100)), category_id: optional(record('categories')) };
const photo = optional(choice('hero', 'sport', 'education', 'music', 'dance', 'robotics', 'art', 'camp', 'swimming'));
const priority = optional(choice('low', 'normal', 'high'));

/** What the form of a kind sends. */
type FieldKey<Kind extends ResourceKind> = (typeof resourceKinds)[Kind]['fields'][number][0];

/** The fields of every kind; a request with any other is refused. */
const fields = {
  participants: { name, birth_date: optional(day), email, phone: longText, notes: longText },
  groups: {
    name,
    ...category,
    instructor_id: optional(person),
    room_id: optional(record('rooms')),
    capacity: number(1, 1000),
    price: grosze,
    ...ages,
    level: longText,
    description: longText,
    image: photo,
    delivery: optional(choice('stationary', 'online', 'hybrid')),
    online_url: webLink,
    aliases: groupNames,
    published: flag,
  },
  programs: { name, ...category, description: longText, ...ages, level: longText },
  branches: { name, address: text(1, 250), city: text(1, 100) },
  rooms: { name, branch_id: record('branches'), capacity: number(1, 10_000), hourly_cost: grosze },
  staff: {
    name,
    user_id: optional(freeAccount),
    email,
    role: name,
    hourly_rate: grosze,
    qualifications: longText,
    public_profile: flag,
  },
  invoices: {
    name,
    participant_id: record('participants'),
    amount: number(1, 100_000_000),
    due: optional(day),
    description: longText,
  },
  documents: { name, body: text(1, 50_000), required: flag, audience: choice('all', 'staff', 'family') },
  skills: {
    name,
    participant_id: record('participants'),
    description: longText,
    level: number(0, 100),
    approved: flag,
  },
  tasks: {
    name,
    description: longText,
    due: optional(day),
    status: choice('todo', 'progress', 'done'),
    priority,
  },
  events: {
    name,
    type: choice('camp', 'workshop', 'event', 'tournament', 'course'),
    start: day,
    end: day,
    location: longText,
    capacity: number(1, 10_000),
    price: grosze,
    description: longText,
    published: flag,
  },
  products: { name, description: longText, price: grosze, stock: number(0, 100_000), image: photo, published: flag },
  leads: {
    name,
    email,
    phone: longText,
    message: longText,
    status: choice('new', 'contact', 'offer', 'won', 'closed'),
  },
  support: { name, description: longText, priority },
  lesson_plans: { name, group_id: record('groups'), body: longText },
  availability: { name, staff_id: person, start: instant, end: instant, status: choice('available', 'leave') },
  workflows: {
    name,
    event: choice('participant.enrolled', 'absence.reported', 'payment.confirmed', 'class.changed'),
    action: choice('create_task', 'notify_admin'),
    message: longText,
    enabled: flag,
  },
  sites: {
    name,
    title: longText,
    description: longText,
    hero: photo,
    // Six hexadecimal digits in either case; the short form of three is refused.
    color: (value) => (/^#[0-9a-f]{6}$/i.test(String(value)) ? undefined : 'Podaj kolor w postaci #5D5FEF.'),
    layout: optional(choice('editorial', 'immersive', 'studio')),
    sections: siteSections,
    published: flag,
  },
  occurrences: {
    name,
    group_id: record('groups'),
    start: instant,
    end: instant,
    room_id: optional(record('rooms')),
    instructor_id: optional(person),
    status: choice('scheduled', 'completed', 'cancelled'),
    topic: longText,
  },
} satisfies Record<'occurrences', Rules> & { [Kind in ResourceKind]: Rules & Record<FieldKey<Kind>, Rule> };

/**
 * Follows from the table, so an entry added there opens the routes for that kind. The `satisfies`
 * above in turn demands a rule for each field of a form.
 */
type Kind = keyof typeof fields;

/** Who may write a kind, where it is not the whole staff alone. */
const writers: Partial<Record<Kind, readonly UserRole[]>> = {
  participants: [...staffRoles, 'parent'],
  skills: [...staffRoles, 'instructor'],
  lesson_plans: [...staffRoles, 'instructor'],
  availability: [...staffRoles, 'instructor'],
  support: [...staffRoles, 'instructor', 'parent', 'platform'],
  workflows: leaderRoles,
  sites: leaderRoles,
};

/** What a new record of a kind begins with, beside the sent fields. */
const beginnings: Partial<Record<Kind, () => object>> = {
  // Functions rather than values, so that the time is that of the request and not of the server's
  // start.
  groups: () => ({ created_at: iso(Date.now()) }),
  // `status` and `paid_amount` are not among the fields of an invoice, so a new charge sent with
  // them is refused and cannot begin as paid.
  invoices: () => ({ status: 'unpaid', paid_amount: 0, created_at: iso(Date.now()) }),
  lesson_plans: () => ({ updated_at: iso(Date.now()) }),
};

type Edit = (world: World, row: Row, values: Record<string, unknown>, call: Call) => void;

/**
 * Used for the kinds that have no entry in `edits`.
 */
const editFields: Edit = (_, row, values) => void change(row, values);

/** How an edit is taken in, where more changes than the sent fields. */
const edits: Partial<Record<Kind, Edit>> = {
  invoices: (world, row, values, call) => editCharge(world, row as unknown as StoredInvoice, values, call.get('user')),
  occurrences(world, row, values) {
    // `change` writes into the row itself, so the former state has to be copied first; otherwise
    // no difference would be found below.
    const before = { ...row } as unknown as ClassOccurrence;
    const after = change(row, values) as unknown as ClassOccurrence;
    const noted = { change_id: randomUUID(), reason: '' };
    // The form sends all its fields.
    const isNew = (key: 'start' | 'end' | 'room_id' | 'status') => before[key] !== after[key];
    // A cancellation outweighs a move: a class that is cancelled and shifted by one request is
    // told of as cancelled alone. A new topic or instructor triggers neither happening.
    if (isNew('status') && after.status === 'cancelled') classCancelled.tell(world, { ...noted, occurrence: after });
    else if (isNew('start') || isNew('end') || isNew('room_id')) {
      classesMoved.tell(world, { ...noted, moves: [{ before, after }] });
    }
  },
  lesson_plans: (_, row, values) => void change(row, { ...values, updated_at: iso(Date.now()) }),
  staff(world, row, values) {
    // Comes before `change`, while the row still holds its former rate.
    keepRate(world, row as unknown as StaffProfile, values.hourly_rate);
    change(row, values);
  },
};

function kindOf(call: Call): Kind {
  // An own key is required, so that a path such as `constructor`, which plain objects inherit,
  // ends as 404.
  const kind = call.req.param('kind') ?? '';
  return Object.hasOwn(fields, kind) ? (kind as Kind) : notFound();
}

/**
 * What was sent, or a refusal that names every unknown or wrong field. A new record needs them all; of an edited one
 * (`before`) only what changes is looked at, so that a whole record can be sent back.
 */
function checked(kind: Kind, sent: Record<string, unknown>, world: World, before?: Row): Record<string, unknown> {
  // The order matters: the kind's own `aliases` must override the general one.
  const rules: Rules = { aliases, ...fields[kind] };
  // A field without a rule passes if it equals what the record has, as `id` and `version` do in a
  // record sent back whole. In a new record nothing can be equal, so any such field is refused.
  const unknown = Object.keys(sent).filter((field) => !Object.hasOwn(rules, field) && sent[field] !== before?.[field]);
  if (unknown.length > 0) refuse(400, 'VALIDATION', `Serwer przykładowy nie zna tych pól: ${unknown.join(', ')}`);
  const values: Record<string, unknown> = {};
  const wrong: { field: string; message: string }[] = [];
  for (const [field, rule] of Object.entries(rules)) {
    // Arrays from a request are new objects and never equal the stored ones, so they are checked
    // again even when their content is the same.
    if (before && (!(field in sent) || sent[field] === before[field])) continue;
    const message = rule(sent[field], world);
    // Goes on after a mistake, so that a form can mark all wrong fields at once. Accepted texts
    // are stored without outer spaces.
    if (message) wrong.push({ field, message });
    else if (sent[field] !== undefined) values[field] = isText(sent[field]) ? sent[field].trim() : sent[field];
  }
  // The first mistake gives the message of the whole refusal, and the list carries the rest.
  if (wrong[0]) throw new Refusal(422, 'VALIDATION', wrong[0].message, wrong);
  // Instants are rewritten to one form, because they are later compared as strings: 16:00+01:00
  // and 15:00Z must come out equal. The days of events have another rule and stay days.
  for (const field of ['start', 'end']) {
    if (fields[kind as 'occurrences'][field as 'start'] === instant && values[field]) {
      values[field] = iso(Date.parse(String(values[field])));
    }
  }
  return values;
}

/** The rules that look at a whole record, or at several. */
function checkRecord(call: Call, kind: Kind, row: Record<string, unknown>, before?: Record<string, unknown>): void {
  const world = call.get('world');
  // An event may end on the day it starts, as its ends are days. Other kinds need an end later
  // than the start.
  if (row.start && row.end && (kind === 'events' ? row.end < row.start : row.end <= row.start)) {
    refuseValue('end', 'Koniec musi być po początku.');
  }
  if (kind === 'groups' || kind === 'programs') {
    if (Number(row.age_max) < Number(row.age_min))
      refuseValue('age_max', 'Najwyższy wiek nie może być niższy od najniższego.');
  }
  if (kind === 'groups') {
    const { delivery, online_url } = row as unknown as Group;
    // A group without a form of delivery counts as stationary here and needs no link.
    if (delivery && delivery !== 'stationary' && !online_url)
      refuseValue('online_url', 'Podaj link do spotkania online.');
  }
  // A number is compared only if it is new or changed, since an unchanged one would be found on
  // the charge itself. The archive is searched too.
  if (kind === 'invoices' && row.name !== before?.name && allInvoices(world).some(({ name }) => name === row.name)) {
    refuseValue('name', 'Ten numer ma już inna należność.');
  }
  // The staff are exempt, being the ones who may add a namesake after looking at the data.
  if (kind === 'participants' && !isStaff(call)) {
    checkNewChild(world, ownAccount(call), row as unknown as Participant, before as Participant | undefined);
  }
  if (kind === 'occurrences') {
    const occurrence = row as unknown as ClassOccurrence;
    // A class that stays where it is may keep a conflict that it already has.
    const moves = ['start', 'end', 'room_id', 'instructor_id', 'group_id', 'status'].some(
      (key) => row[key] !== before?.[key],
    );
    // A completed or cancelled class is not tested for conflicts. Setting a cancelled one back to
    // `scheduled` counts as a move, so it is tested again.
    if (!moves || occurrence.status !== 'scheduled') return;
    refuseObstacle(new Timetable(world, [occurrence.id]).obstacle(occurrence));
    if (isTooSmall(world, occurrence.room_id, occurrence.group_id)) refuseObstacle('capacity');
  }
}

/** The team writes what belongs to its groups and people, and an instructor the own times alone. */
function checkOwner(call: Call, kind: Kind, row: Record<string, unknown>): void {
  const { id, role } = call.get('user');
  // An edit passes the merged record, so the group or person that it would have afterwards is what
  // gets tested. Roles outside the team are not tested here.
  if (isTeam(role)) checkReach(call, row);
  if (kind === 'availability' && !isStaff(call) && row.staff_id !== id) {
    refuse(403, 'POLICY_DENIED', 'Możesz zmieniać tylko własne wpisy.');
  }
}

/** Whoever leads a group or a class has a card among the staff; the office may also choose itself. */
function giveCard(world: World, { instructor_id }: Record<string, unknown>): void {
  // Without a leader among the values no account matches, and nothing happens.
  const leader = world.accounts.find(({ id }) => id === instructor_id);
  if (leader) joinStaff(world, leader);
}

export function resourcePaths(api: Hono<Env>) {
  // A known kind that is absent from the person's data gives an empty list, an unknown one 404.
  api.get('/resources/:kind', (call) => call.json({ items: sharedData(call)[kindOf(call)] ?? [] }));

  api.post('/resources/:kind', async (call) => {
    const kind = kindOf(call);
    const { role } = allow(call, ...(writers[kind] ?? staffRoles));
    const world = call.get('world');
    const sent = await body(call);
    const values = checked(kind, sent, world);
    // Sent values override the beginnings, while `id` and `version` stand last and are always the
    // server's own.
    const row: Row = { ...beginnings[kind]?.(), ...values, id: randomUUID(), version: 1 };
    checkOwner(call, kind, row);
    checkRecord(call, kind, row);
    // The first change to the world; a refusal above leaves it as it was.
    (world.data[kind] as unknown as Row[]).push(row);
    // Makes the new child one of the parent's own. `checkNewChild` reads this list to tell the
    // family's children from others of the same name.
    if (kind === 'participants' && role === 'parent') ownAccount(call).participant_ids.push(row.id);
    giveCard(world, values);
    // Guardians hear of a new charge here; later edits of it go through `editCharge`.
    if (kind === 'invoices') {
      notify(world, guardians(world, [String(row.participant_id)]), {
        title: 'Nowa należność',
        body: String(row.name),
        category: 'payment',
        path: '/panel/platnosci',
      });
    }
    if (kind === 'sites') siteSaved.tell(world, row as unknown as SiteSettings);
    return call.json(row);
  });

  api.patch('/resources/:kind/:id', async (call) => {
    const kind = kindOf(call);
    const { role } = allow(call, ...(writers[kind] ?? staffRoles));
    const { world, reach } = call.var;
    // The team searches within its reach, so a record beyond it is simply not found. Others search
    // the whole world and depend on the checks that follow.
    const { data } = isTeam(role) ? reach : world;
    const row = find(data[kind] as unknown as Row[], call.req.param('id'));
    // Called for its refusal alone, as the result is not used.
    if (kind === 'participants') participantOf(call, row.id);
    const sent = await body(call);
    // Precedes the field rules, which compare the sent values with the current record.
    checkVersion(row, sent.version);
    const values = checked(kind, sent, world, row);
    // Read before the edit, which overwrites it; `handOver` needs the leader from before.
    const former = (row.instructor_id as Group['instructor_id']) || null;
    // A copy with the changes in it, so that a refused edit leaves the stored row untouched.
    const next = { ...row, ...values };
    checkOwner(call, kind, next);
    checkRecord(call, kind, next, row);
    (edits[kind] ?? editFields)(world, row, values, call);
    giveCard(world, values);
    if (kind === 'sites') siteSaved.tell(world, row as unknown as SiteSettings);
    // `checked` keeps just the changed fields, so a leader sent back unaltered starts no handover.
    const message = kind === 'groups' && 'instructor_id' in values && handOver(world, row as unknown as Group, former);
    // The message goes out with the answer and is not stored in the record.
    return call.json(message ? { ...row, message } : row);
  });
}
