import { randomUUID } from 'node:crypto';
import AxeBuilder from '@axe-core/playwright';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { shiftClock } from '../../scripts/tools/clock.mjs';
import type { UserRole } from '../../src/core/session';
import { pressLikePeople } from './presses';

export { expect };

const clockShift = Number(process.env.ORVANO_CLOCK_SHIFT ?? 0);
shiftClock(clockShift);

/** The two sizes that every screen is made for. */
export const screens = {
  phone: { width: 390, height: 844 },
  desktop: { width: 1360, height: 900 },
};

interface Fixtures {
  /** Signs the browser in with the sample account of a role; pages opened from then on are that person's. */
  signIn: (role: UserRole) => Promise<void>;
  /** A page in another browser, where this role is signed in to the same copy of the sample organization. */
  secondPerson: (role: UserRole) => Promise<Page>;
  /** Gives each test its own copy of the sample organization, and fails it for faults that no step looks for. */
  watch: undefined;
}

export const test = base.extend<Fixtures>({
  // Every context gets the stories' clock and presses, also one that a story opens by itself.
  browser: [
    async ({ browser }, use) => {
      const open = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await open(options);
        await context.addInitScript(shiftClock, clockShift);
        await context.addInitScript(pressLikePeople);
        return context;
      };
      await use(browser);
    },
    { scope: 'worker' },
  ],

  watch: [
    async ({ context, baseURL }, use) => {
      const faults: string[] = [];
      const reading: Promise<void>[] = [];
      await context.addCookies([{ name: 'orva_sample', value: randomUUID(), url: baseURL }]);
      context.on('weberror', (error) => faults.push(String(error.error().stack ?? error.error())));
      context.on('response', (response) => {
        if (response.status() !== 404 || !response.url().includes('/api/v1/')) return;
        const read = response.json().then(
          (answer) => {
            if (answer.code === 'UNKNOWN_PATH') faults.push(answer.message);
          },
          () => undefined,
        );
        reading.push(read);
      });
      await use(undefined);
      // A story may end while one of its routes still fetches an answer.
      for (const routed of [context, ...context.pages()]) await routed.unrouteAll({ behavior: 'ignoreErrors' });
      await Promise.all(reading);
      expect(faults, 'Errors in the page and server paths that nobody answers').toEqual([]);
    },
    { auto: true },
  ],

  signIn: async ({ context, baseURL }, use) => {
    await use(async (role) => {
      // An open page would start anew for the next person, in the midst of the story's own way.
      for (const page of context.pages()) if (page.url() !== 'about:blank') await page.goto('about:blank');
      await signInTo(context, role, baseURL);
    });
  },

  secondPerson: async ({ browser, context, baseURL }, use) => {
    const other = await browser.newContext({ baseURL, viewport: screens.desktop });
    await use(async (role) => {
      await other.addCookies((await context.cookies()).filter(({ name }) => name === 'orva_sample'));
      await signInTo(other, role, baseURL);
      return other.newPage();
    });
    await other.close();
  },
});

async function signInTo(context: BrowserContext, role: UserRole, baseURL: string | undefined): Promise<void> {
  const answer = await context.request.post('/api/v1/auth/login', {
    data: { email: `${role}@przyklad.test`, password: process.env.ORVANO_SAMPLE_PASSWORD ?? 'orvano-przyklad' },
  });
  expect(answer.ok(), `Signing in as ${role}: ${await answer.text()}`).toBe(true);
  const { cookies } = await context.storageState();
  const localStorage = [{ name: 'orva_signed_in', value: '1' }];
  await context.setStorageState({ cookies, origins: [{ origin: String(baseURL), localStorage }] });
}

/** Fails with every accessibility fault of the page as it stands. */
export async function expectAccessible(page: Page): Promise<void> {
  // On a busy machine it takes long, and a story that looks often does not hang.
  test.setTimeout(test.info().timeout + 10_000);
  const { violations } = await new AxeBuilder({ page }).analyze();
  const faults = violations.flatMap(({ id, help, nodes }) => nodes.map((node) => `${id}: ${help}: ${node.html}`));
  expect(faults).toEqual([]);
}
