import { afterEach, expect, test, vi } from 'vitest';
import { atWarsaw, smallClub } from '../../small-club';
import { audit } from './state';

afterEach(() => vi.useRealTimers());

test('the cursor goes on where it stopped, whatever has been written since', async () => {
  const { world, owner, reception } = await smallClub();
  for (let number = 1; number <= 52; number++) audit(world, null, 'pass.issued', `pass-${number}`);
  const { answer: first } = await owner('/audit-log');
  audit(world, null, 'pass.issued', 'late');
  expect((await owner(`/audit-log?before=${first.next}`)).answer).toMatchObject({
    items: [{ resource_id: 'pass-2' }, { resource_id: 'pass-1' }],
    next: null,
    total: 53,
  });
  expect((await reception('/audit-log')).status).toBe(403);
});

test('filters count in Warsaw days, and the file holds no formula', async () => {
  const { world, owner } = await smallClub();
  audit(world, null, 'pass.issued');
  atWarsaw('2026-03-11', '00:30');
  audit(world, { id: 'ewa', name: '=Ewa' }, 'store.order_created');
  for (const filter of ['from=2026-03-11&to=2026-03-11', 'module=store', 'actor=ewa', 'q=EWA']) {
    expect((await owner(`/audit-log?${filter}`)).answer.items, filter).toMatchObject([{ actor: '=Ewa' }]);
  }
  const { answer: csv } = await owner('/audit-log?module=store&format=csv&limit=500');
  expect(csv.trim().split('\r\n').slice(1)).toEqual([
    `"2026-03-10T23:30:00.000Z";"store.order_created";"'=Ewa";"";"{}"`,
  ]);
});
