import { useLayoutEffect } from 'preact/hooks';
import { useLatest } from './hooks/latest';
import type { BootstrapData } from './records';
import type { SessionUser } from './session/user';

/** A push notification that reached the open app. */
export interface PushNotificationEvent {
  title: string;
  body: string;
  path: string | null;
  category: string;
  foreground: boolean;
  notification_id: string | null;
}

/** Every window event by which distant parts of the program tell each other news. */
interface WindowEvents {
  'orva-session-cleared': undefined;
  'orva-session-expired': undefined;
  /** Another tab has signed somebody else in, or entered another organization: the person as GET /me answers now. */
  'orva-session-changed': SessionUser;
  /** The server has answered with success: the line is there, and so is the session. */
  'orva-answered': undefined;
  /** The server has taken marks of this device, which this lays over shared data that may be older. */
  'orva-attendance': (data: BootstrapData) => BootstrapData;
  'orva-sync': { sent: number; conflicts: number; pending?: number; refusal?: string; retry?: boolean };
  'orva-resume': undefined;
  'orva-browser-closed': undefined;
  'orva-notification': PushNotificationEvent;
  'orva-reminder-settings': undefined;
  'orva-modules-changed': { enabled: string[] };
  'orva-announcements-changed': undefined;
  'orva-announcements-read': undefined;
  'orva-closures-changed': undefined;
  'orva-draft-changed': undefined;
  /** Something to say to whoever has gone on to another screen meanwhile; the panel shows it as a toast. */
  'orva-toast': { text: string };
  /** A write that must not be made twice sets out for the server. */
  'orva-write': undefined;
  /** The server may hold something else than what is shown: a write met a conflict or got no answer, or there is news. */
  'orva-outdated': undefined;
  /** Somebody is back after a pause, and everything shown is loaded for them: the promise ends with that. */
  'orva-returned': Promise<unknown>;
}

type EventName = keyof WindowEvents;
type DetailArgument<Name extends EventName> = WindowEvents[Name] extends undefined ? [] : [detail: WindowEvents[Name]];

export function raise<Name extends EventName>(name: Name, ...[detail]: DetailArgument<Name>): void {
  window.dispatchEvent(new CustomEvent(name, { detail }));
}

export function listen<Name extends EventName>(name: Name, listener: (detail: WindowEvents[Name]) => void): () => void {
  const handler = (event: Event) => listener((event as CustomEvent<WindowEvents[Name]>).detail);
  window.addEventListener(name, handler);
  return () => window.removeEventListener(name, handler);
}

/** What is being pressed, and by which event. Handlers run within the press, so the browser still names it. */
export function pressNow(): { type?: string; control?: Element } {
  const press = globalThis.event as (Event & { submitter?: Element | null }) | undefined;
  const control = press && (press.submitter ?? press.target);
  return control && control instanceof Element ? { type: press.type, control } : {};
}

/** Calls the latest listener for every such event while the screen is open, from the first letter on. */
export function useWindowEvent<Name extends EventName>(
  name: Name,
  listener: (detail: WindowEvents[Name]) => void,
): void {
  const latest = useLatest(listener);
  useLayoutEffect(() => listen(name, (detail) => latest.current(detail)), [name]);
}
