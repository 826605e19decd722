/*
 * Exercises the starter library through its HTTP paths on a small club, apart from the first test,
 * which checks the pack data directly. The import tests post an order, then compare both the
 * answer's counts and the records left in the world. Later steps rely on earlier ones, since the
 * second import and the template calls use what the first import created.
 */
import { expect, test } from 'vitest';
import { smallClub } from '../../small-club';
import { modulesOf } from '../modules/state';
import { disciplinePacks } from './discipline-packs';

const path = '/starter-library/import';

test('every discipline has a lesson, and something to learn at each level', () => {
  // Keeps the packs that fail, so a broken one shows up by its id in the assertion.
  const thin = disciplinePacks.filter(
    ({ items }) =>
      !items.some(({ pl }) => pl.kind === 'lesson_template') ||
      items.some(({ pl }) => pl.kind === 'skill_map' && pl.preview.levels.some(({ skills }) => skills.length === 0)),
  );
  expect(thin.map(({ id }) => id)).toEqual([]);
});

test('an import makes records once, in its language where there is one, and overwrites nothing', async () => {
  const { world, owner, reception } = await smallClub();
  const own = { id: 'own', version: 1, name: 'consent to going home alone', body: 'Nasza', required: true };
  world.data.documents.push({ ...own, audience: 'all' });
  modulesOf(world).enabled = ['learning'];
  const order = {
    pack_ids: ['documents', 'szachy'],
    item_ids: ['way-home', 'health', 'image', 'szachy.program', 'szachy.skills'],
    locale: 'en',
  };
  expect((await reception(path, order)).status).toBe(403);
  // Five items are asked for: two documents and the chess program are created, way-home meets the
  // club's own document, and szachy.skills is skipped because only the learning module is enabled.
  expect((await owner(path, order)).answer).toEqual({
    created: 3,
    skipped: 2,
    by_reason: { exists: 1, module_disabled: 1 },
    by_kind: { document: { created: 2 }, program: { created: 1 } },
  });
  expect(world.data.documents).toMatchObject([
    own,
    { name: 'Oświadczenie o braku przeciwwskazań', audience: 'staff' },
    { name: 'Consent to publishing photos and videos', audience: 'staff' },
  ]);
  expect(world.data.programs).toMatchObject([{ name: 'Chess: one-year program', category: 'Szachy' }]);
  expect((await owner(path, order)).answer).toMatchObject({ created: 0, by_reason: { already_imported: 3 } });
});

test('imported templates become an unshared goal and a lesson plan', async () => {
  const { owner, parent } = await smallClub();
  await owner(path, { pack_ids: ['taniec'], locale: 'pl' });
  // Relies on the pack's order: the second item is the skill map, the third the lesson.
  const [, map, lesson] = (await owner('/starter-library/packs/taniec')).answer.items;
  const assign = (group_id: string) =>
    owner(`/skills/maps/${map.entity_id}/apply`, { participant_id: 'ala', level_id: 'beginner', group_id });
  expect([(await assign('chess')).status, (await assign('')).status]).toEqual([422, 200]);
  // One goal is expected, so the attempt refused with 422 must have left none behind.
  expect((await owner('/progress')).answer.items).toMatchObject([{ milestones: map.preview.levels[0].skills }]);
  expect((await parent('/progress')).answer.items).toEqual([]);

  await owner(`/lesson-plans/templates/${lesson.entity_id}/apply`, { group_id: 'dance' });
  expect((await owner('/learning')).answer.items).toMatchObject([
    { name: lesson.title, group_id: 'dance', exercise_plan: { missing: [] } },
  ]);
});
