import { apiChange, apiPath, apiQuestion, apiRequest, withQuery } from '../../../core/api';
import type {
  StoreSeller,
  StoreSellerDirectory,
  StoreSettlement,
  StoreSettlementFilter,
  StoreSettlementReport,
} from '../records';

/** A seller as it is saved; a new one has no id yet. */
export type SellerDraft = Omit<StoreSeller, 'id'> & { id?: string };

/** Przelewy24 is told to pay it back. */
export interface RefundOrder {
  amount: number;
  reason: string;
  confirm: true;
  request_key: string;
}

/** Stripe has paid it back already. */
export interface RefundRecord {
  refund_id: string;
  reason: string;
}

export function loadSellers(): Promise<StoreSellerDirectory> {
  return apiRequest('/store/sellers');
}

export function saveSeller(seller: SellerDraft): Promise<StoreSellerDirectory> {
  // Whether the seller is ready is the server's to say.
  const { id, version, ready, ...terms } = seller;
  const body = { ...seller, expected_version: version };
  if (!id) return apiRequest('/store/sellers', body);
  return apiChange(apiPath`/store/sellers/${id}`, body, loadSellers, { leaves: terms });
}

export function verifySeller({ id, version }: StoreSeller): Promise<StoreSellerDirectory> {
  const body = { expected_version: version };
  return apiChange(apiPath`/store/sellers/${id}/verify`, body, loadSellers, { leaves: { ready: true } });
}

/** With its question mark; "" for a filter that narrows nothing. */
export function settlementQuery({ seller_id, from, to }: StoreSettlementFilter): string {
  return withQuery('', { seller_id, from, to });
}

export function loadSettlements(filter: StoreSettlementFilter): Promise<StoreSettlementReport> {
  return apiRequest(`/store/settlements${settlementQuery(filter)}`);
}

export const settlementsFile = (filter: StoreSettlementFilter) =>
  `/api/v1/store/settlements.csv${settlementQuery(filter)}`;

export function verifySplit({ order_id }: StoreSettlement) {
  return apiQuestion(apiPath`/store/settlements/${order_id}/verify`, {});
}

export function dispatchSplit({ order_id }: StoreSettlement) {
  return apiRequest(apiPath`/store/settlements/${order_id}/p24-dispatch`, { confirm: true });
}

export function orderRefund({ order_id }: StoreSettlement, refund: RefundOrder) {
  return apiRequest(apiPath`/store/settlements/${order_id}/p24-refund`, refund);
}

export function recordRefund({ order_id }: StoreSettlement, refund: RefundRecord) {
  return apiRequest(apiPath`/store/settlements/${order_id}/refunds`, refund);
}
