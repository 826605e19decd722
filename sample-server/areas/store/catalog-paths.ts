/*
 * Serves the shop's catalogue, the caller's cart, product editing, photo uploads and the
 * organization's store settings. Edits follow one path: check the role, read the body, compare the
 * version the client saw, validate the fields, then write through change. A product is kept in two
 * places, the shared record in world.data.products and its details in detailsOf, and saveProduct
 * writes both so that the shared price and stock agree with the variants. Photos are uploaded
 * first and products then refer to them by id.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type { PhotoUpload, ProductTerms, StoreAnswer, Versioned } from '../../../src/panel/store/api';
import type { StoreCart, StoreSettings } from '../../../src/panel/store/records';
import type { PhotoKey } from '../../../src/ui';
import { sendFile, storedFile } from '../../files';
import { allow, body, type Call, change, checkVersion, type Env, refuseValue, type Sent } from '../../http';
import { isStaff } from '../../people';
import { find, numberField, textField } from '../../records';
import type { World } from '../../world';
import { visibleOrders } from './orders';
import { readLines, sumOfVariants, wholeProduct } from './products';
import { cartsOf, detailsOf, type ProductDetails, photosOf, sellersOf, settingsOf, type Variant } from './state';

/**
 * Prices are whole grosze, so this limit equals 100,000 zł.
 */
const mostGrosze = 10_000_000;
const pngSignature = '89504e470d0a1a0a';

/**
 * The fallback is a new object that is not stored yet; its version 0 is what a first save is
 * compared with.
 */
const cartOf = (call: Call): StoreCart => cartsOf(call.get('world'))[call.get('user').id] ?? { items: [], version: 0 };

function readVariants(sent: unknown, known: readonly Variant[]): Variant[] {
  if (!Array.isArray(sent) || sent.length < 1 || sent.length > 100) {
    refuseValue('variants', 'Produkt musi mieć od 1 do 100 wariantów.');
  }
  // A known variant keeps its id, because cart lines and order items point to it; an id not known
  // for this product is replaced with a new one. For a null entry, the optional chaining on sku
  // hands undefined to textField instead of throwing, which is why the later fields can do without
  // it.
  const variants = sent.map((variant) => ({
    id: known.find(({ id }) => id === variant?.id)?.id ?? randomUUID(),
    sku: textField(variant?.sku, 'sku', 1, 80),
    size: textField(variant.size, 'size', 1, 80),
    color: textField(variant.color, 'color', 1, 80),
    price: numberField(variant.price, 'price', 1, mostGrosze),
    stock: numberField(variant.stock, 'stock', 0, 100_000),
    minimum: numberField(variant.minimum, 'minimum', 0, 100_000),
    active: variant.active === true,
  }));
  // A Set drops repeats: SKUs A, B, A give size 2 against 3 variants, so the list is refused.
  if (new Set(variants.map(({ sku }) => sku)).size < variants.length) {
    refuseValue('variants', 'Każdy wariant musi mieć własne SKU.');
  }
  return variants;
}

function readDetails(world: World, sent: Sent<ProductTerms>, known: ProductDetails | undefined): ProductDetails {
  const photos = Array.isArray(sent.photos) ? sent.photos : [];
  if (photos.length > 8) refuseValue('photos', 'Produkt może mieć najwyżej 8 zdjęć.');
  // Photo and seller ids are looked up in this world, so details can refer only to records that
  // exist here. A missing seller_id becomes null, which marks the organization's own product.
  return {
    category: textField(sent.category, 'category', 1, 150),
    photos: photos.map((id) => find(photosOf(world), id).id),
    marketplace: sent.marketplace === true,
    personalized: sent.personalized === true,
    delivery_days: numberField(sent.delivery_days, 'delivery_days', 0, 365),
    seller_id: sent.seller_id ? find(sellersOf(world), sent.seller_id).id : null,
    variants: readVariants(sent.variants, known?.variants ?? []),
  };
}

async function saveProduct(call: Call) {
  allow(call, ...staffRoles);
  const world = call.get('world');
  const sent = await body<Sent<Versioned<ProductTerms>>>(call);
  const id = call.req.param('id');
  const product = id ? find(world.data.products, id) : { id: randomUUID(), version: 0, name: '', price: 0, stock: 0 };
  // A sale also raises the version through moveStock, so an editor opened before it must reload
  // instead of writing the old stock back.
  checkVersion(product, sent.expected_version);
  const details = readDetails(world, sent, detailsOf(world)[product.id]);
  // The arguments are evaluated before change runs, so a refused field leaves the product as it
  // was. A new product joins the list only after this, and a failed creation leaves nothing
  // behind.
  change(product, {
    name: textField(sent.name, 'name', 1, 150),
    description: textField(sent.description, 'description', 1, 8000),
    image: textField(sent.image, 'image', 1, 20) as PhotoKey,
    published: sent.published === true,
    ...sumOfVariants(details.variants),
  });
  detailsOf(world)[product.id] = details;
  if (!id) world.data.products.push(product);
  return call.json(wholeProduct(world, product));
}

export function catalogPaths(api: Hono<Env>) {
  api.get('/store', (call) => {
    allow(call, ...staffRoles, 'parent');
    const world = call.get('world');
    const { items, version } = cartOf(call);
    // Parents get published products only, staff get unpublished ones too. The cart's items leave
    // here as a JSON string, while PUT /store/cart takes and returns a list.
    return call.json({
      products: world.data.products
        .filter(({ published }) => published || isStaff(call))
        .map((product) => wholeProduct(world, product)),
      orders: visibleOrders(call),
      settings: settingsOf(world),
      cart: { items: JSON.stringify(items), version },
    } satisfies StoreAnswer);
  });

  api.put('/store/cart', async (call) => {
    const { id } = allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<StoreCart>>(call);
    const cart = cartOf(call);
    checkVersion(cart, sent.version);
    // The assignment matters for a first save, when cart is still the unstored fallback.
    cartsOf(call.get('world'))[id] = change(cart, { items: readLines(sent.items) });
    return call.json(cart satisfies StoreCart);
  });

  api.post('/store/products', saveProduct);
  api.post('/store/products/:id', saveProduct);

  api.post('/store/media', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<PhotoUpload>>(call);
    if (sent.rights !== true) refuseValue('rights', 'Potwierdź prawa do zdjęcia.');
    const bytes = Buffer.from(textField(sent.png, 'png', 1, 2_800_000), 'base64');
    // Compares the first 8 bytes, 16 hex digits, with the PNG signature, so the file's content
    // decides and not what the client calls it.
    if (bytes.toString('hex', 0, 8) !== pngSignature) refuseValue('png', 'Zdjęcie musi być plikiem PNG.');
    const photo = storedFile('produkt.png', 'image/png', bytes);
    photosOf(call.get('world')).push(photo);
    return call.json({ id: photo.id });
  });

  api.get('/store/media/:id', (call) => sendFile(call, find(photosOf(call.get('world')), call.req.param('id'))));

  api.post('/store/settings', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<Versioned<StoreSettings>>>(call);
    const settings = settingsOf(call.get('world'));
    checkVersion(settings, sent.expected_version);
    // These terms also apply to sellers that have none of their own, through termsOf. The shipping
    // price is read even while shipping is off, but shippingPrice then yields null for the
    // organization's own goods.
    change(settings, {
      pickup_address: textField(sent.pickup_address, 'pickup_address', 0, 400),
      shipping_enabled: sent.shipping_enabled === true,
      shipping_price: numberField(sent.shipping_price, 'shipping_price', 0, mostGrosze),
      terms: textField(sent.terms, 'terms', 50, 10_000),
    });
    return call.json(settings);
  });
}
