/*
 * Runs the documented receiver against signed requests without opening a port. serve is mocked, so
 * importing the example merely records its options, and the fetch handler found there is called
 * directly with Request objects. The clock and the secret are fixed before that import. The table
 * covers the signature's age, format, rotation and key, and the last test covers repeated events.
 */
import { createHmac } from 'node:crypto';
import { serve } from '@hono/node-server';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';

vi.mock('@hono/node-server', () => ({ serve: vi.fn() }));

const secret = 'orv_hook_test';
const now = 1_792_144_800;
/** Its blanks would not survive parsing. */
const body = '{ "id": "e1", "event": "lead.created", "data": { "lead_id": "żółw" } }';

const sign = (t: number | string, text = body, key = secret) =>
  createHmac('sha256', key).update(`${t}.${text}`).digest('hex');
const signedAt = (t: number | string, text = body) => `t=${t},v1=${sign(t, text)}`;

let receive: (request: Request) => Promise<Response>;

async function deliver(signature: string, text = body): Promise<number> {
  const headers = { 'Content-Type': 'application/json', 'X-Orva-Signature': signature };
  return (await receive(new Request('http://partner.test/orva-webhook', { method: 'POST', headers, body: text })))
    .status;
}

// The order matters: the example reads ORVA_WEBHOOK_SECRET while it loads and throws if it is
// unset, so the import has to follow stubEnv.
beforeAll(async () => {
  // The extra 900 ms show that the receiver rounds its clock down: a stamp of now - 300 is really
  // 300.9 s old, yet counts as 300 and passes.
  vi.useFakeTimers({ toFake: ['Date'], now: now * 1000 + 900 });
  vi.stubEnv('ORVA_WEBHOOK_SECRET', secret);
  await import('./example-receiver');
  receive = vi.mocked(serve).mock.calls[0]![0].fetch as typeof receive;
});

afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  ['a fresh signature', signedAt(now), 204],
  ['one of 300 seconds ago', signedAt(now - 300), 204],
  ['the second of two signatures', `t=${now}, v1=${sign(now, body, 'old')}, v1=${sign(now)}`, 204],
  ['one of 301 seconds ago', signedAt(now - 301), 400],
  ['one from the future', signedAt(now + 301), 400],
  ['a time of 13 digits', signedAt(`000${now}`), 400],
  ['a time with a sign', signedAt(`+${now}`), 400],
  ['capital letters', `t=${now},v1=${sign(now).toUpperCase()}`, 400],
  ['a cut signature', signedAt(now).slice(0, -2), 400],
  ['another secret', `t=${now},v1=${sign(now, body, 'other')}`, 400],
  ['a signature of the body written anew', signedAt(now, JSON.stringify(JSON.parse(body))), 400],
  ['no signature', '', 400],
])('the receiver in the documentation meets %s', async (_, signature, status) => {
  vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  expect(await deliver(signature)).toBe(status);
});

test('a repeated event is confirmed, but handled once', async () => {
  const handled = vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  // Needs an id of its own, because the example keeps its seen ids for as long as the module lives
  // and the cases above have already used e1.
  const other = body.replace('e1', 'e2');
  expect([await deliver(signedAt(now, other), other), await deliver(signedAt(now, other), other)]).toEqual([204, 204]);
  expect(handled.mock.calls).toEqual([['lead.created e2\n']]);
});
