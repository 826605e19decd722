/*
 * Answers visitors with the catalogue of offers from all organizations and with the page of one of
 * them. The world of the call serves only as the way to the platform, whose worlds are then
 * searched. The catalogue turns each published group into a listing of searchable words and towns,
 * filters the listings and shapes what is left; the page routes find a world and leave the checks
 * on publication to siteView.
 */
import type { Hono } from 'hono';
import type { Group } from '../../../src/core/records';
import type { Catalog } from '../../../src/site/catalogue/api';
import { type Env, refuse } from '../../http';
import { byName } from '../../lists';
import type { World } from '../../world';
import { folded } from '../categories/tree';
import { offerView, siteView } from './site-view';
import { holderOfAddress } from './state';

function unknownAddress(): never {
  refuse(404, 'NOT_FOUND', 'Nie znaleźliśmy strony o tym adresie.');
}

/** A published group with its category and those above it, and the towns in which it may meet. */
function listing(world: World, group: Group) {
  const { categories, rooms, branches } = world.data;
  // The name of the category is compared only for a group without a category id.
  const own = categories.find(({ id, name }) =>
    group.category_id ? id === group.category_id : name === group.category,
  );
  // Without a category of its own the group gets an empty chain. The order is that of the category
  // list, not of the tree.
  const chain = categories.filter((one) => one === own || own?.path?.includes(one.name));
  const room = rooms.find(({ id }) => id === group.room_id);
  // A group with no known room may meet in any branch, so every town counts; otherwise only the
  // town of its room's branch does.
  const cities = branches.filter(({ id }) => !room || id === room.branch_id).map(({ city }) => city);
  const words = [group, ...chain].flatMap(({ name, aliases = [] }) => [name, ...aliases]);
  return { world, group, chain, cities, words: [...words, group.description, world.organization.name] };
}

/**
 * Both sides are folded alike before they are compared. A filter that was not given becomes an
 * empty text, which any text contains.
 */
const holds = (texts: (string | undefined)[], asked = '') => folded(texts.join(' ')).includes(folded(asked));

export function publicPaths(api: Hono<Env>) {
  api.get('/public/catalog', (call) => {
    const { q, city, category } = call.req.query();
    const found = [...call.get('world').platform.worlds.values()]
      .filter(({ data }) => data.sites[0]?.published)
      .flatMap((world) => world.data.groups.filter(({ published }) => published).map((group) => listing(world, group)))
      .filter(({ words, cities }) => holds(words, q) && holds(cities, city));
    // Collected before the category filter is applied, so that choosing one category leaves the
    // others on offer. The map keeps one entry for each slug.
    const names = new Map(found.flatMap(({ chain }) => chain.map(({ slug, name }) => [slug, name] as const)));
    const categories = [...names].map(([value, name]) => ({ value, name }));
    const items = found
      .filter(({ chain }) => !category || chain.some(({ slug }) => slug === category))
      .map(({ world, group }) => ({
        ...offerView(world, group),
        category: group.category,
        organization: world.organization.name,
        slug: world.organization.slug,
      }));
    categories.sort(byName);
    // An undefined value is dropped from the JSON, so an empty catalogue has no categories field.
    return call.json({ items, categories: categories.length > 0 ? categories : undefined } satisfies Catalog);
  });

  api.get('/public/site/:slug', (call) => {
    const worlds = [...call.get('world').platform.worlds.values()];
    const world = worlds.find(({ organization }) => organization.slug === call.req.param('slug'));
    return call.json(siteView(world ?? unknownAddress()));
  });

  api.get('/public/links/:alias', (call) => {
    const holder = holderOfAddress(call.get('world'), call.req.param('alias'));
    // An unknown address and one that is switched off get the same answer.
    if (!holder?.address.active) unknownAddress();
    return call.json(siteView(holder.world, holder.address));
  });
}
