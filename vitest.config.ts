import { defineConfig } from 'vitest/config';

// The program keeps Warsaw time on every device; far from Warsaw a use of the device's own time shows.
process.env.TZ ??= 'America/New_York';

export default defineConfig({
  test: {
    include: ['{src,sample-server,scripts}/**/*.test.{ts,tsx,mjs}'],
    // Three times as fast as processes. One quirk: errors that Node itself throws are no `instanceof Error` in a test.
    pool: 'vmThreads',
    // A busy machine may be slow; only a test that hangs should fail.
    testTimeout: 30_000,
    restoreMocks: true,
    unstubGlobals: true,
  },
});
