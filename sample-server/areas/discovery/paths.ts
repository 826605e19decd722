/*
 * Shows the free seats of published groups and lets parents keep favourites among them. Favourites
 * are stored per user as a list of group identifiers, and published groups decide which of them
 * are shown or can be changed.
 */
import type { Hono } from 'hono';
import type { Favorite, FavoriteList, SeatAvailability } from '../../../src/panel/families/discovery/api';
import { allow, body, type Env, type Sent } from '../../http';
import { find } from '../../records';
import type { World } from '../../world';
import { freeSeats } from '../seat-offers/paths';
import { favoritesOf } from './state';

const offerOf = (world: World) => world.data.groups.filter(({ published }) => published);

export function discoveryPaths(api: Hono<Env>) {
  api.get('/discovery', (call) => {
    const world = call.get('world');
    const items = offerOf(world).map(({ id }) => ({ id, available: Math.max(0, freeSeats(world, id)) }));
    return call.json({ items } satisfies SeatAvailability);
  });

  api.get('/favorites', (call) => {
    const user = allow(call, 'parent');
    const world = call.get('world');
    // A group taken out of the offer is hidden, not deleted from the list, so it shows again once
    // it is published.
    const offered = new Set(offerOf(world).map(({ id }) => id));
    const items = (favoritesOf(world)[user.id] ?? []).filter((id) => offered.has(id));
    return call.json({ items } satisfies FavoriteList);
  });

  api.post('/favorites/:id', async (call) => {
    const user = allow(call, 'parent');
    const saved = (await body<Sent<Favorite>>(call)).saved === true;
    const world = call.get('world');
    const { id } = find(offerOf(world), call.req.param('id'));
    // Taking the group out first prevents duplicates; saving it again moves it to the end.
    const others = (favoritesOf(world)[user.id] ?? []).filter((other) => other !== id);
    favoritesOf(world)[user.id] = saved ? [...others, id] : others;
    return call.json({ saved } satisfies Favorite);
  });
}
