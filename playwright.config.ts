import { createServer } from 'node:net';
import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/tools/browser.mjs';
import { usualAfternoon } from './scripts/tools/clock.mjs';

/** A program that already runs, such as `npm run dev`; without it the tests start their own on a free port. */
const running = process.env.ORVANO_URL;
if (!running) process.env.ORVANO_TEST_PORT ??= String(await freePort());
const port = process.env.ORVANO_TEST_PORT;

// The sample organization is seeded around the present moment. So that the stories meet the same one on every run, the
// server, the stories and their browsers begin at the same hour of the same day; ORVANO_NOW names another.
if (!running) {
  process.env.ORVANO_CLOCK_SHIFT ??= String(Date.parse(process.env.ORVANO_NOW ?? usualAfternoon) - Date.now());
}

export default defineConfig({
  testDir: 'tests',
  testMatch: '**/*.spec.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // `npm test` names each story that needed it.
  retries: 1,
  workers: '75%',
  // A busy machine may be slow; only a story that hangs should fail.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  // So many failures have one cause, and each would wait out its time.
  maxFailures: 25,
  reporter: 'dot',
  use: {
    baseURL: running ?? `http://127.0.0.1:${port}`,
    locale: 'pl-PL',
    timezoneId: 'Europe/Warsaw',
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
        '--disable-quic',
      ],
    },
  },
  webServer: running
    ? undefined
    : {
        command: 'node scripts/start.mjs',
        env: { PORT: String(port) },
        url: `http://127.0.0.1:${port}/`,
        timeout: 180_000,
        stdout: 'ignore',
      },
});

function freePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const server = createServer();
    server.on('error', reject);
    server.listen(0, '127.0.0.1', () => {
      const address = server.address();
      server.close(() => resolve(address && typeof address === 'object' ? address.port : 0));
    });
  });
}
