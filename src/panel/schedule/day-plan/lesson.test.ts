/*
 * Pins which of a day's classes comes up by default and when a lesson may be started, on one fixed
 * UTC day.
 */
import { expect, test } from 'vitest';
import type { ClassOccurrence } from '../../../core/records';
import { defaultClass, startWindow } from './lesson';

const at = (time: string) => Date.parse(`2026-01-14T${time}Z`);
const lesson = (start: string, end: string) => {
  const [from, to] = [start, end].map((time) => new Date(at(time)).toISOString());
  return { id: start, start: from, end: to, status: 'scheduled' } as ClassOccurrence;
};

// At 13:00 the noon class no longer counts, since its end must lie after now; at 20:00 all are
// over and the last one stays.
test.each([
  ['07:00', '08:00'],
  ['12:30', '12:00'],
  ['13:00', '16:00'],
  ['20:00', '16:00'],
])('at %s the lesson of %s is shown', (now, start) => {
  const classes = [lesson('08:00', '09:00'), lesson('12:00', '13:00'), lesson('16:00', '17:00')];
  expect(defaultClass(classes, at(now))?.id).toBe(start);
});

// Both edges belong to the window: 07:00 is an hour before the start, 21:00 twelve hours after the
// end.
test.each([
  ['06:59:59.999', 'early'],
  ['07:00', 'open'],
  ['21:00', 'open'],
  ['21:00:00.001', 'late'],
])('at %s it is %s to start a class from 8 to 9', (now, window) => {
  expect(startWindow(lesson('08:00', '09:00'), at(now))).toBe(window);
});
