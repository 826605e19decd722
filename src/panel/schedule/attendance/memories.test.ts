import { expect, test } from 'vitest';
import { raise } from '../../../core/events';
import { playPage } from '../../../core/testing';
import { keepUnsavedEdits, takeUnsavedEdits } from './memories';

test('unsaved marks are given back once, and the end of the session forgets them', () => {
  playPage();
  const marks = { edits: new Map([['ala', { v: 0, status: 'late' as const }]]), returned: [] };
  keepUnsavedEdits('a', marks);
  expect(takeUnsavedEdits('a')).toBe(marks);
  expect(takeUnsavedEdits('a')).toBeUndefined();

  keepUnsavedEdits('a', marks);
  raise('orva-session-expired');
  expect(takeUnsavedEdits('a')).toBeUndefined();
});
