import type { World } from './world';

/** One open event stream. */
interface Listener {
  userId: string;
  /** Ends once the event is on its way. */
  send(event: string, data?: unknown): Promise<void>;
  end(): void;
}

const listeners = new WeakMap<World, Set<Listener>>();

/**
 * Adds a stream in the place of the person's earlier ones: a browser has six connections for all its tabs. The answer
 * removes it.
 */
export function listen(world: World, listener: Listener): () => void {
  const all = listeners.get(world) ?? new Set();
  for (const earlier of [...all].filter(({ userId }) => userId === listener.userId)) {
    void earlier.send('replaced').then(earlier.end);
  }
  listeners.set(world, all.add(listener));
  return () => all.delete(listener);
}

/** Sends an event to these people's open streams, or to everybody's. */
export function publish(world: World, event: string, data: unknown = {}, userIds?: string[]): void {
  for (const listener of listeners.get(world) ?? []) {
    if (!userIds || userIds.includes(listener.userId)) void listener.send(event, data);
  }
}

export function endStreams(world: World, userIds?: string[]): void {
  for (const listener of [...(listeners.get(world) ?? [])]) {
    if (!userIds || userIds.includes(listener.userId)) listener.end();
  }
}
