/*
 * Checks how long unsaved marks are remembered: until they are taken, dropped as saved, or
 * forgotten with the session. The store is shared by the whole module, so each test has to leave
 * the key 'a' empty.
 */
import { expect, test } from 'vitest';
import { raise } from '../../../core/events';
import { playPage } from '../../../core/testing';
import { dropUnsavedEdits, keepUnsavedEdits, takeUnsavedEdits } from './memories';
import type { AttendanceEdits } from './rows';

test('unsaved marks are given back once, and the end of the session forgets them', () => {
  playPage();
  const marks = { edits: new Map([['ala', { v: 0, status: 'late' as const }]]), returned: [] };
  keepUnsavedEdits('a', marks);
  // The store adds a told field that is undefined here, which toEqual passes over.
  expect(takeUnsavedEdits('a')).toEqual(marks);
  expect(takeUnsavedEdits('a')).toBeUndefined();

  keepUnsavedEdits('a', marks);
  keepUnsavedEdits('told on the screen', { ...marks, told: true });
  raise('orva-session-expired');
  expect(takeUnsavedEdits('a')).toBeUndefined();
  expect(takeUnsavedEdits('told on the screen')).toBeDefined();
});

test('a save that ends late forgets only the marks that it was made of', () => {
  playPage();
  const saved: AttendanceEdits = new Map([['ala', { v: 0, status: 'late' }]]);
  // Equal to saved in content but a separate object, so this edit survives the drop only if edits
  // are told apart by identity.
  const since: AttendanceEdits = new Map([['ala', { v: 0, status: 'late' }]]);
  keepUnsavedEdits('a', { edits: saved, returned: [] });
  dropUnsavedEdits('a', saved);
  expect(takeUnsavedEdits('a')).toBeUndefined();
  keepUnsavedEdits('a', { edits: since, returned: [] });
  dropUnsavedEdits('a', saved);
  expect(takeUnsavedEdits('a')?.edits).toEqual(since);
});
