import { apiRequest, withQuery } from '../core/api';

export interface PublicCompany {
  legal_name: string;
  address: string;
  tax_no: string;
  /** Missing while the operator has not completed its profile. */
  email?: string | null;
  phone?: string | null;
  hours?: { pl?: string | null; en?: string | null } | null;
}

/** Either may be empty. */
export interface AppDownloads {
  android_url?: string | null;
  ios_url?: string | null;
}

/** A published review as anybody may read it. */
export interface PublicReview {
  id: string;
  rating?: number | null;
  title?: string | null;
  text?: string | null;
  author?: string | null;
  role_label?: string | null;
  organization?: string | null;
  created_at?: string | null;
  reply?: { text?: string | null } | null;
}

export interface ReviewSummary {
  count?: number | null;
  average?: number | null;
  /** How many reviews gave "1" to "5" stars. */
  distribution?: Record<string, number | undefined> | null;
}

export interface PublicReviews {
  summary?: ReviewSummary | null;
  items?: PublicReview[] | null;
}

export function loadCompany(): Promise<PublicCompany> {
  return apiRequest('/public/company');
}

export function loadDownloads(): Promise<AppDownloads> {
  return apiRequest('/public/downloads');
}

export function loadReviews(): Promise<PublicReviews> {
  return apiRequest(withQuery('/public/reviews', { limit: 6 }));
}
