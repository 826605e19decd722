/*
 * Tests the look for newest data with a stubbed document and a mocked apiRequest: when it is
 * taken, and how its result is merged with the shared record.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { useNewest, useNewestRecord } from './newest';

/**
 * Vitest moves vi.mock above the imports, so the mock its factory uses must be hoisted too.
 */
const apiRequest = vi.hoisted(() => vi.fn());
vi.mock('../api', async (original) => ({ ...(await original<object>()), apiRequest }));

const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
beforeEach(() => void vi.stubGlobal('document', page));

test('whoever comes back after a minute waits for one look', async () => {
  const look = vi.fn(async () => {});
  const dialog = await runHook(() => useNewest(look), undefined);
  expect(look).toHaveBeenCalledOnce();
  const now = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await dialog.step(() => page.dispatchEvent(new Event('visibilitychange')));
  now.mockRestore();
  // One look on opening and one on return; the interval adds none while the return's look is
  // awaited.
  expect(look).toHaveBeenCalledTimes(2);
  await dialog.close();
});

test('a list that tells of names alone takes no price away', async () => {
  // Without a version the listed item never counts as older, so its name wins while the price
  // comes from the shared record.
  apiRequest.mockResolvedValue({ items: [{ id: 'lamp', name: 'Lampa z klocków' }] });
  const opened = { id: 'lamp', version: 1, name: 'Lampa', price: 9500 };
  const dialog = await runHook((shared: typeof opened) => useNewestRecord('events', shared), opened);
  expect(dialog.current[0]).toEqual({ ...opened, name: 'Lampa z klocków' });
  // The panel's data come in a second later.
  await dialog.draw({ ...opened, version: 2, price: 19_500 });
  expect(dialog.current[0].price).toBe(19_500);
  await dialog.close();
});
