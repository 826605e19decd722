import { expect, test } from 'vitest';
import { configuredSentinel, overNewest } from './stored-secret';

const shown = { port: 465, password: configuredSentinel, from: 'a@klub.example', enabled: true };
const newest = { port: 587, password: configuredSentinel, token: configuredSentinel, from: 'b@klub.example' };

test.each([
  ['nothing is changed', {}, {}],
  ['a secret is removed on purpose', { password: '' }, { password: '' }],
  ['a new secret and the later of two changes win', { password: 'new', from: 'c@x' }, { password: 'new', from: 'c@x' }],
  ['what was typed is taken back', { port: '465', token: '', secure: false }, {}],
  ['it is switched on', { enabled: true }, {}],
])("a colleague's settings stay when %s", async (_, typed, changes) => {
  const setting = ({ enabled = false, ...values }) => ({ key: 'smtp', status: '', enabled, values });
  const load = async () => ({ items: [setting(newest)] });
  expect(await overNewest(load, setting(shown), { ...shown, ...typed })).toEqual({
    ...newest,
    enabled: false,
    ...changes,
  });
});
