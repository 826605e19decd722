/*
 * Loads the store and sends its changes: cart, orders, returns, settings, products and photos.
 * `loadStore` gathers separate answers into one `Store` and fills the gaps, so that screens need
 * not handle missing lists. Most changes to stored records send the version read earlier as
 * `expected_version`, so a caller has to pass the record as it was loaded.
 */
import { apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type {
  Delivery,
  DeliveryAddress,
  StoreCart,
  StoreCartLine,
  StoreOrder,
  StoreOrderState,
  StoreProduct,
  StoreReturn,
  StoreReturnState,
  StoreSellerDirectory,
  StoreSettings,
} from './records';
import { loadSellers } from './sellers/api';

export interface StoreAnswer {
  products: StoreProduct[];
  orders: StoreOrder[];
  settings?: StoreSettings | null;
  /** Only here do the lines come as JSON text. */
  cart?: { items: string; version: number } | null;
}

export interface ReturnList {
  items: StoreReturn[];
}

/** All that the store's screen shows. */
export interface Store {
  products: StoreProduct[];
  orders: StoreOrder[];
  returns: StoreReturn[];
  settings: StoreSettings;
  cart: StoreCart;
  /** For the staff. */
  directory?: StoreSellerDirectory;
}

export interface CartOrder {
  items: StoreCartLine[];
  participant_id: string;
  delivery: Delivery;
  note: string;
  seller_terms_version?: number;
  terms: boolean;
  address?: DeliveryAddress;
}

export interface Transition {
  state: StoreOrderState;
  carrier: string;
  tracking: string;
}

export interface ReturnRequest {
  reason: string;
  reference: string;
}

export interface ReturnDecision {
  status: StoreReturnState;
  note: string;
  restock: boolean;
}

/** A product as it is saved; a new one has no id yet. */
export type ProductDraft = Omit<StoreProduct, 'id'> & { id?: string };

/**
 * `rights` can only be true: an upload that does not declare them does not compile.
 */
export interface PhotoUpload {
  png: string;
  rights: true;
}

export type Versioned<Body> = Body & { expected_version: number };

/**
 * The requests run side by side, and one failure rejects the whole load. Without sellers the third
 * entry is plain `undefined`, which `Promise.all` passes through.
 */
export async function loadStore(withSellers: boolean): Promise<Store> {
  const [{ products, orders, settings, cart }, returns, directory] = await Promise.all([
    apiRequest<StoreAnswer>('/store'),
    apiRequest<ReturnList>('/store/returns'),
    withSellers ? loadSellers() : undefined,
  ]);
  // Settings never saved start at version 0. The cart uses `||` rather than `??`, because an empty
  // string would make `JSON.parse` throw, whereas `'[]'` gives an empty cart.
  return {
    products: products ?? [],
    orders: (orders ?? []).map((order) => ({ ...order, items: order.items ?? [] })),
    returns: returns.items ?? [],
    settings: settings ?? { version: 0 },
    cart: { items: JSON.parse(cart?.items || '[]'), version: cart?.version ?? 0 },
    directory,
  };
}

/**
 * Replaces the whole cart, so lines left out of `items` are not sent at all.
 */
export function saveCart(cart: StoreCart): Promise<StoreCart> {
  return apiRequest('/store/cart', cart, 'PUT');
}

export function placeOrder(order: CartOrder & { reference: string }): Promise<StoreOrder> {
  return apiRequest('/orders', order);
}

/**
 * Unlike a transition, a cancellation sends no expected version.
 */
export function cancelOrder({ id }: StoreOrder) {
  return apiRequest(apiPath`/orders/${id}/cancel`, {});
}

export function moveOrder({ id, version }: StoreOrder, transition: Transition) {
  return apiRequest(apiPath`/store/orders/${id}/transition`, { expected_version: version, ...transition });
}

/**
 * The order's id goes into the path and is kept out of the body, which holds just the reason and
 * the reference.
 */
export function requestReturn({ order_id, ...request }: ReturnRequest & { order_id: string }) {
  return apiRequest(apiPath`/store/orders/${order_id}/return`, request);
}

export function decideReturn({ id, version }: StoreReturn, decision: ReturnDecision) {
  return apiRequest(apiPath`/store/returns/${id}/decision`, { expected_version: version, ...decision });
}

/**
 * The version goes out twice, as part of the settings and as the expected one; both are 0 on a
 * first save.
 */
export function saveSettings(settings: StoreSettings) {
  return apiRequest('/store/settings', { ...settings, expected_version: settings.version });
}

/**
 * The id decides between changing a product and adding one: a draft without an id, or with an
 * empty one, goes to the collection.
 */
export function saveProduct(product: ProductDraft) {
  const path = product.id ? apiPath`/store/products/${product.id}` : '/store/products';
  return apiRequest(path, { ...product, expected_version: product.version });
}

/**
 * Answers with the id of the stored photo; linking it to a product is left to the caller.
 */
export function uploadPhoto(png: string): Promise<{ id: string }> {
  return apiQuestion('/store/media', { png, rights: true } satisfies PhotoUpload);
}
