import { apiPath, apiRequest } from '../../../../core/api';
import { serverUrl } from '../../../../core/api/server';
import type { BootstrapData, Participant } from '../../../../core/records';
import type { SessionUser } from '../../../../core/session';
import type { PublicStoreProduct } from '../records';

interface MarketSearch {
  q: string;
  city: string;
}

export interface MarketList {
  items: PublicStoreProduct[];
}

export interface Connection {
  product_id: string;
  participant_id: string;
  consent: true;
}

export interface Visitor {
  user: SessionUser;
  /** A parent's family. */
  participants: Participant[];
}

/** In the order of the Polish alphabet, whatever the server's. */
export async function searchMarket({ q, city }: MarketSearch): Promise<PublicStoreProduct[]> {
  const { items } = await apiRequest<MarketList>(
    `/public/store?q=${encodeURIComponent(q)}&city=${encodeURIComponent(city)}`,
  );
  return items.sort((a, b) => a.name.localeCompare(b.name, 'pl'));
}

/** Fails for somebody who is not signed in. */
export async function loadVisitor(): Promise<Visitor> {
  const user = await apiRequest<SessionUser>('/me');
  const data = user.role === 'parent' ? await apiRequest<BootstrapData>('/bootstrap').catch(() => null) : null;
  return { user, participants: data?.participants ?? [] };
}

export const publicPhotoUrl = (id: string) => serverUrl(apiPath`/public/store-media/${id}`);

/** Makes the family known to the seller's organization, and gives that organization. */
export function connectToSeller(connection: Connection): Promise<{ tenant_id: string }> {
  return apiRequest('/store/connect', connection);
}
