/*
 * Plays a server that counts versions and checks what `apiChange` does with a refused write, above
 * all when an earlier one was carried out but its answer was lost. A test typically loses a write
 * with `lose` and presses again with the old version, which the server refuses. `apiChange` then
 * looks at the record through `load` and takes the change as done, sends it again over the version
 * found, or tells the conflict. `server`, `writes` and `load` are shared, so they are set back
 * before each test. `isHeld`, the comparison of what was sent with what is stored, has its own
 * table at the end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bumpSessionGeneration } from '../session/state';
import { ApiError, apiChange, isHeld } from './index';

interface Plan {
  version: number;
  title?: string;
  note?: string;
  status?: string;
}

/** A server that refuses every version but its own. It can be `silent`: it carries a write out, and the answer is lost. */
const server = { plan: { version: 1 } as Plan | undefined, silent: false, refusal: undefined as Response | undefined };
/**
 * Filled before the server decides, so refused and lost writes are counted too.
 */
const writes: string[] = [];
/** What a write below the plan does to it. */
const actions: Record<string, Partial<Plan>> = { publish: { status: 'published' }, cancel: { status: 'cancelled' } };

const refuse = (status: number, code: string, message: string) => Response.json({ code, message }, { status });

function answer(path: string, { version, ...changes }: Plan): Response {
  // A body can be read once, so each write gets a clone and one refusal can meet several writes.
  // It comes before the plan is touched: a write answered here has changed nothing.
  if (server.refusal) return server.refusal.clone();
  if (!server.plan) return refuse(404, 'NOT_FOUND', 'Nie ma.');
  // The version is compared before the decision. A step repeated with an old version meets
  // `VERSION_CONFLICT`, and `DECIDED` comes only when the version is the current one.
  if (version !== server.plan.version) return refuse(409, 'VERSION_CONFLICT', 'Zmieniono. Odśwież dane.');
  // `/plans/1/cancel` gives `cancel`. `/plans/1` gives no action, and the write is then a plain
  // save.
  const [, action] = /\/plans\/1\/(\w+)/.exec(path) ?? [];
  if (action && server.plan.status) return refuse(409, 'DECIDED', 'Już rozstrzygnięto.');
  server.plan = { ...server.plan, ...changes, ...actions[action ?? ''], version: version + 1 };
  // The plan has changed by now, so the 502 of a silent server hides a write that was carried out.
  return server.silent ? new Response('', { status: 502 }) : Response.json(server.plan);
}

/** What is pressed, in a form that stays open. */
function press(type = 'click', field: object | null = null) {
  // Each press makes a new form. A test closes it by setting `isConnected` to false on the object
  // it gets back.
  const form = { isConnected: true, querySelector: () => field };
  const target = { closest: () => form };
  // Makes `instanceof Element` true for this plain target and for nothing else.
  vi.stubGlobal('Element', { [Symbol.hasInstance]: (one: unknown) => one === target });
  vi.stubGlobal('event', { type, target });
  return form;
}

beforeEach(() => {
  press();
  // The plan is a new object, so a `status` or `note` from the test before is gone.
  Object.assign(server, { plan: { version: 1, title: 'A' }, silent: false, refusal: undefined });
  writes.length = 0;
  load.mockClear();
  vi.stubGlobal('window', new EventTarget());
  // Whoever comes next remembers nothing.
  bumpSessionGeneration();
  vi.stubGlobal('fetch', async (path: string, { body, method }: RequestInit) => {
    writes.push(`${method} ${body}`);
    return answer(path, JSON.parse(String(body)));
  });
});

/** As most screens load: a list with other records. */
const load = vi.fn(async () => ({
  items: [{ id: 2, version: 1 }, ...(server.plan ? [{ id: '1', ...server.plan }] : [])],
}));
/**
 * The version stays 1 unless a test gives another, as on a screen that still shows the record from
 * before a lost write.
 */
const save = (changes: Partial<Plan>, version = 1) =>
  apiChange<Plan>('/plans/1', { version, ...changes }, load, { method: 'PATCH' });
/**
 * The body says nothing of the status. `leaves` names what the step puts on the record, so that a
 * look can tell whether it was taken.
 */
const cancel = (note = '', version = 1) =>
  apiChange('/plans/1/cancel', { version, note }, load, { leaves: { status: 'cancelled' } });

/** The server does it, and nobody hears of that. */
async function lose(write: () => Promise<unknown>) {
  server.silent = true;
  // A refused write would pass here as well, so the write given has to be one that the server
  // carries out.
  await expect(write()).rejects.toThrow();
  server.silent = false;
}

test("what was typed after one's own lost writes is saved over them", async () => {
  await lose(() => save({ title: 'B' }));
  await lose(() => save({ title: 'C' }));
  expect(await save({ title: 'D' })).toMatchObject({ version: 4, title: 'D' });
  // `B` takes one write, from 1 to 2. `C` is refused at 1 and sent again at 2, and `D` is refused
  // at 1 and sent again at 3: five writes, ending at version 4.
  expect(writes).toHaveLength(5);
});

test("a form that was opened again does not put the old values back over one's own change", async () => {
  const first = press();
  await lose(() => save({ title: 'B', note: '' }));
  // The next press comes from another form, filled from a screen that still shows the title `A`.
  // Sending that over version 2 would undo `B`.
  first.isConnected = false;
  press('submit', {});
  // The screen still shows the record as it was.
  await expect(save({ title: 'A', note: 'C' })).rejects.toThrow('otwórz formularz ponownie');
  expect(server.plan).toMatchObject({ title: 'B' });
  // These are the words of the lost write, which the record holds already. Nothing is saved again,
  // so the version stays 2.
  await save({ title: 'B', note: '' });
  expect(server.plan).toEqual({ version: 2, title: 'B', note: '' });
});

test('what the record holds already is done, however far the server has counted on', async () => {
  await lose(() => save({ title: 'B' }));
  // `B` is there, so saving it is done at any distance. For `C` the version counts: the lost write
  // led to 2, and 4 means that somebody else has been there.
  server.plan = { version: 4, title: 'B' };
  await save({ title: 'B' });
  await expect(save({ title: 'C' })).rejects.toThrow('Zmieniono.');
});

test('a write that has not arrived is simply sent again', async () => {
  server.refusal = new Response('', { status: 502 });
  await expect(save({ title: 'B' })).rejects.toThrow();
  server.refusal = undefined;
  await save({ title: 'C' });
  expect(server.plan).toEqual({ version: 2, title: 'C' });
  expect(load).not.toHaveBeenCalled();
});

test("somebody else's change is never saved over, and the conflict names the way out", async () => {
  server.plan = { version: 2, title: 'Cudza' };
  await expect(save({ title: 'B' })).rejects.toThrow(/^Zmieniono\. Sprawdź aktualny stan i zdecyduj ponownie/);
  // No write of one's own was lost, so there is nothing to look for and the conflict is told at
  // once.
  expect(load).not.toHaveBeenCalled();

  // This write leads from version 2 to 3, so the 4 set below cannot be its result.
  await lose(() => save({ title: 'C' }, 2));
  server.plan = { version: 4, title: 'Cudza' };
  await expect(save({ title: 'D' }, 2)).rejects.toThrow('Zmieniono.');
  expect(server.plan.title).toBe('Cudza');
});

test("nor is one that came on top of one's own lost write, or of a step", async () => {
  await lose(() => save({ title: 'B' }));
  server.plan = { version: 3, title: 'B', note: 'Cudza' };
  await expect(save({ title: 'C' })).rejects.toThrow('Zmieniono.');
  await save({ title: 'B' });
  expect(server.plan).toEqual({ version: 3, title: 'B', note: 'Cudza' });

  server.plan = { version: 3 };
  await lose(() => cancel('', 3));
  // The lost step led from 3 to 4. Version 5 holds one change more, which `D` must not cover.
  server.plan = { ...server.plan, version: 5, title: 'Cudza' };
  await expect(save({ title: 'D', note: '' }, 3)).rejects.toThrow('Zmieniono.');
  expect(server.plan.title).toBe('Cudza');
});

test('presses without a network make no room for the change of somebody else', async () => {
  server.refusal = new Response('', { status: 502 });
  // Three tries from version 1 might explain version 3 and the title `B`, but none of them
  // arrived. The number of presses must not count as proof.
  for (let press = 0; press < 3; press++) await expect(save({ title: 'B' })).rejects.toThrow();
  server.refusal = undefined;
  server.plan = { version: 3, title: 'B', note: 'Cudza' };
  await expect(save({ title: 'C' })).rejects.toThrow('Zmieniono.');
});

test.each([
  ['a form', 'submit', {}, /^Zmieniono\. Aby zapisać zmiany, otwórz formularz/],
  ['a question without a field', 'submit', null, /^Zmieniono\. Sprawdź aktualny stan/],
  ['a switch', 'click', {}, /^Zmieniono\. Sprawdź aktualny stan/],
])('a conflict met by %s names its way out', async (_, type, field, told) => {
  server.plan = { version: 2, title: 'Cudza' };
  press(type, field);
  const saved = save({ title: 'B', note: 'C' });
  // The event is gone before the refusal comes, so the kind of press has to be read while
  // `apiChange` is being called, before anything is awaited.
  vi.stubGlobal('event', undefined);
  await expect(saved).rejects.toThrow(told);
});

test('a step that was taken needs no second save of the same words', async () => {
  const publish = () => apiChange('/plans/1/publish', { version: 1 }, load, { leaves: { status: 'published' } });
  await lose(publish);
  server.refusal = refuse(409, 'LOCKED', 'Po publikacji nie można tego zmienić.');
  // The title is still `A`, so this save counts as done in spite of the refusal. `B` is not there,
  // and its refusal is told together with the news that the first try went through.
  await save({ title: 'A' });
  await expect(save({ title: 'B' })).rejects.toThrow(/^Po publikacji nie można tego zmienić\. Pierwsza próba/);
});

test('a try that was followed by a save proves nothing any more', async () => {
  await lose(() => save({ title: 'B' }));
  await save({ title: 'C' });
  // The title of the lost try is back, but the save of `C` came after it, so the match no longer
  // shows whose version 9 is.
  server.plan = { version: 9, title: 'B' };
  await expect(save({ title: 'D' })).rejects.toThrow('Zmieniono.');
  expect(server.plan.title).toBe('B');
});

test('a lost write of the person before, or over another version, proves nothing', async () => {
  await lose(() => save({ title: 'B' }));
  // The lost write started from version 1, so it says nothing about a save that starts from 7.
  await expect(save({ title: 'C' }, 7)).rejects.toThrow('Zmieniono.');
  // Within one session a save from version 1 could follow the lost one. After this the remembered
  // try belongs to somebody else.
  bumpSessionGeneration();
  await expect(save({ title: 'C' })).rejects.toThrow('Zmieniono.');
});

test('a change without content proves nothing by itself', async () => {
  await lose(() => save({}));
  server.plan = { version: 3, title: 'Cudza' };
  // Any record holds an empty change, so finding it held cannot show that one's own write arrived.
  await expect(save({})).rejects.toThrow('Zmieniono.');
});

test.each([
  [
    'a look that fails is told in the place of the conflict',
    () => Promise.reject(new ApiError('Awaria', { status: 503 })),
    'Awaria',
  ],
  [
    'a look that is refused leaves the conflict',
    () => Promise.reject(new ApiError('Brak praw', { status: 403 })),
    'Zmieniono.',
  ],
  ['a record that is gone leaves it too', async () => ({ items: [] }), 'Zmieniono.'],
])('%s, and the next press looks again', async (_, look, told) => {
  await lose(() => save({ title: 'B' }));
  // The odd look lasts for one call. The next press finds version 2 and saves version 3, so a
  // failed look must not wipe the memory of the lost write.
  load.mockImplementationOnce(look);
  await expect(save({ title: 'C' })).rejects.toThrow(told);
  expect(await save({ title: 'C' })).toMatchObject({ version: 3, title: 'C' });
});

test('a look may take as long as the write did', async () => {
  await lose(() => save({ title: 'B' }));
  vi.useFakeTimers();
  const items = [{ id: '1', version: 2, title: 'B' }];
  load.mockImplementationOnce(() => new Promise((resolve) => setTimeout(() => resolve({ items }), 15_000)));
  const saved = save({ title: 'B' });
  await vi.advanceTimersByTimeAsync(15_000);
  // The record holds `B` already, so nothing is sent again and the answer is what `load` gave.
  expect(await saved).toEqual({ items });
  vi.useRealTimers();
});

test('a name that is taken is told after a lost write, too', async () => {
  await lose(() => save({ title: 'B' }));
  server.refusal = refuse(409, 'TITLE_TAKEN', 'Nazwa jest zajęta.');
  await expect(save({ title: 'C' })).rejects.toThrow(/^Nazwa jest zajęta\. Pierwsza próba/);
  server.refusal = undefined;
  expect(await save({ title: 'D' })).toMatchObject({ title: 'D' });
});

test('the version goes out under the names that the body uses, and a missing one stays missing', async () => {
  const both = (title: string) =>
    apiChange('/plans/1', { title, version: 1, expected_version: 1 }, load, { method: 'PUT' });
  await lose(() => both('B'));
  // The conflict leads to a look that finds version 2, and both names in the body have to follow
  // it. Changing one alone would send two different versions.
  await both('C');
  expect(writes.at(-1)).toBe('PUT {"title":"C","version":2,"expected_version":2}');

  server.refusal = Response.json({});
  // The answer set above is a 200, given whatever is sent. JSON leaves out a field that is
  // undefined, and no version may be made up for it.
  await apiChange('/plans/1', { title: 'D', version: undefined }, load);
  expect(writes.at(-1)).toBe('POST {"title":"D"}');
});

test('what stands already is not done again, whatever the refusal', async () => {
  await lose(() => cancel());
  expect(await cancel()).toMatchObject({ items: [{ id: 2 }, { status: 'cancelled' }] });
  await lose(() => save({ title: 'B' }, 2));
  await save({ title: 'B' }, 2);
  expect(server.plan).toMatchObject({ version: 3, title: 'B', status: 'cancelled' });
});

test('a later correction of a decision is never called a success', async () => {
  await lose(() => cancel('Choroba'));
  // The first send meets the conflict at version 1. The look finds 2, and the second send meets
  // `DECIDED`, because the status is set. The message joins that refusal with the success of the
  // first try.
  await expect(cancel('Wyjazd')).rejects.toThrow('Już rozstrzygnięto. Pierwsza próba się powiodła, a tej poprawki');
  await cancel('Choroba');
  expect(server.plan).toMatchObject({ version: 2, status: 'cancelled' });
});

test('nothing follows what was made without a version to go on from', async () => {
  const made = async () => ({ status: 'published', version: undefined });
  const copy = (note: string) =>
    apiChange('/plans/1/publish', { version: 1, note }, made, { leaves: { status: 'published' } });
  await lose(() => copy('A'));
  // The look shows the published status but no version, so the correction cannot be sent again.
  // The same note `A` below still counts as done.
  await expect(copy('B')).rejects.toThrow(/^Pierwsza próba się powiodła/);
  await copy('A');
  expect(server.plan?.version).toBe(2);
});

test("somebody else's decision is told as theirs, though an own try was lost", async () => {
  server.refusal = new Response('', { status: 502 });
  await expect(cancel()).rejects.toThrow();
  server.refusal = undefined;
  // The status found is not the one that `cancel` leaves, so the own try explains nothing.
  server.plan = { version: 2, status: 'published' };
  await expect(cancel()).rejects.toThrow('Zmieniono. Sprawdź aktualny stan');
});

test('the removal of a record that is gone is done, and no other refusal of it is', async () => {
  const remove = () => apiChange('/plans/1', { version: 1 }, load, { method: 'DELETE', leaves: null });
  // This server does not delete: the lost removal leaves the plan at version 2, and the repeat is
  // a conflict. Taking the plan away below gives the 404 that counts as done.
  await lose(remove);
  await expect(remove()).rejects.toThrow('Zmieniono.');
  server.plan = undefined;
  await remove();
});

test('the next step goes on from a lost step before it', async () => {
  const publish = () => apiChange<Plan>('/plans/1/publish', { version: 1 }, load, { leaves: { status: 'published' } });
  await lose(() => save({ title: 'B' }));
  // The step is refused at version 1. The look finds `B` at version 2, left by the lost save, so
  // the step is sent over 2 and makes 3.
  expect(await publish()).toMatchObject({ version: 3, title: 'B', status: 'published' });
});

test('an older copy inside another record is not taken for the record', async () => {
  await lose(() => save({ title: 'B' }));
  // The nested copy comes first and has the right id, but it still shows version 1 and the title
  // `A`. The record to go by is the later one, at version 2.
  load.mockImplementationOnce(async () => ({
    items: [{ id: 2, version: 1, source: { id: '1', version: 1, title: 'A' } } as never, { id: '1', ...server.plan! }],
  }));
  expect(await save({ title: 'C' })).toMatchObject({ version: 3, title: 'C' });
});

test("the panel's own write hears of the outcome alone", async () => {
  const told = vi.fn();
  // `send` covers the whole way, with the refusal, the look and the second write. `told` therefore
  // gets one answer, version 3, and hears nothing of the conflict between.
  const act = async <T>(_path: string, _body?: unknown, _method?: string, send?: () => Promise<T>) => {
    const answer = await send!();
    told(answer);
    return answer;
  };
  await lose(() => save({ title: 'B' }));
  await apiChange('/plans/1', { version: 1, title: 'C' }, load, { method: 'PATCH', act });
  expect(told.mock.calls).toEqual([[{ version: 3, title: 'C' }]]);
});

// Each row gives what was sent, what is stored and whether that counts as held. Spaces at the ends
// do not matter, and an empty text, an empty list or false equals a missing value, but 0 does not.
// Fields that were not sent are passed over. Letter case is ignored in `email` but not in `title`.
// Lists of ids may change their order, though `b, b` is not `a, b`; lists of objects may not.
// Times are compared as moments, so `Z` equals `+00:00`.
test.each([
  [
    { title: ' A ', note: '', stages: [{ name: 'x' }] },
    { title: 'A', note: null, stages: [{ name: 'x', id: 1 }] },
    true,
  ],
  [{ stages: [] }, { stages: [{ name: 'x' }] }, false],
  [{ stages: [], hidden: false }, { stages: null }, true],
  [{ score: 0 }, { score: null }, false],
  [{ hidden: false }, { hidden: true }, false],
  [{ title: 'A' }, { title: 'B' }, false],
  [{ title: 'A' }, null, false],
  [{ title: 'A', note: undefined }, { title: 'A', note: 'B' }, true],
  [{ email: 'Jan@Klub.pl', phone: '+48 600 100 200' }, { email: 'jan@klub.pl', phone: '+48600100200' }, true],
  [{ title: 'Judo' }, { title: 'judo' }, false],
  [{ staff_ids: ['b', 'a'] }, { staff_ids: ['a', 'b'] }, true],
  [{ staff_ids: ['b', 'b'] }, { staff_ids: ['a', 'b'] }, false],
  [{ stages: [{ name: 'b' }, { name: 'a' }] }, { stages: [{ name: 'a' }, { name: 'b' }] }, false],
  [{ ends: '2026-05-04T10:00:00.000Z' }, { ends: '2026-05-04T10:00:00+00:00' }, true],
])('%j held as %j: %s', (sent, stored, isThere) => {
  expect(isHeld(sent, stored)).toBe(isThere);
});
