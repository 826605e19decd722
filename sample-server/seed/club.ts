/*
 * Fills the world with categories, branches, rooms, staff and groups, district by district, until
 * there are enough groups. District 0 uses the listed branches and the instructor accounts that
 * must already exist; each further one adds a branch, rooms and new instructor accounts. Groups
 * are stored in the order of the offers, again and again, and the family seed relies on that to
 * find a group's offer by its position.
 */
import type { Category } from '../../src/core/records';
import type { World } from '../world';
import { accountOf, makeAccount, otherInstructors, signInName } from './accounts';
import { firstNames, surname } from './names';
import { branches, categories, closedCategory, entryFee, offers, rooms } from './program';
import { seedId } from './random';

/**
 * Paired by position with the seven instructors of a district. The length also decides how many
 * instructors a further district gets, and each offer's `instructor` must be a position within it.
 */
const qualifications = [
  'Instruktorka gimnastyki i tańca, kurs pierwszej pomocy.',
  'Ratownik WOPR, instruktor pływania.',
  'Absolwentka Akademii Sztuk Pięknych w Łodzi.',
  'Inżynier mechatroniki, sędzia szachowy.',
  'Anglistka, egzaminatorka językowa.',
  'Trener judo i koszykówki.',
  'Gitarzystka, nauczycielka muzyki.',
];

const slug = (name: string) => signInName(name).replaceAll(/[^a-z0-9]+/g, '-');

function addCategories({ data }: World) {
  // Filled in list order, so a parent must be listed before its children; otherwise they would end
  // up at the top level.
  const all = new Map<string, Category>();
  for (const [name, parent, icon, color, aliases = []] of categories) {
    const above = parent ? all.get(parent) : undefined;
    const enabled = name !== closedCategory;
    // A child of the closed category stays `enabled` itself, but its `effective_enabled` is false,
    // as is that of everything below it.
    all.set(name, {
      id: seedId('category', name),
      version: 1,
      name,
      slug: slug(name),
      aliases,
      parent_id: above?.id ?? null,
      path: [...(above?.path ?? []), name],
      icon,
      color,
      enabled,
      effective_enabled: enabled && (above?.effective_enabled ?? true),
    });
  }
  data.categories = [...all.values()];
}

/**
 * Places, rooms, people and groups. A large organization has the same offer again in further districts of the town,
 * each with its own rooms and instructors.
 */
export function addClub(world: World, groupCount: number): void {
  const { data, accounts } = world;
  addCategories(world);
  for (const [index, [name, address]] of branches.entries()) {
    data.branches.push({ id: seedId('branch', index), version: 1, name, address, city: 'Łódź' });
  }
  // With 30 offers, 70 groups would take three districts, the last with ten groups but all its
  // rooms and instructors.
  for (let district = 0; data.groups.length < groupCount; district++) {
    const where = district ? `, osiedle ${district}` : '';
    if (district) {
      const address = `ul. Polna ${district * 3}`;
      data.branches.push({
        id: seedId('branch', `d${district}`),
        version: 1,
        name: `Latawiec${where}`,
        address,
        city: 'Łódź',
      });
    }
    // Numbering runs on across districts: with ten rooms each, the third room of district 2 gets
    // number 22. Further districts use the branch pushed just above. Their rooms double in
    // capacity while groups grow by 1.6, so a group that fits its room in district 0 still fits.
    const ownRooms = rooms.map(([name, branch, capacity, hourly_cost], index) => ({
      id: seedId('room', district * rooms.length + index),
      version: 1,
      name: name + where,
      branch_id: (district ? data.branches.at(-1) : data.branches[branch])!.id,
      capacity: district ? capacity * 2 : capacity,
      hourly_cost,
    }));
    data.rooms.push(...ownRooms);

    const people = district
      ? qualifications.map((_, index) => {
          // District 1, index 3 takes first name 10 and surname 10. The same name can return in a
          // later district, so the district is added to the sign-in name.
          const name = `${firstNames.girls[(district * 7 + index) % 30]} ${surname(district * 7 + index, true)}`;
          const account = makeAccount(`${signInName(name)}.${district}`, name, 'instructor');
          accounts.push(account);
          return account;
        })
      : ['instructor', ...otherInstructors.map(signInName)].map((name) => accountOf(world, name));
    // A first name ending in "a" gives the feminine form: Natalia is "Instruktorka", Kamil
    // "Instruktor". Rates run from 9000 to 12000, and the third and sixth instructor have no
    // public profile.
    data.staff.push(
      ...people.map(({ id, name, email }, index) => ({
        id: seedId('staff', `${district} ${index}`),
        version: 1,
        name,
        user_id: id,
        email,
        role: `Instruktor${name.split(' ')[0]?.endsWith('a') ? 'ka' : ''}`,
        hourly_rate: 9000 + index * 500,
        qualifications: qualifications[index],
        public_profile: index % 3 !== 2,
      })),
    );

    for (const [index, offer] of offers.entries()) {
      if (data.groups.length >= groupCount) break;
      const { name, category, level, description, image, online } = offer;
      // The number in the id equals the group's position in `data.groups`, provided that the list
      // was empty at the start.
      const group = {
        id: seedId('group', district * offers.length + index),
        version: 1,
        name: name + where,
        category,
        category_id: seedId('category', category),
        instructor_id: people[offer.instructor]!.id,
        room_id: ownRooms[offer.room]!.id,
        capacity: district ? Math.round(offer.capacity * 1.6) : offer.capacity,
        price: entryFee,
        age_min: offer.ages[0],
        age_max: offer.ages[1],
        level,
        description,
        image,
        delivery: online ? ('hybrid' as const) : ('stationary' as const),
        online_url: online ? 'https://spotkania.przyklad.test/angielski' : '',
        published: !offer.unpublished,
        created_at: '2024-08-20T09:00:00.000Z',
      };
      data.groups.push(group);
    }
  }
  for (const [name, role] of [
    ['manager', 'Kierowniczka programowa'],
    ['reception', 'Recepcjonistka'],
  ] as const) {
    const { id, name: person, email } = accountOf(world, name);
    data.staff.push({
      id: seedId('staff', name),
      version: 1,
      name: person,
      user_id: id,
      email,
      role,
      hourly_rate: 8000,
    });
  }
}

/**
 * Further districts add their name to the group's, so a plain offer name finds the group of
 * district 0.
 */
export const groupNamed = ({ data }: World, wanted: string) =>
  data.groups.find(({ name }) => name === wanted)?.id ?? '';
