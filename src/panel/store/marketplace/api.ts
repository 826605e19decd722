import { apiPath, apiRequest } from '../../../core/api';
import { serverUrl } from '../../../core/api/server';
import type { BootstrapData, Participant } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import type { PublicStoreProduct } from '../records';

interface MarketSearch {
  q: string;
  city: string;
}

export interface MarketList {
  items: PublicStoreProduct[];
}

/** A product as it is shown, also when the server does not know everything of its seller. */
export interface MarketProduct extends Omit<PublicStoreProduct, 'seller'> {
  seller: Partial<PublicStoreProduct['seller']>;
}

export interface Connection {
  product_id: string;
  participant_id: string;
  consent: true;
}

/** In the order of the Polish alphabet, whatever the server's. */
export async function searchMarket({ q, city }: MarketSearch): Promise<MarketProduct[]> {
  const { items } = await apiRequest<MarketList>(
    `/public/store?q=${encodeURIComponent(q)}&city=${encodeURIComponent(city)}`,
  );
  const products = (items ?? []).map((product) => ({ ...product, seller: product.seller ?? {} }));
  return products.sort((a, b) => a.name.localeCompare(b.name, 'pl'));
}

/** Fails for somebody who is not signed in. */
export function loadVisitor(): Promise<SessionUser> {
  return apiRequest('/me');
}

/** For whom a parent can buy. */
export async function loadFamily(): Promise<Participant[]> {
  const { participants } = await apiRequest<BootstrapData>('/bootstrap');
  return participants ?? [];
}

export const publicPhotoUrl = (id: string) => serverUrl(apiPath`/public/store-media/${id}`);

/** Makes the family known to the seller's organization, and gives that organization. */
export function connectToSeller(connection: Connection): Promise<{ tenant_id: string }> {
  return apiRequest('/store/connect', connection);
}
