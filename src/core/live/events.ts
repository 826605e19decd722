/** `live` while the server's events arrive; `fallback` while screens have to ask for news themselves. */
export type LiveStatus = 'idle' | 'connecting' | 'live' | 'fallback';

/** Data that the server sent: any field may be missing, and the whole of it too. */
type Sent<Data> = Partial<Data> | undefined;

/** The events that screens follow, with their data. */
interface LiveEvents {
  'notification.new': Sent<{ category: string }>;
  'notification.read': unknown;
  'notification.changed': unknown;
  'message.new': Sent<{ thread_id: string; sender_id: string; sender: string; own: boolean }>;
  'message.read': Sent<{ thread_id: string; message_id: string; read: number; total: number; kind: string }>;
  'message.moderated': Sent<{ thread_id: string }>;
  typing: Sent<{ thread_id: string; user_id: string; name: string; ttl_ms: number }>;
  unread: Sent<{ messages: number }>;
  ready: Sent<{ unread: LiveEvents['unread'] }>;
  /**
   * Events may have been missed. `connected` marks the beginning, when screens have just loaded, `reconnected` a gap,
   * `push` a push notification that reached the phone.
   */
  resync: { reason: 'connected' | 'reconnected' | 'push' };
  'realtime.status': { status: LiveStatus };
}

export type LiveEventName = keyof LiveEvents;
export type LiveListener<Name extends LiveEventName> = (data: LiveEvents[Name], name: Name) => void;
type AnyListener = (data: unknown, name: string) => void;

const listeners = new Map<string, Set<AnyListener>>();

/** Calls the listener for every event of a name or of several; `*` stands for all. Gives the call that ends it. */
export function onLiveEvent<Name extends LiveEventName>(
  names: Name | readonly Name[],
  listener: LiveListener<Name>,
): () => void;
export function onLiveEvent(names: '*', listener: AnyListener): () => void;
export function onLiveEvent(names: string | readonly string[], listener: (data: never, name: never) => void) {
  const listed = [names].flat() as string[];
  for (const name of listed) {
    const known = listeners.get(name) ?? new Set();
    listeners.set(name, known.add(listener as AnyListener));
  }
  return () => {
    for (const name of listed) listeners.get(name)?.delete(listener as AnyListener);
  };
}

export function deliver(name: string, data: unknown): void {
  for (const key of [name, '*']) {
    for (const listener of [...(listeners.get(key) ?? [])]) {
      try {
        listener(data, name);
      } catch (error) {
        // One failing screen must not keep the news from the others, nor its failure from the console.
        setTimeout(() => reportError(error));
      }
    }
  }
}
