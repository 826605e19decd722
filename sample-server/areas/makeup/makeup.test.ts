/*
 * Tries one credit against several classes of the small club, all through the parent's own
 * requests. The refusals come first because they must leave the credit unspent for the one booking
 * that succeeds. The last step repeats that booking to show that the credit is gone.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { giveCredit } from '../attendance/paths';

afterEach(() => void vi.useRealTimers());

test('a missed class is made up once, in another group of the same kind', async () => {
  const { world, addClass, parent } = await smallClub();
  const { groups, credits, attendance } = world.data;
  const [dance, chess] = groups as [(typeof groups)[0], (typeof groups)[0]];
  // The copy keeps the kind of the dance group under another id, and its single place is enough
  // for Ala.
  groups.push({ ...dance, id: 'dance 2', capacity: 1, published: true });
  const missed = addClass('missed', '2026-03-09', '16:00');
  addClass('own', '2026-03-11', '16:00');
  addClass('other kind', '2026-03-11', '16:00', { group_id: chess.id });
  addClass('over', '2026-03-10', '11:00', { group_id: 'dance 2' });
  addClass('late', '2026-04-10', '16:00', { group_id: 'dance 2' });
  addClass('right', '2026-04-09', '16:00', { group_id: 'dance 2' });
  giveCredit(world, 'ala', missed.id);
  const credit_id = credits[0]!.id;
  const shown = (await parent('/bootstrap')).answer.occurrences.map(({ id }: { id: string }) => id);
  // The class called over is missing, and right precedes late although it was added after it.
  expect(shown).toEqual(['missed', 'own', 'other kind', 'right', 'late']);
  const book = async (occurrence_id: string) => (await parent('/makeups', { credit_id, occurrence_id })).answer;

  expect((await book('own')).code).toBe('ALREADY_ENROLLED');
  expect((await book('other kind')).code).toBe('MAKEUP_LEVEL');
  expect((await book('over')).code).toBe('CLASS_UNAVAILABLE');
  // One day decides: 10 April is too late for this credit, 9 April below is not.
  expect((await book('late')).code).toBe('CREDIT_UNAVAILABLE');
  expect((await book('right')).message).toBeTruthy();
  expect(attendance).toMatchObject([{ participant_id: 'ala', occurrence_id: 'right', status: 'makeup' }]);
  expect((await book('right')).code).toBe('CREDIT_UNAVAILABLE');
});
