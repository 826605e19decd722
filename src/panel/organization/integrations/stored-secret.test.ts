/*
 * Checks that saving a form over newer settings sends a person's own changes and leaves a
 * colleague's alone, also after a try that failed. The hook is run with `shown` as the settings on
 * screen, while `load` keeps answering with `newest`, as if a colleague had saved in between.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { ApiError } from '../../../core/api';
import { configuredSentinel, useSaveOverNewest } from './stored-secret';

const shown = { port: 465, password: configuredSentinel, from: 'a@klub.example', enabled: true };
const newest = { port: 587, password: configuredSentinel, token: configuredSentinel, from: 'b@klub.example' };
const setting = ({ enabled = false, ...values }) => ({ key: 'smtp', status: '', enabled, values });
const load = async () => ({ items: [setting(newest)] });
const open = () => runHook((item: ReturnType<typeof setting>) => useSaveOverNewest(load, item), setting(shown));

// Changes are measured against `shown`. Port "465" equals the shown 465, so the colleague's 587
// stays, and `enabled: true` was already shown, so the newest false stays.
test.each([
  ['nothing is changed', {}, {}],
  ['a secret is removed on purpose', { password: '' }, { password: '' }],
  ['a new secret and the later of two changes win', { password: 'new', from: 'c@x' }, { password: 'new', from: 'c@x' }],
  ['what was typed is taken back', { port: '465', token: '', secure: false }, {}],
  ['it is switched on', { enabled: true }, {}],
])("a colleague's settings stay when %s", async (_, typed, changes) => {
  const save = vi.fn(async () => {});
  await (await open()).current({ ...shown, ...typed }, save);
  expect(save).toHaveBeenCalledWith({ ...newest, enabled: false, ...changes });
});

// Status 0 stands for a lost answer: the names `port` and `token` are remembered and go again with
// the values now in the form. After a 422 nothing is remembered, so the form has no changes to
// send.
test.each([
  ['what a try without an answer may have changed is taken back', 0, { port: '465', token: '' }],
  ["a refused one has changed nothing, so a colleague's new key stays", 422, {}],
])('%s', async (_, status, changes) => {
  const dialog = await open();
  const save = vi
    .fn(async () => {})
    .mockImplementationOnce(async () => {
      // A list that was read before this try arrives only now.
      await dialog.draw(setting(shown));
      throw new ApiError('', { status });
    });
  await expect(dialog.current({ ...shown, port: '2525', token: 'new' }, save)).rejects.toThrow();
  const form = { ...shown, port: '465', token: '' };
  await dialog.current(form, save);
  expect(save).toHaveBeenLastCalledWith({ ...newest, enabled: false, ...changes });
  // Settings that were loaded later show what has become of it.
  await dialog.draw(setting(shown));
  // This draw passes a new settings object after a successful save, so the remembered names are
  // dropped and the same form now changes nothing.
  await dialog.current(form, save);
  expect(save).toHaveBeenLastCalledWith({ ...newest, enabled: false });
});
