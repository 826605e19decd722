import { expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import type { AttendanceMark, CheckinAnswer } from '../../../core/records';
import { useCheckinSubmit } from './submit-code';

let answer = (_: CheckinAnswer) => {};
vi.mock('./api', () => ({ scanCheckinCode: () => new Promise((resolve) => (answer = resolve)) }));

test('a late answer is a word on what was known when the child was scanned, and on nothing since', async () => {
  const onCheckedIn = vi.fn();
  const listWith = (version: number) =>
    new Map([['ala', { occurrence_id: 'class', participant_id: 'ala', status: 'absent', version } as AttendanceMark]]);
  const scanner = await runHook(
    (version: number) => useCheckinSubmit('class', listWith(version), onCheckedIn).submitCheckinCode,
    1,
  );
  await scanner.step(() => void scanner.current('1234 5678', 'manual'));
  // The desk has sent her home meanwhile.
  await scanner.draw(3);
  await scanner.step(() => answer({ participant: { id: 'ala', name: 'Ala' }, status: 'present', already: false }));
  expect(onCheckedIn).toHaveBeenCalledWith(expect.objectContaining({ status: 'present', version: 2 }));
});
