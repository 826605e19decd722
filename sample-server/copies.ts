import { hours } from './clock';
import { emptyWorld, sampleWorld } from './seed';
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

  get(name: string): World {
    return this.find(name, () => sampleWorld());
  }

  /** The data of a further organization of the same people, which starts empty. */
  ofOrganization(name: string, world: World, tenantId: string): World {
    return tenantId === world.organization.id
      ? world
      : this.find(`${name} ${tenantId}`, () => emptyWorld(world, tenantId));
  }

  private find(name: string, make: () => World): World {
    const world = this.known.get(name)?.world ?? make();
    this.known.delete(name);
    this.known.set(name, { world, usedAt: Date.now() });
    for (const [old, { usedAt }] of this.known) {
      if (this.known.size <= mostCopies && Date.now() - usedAt < idleTime) break;
      this.known.delete(old);
    }
    return world;
  }
}
