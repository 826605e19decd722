import type { BrowserContext, Page } from '@playwright/test';
import type { SessionUser, UserRole } from '../../src/core/session';
import { test as base, screens } from './app';
import { installBridge, nativeSide, type Platform, PlayedPhone } from './phone';

export { expect } from '@playwright/test';

/** The phone that a story plays with, and the sample organization as its person sees it. */
export class PhoneInBrowser extends PlayedPhone {
  private token = '';

  constructor(
    platform: Platform,
    private readonly context: BrowserContext,
    private readonly origin: string,
    /** The name of this test's copy of the sample organization. */
    readonly copy: string,
  ) {
    super(platform);
  }

  /** Leaves the phone as it is after a sign-in and a restart. */
  async signIn(role: UserRole): Promise<SessionUser> {
    const { token } = await this.ask('/auth/login', { email: `${role}@przyklad.test`, password: 'orvano-przyklad' });
    this.token = token;
    this.secure.set('orva_session', token);
    const localStorage = [{ name: 'orva_signed_in', value: '1' }];
    await this.context.setStorageState({ cookies: [], origins: [{ origin: this.origin, localStorage }] });
    return this.ask('/me');
  }

  /** Calls the server as the phone's person, but from outside the program. */
  // biome-ignore lint/suspicious/noExplicitAny: stories read whatever an answer holds
  async ask(path: string, data?: object): Promise<any> {
    const response = await this.context.request.fetch(`${this.origin}/api/v1${path}`, {
      method: data ? 'POST' : 'GET',
      data,
      headers: {
        'X-Orva-Native': '1',
        'X-Orva-Sample': this.copy,
        ...(this.token && { Authorization: `Bearer ${this.token}` }),
      },
    });
    if (!response.ok()) throw new Error(`${path}: ${await response.text()}`);
    return response.json();
  }

  /** Loses or finds the network, and tells the page. */
  async connect(connected: boolean): Promise<void> {
    this.connected = connected;
    await this.raise('Network', 'networkStatusChange', { connected });
  }
}

interface Fixtures {
  platform: Platform;
  phone: PhoneInBrowser;
}

/** Stories of the phone app: the page runs on a played phone whose server is the sample server. */
export const test = base.extend<Fixtures>({
  platform: ['android', { option: true }],
  viewport: screens.phone,
  hasTouch: true,
  phone: [
    async ({ watch: _, context, page, platform, baseURL }, use) => {
      const origin = String(baseURL);
      const copy = (await context.cookies()).find(({ name }) => name === 'orva_sample')?.value ?? '';
      const phone = new PhoneInBrowser(platform, context, origin, copy);
      phone.deliver = (...event) => deliver(page, ...event);
      for (const [name, call] of Object.entries(nativeSide(() => phone))) await context.exposeFunction(name, call);
      await context.addInitScript(installBridge, { platform, headers: phone.headers });
      await context.addInitScript(reachSampleServer);
      await context.route('**/api/v1/**', async (route) => {
        if (!phone.connected) return route.abort('internetdisconnected');
        const headers = { ...route.request().headers(), 'x-orva-sample': copy };
        // A story that takes its own route away may still be answering by it.
        await route.continue({ headers }).catch(() => {});
      });
      await use(phone);
    },
    { auto: true },
  ],
});

type HearingPage = Window & { phoneEvent?: PlayedPhone['deliver'] };

/** Before its first page the browser hears nothing. */
function deliver(page: Page, ...event: Parameters<PlayedPhone['deliver']>): Promise<boolean> {
  return page.evaluate((event) => (window as HearingPage).phoneEvent?.(...event) ?? false, event).catch(() => false);
}

/** The program asks the public host, which a test does not have. */
function reachSampleServer() {
  const send = window.fetch;
  window.fetch = (input, init) => send(String(input).replace('https://orvano.example/', '/'), init);
}
