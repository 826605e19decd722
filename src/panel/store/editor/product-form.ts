/*
 * Converts a product between its stored shape and the one the editor works on. variantForm and
 * productForm turn numbers into text and fill in what is missing, and productTerms reverses this
 * for saving. The limits here are applied by the editor's controls, not by these functions.
 */
import { newClientId } from '../../../core/client-id';
import { moneyAsTyped, parseMoney } from '../../../core/money';
import type { PhotoKey } from '../../../ui';
import { usualDeliveryDays } from '../catalog/offer';
import type { StoreProduct, StoreVariant } from '../records';

export const mostPhotos = 8;
export const mostVariants = 100;

/**
 * Makes a new object on each call, so no two rows share one.
 */
export function newVariantDefaults(): StoreVariant {
  return { sku: '', size: 'Uniwersalny', color: 'Standard', price: 9900, stock: 0, minimum: 2, active: true };
}

/** A variant with its numbers as they are typed. */
export function variantForm(variant: StoreVariant) {
  // The spread comes first so that the typed versions below replace the stored numbers. It also
  // keeps the id of a saved variant.
  return {
    ...variant,
    /** Tells the rows apart before they have ids. */
    key: variant.id ?? newClientId(),
    price: moneyAsTyped(variant.price),
    stock: String(variant.stock ?? 0),
    minimum: String(variant.minimum ?? 0),
    active: !!variant.active,
  };
}

export type VariantForm = ReturnType<typeof variantForm>;

/** What the editor shows of a product, or of a new one. */
export function productForm(product: Partial<StoreProduct> = {}) {
  const usual = newVariantDefaults();
  // A product without variants gets one made from its own price and stock, so the form has at
  // least one row. A stock of 0 is kept, because ?? replaces only null and undefined: price 5000
  // and stock 0 give a row with exactly these, and a minimum of 2 from the defaults.
  const variants = product.variants?.length
    ? product.variants
    : [{ ...usual, price: product.price ?? usual.price, stock: product.stock ?? usual.stock }];
  return {
    name: product.name ?? '',
    description: product.description ?? '',
    category: product.category ?? 'Odzież klubowa',
    image: (product.image ?? 'sport') as PhotoKey,
    photos: product.photos ?? [],
    published: !!product.published,
    marketplace: !!product.marketplace,
    personalized: !!product.personalized,
    delivery_days: String(product.delivery_days ?? usualDeliveryDays),
    seller_id: product.seller_id ?? '',
    variants: variants.map(variantForm),
  };
}

export function productTerms(form: ReturnType<typeof productForm>) {
  // The key served only to tell rows apart and is taken out here, while the id of a saved variant
  // goes along with the rest. An empty seller_id becomes null.
  return {
    ...form,
    delivery_days: Number(form.delivery_days),
    seller_id: form.seller_id || null,
    variants: form.variants.map(({ key, price, stock, minimum, ...variant }) => ({
      ...variant,
      price: parseMoney(price) ?? 0,
      stock: Number(stock),
      minimum: Number(minimum),
    })),
  };
}
