import { hours } from './clock';
import { sampleWorld } from './seed';
import type { World } from './world';

const idleTime = hours(3);
const mostCopies = process.env.ORVANO_SAMPLE_SIZE === 'large' ? 12 : 250;

/**
 * Every browser's own copy of the sample organization, made when it first asks and forgotten when it has long been
 * silent. Browsers that give the same name share one copy.
 */
export class Copies {
  /** In the order of last use. */
  private readonly known = new Map<string, { world: World; usedAt: number }>();

  constructor(private readonly make: () => World = sampleWorld) {}

  get(name: string): World {
    const world = this.known.get(name)?.world ?? this.make();
    this.known.delete(name);
    this.known.set(name, { world, usedAt: Date.now() });
    for (const [old, { usedAt }] of this.known) {
      if (this.known.size <= mostCopies && Date.now() - usedAt < idleTime) break;
      this.known.delete(old);
    }
    return world;
  }
}
