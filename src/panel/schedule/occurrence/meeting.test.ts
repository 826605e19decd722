/*
 * Pins the edges of the time window of an online class, and which addresses are let through as a
 * meeting link.
 */
import { expect, test } from 'vitest';
import { meetingAddress, meetingTimes } from './meeting';

/**
 * With fifteen minutes of lead the link opens at 14:45 UTC.
 */
const lesson = { start: '2026-10-14T15:00:00Z', end: '2026-10-14T16:00:00Z' };

// The opening moment counts as open, but the end itself is not yet over; one millisecond later it
// is. isOpen stays true after the end.
test.each([
  ['16 minutes before', '2026-10-14T14:44:00Z', { isOpen: false, isOver: false }],
  ['15 minutes before', '2026-10-14T14:45:00Z', { isOpen: true, isOver: false }],
  ['at the end', '2026-10-14T16:00:00Z', { isOpen: true, isOver: false }],
  ['after the end', '2026-10-14T16:00:00.001Z', { isOpen: true, isOver: true }],
])('an online class %s', (_, now, expected) => {
  expect(meetingTimes(lesson, Date.parse(now))).toMatchObject(expected);
});

// Only absolute http and https addresses come back, unchanged; other schemes, a path and a missing
// value give null.
test.each([
  ['https://spotkania.example/abc', 'https://spotkania.example/abc'],
  ['http://spotkania.example', 'http://spotkania.example'],
  ['javascript:alert(1)', null],
  ['zoommtg://spotkania.example/join', null],
  ['/panel/konto', null],
  [undefined, null],
])('the meeting address %s', (given, expected) => {
  expect(meetingAddress(given)).toBe(expected);
});
