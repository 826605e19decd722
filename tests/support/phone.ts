/*
 * The native side of the phone app, played: the plugins' methods keep everything in memory, so the real plugin code
 * runs in a browser as well as in Node.
 */

export type Platform = 'android' | 'ios';

interface LocalNotification {
  id: number;
  title?: string;
  body?: string;
  channelId?: string;
  schedule?: { at?: string | Date };
  extra?: Record<string, string>;
}

// biome-ignore lint/suspicious/noExplicitAny: each plugin's method has options of its own
type Options = Record<string, any>;
type Method = (options: Options) => unknown;

/** Every method of a plugin answers something, `{}` unless it stands in `methods` below. */
const plugins: Record<string, string[]> = {
  SecureStorage: ['internalGetItem', 'internalSetItem', 'internalRemoveItem'],
  App: ['getLaunchUrl', 'minimizeApp'],
  Network: ['getStatus'],
  LocalNotifications: [
    'schedule',
    'cancel',
    'getPending',
    'getDeliveredNotifications',
    'removeDeliveredNotifications',
    'createChannel',
    'checkPermissions',
    'requestPermissions',
  ],
  PushNotifications: ['register', 'unregister', 'checkPermissions', 'requestPermissions'],
  OrvaFirebase: ['configure'],
  SplashScreen: ['hide'],
  StatusBar: ['setOverlaysWebView', 'setStyle', 'setBackgroundColor'],
  Haptics: ['impact', 'notification'],
  Browser: ['open', 'close'],
  Filesystem: ['writeFile'],
  Share: ['share'],
};

/** Events that wait for a listener when there is none: all that come meanwhile, each for the first one. */
const patientEvents = {
  ios: ['appUrlOpen', 'localNotificationActionPerformed', 'pushNotificationActionPerformed'],
  android: [
    'appUrlOpen',
    'localNotificationActionPerformed',
    'pushNotificationActionPerformed',
    'pushNotificationReceived',
    'registration',
    'registrationError',
  ],
};

export class PlayedPhone {
  /** What the secure storage holds, by the program's own keys. */
  readonly secure = new Map<string, unknown>();
  /** Every call as "Plugin.method", in order, with what it was given. */
  readonly calls: { name: string; options: Options }[] = [];
  planned: LocalNotification[] = [];
  /** Local notifications in the tray. */
  delivered: LocalNotification[] = [];
  connected = true;
  launchUrl = '';
  permission: 'granted' | 'denied' | 'prompt' = 'granted';
  /** Android's push plugin ends the app when it is asked before Firebase has been configured in the run. */
  hasCrashed = false;
  /** The tokens of the app: the first one is valid, and stays on Android until it is deleted. None: there is no answer. */
  pushTokens = ['push-token', 'second-token', 'third-token'];
  /** Android tells of a new token by itself, and once more to whoever asked for it. */
  private newestToken = '';
  /** It deletes a token on the side: whoever asks at once still gets that one. */
  private isDeletingToken = false;
  /** Methods that fail, as "Plugin.method", with what they say. */
  readonly failing = new Map<string, string>();
  /**
   * Hands an event to the page, which keeps a patient one until it has a listener. False when there is no page yet. Set
   * by whoever connects a page.
   */
  deliver: (event: string, data: unknown, patient: boolean) => boolean | Promise<boolean> = () => false;
  private readonly retained = new Map<string, unknown[]>();

  constructor(readonly platform: Platform = 'android') {}

  /** What the bridge tells the page about the plugins. */
  get headers() {
    return Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: [
        ...methods.map((method) => ({ name: method, rtype: 'promise' })),
        { name: 'addListener', rtype: 'callback' },
        { name: 'removeListener', rtype: 'none' },
      ],
    }));
  }

  async call(plugin: string, method: string, options: Options = {}): Promise<unknown> {
    const name = `${plugin}.${method}`;
    this.calls.push({ name, options });
    if (this.failing.has(name)) throw new Error(this.failing.get(name));
    return (await this.methods[name]?.(options)) ?? {};
  }

  countCalls(name: string): number {
    return this.calls.filter((call) => call.name === name).length;
  }

  /**
   * An event of a plugin, such as `raise('Network', 'networkStatusChange', { connected: true })`. Links and taps wait for
   * a page that listens, so they can also start the app.
   */
  async raise(plugin: string, event: string, data: unknown = {}): Promise<void> {
    const name = `${plugin}.${event}`;
    const patient = patientEvents[this.platform].includes(event);
    if (!(await this.deliver(name, data, patient)) && patient) {
      this.retained.set(name, [...(this.retained.get(name) ?? []), data]);
    }
  }

  private readonly methods: Record<string, Method> = {
    'SecureStorage.internalGetItem': ({ prefixedKey }) => {
      const value = this.secure.get(storageKey(prefixedKey));
      return { data: value === undefined ? null : JSON.stringify(value) };
    },
    'SecureStorage.internalSetItem': ({ prefixedKey, data }) => {
      this.secure.set(storageKey(prefixedKey), JSON.parse(data));
    },
    'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({
      success: this.secure.delete(storageKey(prefixedKey)),
    }),
    'App.getLaunchUrl': () => (this.launchUrl ? { url: this.launchUrl } : {}),
    'Network.getStatus': () => ({ connected: this.connected, connectionType: this.connected ? 'wifi' : 'none' }),
    'LocalNotifications.checkPermissions': () => ({ display: this.permission }),
    'LocalNotifications.requestPermissions': () => ({ display: this.answerPermission() }),
    'LocalNotifications.getPending': () => ({ notifications: this.planned }),
    'LocalNotifications.schedule': ({ notifications }) => {
      this.planned = [...this.planned, ...notifications];
      return { notifications };
    },
    'LocalNotifications.cancel': ({ notifications }) => {
      this.planned = without(this.planned, notifications);
    },
    'LocalNotifications.getDeliveredNotifications': () => ({ notifications: this.delivered }),
    'LocalNotifications.removeDeliveredNotifications': ({ notifications }) => {
      this.delivered = without(this.delivered, notifications);
    },
    'PushNotifications.checkPermissions': () => ({ receive: this.permission }),
    'PushNotifications.requestPermissions': () => ({ receive: this.answerPermission() }),
    'PushNotifications.unregister': () => {
      if (this.platform === 'ios') return;
      this.isDeletingToken = true;
      if (this.countCalls('OrvaFirebase.configure')) return;
      this.hasCrashed = true;
      return new Promise(() => {});
    },
    'PushNotifications.register': () => {
      const value = this.pushTokens[0];
      if (!value) return;
      const isNew = this.platform === 'android' && value !== this.newestToken;
      this.newestToken = value;
      setTimeout(async () => {
        await this.raise('PushNotifications', 'registration', { value });
        if (isNew) await this.raise('PushNotifications', 'registration', { value });
      });
      if (this.isDeletingToken) this.pushTokens.shift();
      this.isDeletingToken = false;
    },
    'Filesystem.writeFile': ({ path }) => ({ uri: `file:///cache/${path}` }),
  };

  /** Whoever is asked says yes; a refusal stays. */
  private answerPermission() {
    if (this.permission === 'prompt') this.permission = 'granted';
    return this.permission;
  }

  /** What waited for a new listener. */
  takeRetained(event: string): unknown[] {
    const events = this.retained.get(event) ?? [];
    this.retained.delete(event);
    return events;
  }
}

const storageKey = (prefixed: string) => prefixed.replace('capacitor-storage_', '');
const without = (list: LocalNotification[], gone: { id: number }[]) =>
  list.filter(({ id }) => !gone.some((one) => one.id === id));

interface Bridge {
  platform: Platform;
  headers: PlayedPhone['headers'];
}

/**
 * Gives a page the bridge that the phone's web view has before any script of the program. It is sent to the page as
 * text, so it stands alone. `phoneCall` is the way to the native side, `phoneEvent` the way back.
 */
export function installBridge({ platform, headers }: Bridge): void {
  const page = globalThis as Record<string, unknown> as {
    androidBridge?: object;
    webkit?: object;
    Capacitor?: { Exception?: new (message: string) => Error };
    phoneEvent?: PlayedPhone['deliver'];
  } & ReturnType<typeof nativeSide>;
  const listeners = new Map<string, { event: string; callback: (data: unknown) => void }>();
  const waiting = new Map<string, unknown[]>();
  let lastId = 0;
  if (platform === 'android') page.androidBridge = { postMessage() {} };
  else page.webkit = { messageHandlers: { bridge: { postMessage() {} } } };

  page.Capacitor = Object.assign(page.Capacitor ?? {}, {
    PluginHeaders: headers,
    isNativePlatform: () => true,
    getPlatform: () => platform,
    nativePromise: async (plugin: string, method: string, options: Options) => {
      const { answer, error } = await page.phoneCall(plugin, method, options);
      if (error) throw new (page.Capacitor?.Exception ?? Error)(error);
      return answer;
    },
    nativeCallback: (plugin: string, method: string, options: Options, callback: (data: unknown) => void) => {
      if (method === 'removeListener') {
        listeners.delete(options.callbackId);
        return null;
      }
      const id = String(++lastId);
      const event = `${plugin}.${options.eventName}`;
      listeners.set(id, { event, callback });
      void page.phoneListens(event).then((retained: unknown[]) => {
        const events = [...retained, ...(waiting.get(event) ?? [])];
        waiting.delete(event);
        for (const data of events) callback(data);
      });
      return id;
    },
  });
  page.phoneEvent = (event, data, patient) => {
    const concerned = [...listeners.values()].filter((listener) => listener.event === event);
    for (const { callback } of concerned) callback(data);
    if (patient && !concerned.length) waiting.set(event, [...(waiting.get(event) ?? []), data]);
    return true;
  };
}

/** The functions that the bridge calls, for `exposeFunction` or for the global scope. */
export function nativeSide(phone: () => PlayedPhone) {
  return {
    phoneCall: async (plugin: string, method: string, options?: Options) => {
      try {
        return { answer: await phone().call(plugin, method, options) };
      } catch (error) {
        return { error: String((error as Error).message) };
      }
    },
    phoneListens: async (event: string) => phone().takeRetained(event),
  };
}
