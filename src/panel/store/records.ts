import type { ServerRecord, SharedProduct } from '../../core/records';

export interface StoreVariant {
  /** Absent until it is saved. */
  id?: string;
  sku: string;
  size: string;
  color: string;
  price: number;
  stock: number;
  /** The lowest stock that the organization wants to keep. */
  minimum: number;
  /** On sale. */
  active?: boolean | null;
}

/** A seller as the buyer needs to know it. */
export interface SellerIdentity {
  legal_name: string;
  address: string;
  contact_email: string;
  tax_no: string;
  terms: string;
  /** Of the terms that the buyer accepts. */
  version: number;
  /** 0 is free shipping; null is none. */
  shipping_price?: number | null;
  pickup_address?: string | null;
}

/** The product of the shared data, whole. Its own `price` and `stock` count only where no variant applies. */
export interface StoreProduct extends Omit<SharedProduct, 'price' | 'stock'> {
  price?: number | null;
  stock?: number | null;
  category?: string | null;
  /** Ids of store media; the first is the cover. */
  photos?: string[] | null;
  marketplace?: boolean | null;
  personalized?: boolean | null;
  delivery_days?: number | null;
  /** Null when the organization sells it itself. */
  seller_id?: string | null;
  seller?: SellerIdentity | null;
  variants?: StoreVariant[] | null;
}

export interface StoreCartLine {
  product_id: string;
  variant_id?: string | null;
  quantity: number;
  personalization?: string | null;
}

export interface StoreCart {
  items: StoreCartLine[];
  version: number;
}

export type StoreOrderState =
  'awaiting_payment' | 'paid' | 'preparing' | 'ready' | 'shipped' | 'completed' | 'cancelled' | 'expired';

export type Delivery = 'pickup' | 'shipping';

export type DeliveryAddress = Record<'name' | 'street' | 'post_code' | 'city' | 'phone', string>;

/** A cart's line with what the product was when it was ordered. */
export interface StoreOrderItem extends StoreCartLine {
  name: string;
  size?: string | null;
  color?: string | null;
  unit_price: number;
}

export interface StoreOrder extends ServerRecord {
  name: string;
  created_at: string;
  status: StoreOrderState;
  items: StoreOrderItem[];
  delivery: Delivery;
  /** What the delivery costs. */
  shipping?: number | null;
  total: number;
  address?: DeliveryAddress | null;
  carrier?: string | null;
  tracking?: string | null;
  invoice_id?: string | null;
  seller_name?: string | null;
  seller_identity?: { contact_email: string } | null;
  pickup_address?: string | null;
  /** What the buyer has added; not every answer has it. */
  note?: string | null;
  /** The oldest first. */
  history?: { state: string; at: string }[] | null;
}

export type StoreReturnState = 'requested' | 'approved' | 'rejected' | 'received' | 'closed';

export interface StoreReturn extends ServerRecord {
  name: string;
  reason: string;
  status: StoreReturnState;
  /** Why it was decided so; not every answer has it. */
  note?: string | null;
}

/** Delivery and terms of what the organization sells itself. */
export interface StoreSettings {
  pickup_address?: string | null;
  shipping_enabled?: boolean | null;
  shipping_price?: number | null;
  terms?: string | null;
  version: number;
}

export type SellerProvider = 'stripe' | 'p24';

export interface StoreSeller extends SellerIdentity {
  id: string;
  provider: SellerProvider;
  account_id: string;
  /** Hundredths of a percent of the products' price. */
  commission_bps: number;
  /** The user who may see this seller's statements. */
  delegate_id?: string | null;
  active: boolean;
  /** Verified with the operator, and active. */
  ready?: boolean;
}

export interface StoreSellerDirectory {
  items: StoreSeller[];
  can_manage?: boolean;
  staff?: { id: string; name: string }[] | null;
}

export type SplitDispatchState = 'awaiting_dispatch' | 'requesting' | 'dispatch_review' | 'dispatch_unknown';

export type MarketplaceRefundState = 'requesting' | 'pending' | 'unknown' | 'settled' | 'rejected';

/** The payment for one order from a seller. */
export interface StoreSettlement {
  order_id: string;
  order_name: string;
  seller_name: string;
  provider: SellerProvider;
  date: string;
  gross: number;
  /** The seller's part. */
  net: number;
  /** The commission. */
  fee: number;
  refunded: number;
  /** `split_verified` once the operator has confirmed the split. */
  state?: string | null;
  dispatch_state?: SplitDispatchState | null;
  /** `refunded` when nothing more can be refunded. */
  refund_state?: string | null;
  refunds?: { id: string; amount: number; state: MarketplaceRefundState }[] | null;
}

export interface StoreSettlementReport {
  totals: Record<'gross' | 'refunded' | 'fee' | 'fee_refunded' | 'net', number>;
  items: StoreSettlement[];
}

/** The days are those of the payments. */
export type StoreSettlementFilter = Record<'seller_id' | 'from' | 'to', string>;

export interface PublicStoreProduct
  extends Pick<StoreProduct, 'id' | 'name' | 'description' | 'category' | 'image' | 'photos'> {
  seller: Record<'name' | 'street' | 'postal_code' | 'city' | 'email', string> & { tax_no?: string | null };
  variants?: Pick<StoreVariant, 'id' | 'size' | 'color' | 'price' | 'stock'>[] | null;
}
