import type { World } from './world';

type Listener<Details> = (world: World, details: Details) => void;

/** Something that an area tells of without knowing who cares. Listeners run at once, within the same call. */
export function happening<Details>() {
  const listeners: Listener<Details>[] = [];
  return {
    listen(listener: Listener<Details>): void {
      listeners.push(listener);
    },
    tell(world: World, details: Details): void {
      for (const listener of listeners) listener(world, details);
    },
  };
}
