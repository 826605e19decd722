import { afterEach, expect, test, vi } from 'vitest';
import { accountOf, secondOrganization } from '../../seed/accounts';
import { smallClub } from '../../small-club';

afterEach(() => vi.useRealTimers());

const unlimited = { deny_read: [], deny_write: [], branch_ids: [], group_ids: [], expected_version: 0 };

async function club() {
  const club = await smallClub();
  const limit = (name: string, limits: object) =>
    club.owner(`/permissions/${accountOf(club.world, name).id}`, { ...unlimited, ...limits });
  return { ...club, limit };
}

test('a policy holds from the next request of an open session', async () => {
  const { limit, reception } = await club();
  await limit('reception', { deny_read: ['finance'], deny_write: ['participants'] });
  expect((await reception('/me')).answer.access_policy).toMatchObject({ deny_read: ['finance'], version: 1 });
  expect((await reception('/passes')).answer.code).toBe('POLICY_DENIED');
  expect((await reception('/resources/participants')).status).toBe(200);
  expect((await reception('/resources/participants', { name: 'Nowa' })).status).toBe(403);
  expect((await reception('/bootstrap')).answer.invoices).toBeUndefined();

  expect((await limit('reception', {})).answer.code).toBe('VERSION_CONFLICT');
  await limit('reception', { expected_version: 1 });
  expect((await reception('/passes')).status).toBe(200);
});

test.each([
  [{ group_ids: ['chess'] }, ['olek']],
  [{ group_ids: ['chess'], branch_ids: ['pool'] }, []],
])('the scope %j leaves the participants %j', async (scope, names) => {
  const { limit, reception } = await club();
  await limit('reception', scope);
  expect((await reception('/bootstrap')).answer.participants).toMatchObject(names.map((name) => ({ name })));
});

test('owners and families cannot be limited, and only leaders limit', async () => {
  const { limit, reception } = await club();
  const answers = [
    await limit('mfa', {}),
    await limit('parent', {}),
    await limit('admin', { deny_read: ['all'] }),
    await reception('/permissions'),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 404, 422, 403]);
});

test("another organization's policy does not count here", async () => {
  const { world, reception } = await club();
  accountOf(world, 'reception').policies = {
    [secondOrganization.id]: { ...unlimited, deny_read: ['finance'], version: 1 },
  };
  expect((await reception('/passes')).status).toBe(200);
});
