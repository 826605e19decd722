import type { SellerIdentity, StoreCartLine, StoreProduct, StoreSettings } from '../records';

export const mostPieces = 100;

/** A cart has one line for each variant of a product. */
export const lineKey = (line: Pick<StoreCartLine, 'product_id' | 'variant_id'>) =>
  `${line.product_id} ${line.variant_id ?? ''}`;

export function countPieces(lines: readonly { quantity: number }[]): number {
  return lines.reduce((sum, { quantity }) => sum + quantity, 0);
}

export function withOneMore(lines: readonly StoreCartLine[], product_id: string, variant_id?: string): StoreCartLine[] {
  const held = lines.find((line) => lineKey(line) === lineKey({ product_id, variant_id }));
  if (held) return withQuantity(lines, held, held.quantity + 1);
  return [...lines, { product_id, ...(variant_id && { variant_id }), quantity: 1, personalization: '' }];
}

export function withQuantity(lines: readonly StoreCartLine[], changed: StoreCartLine, quantity: number) {
  return lines
    .map((line) => (lineKey(line) === lineKey(changed) ? { ...line, quantity } : line))
    .filter((line) => line.quantity > 0);
}

/** What a line stands for. Its product may have left the offer. */
export function goodsOf(line: StoreCartLine, products: readonly StoreProduct[]) {
  const product = products.find(({ id }) => id === line.product_id);
  const variant = product?.variants?.find(({ id }) => id === line.variant_id);
  return {
    product,
    variant,
    price: variant?.price ?? product?.price ?? 0,
    stock: variant?.stock ?? product?.stock ?? 0,
    /** It may have been taken off sale since it was put into the cart. */
    onSale: !!product?.published && (variant ? !!variant.active : !product.variants?.length),
  };
}

/** They have to be ordered apart. */
export function hasSeveralSellers(lines: readonly StoreCartLine[], products: readonly StoreProduct[]): boolean {
  const listed = lines.flatMap((line) => goodsOf(line, products).product ?? []);
  return new Set(listed.map(({ seller_id }) => seller_id ?? '')).size > 1;
}

export function cartTotal(lines: readonly StoreCartLine[], products: readonly StoreProduct[]): number {
  return lines.reduce((sum, line) => sum + goodsOf(line, products).price * line.quantity, 0);
}

/** Delivery and terms are the seller's, or the organization's own. A `shippingPrice` of null means no shipping. */
export function saleTerms(seller: SellerIdentity | null | undefined, settings: StoreSettings) {
  const ownShipping = settings.shipping_enabled ? (settings.shipping_price ?? 0) : null;
  return {
    shippingPrice: seller ? (seller.shipping_price ?? null) : ownShipping,
    pickupAddress: seller?.pickup_address || settings.pickup_address,
    terms: seller?.terms || settings.terms,
  };
}
