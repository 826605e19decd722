import type { Enrollment, Group, Participant } from '../../src/core/records';
import { isAdult } from '../areas/family-safety/access';
import { contactsOf } from '../areas/family-safety/state';
import { addDays, iso, monthStart, warsawInstant } from '../clock';
import type { World } from '../world';
import { accountOf, emailOf, signInName } from './accounts';
import { firstNames, motherOf, surname } from './names';
import { type Offer, offers, ownChildren } from './program';
import { type Chance, seedId } from './random';

/** Children in each of twelve families, again and again; the first family is the parent account's. */
const familySizes = [3, 1, 2, 1, 1, 2, 1, 2, 1, 2, 1, 1];

/** Nobody who leads a class or hands a child over sees them, so they hold nothing that such a person must know. */
const notes = [
  'Kontakt najlepiej po 17:00.',
  'Prosi o faktury na firmę.',
  'Zapis przedłuża zawsze we wrześniu.',
  'Prosi o wiadomości e-mailem, nie telefonicznie.',
  'Strój klubowy czeka w recepcji.',
];

export interface PlannedGroup {
  group: Group;
  offer: Offer;
}

/** Every group with the offer that it was made from. */
export const plannedGroups = ({ data }: World): PlannedGroup[] =>
  data.groups.map((group, index) => ({ group, offer: offers[index % offers.length] as Offer }));

/** What a month costs, by group. */
export const monthlyPrices = (world: World) =>
  new Map(plannedGroups(world).map(({ group, offer }) => [group.id, offer.price]));

/** How many families come and go in each month from January on: most come in September and leave with the summer. */
const rhythm = {
  joining: [1, 1, 1, 1, 1, 1, 1, 1, 4, 3, 1, 1],
  leaving: [1, 1, 1, 1, 1, 4, 1, 0, 0, 1, 1, 1],
};

/** The days of the past two years on which a family comes or goes, the newest first; each month begins with one. */
const daysOf = (perMonth: number[], today: string) =>
  Array.from({ length: 24 }, (_, age) => monthStart(today, -age))
    .flatMap((first) => {
      const count = perMonth[Number(first.slice(5, 7)) - 1] ?? 0;
      return Array.from({ length: count }, (_, turn) => addDays(first, 1 + Math.floor((turn * 27) / count)));
    })
    .filter((day) => day < today)
    .sort()
    .reverse();

const inTurn = <T>(list: T[], turn: number) => list[turn % list.length] as T;

const agesOf = ({ ages: [from, to] }: Offer) =>
  Array.from({ length: Math.min(to, 52) - from + 1 }, (_, index) => from + index);

const meetTogether = (a: Offer, b: Offer) =>
  a.week.some(([day, start, length]) =>
    b.week.some(([otherDay, otherStart, otherLength]) => {
      const [from, otherFrom] = [start, otherStart].map((t) => Number(t.slice(0, 2)) * 60 + Number(t.slice(3)));
      return day === otherDay && from! < otherFrom! + otherLength && otherFrom! < from! + length;
    }),
  );

const birthDate = (age: number, today: string, chance: Chance) =>
  addDays(today, -Math.round(age * 365.25) - chance.between(2, 350));

const contactOf = (family: number, chance: Chance) => ({
  email: emailOf(`${signInName(chance.of(firstNames.mothers))}.${signInName(surname(family, true))}`),
  phone: `+48 600 000 ${String(family % 1000).padStart(3, '0')}`,
});

/** Fills the groups with families: everybody has a group, many children have two, and popular groups have a waiting list. */
export function addFamilies(world: World, count: number, today: string, chance: Chance): void {
  const { participants, enrollments } = world.data;
  const planned = plannedGroups(world);
  const parent = accountOf(world, 'parent');
  const goals = planned.map(({ group, offer }) => Math.round(Math.min(1, offer.filled) * group.capacity));
  const taken = planned.map(() => 0);
  const groupsOf = new Map<string, number[]>();
  const ages = new Map<string, number>();

  const joiningDays = daysOf(rhythm.joining, today);
  const longAgo = () => addDays(today, -chance.between(740, 1000));
  const joined = new Map<string, string>();

  const enrol = ({ id }: Participant, index: number, status: Enrollment['status'] = 'active') => {
    const day = status === 'waitlist' ? addDays(today, -chance.between(5, 40)) : (joined.get(id) ?? longAgo());
    const { group } = planned[index] as PlannedGroup;
    const own = groupsOf.get(id) ?? [];
    groupsOf.set(id, [...own, index]);
    if (status === 'active') taken[index]!++;
    enrollments.push({
      id: seedId('enrollment', enrollments.length),
      version: 1,
      participant_id: id,
      group_id: group.id,
      status,
      price: group.price,
      created_at: iso(Date.parse(warsawInstant(day, '18:00')) + chance.between(0, 9e6)),
    });
  };
  const fits = ({ id }: Participant, index: number) => {
    const { offer } = planned[index] as PlannedGroup;
    const age = ages.get(id) ?? 0;
    const own = groupsOf.get(id) ?? [];
    return (
      age >= offer.ages[0] &&
      age <= offer.ages[1] &&
      own.length < 3 &&
      own.every((other) => other !== index && !meetTogether(offer, (planned[other] as PlannedGroup).offer))
    );
  };

  for (let family = 0; participants.length < count; family++) {
    const size = Math.min(familySizes[family % familySizes.length] as number, count - participants.length);
    const contact = { ...contactOf(family, chance), ...(!family && { email: parent.email }) };
    // Every third family has come within the two years, the sample parent's a year ago.
    const isNew = family % 3 === 1;
    const since = isNew ? inTurn(joiningDays, (family - 1) / 3) : family ? longAgo() : addDays(today, -400);
    const siblings: number[] = [];
    const given: string[] = [];
    for (let child = 0; child < size; child++) {
      const own = family ? undefined : ownChildren[child];
      // The emptiest group gets the next child, whose age follows from it.
      const emptiest = taken.reduce((best, n, i) => (n / goals[i]! < taken[best]! / goals[best]! ? i : best), 0);
      const { offer } = planned[own?.groups[0] ?? emptiest] as PlannedGroup;
      // Brothers and sisters are at least two years apart wherever the group leaves a choice.
      const possible = agesOf(offer).filter((age) => siblings.every((other) => Math.abs(other - age) > 1));
      const age = own?.age ?? chance.of(possible.length ? possible : agesOf(offer));
      siblings.push(age);
      const girl = chance.hits(0.52);
      const firstName = chance.of((girl ? firstNames.girls : firstNames.boys).filter((name) => !given.includes(name)));
      given.push(firstName);
      const participant: Participant = {
        id: seedId('participant', participants.length),
        version: 1,
        name: own?.name ?? `${firstName} ${surname(family, girl)}`,
        birth_date: birthDate(age, today, chance),
        ...contact,
        notes: chance.hits(0.08) ? chance.of(notes) : '',
      };
      participants.push(participant);
      ages.set(participant.id, age);
      joined.set(participant.id, since);
      for (const index of own?.groups ?? [emptiest]) enrol(participant, index);
      if (!family) parent.participant_ids.push(participant.id);
    }
  }

  // Families beyond the sample parent's take second groups, and queue where a group is full.
  const others = participants.slice(ownChildren.length);
  for (const [index, { group, offer }] of planned.entries()) {
    const start = chance.between(0, others.length - 1);
    const candidates = [...others.slice(start), ...others.slice(0, start)].filter((one) => fits(one, index));
    for (const one of candidates.splice(0, goals[index]! - taken[index]!)) enrol(one, index);
    const waiting = Math.round(Math.max(0, offer.filled - 1) * group.capacity);
    if (taken[index]! >= group.capacity) for (const one of candidates.splice(0, waiting)) enrol(one, index, 'waitlist');
  }

  // One family has left a group some days ago.
  const left = enrollments.findLast(({ status }) => status === 'active');
  if (left) Object.assign(left, { status: 'cancelled', cancelled_at: warsawInstant(addDays(today, -3), '12:00') });
}

/** Children who have left within two years, from groups that have had room for them. */
export function addFormerParticipants(world: World, count: number, today: string, chance: Chance): void {
  const { participants, enrollments } = world.data;
  const roomy = plannedGroups(world).filter(({ offer }) => offer.filled <= 0.8);
  const leavingDays = daysOf(rhythm.leaving, today);
  const firstFamily = new Set(participants.map(({ phone, email }) => `${phone} ${email}`)).size;
  for (let index = 0; index < count; index++) {
    const { group, offer } = roomy[index % roomy.length] as PlannedGroup;
    const girl = chance.hits(0.52);
    const id = seedId('participant', participants.length);
    participants.push({
      id,
      version: 1,
      name: `${chance.of(girl ? firstNames.girls : firstNames.boys)} ${surname(firstFamily + index, girl)}`,
      birth_date: birthDate(offer.ages[0] + 2, today, chance),
      ...contactOf(firstFamily + index, chance),
      notes: '',
    });
    const lastDay = inTurn(leavingDays, index);
    const enrollment = {
      id: seedId('enrollment', enrollments.length),
      version: 2,
      participant_id: id,
      group_id: group.id,
      status: 'cancelled' as const,
      price: group.price,
      created_at: warsawInstant(addDays(lastDay, -chance.between(200, 600)), '18:00'),
      cancelled_at: warsawInstant(lastDay, '12:00'),
    };
    enrollments.push(enrollment);
  }
}

/** Few sample families can sign in. Behind the address of each other child stands somebody who is named all the same. */
export function addContacts(world: World): void {
  const own = accountOf(world, 'parent').participant_ids;
  for (const child of world.data.participants) {
    if (own.includes(child.id)) continue;
    const user_id = seedId('family', child.email ?? child.id);
    const name = isAdult(child) ? child.name : motherOf(child);
    contactsOf(world)[child.id] = { user_id, name, email: child.email, is_me: false };
  }
}
