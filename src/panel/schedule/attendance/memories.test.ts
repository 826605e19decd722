import { beforeEach, expect, test, vi } from 'vitest';
import { raise } from '../../../core/events';
import type { AttendanceWrite, BootstrapData } from '../../../core/records';
import { playPage } from '../../../core/testing';

const items: AttendanceWrite['items'] = [{ participant_id: 'ala', status: 'late', note: '' }];
const before: BootstrapData = {};
const after: BootstrapData = {};

let memories: typeof import('./memories');
beforeEach(async () => {
  playPage();
  vi.resetModules();
  memories = await import('./memories');
});

test('marks on the phone add up, each list for itself', () => {
  memories.addQueuedMarks('a', items);
  memories.addQueuedMarks('a', [{ participant_id: 'ala', status: 'present', note: 'Już jest' }]);
  expect(memories.queuedMarks('a', before)?.get('ala')).toEqual({ status: 'present', note: 'Już jest', count: 2 });
  expect(memories.queuedMarks('b', before)).toBeUndefined();
});

test('marks that were sent stay until the data that holds them is here', () => {
  memories.addQueuedMarks('a', items);
  memories.queuedMarks('a', before);
  raise('orva-sync', { sent: 1, conflicts: 0, pending: 0 });
  expect(memories.queuedMarks('a', before)?.size).toBe(1);
  expect(memories.queuedMarks('a', after)).toBeUndefined();
});

test.each([
  ['a sending that failed as a whole', { sent: 0, conflicts: 0, retry: true }, 1],
  ['a sending that got nothing through', { sent: 0, conflicts: 0, pending: 1 }, 1],
  ['a sending that found nothing left', { sent: 0, conflicts: 0, pending: 0 }, undefined],
])('after %s', (_, detail, left) => {
  memories.addQueuedMarks('a', items);
  raise('orva-sync', detail);
  expect(memories.queuedMarks('a', before)?.size).toBe(left);
});

test('refused marks come back once, as what they were made on, and wait no more', () => {
  memories.addQueuedMarks('a', [...items, { participant_id: 'jan', status: 'present', note: '' }]);
  const writes = [
    { id: 'first', items: [{ participant_id: 'ala', status: 'absent', version: 3, note: '' } as const] },
    { id: 'second', items: [{ participant_id: 'ala', status: 'late', version: 4, note: 'Korek' } as const] },
  ];
  expect([...memories.returnRefusedMarks('a', writes)]).toEqual([['ala', { v: 3, status: 'late', note: 'Korek' }]]);
  expect([...(memories.queuedMarks('a', before)?.keys() ?? [])]).toEqual(['jan']);
  expect(memories.returnRefusedMarks('a', writes).size).toBe(0);
});

test('unsaved marks are given back once, and the end of the session forgets everything', () => {
  const edits = new Map([['ala', { v: 0, status: 'late' as const }]]);
  memories.keepUnsavedEdits('a', edits);
  expect(memories.takeUnsavedEdits('a')).toBe(edits);
  expect(memories.takeUnsavedEdits('a')).toBeUndefined();

  memories.keepUnsavedEdits('a', edits);
  memories.addQueuedMarks('a', items);
  raise('orva-session-expired');
  expect(memories.takeUnsavedEdits('a')).toBeUndefined();
  expect(memories.queuedMarks('a', before)).toBeUndefined();
});
