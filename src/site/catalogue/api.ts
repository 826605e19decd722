import { apiRequest } from '../../core/api';
import type { PhotoKey } from '../../core/records';

export interface PublicOffer {
  id: string;
  name: string;
  organization: string;
  /** Of the organization's public address. */
  slug: string;
  description?: string | null;
  category?: string | null;
  image?: PhotoKey | null;
  /** Free places. */
  available?: number | null;
  price: number;
}

export interface CategoryOption {
  value: string;
  name: string;
}

export interface Catalog {
  items: PublicOffer[];
  categories?: CategoryOption[] | null;
}

/** The server is given all three keys, also the empty ones, which `withQuery` would leave out. */
export function searchCatalog(text: string, city: string, category: string): Promise<Catalog> {
  const encoded = encodeURIComponent;
  return apiRequest(`/public/catalog?q=${encoded(text)}&city=${encoded(city)}&category=${encoded(category)}`);
}
