import type { Hono } from 'hono';
import type { AbsenceReport, Group, StaffProfile } from '../../../src/core/records';
import type { Call, Env } from '../../http';
import { ownFamily } from '../../people';
import type { Reach } from '../../reach';
import type { StoredInvoice, World } from '../../world';
import { teamOf } from '../members/people';
import { type SharedData, sharedDataGathered } from './happenings';
import { inOrder } from './order';

/** Colleagues and families see who somebody is, not what they earn nor what else the office notes. */
const publicProfile = ({ id, version, user_id, name, email, role, qualifications }: StaffProfile): StaffProfile => ({
  id,
  version,
  user_id,
  name,
  email,
  role,
  qualifications,
});

/** Guardians tell the organizer why a child is away; the instructor only learns that it is. */
const withoutReason = ({ reason, ...report }: AbsenceReport): AbsenceReport => report;

/** The link of an online class is only given to those who join it. */
const withoutLink = ({ online_url, ...group }: Group): Group => ({ ...group, has_online: !!online_url });

/** A credit is good for classes of the same category and level as the missed one. */
function creditsWithTerms({ credits, occurrences, groups }: World['data']) {
  const groupOf = new Map(occurrences.map(({ id, group_id }) => [id, group_id]));
  return credits.map((credit) => {
    const group = groups.find(({ id }) => id === groupOf.get(credit.source_occurrence_id));
    return { ...credit, category: group?.category ?? '', level: group?.level ?? '' };
  });
}

const withoutEntries = ({ entries, ...invoice }: StoredInvoice) => invoice;

function forStaff({ data, has }: Reach, world: World): SharedData {
  return { ...data, invoices: data.invoices.map(withoutEntries), credits: creditsWithTerms(world.data).filter(has) };
}

function forInstructor({ data }: Reach, world: World, userId: string): SharedData {
  return {
    participants: data.participants,
    groups: data.groups,
    programs: data.programs,
    branches: data.branches,
    rooms: data.rooms,
    staff: data.staff.map(publicProfile),
    documents: data.documents.filter(({ audience }) => audience !== 'family'),
    skills: data.skills,
    events: data.events,
    lesson_plans: data.lesson_plans,
    availability: data.availability,
    // Of a group that somebody else has now, the own classes remain, but none of its children.
    occurrences: world.data.occurrences.filter(({ instructor_id }) => instructor_id === userId),
    enrollments: data.enrollments,
    attendance: data.attendance,
    absences: data.absences.map(withoutReason),
    categories: data.categories,
  };
}

function forParent({ data }: World, family: readonly string[]): SharedData {
  const own = ({ participant_id }: { participant_id: string }) => family.includes(participant_id);
  const enrollments = data.enrollments.filter(own);
  const ownGroups = new Set(enrollments.map(({ group_id }) => group_id));
  const groups = data.groups.filter(({ id, published }) => published || ownGroups.has(id)).map(withoutLink);
  const offered = new Set(groups.map(({ id }) => id));
  const now = new Date().toISOString();
  return {
    participants: data.participants.filter(({ id }) => family.includes(id)),
    groups,
    programs: data.programs,
    branches: data.branches,
    rooms: data.rooms,
    staff: data.staff.map(publicProfile),
    invoices: data.invoices.filter(own).map(withoutEntries),
    documents: data.documents.filter(({ audience }) => audience !== 'staff'),
    skills: data.skills.filter((skill) => skill.approved && own(skill)),
    events: data.events.filter(({ published }) => published),
    products: data.products.filter(({ published }) => published),
    // Families look for new activities and for classes to make up, so they see the coming classes of the whole offer.
    occurrences: data.occurrences.filter(
      ({ group_id, end }) => ownGroups.has(group_id) || (offered.has(group_id) && end > now),
    ),
    enrollments,
    attendance: data.attendance.filter(own),
    absences: data.absences.filter(own),
    credits: creditsWithTerms(data).filter(own),
    categories: data.categories,
  };
}

/**
 * Somebody who works here no longer can be chosen for nothing, so the card names no account. The classes that this person
 * has led carry the name themselves.
 */
function withoutFormerTeam(world: World, { staff = [], occurrences = [] }: SharedData) {
  const team = teamOf(world);
  const former = new Map(
    staff.flatMap(({ user_id, name }) => (user_id && !team.has(user_id) ? [[user_id, name]] : [])),
  );
  if (former.size === 0) return {};
  return {
    staff: staff.map((card) => (former.has(card.user_id ?? '') ? { ...card, user_id: null } : card)),
    occurrences: occurrences.map((one) => {
      const instructor_name = former.get(one.instructor_id ?? '');
      return instructor_name ? { ...one, instructor_name } : one;
    }),
  };
}

/** The organization's records as the signed-in person may see them. */
export function sharedData(call: Call): SharedData {
  const { world, reach } = call.var;
  const { id, role } = call.get('user');
  const data =
    role === 'parent'
      ? forParent(world, ownFamily(call))
      : role === 'instructor'
        ? forInstructor(reach, world, id)
        : forStaff(reach, world);
  Object.assign(data, withoutFormerTeam(world, data));
  data.waitlist = data.enrollments?.filter(({ status }) => status === 'waitlist');
  sharedDataGathered.tell(world, { call, data });
  return inOrder(data, role === 'parent');
}

export function bootstrapPaths(api: Hono<Env>) {
  api.get('/bootstrap', (call) => call.json(sharedData(call)));
}
