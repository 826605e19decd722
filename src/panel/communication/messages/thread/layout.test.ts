/*
 * Tests where separators and sender runs begin, and the box kept for a picture.
 */
import { expect, test } from 'vitest';
import { placeMessages, thumbnailBox } from './layout';

test("a sender's run is broken by Warsaw's midnight and by the first unread message alone", () => {
  const placed = placeMessages(
    ['22:40', '22:50', '23:10', '23:20', '23:30'].map((time, index) => ({
      id: time,
      sender_id: 'iga',
      created_at: `2026-03-09T${time}:00Z`,
      unread: index >= 3,
    })),
  );
  // Warsaw is an hour ahead of UTC on this date, so 22:50Z is still 23:50 while 23:10Z is 00:10 of
  // the next day.
  expect(placed.map(({ opensDay }) => opensDay)).toEqual([true, false, true, false, false]);
  expect(placed.map(({ opensUnread }) => opensUnread)).toEqual([false, false, false, true, false]);
  expect(placed.map(({ opensRun }) => opensRun)).toEqual([true, false, true, true, false]);
});

// The widths come from 240 × width / height: 960 is cut to 260, 60 is raised to 120, and 180
// stays.
test.each([
  [{ width: 4000, height: 1000 }, '260px', '4000 / 1000'],
  [{ width: 1000, height: 4000 }, '120px', '1000 / 4000'],
  [{ width: 900, height: 1200 }, '180px', '900 / 1200'],
  [{ width: null }, '240px', '4 / 3'],
])('the place kept for a picture of %j', (picture, width, aspectRatio) => {
  expect(thumbnailBox(picture)).toEqual({ width, aspectRatio });
});
