/*
 * Reads and writes passes and their products. Revoking and publishing change a record that exists,
 * so they send its version and give apiChange loadPasses to read the list with; buying and
 * creating are plain requests.
 */
import { apiChange, apiPath, apiRequest } from '../../../core/api';
import type { Pass, PassProduct } from '../../../core/records';

export interface PassList {
  items: Pass[];
  products: PassProduct[];
}

export interface PassOrder {
  product_id: string;
  participant_id: string;
  /** Of the product, as the buyer saw it. */
  version: number;
  starts: string;
  /**
   * Has to stay the same when one purchase is sent again.
   */
  request_key: string;
}

/**
 * A new product has no id, version or published state to send.
 */
export type ProductTerms = Omit<PassProduct, 'id' | 'version' | 'published'>;

export interface Publication {
  version: number;
  published: boolean;
}

export interface Revocation {
  version: number;
  reason: string;
}

/** A write's answer. None of it is promised, so the screens load the list again. */
export type Saved<Written = unknown> = Partial<Written> & { message?: string | null };

export function loadPasses(): Promise<PassList> {
  return apiRequest('/passes');
}

/**
 * The path is that of loadPasses; the order as a body makes the difference.
 */
export function buyPass(order: PassOrder): Promise<Saved<Pass>> {
  return apiRequest('/passes', order);
}

export function revokePass({ id, version }: Pass, reason: string): Promise<Saved<Pass>> {
  // The version is that of the pass as the screen held it.
  const revocation: Revocation = { version, reason };
  return apiChange(apiPath`/passes/${id}/revoke`, revocation, loadPasses, { leaves: { state: 'revoked' } });
}

export function createProduct(terms: ProductTerms): Promise<Saved<PassProduct>> {
  return apiRequest('/passes/products', terms);
}

export function publishProduct({ id, version }: PassProduct, published: boolean): Promise<Saved<PassProduct>> {
  const publication: Publication = { version, published };
  // Unlike a revocation, this names no fields that the change leaves behind.
  return apiChange(apiPath`/passes/products/${id}/publication`, publication, loadPasses);
}
