/*
 * Lets leaders list, reserve and switch short addresses and read the history of a page, and lets
 * staff preview what an address shows. The addresses and page versions live in the
 * per-organization state that the public routes read too. Changes are written to the stored
 * records themselves and then noted in the audit.
 */
import type { Hono } from 'hono';
import { leaderRoles, staffRoles } from '../../../src/core/session/roles';
import type { NewShortAddress, ShortAddress } from '../../../src/panel/organization/branding/api';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  notFound,
  refuse,
  refuseValue,
  type Sent,
} from '../../http';
import { find } from '../../records';
import { audit } from '../audit/state';
import { siteView } from './site-view';
import { holderOfAddress, shortAddressesOf, siteVersionsOf } from './state';

const mostAddresses = 500;

/**
 * Looks among the addresses of the caller's own organization only. It gives the stored record and
 * not a copy, so a change made to it stays.
 */
const ownAddress = (call: Call) =>
  shortAddressesOf(call.get('world')).find(({ slug }) => slug === call.req.param('slug')) ?? notFound();

export function brandingPaths(api: Hono<Env>) {
  api.get('/resources/sites/:id/history', (call) => {
    allow(call, ...leaderRoles);
    const world = call.get('world');
    const { id } = find(world.data.sites, call.req.param('id'));
    return call.json({ items: siteVersionsOf(world).filter(({ data }) => data.id === id) });
  });

  api.get('/branding/aliases', (call) => {
    allow(call, ...leaderRoles);
    return call.json({ items: shortAddressesOf(call.get('world')) });
  });

  api.post('/branding/aliases', async (call) => {
    const user = allow(call, ...leaderRoles);
    const world = call.get('world');
    const { slug, kind, target_id } = await body<Sent<NewShortAddress>>(call);
    // One first character and 2 to 47 more make 3 to 48: "a-1" passes, "-ab" does not, as a hyphen
    // cannot come first.
    if (typeof slug !== 'string' || !/^[a-z0-9][a-z0-9-]{2,47}$/.test(slug)) {
      refuseValue('slug', 'Adres ma od 3 do 48 małych liter, cyfr i myślników.');
    }
    if (kind !== 'site' && kind !== 'group') refuseValue('kind', 'Wybierz jedną z możliwości.');
    const target = kind === 'group' ? find(world.data.groups, target_id).id : '';
    // The search covers every organization and also addresses that are switched off, so a slug has
    // one holder on the whole platform.
    if (holderOfAddress(world, slug)) refuse(409, 'ALIAS_TAKEN', 'Ten adres jest już zajęty. Wybierz inną końcówkę.');
    const addresses = shortAddressesOf(world);
    // Switched-off addresses count as well. With 499 there is room for one more, with 500 there is
    // none.
    if (addresses.length >= mostAddresses) refuseValue('slug', 'Organizacja może mieć najwyżej 500 adresów.');
    const address: ShortAddress = { slug, kind, target_id: target, active: true, version: 1 };
    addresses.unshift(address);
    audit(world, user, 'public_alias.created', slug);
    return call.json(address);
  });

  api.patch('/branding/aliases/:slug', async (call) => {
    const user = allow(call, ...leaderRoles);
    const sent = await body<Sent<ShortAddress>>(call);
    const address = ownAddress(call);
    // The version is compared before the change, so a second request with an outdated version is
    // refused.
    checkVersion(address, sent.version);
    // Only a literal true switches the address on; a missing or different value switches it off.
    change(address, { active: sent.active === true });
    audit(call.get('world'), user, 'public_alias.updated', address.slug, { active: address.active });
    return call.json(address);
  });

  api.get('/branding/preview/:slug', (call) => {
    allow(call, ...staffRoles);
    return call.json(siteView(call.get('world'), ownAddress(call), true));
  });
}
