/*
 * Checks which event a new turn is proposed and which documents it can require.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { EventOffer, OrganizationDocument } from '../../../core/records';
import { documentOptions, proposedEvent } from './turn-form';

// The first test fakes the clock, which must not leak into the next one.
afterEach(() => vi.useRealTimers());

// Without dates the next event to start wins, and the earlier in the list on a tie; the one under
// way is passed over. Typed days may find a past event too. Nothing is proposed when the days
// overrun the event, or when two events hold them.
test.each([
  ['', '', 'winter 2027'],
  ['2027-07-05', '', 'summer 2027'],
  ['2025-07-05', '2025-07-09', 'summer 2025'],
  ['2027-07-05', '2027-07-20', ''],
  ['2027-02-03', '2027-02-04', ''],
])('a new turn from "%s" to "%s" is proposed the event "%s"', (start, end, proposed) => {
  vi.useFakeTimers({ now: Date.parse('2027-01-13T15:00Z') });
  const event = (id: string, start: string, end: string) => ({ id, start, end }) as EventOffer;
  const events = [
    event('summer 2025', '2025-07-01', '2025-07-14'),
    event('under way', '2027-01-11', '2027-01-15'),
    event('summer 2027', '2027-07-01', '2027-07-14'),
    event('winter 2027', '2027-02-01', '2027-02-07'),
    event('winter elsewhere', '2027-02-01', '2027-02-07'),
  ];
  expect(proposedEvent(events, { start, end })).toBe(proposed);
});

test('a document for the staff alone is offered only while a turn requires it', () => {
  const document = (id: string, audience: OrganizationDocument['audience']) => ({
    ...{ id, audience, name: id },
    ...{ version: 1, body: '', required: true },
  });
  const documents = [document('rules', 'all'), document('safety', 'staff'), document('keys', 'staff')];
  // `keys` is for the staff and not required, so it is left out; `gone` is required but has no
  // document.
  expect(documentOptions(documents, new Set(['safety', 'gone']))).toEqual([
    { value: 'rules', label: 'rules · v1', note: false },
    { value: 'safety', label: 'safety · v1', note: 'Rodziny go nie widzą' },
    { value: 'gone', label: 'Dokument niedostępny' },
  ]);
});
