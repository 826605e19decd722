/*
 * Loads the store's data and sends its changes to the server. loadStore joins three answers into
 * one Store and fills the gaps, so that screens need not check for missing lists. Changes to
 * stored records send the version they were based on as expected_version, and pass apiChange a way
 * to load the store along with the values the change should leave.
 */
import { apiChange, apiPath, apiQuestion, apiRequest } from '../../core/api';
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
  reference: string;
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

export type ProductTerms = Omit<StoreProduct, 'id' | 'version'>;

export interface PhotoUpload {
  png: string;
  rights: true;
}

export type Versioned<Body> = Body & { expected_version: number };

/**
 * One failed request rejects the whole load. Missing settings become version 0, which saveSettings
 * then sends as the expected version of a first save. Cart lines that are not valid JSON make the
 * load fail too.
 */
export async function loadStore(withSellers: boolean): Promise<Store> {
  const [{ products, orders, settings, cart }, returns, directory] = await Promise.all([
    apiRequest<StoreAnswer>('/store'),
    apiRequest<ReturnList>('/store/returns'),
    withSellers ? loadSellers() : undefined,
  ]);
  return {
    products: products ?? [],
    orders: (orders ?? []).map((order) => ({ ...order, items: order.items ?? [] })),
    returns: returns.items ?? [],
    settings: settings ?? { version: 0 },
    cart: { items: JSON.parse(cart?.items || '[]'), version: cart?.version ?? 0 },
    directory,
  };
}

export function saveCart(cart: StoreCart): Promise<StoreCart> {
  return apiRequest('/store/cart', cart, 'PUT');
}

export function placeOrder(order: CartOrder): Promise<StoreOrder> {
  return apiRequest('/orders', order);
}

export function cancelOrder({ id }: StoreOrder) {
  return apiRequest(apiPath`/orders/${id}/cancel`, {});
}

export function moveOrder({ id, version }: StoreOrder, transition: Transition) {
  const body = { expected_version: version, ...transition };
  // The request calls the new stage state, but the stored order calls it status, hence the
  // renaming. Carrier and tracking count as a result for a shipped order alone, although the body
  // carries them for other stages too.
  const { state: status, carrier, tracking } = transition;
  const leaves = status === 'shipped' ? { status, carrier, tracking } : { status };
  return apiChange(apiPath`/store/orders/${id}/transition`, body, () => loadStore(false), { leaves });
}

export function requestReturn({ id }: StoreOrder, request: ReturnRequest) {
  return apiRequest(apiPath`/store/orders/${id}/return`, request);
}

export function decideReturn({ id, version }: StoreReturn, decision: ReturnDecision) {
  const body = { expected_version: version, ...decision };
  const leaves = { status: decision.status };
  // The directory is not needed to look up a return, so the sellers are not requested.
  return apiChange(apiPath`/store/returns/${id}/decision`, body, () => loadStore(false), { leaves });
}

export function saveSettings(terms: Omit<StoreSettings, 'version'>, stored: StoreSettings) {
  const load = async () => (await loadStore(false)).settings;
  // The order of the spreads matters: new terms replace stored values, and fields that the terms
  // leave out are sent back unchanged.
  const body = { ...stored, ...terms, expected_version: stored.version };
  return apiChange('/store/settings', body, load, { leaves: terms });
}

/** A new product, unless one is stored. */
export function saveProduct(terms: ProductTerms, stored?: StoreProduct) {
  // A new product is sent with version 0 in both fields; one stored at version 4 sends 4 in both,
  // whatever the spreads before them held.
  const version = stored?.version ?? 0;
  const body = { ...stored, ...terms, version, expected_version: version };
  if (!stored) return apiRequest('/store/products', body);
  return apiChange(apiPath`/store/products/${stored.id}`, body, () => loadStore(false), { leaves: terms });
}

export function uploadPhoto(png: string): Promise<{ id: string }> {
  return apiQuestion('/store/media', { png, rights: true } satisfies PhotoUpload);
}
