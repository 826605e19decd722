/*
 * Checks the wording of safety events and stamps, and how children of one name are told apart. The
 * cases include values that the tables do not know, which must neither fail nor show something
 * foreign.
 */
import { expect, test } from 'vitest';
import type { SafetyEvent } from './records';
import { describeSafetyEvent, formatSafetyStamp, safetyEventLabel, withDistinctNames } from './words';

// Each row gives domain, event, detail and the expected text. "drone" has no label and stays as
// its key. "constructor" is a name that plain objects inherit, so a careless lookup would find a
// function; no label is expected. "Ola" must not appear, as a handover is described by
// `person_name`.
test.each<[string, string, SafetyEvent['detail'], string]>([
  ['consent', 'consent_changed', { granted: [], withdrawn: ['photos_public'] }, 'Wycofano: Zdjęcia publiczne'],
  [
    'consent',
    'consent_changed',
    { granted: ['video_recording', 'drone'], withdrawn: ['photos_public'] },
    'Udzielono: Nagrania wideo, drone. Wycofano: Zdjęcia publiczne',
  ],
  [
    'pickup',
    'handover_recorded',
    { person_name: 'Ewa', person_relation: 'ciocia', method: 'code' },
    'Ewa (ciocia) · Kod jednorazowy',
  ],
  ['pickup', 'handover_recorded', { person_name: 'Ewa', name: 'Ola', method: 'constructor' }, 'Ewa'],
  ['pickup', 'person_added', { name: 'Ewa', relation: 'ciocia' }, 'Ewa (ciocia)'],
  ['guardian', 'guardian_removed', { deactivated_persons: 2 }, 'Wycofane upoważnienia osób: 2'],
  ['guardian', 'guardian_added', { name: 'Ewa' }, ''],
  ['guardian', 'request_created', { kind: 'remove' }, 'Usunięcie opiekuna'],
  ['guardian', 'request_created', null, ''],
])('%s, %s with %j', (domain, event, detail, description) => {
  expect(describeSafetyEvent({ domain, event, detail })).toBe(description);
});

test('an event of a newer server is called by its key', () => {
  expect(safetyEventLabel('badge_printed')).toBe('badge_printed');
});

test('a stamp is in Warsaw time, and empty without an instant', () => {
  // Warsaw is one hour ahead of UTC in early March, so 23:30 on the 9th becomes 00:30 on the 10th.
  expect(formatSafetyStamp('2026-03-09T23:30:00Z')).toBe('10 mar · 00:30');
  expect(formatSafetyStamp(null)).toBe('');
});

test('two children of one name are told apart by what the panel knows of them', () => {
  const child = (participant_id: string) => ({ participant_id, name: 'Jan Nowak' });
  const known = (id: string, birth_date: string) => ({ id, name: 'Jan Nowak', birth_date, version: 1 });
  const participants = [known('older', '2015-04-03'), known('younger', '2018-11-20')];
  // The third id is missing from the participants, so its item keeps the plain name.
  const names = withDistinctNames(['older', 'younger', 'unknown'].map(child), { participants }).map(({ name }) => name);
  expect(names).toEqual(['Jan Nowak · ur. 3 kwi 2015', 'Jan Nowak · ur. 20 lis 2018', 'Jan Nowak']);
});
