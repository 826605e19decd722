/*
 * Pins the Polish wording of deadlines, class starts, campaign progress, creation results and
 * decision origins. Each case hands a small record to one formatter and compares the whole text,
 * so a changed separator or date form fails too.
 */
import { expect, test } from 'vitest';
import { engagementClassStart, formatDeadline } from './formats';
import { decisionOrigin } from './proposals/decisions';
import { createdText, progressText } from './renewals/words';

// At 22:30 UTC on 31 March it is already 1 April in Warsaw, yet the deadline stays on the 31st:
// the date as written counts, without conversion.
test.each([
  ['2026-03-31', '31 marca 2026'],
  ['2026-03-31T22:30:00Z', '31 marca 2026'],
  [null, ''],
])('the deadline %s is the day that it begins with', (value, shown) => {
  expect(formatDeadline(value)).toBe(shown);
});

test('a class starts by the Warsaw clock, and a missing start says nothing', () => {
  expect(engagementClassStart('2026-03-31T22:30:00Z')).toBe('środa, 1 kwietnia, godz. 00:30 (czas polski)');
  expect(engagementClassStart(null)).toBe('');
});

// Nothing pending drops the last part, and missing stats read as 0/0.
test.each([
  [{ offered: 9, accepted: 2, pending: 4 }, 'Do 31 marca 2026 · przyjęte 2/9 · czeka 4'],
  [{ offered: 9, accepted: 9, pending: 0 }, 'Do 31 marca 2026 · przyjęte 9/9'],
  [null, 'Do 31 marca 2026 · przyjęte 0/0'],
])('the progress of a campaign with %j', (stats, shown) => {
  const campaign = { id: '', name: '', status: 'active', source_group_name: '', target_group_name: '' };
  expect(progressText({ ...campaign, deadline: '2026-03-31', stats })).toBe(shown);
});

// An idempotent answer wins over its count: created is 5, but no new offers are announced.
test.each([
  [{ created: 5, skipped: 0 }, 'Utworzono kampanię i 5 ofert.'],
  [{ created: 5, skipped: 2 }, 'Utworzono kampanię i 5 ofert (pominięto 2 — uczestnik jest już w grupie docelowej).'],
  [{ created: 5, idempotent: true }, 'Kampania już istnieje.'],
])('a creation answered with %j', (answer, shown) => {
  expect(createdText({ campaign: { id: '' }, ...answer })).toBe(shown);
});

// A role without a Polish label is shown as it came, and a missing name leaves the role's label
// alone. In March before summer time, 11:00 UTC is 12:00 in Warsaw.
test.each([
  [{ actor_name: 'Ewa', actor_role: 'parent', note: 'Za późno' }, 'Ewa (Opiekun) · 10 mar, 12:00 · Za późno'],
  [{ actor_name: 'Ewa', actor_role: 'auditor' }, 'Ewa (auditor) · 10 mar, 12:00'],
  [{ actor_name: null, actor_role: 'system' }, 'System · 10 mar, 12:00'],
])('a decision by %j', (actor, shown) => {
  const decision = { id: '', participant_name: '', group_name: '', created_at: '2026-03-10T11:00:00Z' };
  expect(decisionOrigin({ ...decision, action: 'accepted', ...actor })).toBe(shown);
});
