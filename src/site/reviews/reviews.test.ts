/*
 * Pins down the edge cases of the review helpers: incomplete answers, the limits for long texts
 * and excerpts, and odd ratings, averages, dates and authors.
 */
import { expect, test } from 'vitest';
import type { PublicReviews } from '../api';
import { authorDetails, averageText, hasReviews, isLongReview, reviewDate, reviewExcerpt, starsOf } from './reviews';

const letters = (count: number) => 'a'.repeat(count);

// A count that comes as the string '3' does not pass, and neither do a missing summary or an empty
// list.
test.each([
  [undefined, false],
  [{ items: [{ id: '1' }] }, false],
  [{ summary: { count: '3' }, items: [{ id: '1' }] }, false],
  [{ summary: { count: 3 }, items: [] }, false],
  [{ summary: { count: 3 }, items: [{ id: '1' }] }, true],
])('the answer %j has reviews to show: %s', (answer, shows) => {
  expect(hasReviews(answer as PublicReviews)).toBe(shows);
});

test('a text is long from 361 characters on, an emoji counting as one', () => {
  // The first text has 360 emoji but 540 UTF-16 units, so a check on `length` would wrongly call
  // it long.
  expect(['⚽🏀'.repeat(180), letters(361)].map(isLongReview)).toEqual([false, true]);
});

// In the second case 240 letters, the space and 59 more letters make 300.
test.each([
  ['at a late space, without its punctuation', `${letters(250)}, ${letters(200)}`, `${letters(250)}…`],
  ['at 300 when the last space is too early', `${letters(240)} ${letters(200)}`, `${letters(240)} ${letters(59)}…`],
  ['behind a whole emoji', `${letters(299)}🏀${letters(99)}`, `${letters(299)}🏀…`],
])('an excerpt ends %s', (_, text, excerpt) => {
  expect(reviewExcerpt(text)).toBe(excerpt);
});

test('odd values of a review are read with care', () => {
  expect([4.4, 0, 9, null].map((rating) => starsOf({ id: '', rating }))).toEqual([4, 1, 5, 1]);
  expect([4.56, 5, null].map((average) => averageText(average, 'pl'))).toEqual(['4,6', '5,0', '']);
  // Half past eleven at night in UTC is already 5 March in Poland, so the expected day is the
  // later one.
  expect(['2026-03-04T23:30:00Z', 'wczoraj', null].map((created_at) => reviewDate({ id: '', created_at }))).toEqual([
    '05.03.2026',
    '',
    '',
  ]);
  expect(authorDetails({ id: '', role_label: 'Administrator', organization: 'Klub' })).toEqual(['Klub']);
  expect(authorDetails({ id: '', role_label: 'Rodzic', organization: '' })).toEqual(['Rodzic']);
});
