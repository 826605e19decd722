/*
 * Checks how areas are joined and seeded, how state is split between organizations and copies, and
 * two traits of the whole server: lost answers and compression. The first tests build small areas
 * by hand and pass them to joinPaths or inSeedOrder, without a server. The later ones work on an
 * empty world, a signed-in sender or a complete app. Several tests depend on the order of their
 * steps, since a write has to come before the read that proves it.
 */
import { expect, test } from 'vitest';
import { createApp } from './app';
import { type Area, inSeedOrder, joinPaths } from './area';
import { commonPassword } from './areas/account/paths';
import { emptyWorld } from './seed';
import { emailOf } from './seed/accounts';
import { signIn } from './testing';
import { organizationState, platformState } from './world';

const areasOf = (areas: Record<string, Area>) => new Map(Object.entries(areas));
const answering = (path: string): Area => ({ paths: (api) => api.get(path, (call) => call.text(path)) });

test('a fixed segment wins over an id that came first, and a guard runs before both', async () => {
  const guard: Area = { paths: (api) => api.use('/help/secret/*', async (call) => call.text('closed')) };
  // The areas stand in the wrong order on purpose. Sorting compares /0/0 for /help/faq with /0/1
  // for /help/:slug, so the fixed one goes first; the guard is added with `use` and skips the
  // sorting.
  const api = joinPaths(areasOf({ a: answering('/help/:slug'), b: answering('/help/faq'), guard }));
  const answers = ['faq', 'start', 'secret'].map(async (name) => (await api.request(`/help/${name}`)).text());
  expect(await Promise.all(answers)).toEqual(['/help/faq', '/help/:slug', 'closed']);
});

test('a path given twice is refused, however its ids are called', () => {
  // Both ids are rewritten to `:id`, so the two areas claim the same key, GET /help/:id.
  expect(() => joinPaths(areasOf({ a: answering('/help/:slug'), b: answering('/help/:id') }))).toThrow('by a and by b');
});

test('a new path is refused until its permission and its name in the log are given, and told where', () => {
  const shirts: Area = {
    paths: (api) => api.get('/shirts', () => new Response()).post('/shirts', () => new Response()),
  };
  // Both routes lack a permission, yet that gap shows once, because equal messages fall together
  // in a set.
  expect(() => joinPaths(areasOf({ shirts }))).toThrow(
    /^No policy knows \/shirts: .*policy\.ts\nThe audit log has no name for POST \/shirts: .*actions\.ts$/,
  );
});

test('seeds wait for those that they name', () => {
  const order = (areas: Record<string, Area>) => [...inSeedOrder(areasOf(areas)).keys()];
  // Placing a first places c, which first places b; hence b, c, a.
  expect(order({ a: { after: ['c'] }, b: {}, c: { after: ['b'] } })).toEqual(['b', 'c', 'a']);
  // The message lists the whole chain, from a through b back to a.
  expect(() => order({ a: { after: ['b'] }, b: { after: ['a'] } })).toThrow('a, b, a');
  expect(() => order({ a: { after: ['gone'] } })).toThrow('gone');
});

test("organizations share the platform's state alone, and copies share nothing", () => {
  const own = organizationState<string[]>(() => []);
  const shared = platformState<string[]>(() => []);
  const original = emptyWorld();
  for (const state of [own, shared]) state(original).push('seeded');
  // Copies the platform anew on each call, so a later call shows whether an earlier copy leaked
  // into the original.
  const copy = () => original.platform.copy().worlds.get(original.organization.id)!;

  const world = copy();
  const founded = world.platform.found({ id: 'new', name: 'Nowy klub', slug: 'nowy-klub' });
  for (const state of [own, shared]) state(founded).push('added');
  expect([own(world), own(founded), shared(world)]).toEqual([['seeded'], ['added'], ['seeded', 'added']]);
  expect(shared(copy())).toEqual(['seeded']);
  expect(copy().platform.worlds.has('new')).toBe(false);
});

test('a write whose answer is lost has its effect', async () => {
  const owner = await signIn('owner');
  await owner('/sample/arrange', { path: '/resources/tasks', lose: true });
  await expect(owner('/resources/tasks', { name: 'Kupić piłki', status: 'todo' })).rejects.toThrow('Connection lost');
  // The arranged loss met the write above; this read gets through and finds the task.
  expect((await owner('/resources/tasks')).answer.items.at(-1).name).toBe('Kupić piłki');
});

test('answers are compressed, the event stream is not', async () => {
  const app = createApp();
  const phone = { 'X-Orva-Native': '1', 'Accept-Encoding': 'gzip' };
  const body = JSON.stringify({ email: emailOf('owner'), password: commonPassword() });
  const login = await app.request('/api/v1/auth/login', { method: 'POST', headers: { 'X-Orva-Native': '1' }, body });
  const headers = { ...phone, Authorization: `Bearer ${(await login.json()).token}` };
  const encoding = async (path: string) => {
    const response = await app.request(`/api/v1${path}`, { headers });
    // The headers are enough, and an event stream need not end by itself, so the body is
    // cancelled, not read.
    await response.body?.cancel();
    return [response.status, response.headers.get('Content-Encoding')];
  };
  expect(await encoding('/bootstrap')).toEqual([200, 'gzip']);
  expect(await encoding('/events')).toEqual([200, null]);
});
