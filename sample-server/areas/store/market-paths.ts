/*
 * Offers a marketplace across the worlds of the platform. publicProducts decides what one world
 * shows, and the listing, the photo path and the connect path all go through it, so a product that
 * leaves the offer disappears from all three at once. Connecting brings a parent's child into the
 * world that sells the chosen product and makes the account a parent there.
 */
import type { Hono } from 'hono';
import type { Connection, MarketList } from '../../../src/panel/store/marketplace/api';
import type { PublicStoreProduct } from '../../../src/panel/store/records';
import { sendFile } from '../../files';
import { allow, body, type Call, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { participantOf } from '../../people';
import { find } from '../../records';
import type { World } from '../../world';
import { roleIn, setRole } from '../members/people';
import { modulesOf } from '../modules/state';
import { bringChild } from '../resources/children';
import { sellerOf } from './products';
import { detailsOf, isReady, photosOf, type Seller } from './state';

function publicSeller(world: World, seller: Seller | undefined): PublicStoreProduct['seller'] {
  if (seller) {
    // "Długa 5, lok. 2, 90-001 Łódź" gives street "Długa 5, lok. 2", code "90-001" and city
    // "Łódź", since the greedy first group runs to the last matching comma. An address of another
    // shape goes whole into street, with code and city empty.
    const [, street = seller.address, postal_code = '', city = ''] =
      /^(.*), (\d\d-\d{3}) (.*)$/.exec(seller.address) ?? [];
    return { name: seller.legal_name, street, postal_code, city, email: seller.contact_email, tax_no: seller.tax_no };
  }
  const { address = '', city = '' } = world.data.branches[0] ?? {};
  return {
    name: world.organization.name,
    street: address,
    postal_code: '90-001',
    city,
    email: 'kontakt@przyklad.test',
  };
}

function publicProducts(world: World): PublicStoreProduct[] {
  if (!modulesOf(world).enabled.includes('store')) return [];
  // Returning an empty list makes flatMap drop the product. It must be published, marked for the
  // marketplace, have an active variant and, if it belongs to a seller, that seller must be ready.
  // Variants are copied field by field so that sku and minimum stay out of the public answer.
  return world.data.products.flatMap(({ id, name, description, image, published }) => {
    const details = detailsOf(world)[id];
    const seller = sellerOf(world, id);
    if (!published || !details?.marketplace || (seller && !isReady(seller))) return [];
    const { category, photos } = details;
    const variants = details.variants
      .filter(({ active }) => active)
      .map(({ id, size, color, price, stock }) => ({ id, size, color, price, stock }));
    return variants.length
      ? { id, name, description, image, category, photos, variants, seller: publicSeller(world, seller) }
      : [];
  });
}

const allWorlds = (call: Call) => [...call.get('world').platform.worlds.values()];

const worldOffering = (call: Call, isWanted: (product: PublicStoreProduct) => boolean | undefined) =>
  allWorlds(call).find((world) => publicProducts(world).some(isWanted)) ?? notFound();

export function marketPaths(api: Hono<Env>) {
  api.get('/public/store', (call) => {
    // A missing parameter becomes an empty string, which every text includes, so an absent filter
    // lets everything through.
    const has = (words: string, asked = '') => words.toLowerCase().includes(asked.trim().toLowerCase());
    const { q, city } = call.req.query();
    const items = allWorlds(call)
      .flatMap(publicProducts)
      .filter((one) => has(`${one.name} ${one.category} ${one.description}`, q) && has(one.seller.city, city));
    return call.json({ items } satisfies MarketList);
  });

  api.get('/public/store-media/:id', (call) => {
    const id = call.req.param('id');
    // A photo is served only while a product on offer shows it; knowing the id of another stored
    // photo is not enough.
    const world = worldOffering(call, ({ photos }) => photos?.includes(id));
    return sendFile(call, find(photosOf(world), id));
  });

  api.post('/store/connect', async (call) => {
    const user = allow(call, 'parent');
    const sent = await body<Sent<Connection>>(call);
    if (sent.consent !== true) refuseValue('consent', 'Połączenie ze sprzedawcą wymaga Twojej zgody.');
    const child = participantOf(call, sent.participant_id);
    const world = worldOffering(call, (product) => product.id === sent.product_id);
    const account = find(world.accounts, user.id);
    // No role there yet counts as parent. Any other role is refused before bringChild and setRole
    // write anything, so a trainer in the seller's organization is not turned into a parent.
    if ((roleIn(world, account) ?? 'parent') !== 'parent') {
      refuse(409, 'OTHER_ROLE', 'W organizacji tego sprzedawcy masz inną rolę niż rodzic.');
    }
    bringChild(world, account, child);
    setRole(world, account, 'parent');
    return call.json({ tenant_id: world.organization.id });
  });
}
