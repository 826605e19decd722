/*
 * Checks how an "updated" event is worded, and that a body of another shape gets the general text.
 */
import { expect, test } from 'vitest';
import { eventText } from './event-text';

// `null` and "" both mean nobody, and a stage without a label stands as it is.
test.each([
  ['{"status":["open","progress"],"assignee":[null,""]}', 'Aktualizacja: Nowe → W obsłudze'],
  [
    '{"status":["parked","closed"],"assignee":["a","b"],"resolution":"Naprawione"}',
    'Aktualizacja: parked → Rozwiązane · zmieniono przypisanie · Naprawione',
  ],
  ['{"name":"Inna"}', 'Zaktualizowano szczegóły.'],
  ['zwykły tekst', 'Zaktualizowano szczegóły.'],
])('an update %s', (body, told) => {
  expect(eventText('support', { id: 'e', event: 'updated', created_at: '', body })).toBe(told);
});
