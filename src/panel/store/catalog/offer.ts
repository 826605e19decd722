import { includesText } from '../../../core/search';
import type { StoreProduct, StoreVariant } from '../records';

export const usualDeliveryDays = 7;

export interface Offer {
  /** Those on sale. */
  variants: StoreVariant[];
  variant: StoreVariant | undefined;
  price: number;
  stock: number;
  canAdd: boolean;
}

/** What a product's card offers, given the variant that the buyer chose on it. */
export function offerOf(product: StoreProduct, chosenId?: string): Offer {
  const variants = product.variants?.filter(({ active }) => active) ?? [];
  const variant = variants.find(({ id }) => id === chosenId) ?? variants[0];
  const stock = variant?.stock ?? product.stock ?? 0;
  const isWithdrawn = !variant && !!product.variants?.length;
  return {
    variants,
    variant,
    price: variant?.price ?? product.price ?? 0,
    stock,
    canAdd: !!product.published && stock > 0 && !isWithdrawn,
  };
}

/** In the order in which the products first use them. */
export function categoriesOf(products: readonly StoreProduct[]): string[] {
  return [...new Set(products.flatMap(({ category }) => category || []))];
}

export function findProducts(products: readonly StoreProduct[], search: string, category: string): StoreProduct[] {
  return products.filter(
    (product) =>
      (!category || product.category === category) &&
      includesText(`${product.name} ${product.description ?? ''}`, search),
  );
}
