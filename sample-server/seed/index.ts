/*
 * Builds the sample data once and hands out copies of it. An empty platform with its accounts gets
 * the club, then the families, former participants and contacts. The areas' optional seeds run
 * last, so they can look up groups and people by position.
 */
import { areas } from '../areas';
import { minutes, warsawDay } from '../clock';
import { Platform, type World } from '../world';
import { makeAccounts, operator, organization, secondOrganization } from './accounts';
import { addClub } from './club';
import { addContacts, addFamilies, addFormerParticipants } from './families';
import { offers } from './program';
import { Chance } from './random';

/** The sample accounts and their organizations, all of them empty. */
export function emptyWorld(): World {
  const platform = new Platform();
  const world = platform.found(organization);
  platform.found(secondOrganization);
  platform.found(operator);
  world.accounts.push(...makeAccounts());
  return world;
}

function seededPlatform(now: number): Platform {
  const isLarge = process.env.ORVANO_SAMPLE_SIZE === 'large';
  const today = warsawDay(now);
  const world = emptyWorld();
  addClub(world, isLarge ? 150 : offers.length);
  addFamilies(world, isLarge ? 2000 : 90, today, new Chance('families'));
  addFormerParticipants(world, isLarge ? 180 : 22, today, new Chance('former participants'));
  addContacts(world);
  for (const [name, area] of areas) area.seed?.(world, { now, today, isLarge, chance: new Chance(name) });
  return world.platform;
}

const freshFor = minutes(5);
let seeded: { at: number; platform: Platform } | undefined;

/** The sample organization in a new copy of the platform, whose classes follow the clock. */
export function sampleWorld(now = Date.now()): World {
  // A build 4 minutes 59 seconds old is reused and one of exactly five minutes is replaced. So is
  // a build later than `now`, because its dates would lie ahead of the caller's clock.
  if (!seeded || now < seeded.at || now - seeded.at >= freshFor) seeded = { at: now, platform: seededPlatform(now) };
  return seeded.platform.copy().worlds.get(organization.id) as World;
}
