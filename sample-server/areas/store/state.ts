import type {
  StoreCart,
  StoreOrder,
  StoreProduct,
  StoreReturn,
  StoreSeller,
  StoreSettings,
  StoreSettlement,
  StoreVariant,
} from '../../../src/panel/store/records';
import type { StoredFile } from '../../files';
import { organizationState } from '../../world';

export type Variant = StoreVariant & { id: string };

/** What the store knows of a product beyond its record in the shared data. */
export interface ProductDetails
  extends Pick<StoreProduct, 'category' | 'marketplace' | 'personalized' | 'delivery_days' | 'seller_id'> {
  photos: string[];
  variants: Variant[];
}

export interface Seller extends StoreSeller {
  /** The operator knows its account. */
  verified: boolean;
}

export interface Order extends StoreOrder {
  participant_id: string;
  /** Who of the family placed it; null when the office did. */
  user_id: string | null;
  seller_id: string | null;
  note: string;
  history: NonNullable<StoreOrder['history']>;
}

export interface Return extends StoreReturn {
  order_id: string;
}

export interface Settlement extends StoreSettlement {
  seller_id: string;
  fee_refunded: number;
  refunds: NonNullable<StoreSettlement['refunds']>;
}

/** By product. */
export const detailsOf = organizationState<Record<string, ProductDetails>>(() => ({}));
/** By user. */
export const cartsOf = organizationState<Record<string, StoreCart>>(() => ({}));
export const photosOf = organizationState<StoredFile[]>(() => []);
export const sellersOf = organizationState<Seller[]>(() => []);

/** The newest first, as are returns and settlements. */
export const ordersOf = organizationState<Order[]>(() => []);
export const returnsOf = organizationState<Return[]>(() => []);
export const settlementsOf = organizationState<Settlement[]>(() => []);

export const settingsOf = organizationState<StoreSettings>(() => ({
  pickup_address: '',
  shipping_enabled: false,
  shipping_price: 0,
  terms: '',
  version: 0,
}));

export const isReady = ({ verified, active }: Seller) => verified && active;
