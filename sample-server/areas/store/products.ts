/*
 * Joins the shared product records with the store's own details, and keeps the two in step when
 * stock moves. The catalogue, cart and order code resolve sellers, variants and lines here, so
 * they agree on what a line refers to.
 */
import type { SharedProduct } from '../../../src/core/records';
import type { SellerIdentity, StoreCartLine, StoreProduct } from '../../../src/panel/store/records';
import { change, refuseValue } from '../../http';
import { sumOf } from '../../lists';
import { find, numberField, textField } from '../../records';
import type { World } from '../../world';
import { detailsOf, type Seller, sellersOf, type Variant } from './state';

/**
 * Undefined means the organization's own product, and also covers an unknown product id.
 */
export function sellerOf(world: World, productId: string): Seller | undefined {
  const id = detailsOf(world)[productId]?.seller_id;
  return sellersOf(world).find((seller) => seller.id === id);
}

/**
 * Names the fields one by one, so a field added to Seller stays out of product answers until it is
 * listed here.
 */
function identity(seller: Seller): SellerIdentity {
  const { legal_name, address, contact_email, tax_no, terms, version, shipping_price, pickup_address } = seller;
  return { legal_name, address, contact_email, tax_no, terms, version, shipping_price, pickup_address };
}

export function wholeProduct(world: World, product: SharedProduct): StoreProduct {
  const seller = sellerOf(world, product.id);
  return { ...product, ...detailsOf(world)[product.id], seller: seller ? identity(seller) : null };
}

/** How the shared data tell of variants: the lowest price and all pieces on sale. */
export function sumOfVariants(variants: readonly Variant[]): Pick<SharedProduct, 'price' | 'stock'> {
  // Math.min of nothing is Infinity, so the list must not be empty; readVariants demands at least
  // one variant.
  return {
    price: Math.min(...variants.map(({ price }) => price)),
    stock: sumOf(variants, ({ active, stock }) => (active ? stock : 0)),
  };
}

/** A line's product, and the variant that it names if that still exists. */
export function goodsOf(world: World, { product_id, variant_id }: StoreCartLine) {
  const product = find(world.data.products, product_id);
  const details = detailsOf(world)[product.id];
  return { product, details, variant: details?.variants.find(({ id }) => id === variant_id) };
}

/** The product's version grows, so that an editor opened earlier cannot bring the former stock back. */
export function moveStock(world: World, lines: readonly StoreCartLine[], direction: 1 | -1): void {
  for (const line of lines) {
    // An order can outlive its product, and cancelling it must still go through.
    if (!world.data.products.some(({ id }) => id === line.product_id)) continue;
    const { product, details, variant } = goodsOf(world, line);
    const pieces = direction * line.quantity;
    if (variant) variant.stock += pieces;
    // With variants of 5 and 3, selling 2 of the first gives 3 + 3 = 6. If the variant itself is
    // gone, the total stays the same.
    change(product, details ? sumOfVariants(details.variants) : { stock: product.stock + pieces });
  }
}

/**
 * Carts and orders share this reader. Prices are not read from the client; an empty list passes,
 * which lets a cart be cleared, and placeOrder refuses it separately.
 */
export function readLines(sent: unknown): StoreCartLine[] {
  if (!Array.isArray(sent)) refuseValue('items', 'Nie udało się odczytać koszyka.');
  return sent.map((line) => {
    // Caught ahead of numberField to explain the limit in words; a missing quantity compares as
    // false and is left to numberField.
    if (line?.quantity > 100) refuseValue('items', 'Jedna pozycja koszyka mieści najwyżej 100 sztuk.');
    return {
      product_id: textField(line?.product_id, 'items', 1, 100),
      ...(line.variant_id && { variant_id: String(line.variant_id) }),
      quantity: numberField(line.quantity, 'items', 1, 100),
      personalization: textField(line.personalization, 'items', 0, 120),
    };
  });
}
