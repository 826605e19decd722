/*
 * Runs the dev script as a child process on a port that a plain listener already holds, and
 * compares its whole error output.
 */
import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { expect, test } from 'vitest';

test('live reload ends with one line when its port is taken', async () => {
  const other = createServer().listen(0, '127.0.0.1');
  await once(other, 'listening');
  const { port } = other.address();
  const env = { ...process.env, NODE_ENV: 'development', ORVANO_API: 'http://127.0.0.1:1', PORT: String(port) };
  // The third callback value is stderr; a failing exit arrives as the first and rejects nothing.
  const told = await new Promise((end) =>
    execFile(process.execPath, ['scripts/dev.mjs'], { env }, (...all) => end(all[2])),
  );
  other.close();
  expect(told).toBe(`Port ${port} is already in use. Choose another one: PORT=${port + 1} npm run dev\n`);
});
