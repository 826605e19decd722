import { minutes, warsawDay } from '../clock';
import type { World } from '../world';
import { addAbsences } from './absences';
import { makeAccounts, operator, organization, secondOrganization } from './accounts';
import { addClub } from './club';
import { addFamilies } from './families';
import { addInvoices, addPassesAndAppointments, addSeatOffers } from './money';
import { addNews } from './news';
import { addLessons, addPapers } from './office';
import { Chance } from './random';
import { addStaffing } from './staffing';
import { addClasses, addClosures } from './timetable';

const modules = [
  'learning',
  'tournaments',
  'camps',
  'store',
  'appointments',
  'passes',
  'progress',
  'pickup',
  'partner_api',
  'renewals',
];

/** An organization in which nothing has happened yet. */
function blankWorld(home: World['organization']): World {
  return {
    organization: home,
    data: {
      participants: [],
      groups: [],
      programs: [],
      branches: [],
      rooms: [],
      staff: [],
      invoices: [],
      documents: [],
      skills: [],
      tasks: [],
      leads: [],
      support: [],
      events: [],
      products: [],
      lesson_plans: [],
      availability: [],
      workflows: [],
      sites: [],
      occurrences: [],
      enrollments: [],
      attendance: [],
      absences: [],
      credits: [],
      categories: [],
      appointments: { slots: [], bookings: [] },
    },
    acceptances: {},
    accounts: [],
    sessions: {},
    securityEvents: [],
    resets: {},
    invitations: [],
    mail: [],
    troubles: [],
    modules: { enabled: [...modules], version: 1 },
    notices: [],
    preferences: {},
    devices: {},
    announcements: [],
    unreadMessages: {},
    platformNotices: [],
    eventBookings: [],
    closures: [],
    learningSessions: [],
    passes: [],
    passProducts: [],
    seatOffers: [],
    staffing: [],
    payrollApproved: [],
    prepared: {},
    results: {},
  };
}

/** A further organization of the same people. */
export function emptyWorld({ accounts, sessions, securityEvents, troubles, devices }: World, tenantId: string): World {
  const home = [secondOrganization, operator].find(({ id }) => id === tenantId) ?? secondOrganization;
  return { ...blankWorld(home), accounts, sessions, securityEvents, troubles, devices };
}

/** Groups, participants, weeks before and after today. */
const sizes = {
  usual: { groups: 14, participants: 90, weeks: [4, 8] },
  large: { groups: 150, participants: 2000, weeks: [42, 9] },
} satisfies Record<string, { groups: number; participants: number; weeks: [number, number] }>;

function buildWorld(now: number): World {
  const size = sizes[process.env.ORVANO_SAMPLE_SIZE === 'large' ? 'large' : 'usual'];
  const today = warsawDay(now);
  const chance = new Chance(today);
  const world = blankWorld(organization);
  world.accounts = makeAccounts();
  const planned = addClub(world, size.groups);
  addFamilies(world, planned, size.participants, today, chance);
  addClosures(world, today);
  addClasses(world, planned, size.weeks, now, chance);
  addInvoices(world, today, chance);
  addPassesAndAppointments(world, today);
  addSeatOffers(world, now);
  addPapers(world, today);
  addLessons(world, now);
  addStaffing(world, now, today);
  addAbsences(world, now, chance);
  addNews(world, now);
  return world;
}

const freshFor = minutes(5);
let built: { at: number; world: World } | undefined;

/** A new copy of the sample organization, whose classes follow the clock. */
export function sampleWorld(now = Date.now()): World {
  if (!built || now < built.at || now - built.at >= freshFor) built = { at: now, world: buildWorld(now) };
  return structuredClone(built.world);
}
