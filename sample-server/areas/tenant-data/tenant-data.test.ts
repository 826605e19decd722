/*
 * Runs both flows over the paths as the owner of a small club: the limit, repetition and expiry of
 * exports, and the filing and withdrawal of a deletion request.
 */
import { expect, test } from 'vitest';
import { days } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';

test('three exports a day, each made once and kept for a week', async () => {
  const { owner } = await smallClub();
  const statuses = [];
  // The second 'a' repeats a key and makes nothing new, so 'c' is the third export and 'd' the
  // first one refused.
  for (const request_key of ['a', 'a', 'b', 'c', 'd'])
    statuses.push((await owner('/tenant-export', { request_key })).status);
  expect(statuses).toEqual([200, 200, 200, 200, 429]);

  const newest = async () => (await owner('/tenant-export')).answer.items[0];
  const path = `/tenant-export/${(await newest()).id}`;
  expect((await owner(path)).answer.participants).toHaveLength(5);
  // Exactly 7 days on, the export has expired, and the refused download leaves the count at 1.
  aheadBy(days(7));
  expect((await owner(path)).status).toBe(410);
  expect(await newest()).toMatchObject({ status: 'expired', download_count: 1 });
});

test('one request is open at a time, filed with the exact phrase', async () => {
  const { owner } = await smallClub();
  const { phrase } = (await owner('/tenant-deletion')).answer;
  const file = async (confirmation: string) => (await owner('/tenant-deletion', { confirmation })).status;
  // Lower case fails, a trailing space is trimmed away, and the third try meets the request that
  // the second has opened.
  expect([await file(phrase.toLowerCase()), await file(`${phrase} `), await file(phrase)]).toEqual([422, 200, 409]);

  const [{ id }] = (await owner('/tenant-deletion')).answer.items;
  expect((await owner(`/platform/deletion-requests/${id}/schedule`, { expected_version: 1 })).status).toBe(403);
  await owner(`/tenant-deletion/${id}/withdraw`, { expected_version: 1 });
  // The withdrawn request no longer blocks a new one.
  expect(await file(phrase)).toBe(200);
});
