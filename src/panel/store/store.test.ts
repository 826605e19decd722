/*
 * Checks the store's rules that need neither a screen nor a server: what a card offers, how a cart
 * is counted and priced, how forms turn back into records, when a refund is offered and how a
 * photo is fitted. The two helpers build a usable record, and a case overrides only the fields it
 * is about. Every call builds new objects, so no test depends on another.
 */
import { expect, test } from 'vitest';
import { cartTotal, goodsOf, hasSeveralSellers, saleTerms, withOneMore, withQuantity } from './cart/lines';
import { findProducts, offerOf } from './catalog/offer';
import { newVariantDefaults, productForm, productTerms } from './editor/product-form';
import { fittedSize, preparePhotoUpload } from './photos/prepare-photo';
import type { StoreProduct, StoreVariant } from './records';
import { settlementQuery } from './sellers/api';
import { newSellerDefaults, sellerDraft, sellerForm } from './sellers/seller';
import { canRefund } from './sellers/settlement';

/**
 * The values come last, so a case can override the stock or any default.
 */
const variant = (id: string, values: Partial<StoreVariant> = {}) => ({
  ...newVariantDefaults(),
  id,
  stock: 3,
  ...values,
});
/**
 * The stock of 9 differs from a variant's 3, so a result shows which of the two was used. There
 * are no variants unless a case adds them.
 */
const product = (values: Partial<StoreProduct> = {}): StoreProduct => ({
  id: 'shirt',
  version: 4,
  name: 'Żółta koszulka',
  price: 5000,
  stock: 9,
  published: true,
  ...values,
});

test.each([
  ['without variants', {}, { price: 5000, stock: 9, canAdd: true }],
  ['the chosen variant', { variants: [variant('a'), variant('b', { price: 100 })] }, { price: 100, canAdd: true }],
  [
    'a chosen one that is off sale',
    { variants: [variant('a'), variant('b', { active: false })] },
    { variant: { id: 'a' } },
  ],
  [
    'none on sale',
    { variants: [variant('b', { active: false })] },
    { price: 5000, stock: 9, variants: [], canAdd: false },
  ],
  ['sold out', { variants: [variant('b', { stock: 0 })] }, { stock: 0, canAdd: false }],
  ['a draft', { published: false }, { canAdd: false }],
])('a card offers: %s', (_, values, offer) => {
  // Variant b is the one asked for in every case, so with b off sale the offer has to fall back to
  // a. Only the fields a case lists are compared.
  expect(offerOf(product(values), 'b')).toMatchObject(offer);
});

test('the search lowers the case and keeps diacritics', () => {
  expect(findProducts([product()], 'ŻÓŁTA', '')).toHaveLength(1);
  // Folding ż, ó and ł into plain letters would break this line.
  expect(findProducts([product()], 'zolta', '')).toHaveLength(0);
});

test('a cart has one line for each variant, and prices what it can', () => {
  // The cart starts with the shirt without a variant and then gets five more additions. They make
  // four lines: the plain shirt, a twice, b once and the missing product twice.
  const added: [string, string?][] = [['shirt', 'a'], ['shirt', 'a'], ['shirt', 'b'], ['gone'], ['gone']];
  const lines = added.reduce((cart, [id, variantId]) => withOneMore(cart, id, variantId), withOneMore([], 'shirt'));
  expect(lines.map(({ quantity }) => quantity)).toEqual([1, 2, 1, 2]);
  expect(lines[0]).toStrictEqual({ product_id: 'shirt', quantity: 1, personalization: '' });
  // The plain shirt costs 5000 and two of a cost 2 × 100. Variant b is not in this product, so it
  // falls back to the price of 5000, and the missing product adds nothing.
  expect(cartTotal(lines, [product({ variants: [variant('a', { price: 100 })] })])).toBe(5000 + 200 + 5000);
  // A quantity of 0 takes the line out and leaves the order of the others.
  expect(withQuantity(lines, lines[1]!, 0).map(({ variant_id }) => variant_id)).toEqual([undefined, 'b', undefined]);
});

test.each([
  ['on sale', { variants: [variant('a')] }, true],
  ['off sale', { variants: [variant('a', { active: false })] }, false],
  ['of a size that is gone', { variants: [variant('b')] }, false],
  ['of a draft', { variants: [variant('a')], published: false }, false],
  ['without variants', {}, true],
])('a line of the cart %s can be ordered: %j %s', (_, values, onSale) => {
  // The line always asks for variant a, so a product that has variants but not this one can't be
  // ordered, while one with no variants at all can.
  const line = { product_id: 'shirt', variant_id: 'a', quantity: 1 };
  expect(goodsOf(line, [product(values)]).onSale).toBe(onSale);
});

test('a cart has several sellers once two of its articles have, whatever has left the offer', () => {
  // The shirt has no seller_id and the bag has null; both count as the same seller, the
  // organization itself. Only the cap brings in a second one.
  const products = [product(), product({ id: 'bag', seller_id: null }), product({ id: 'cap', seller_id: 'nitka' })];
  const lines = (...ids: string[]) => ids.map((product_id) => ({ product_id, quantity: 1 }));
  expect(hasSeveralSellers(lines('shirt', 'bag', 'gone'), products)).toBe(false);
  expect(hasSeveralSellers(lines('shirt', 'cap'), products)).toBe(true);
});

test.each([
  [[{ id: 'ola', name: 'Ola' }], 'ola'],
  [[{ id: 'jan', name: 'Jan' }], null],
  // An answer without the staff says nothing of who has left.
  [undefined, 'ola'],
])('with a staff of %j, the statements of a seller are for %s', (staff, delegate_id) => {
  const seller = { ...newSellerDefaults(), delegate_id: 'ola' };
  // Goes through the form and back, because the form empties the field and only the draft turns it
  // into null.
  expect(sellerDraft(sellerForm(seller, staff)).delegate_id).toBe(delegate_id);
});

test.each([
  [0, true, 0],
  [null, true, null],
  [900, false, 900],
  ['no seller', true, 1490],
  ['no seller', false, null],
] as const)("a seller's shipping of %s, the organization shipping: %s", (price, shipping_enabled, offered) => {
  const seller = price === 'no seller' ? null : { ...newSellerDefaults(), shipping_price: price };
  // A seller's own price stands even when it is 0 or null, and even with the organization's
  // shipping switched off. The 1490 applies only without a seller, and then only if shipping is
  // enabled.
  expect(saleTerms(seller, { shipping_enabled, shipping_price: 1490, version: 1 }).shippingPrice).toBe(offered);
});

test('an older product is edited as one variant with its own price and stock, and keeps its seller', () => {
  // The 0 days must come back as 0 and not be taken for an unset field.
  expect(productTerms(productForm(product({ seller_id: 'nitka', delivery_days: 0 })))).toMatchObject({
    seller_id: 'nitka',
    delivery_days: 0,
    variants: [{ size: 'Uniwersalny', price: 5000, stock: 9, minimum: 2, active: true }],
  });
});

test.each([0, null, 1999])('a seller with shipping %s comes out of the editor as it went in', (shipping_price) => {
  const seller = {
    ...newSellerDefaults(),
    provider: 'p24',
    account_id: 'p24_123',
    commission_bps: 1255,
    shipping_price,
  } as const;
  expect(sellerForm(seller)).toMatchObject({ account_id: '123', commission: '12.55' });
  // Compares the whole record, so the prefix, the 1255 and the difference between a price of 0 and
  // none must all survive the text fields.
  expect(sellerDraft(sellerForm(seller))).toEqual(seller);
});

test.each([
  [{ provider: 'stripe' }, true],
  [{ provider: 'stripe', refund_state: 'refunded' }, false],
  [{ provider: 'p24', state: 'paid' }, false],
  [{ provider: 'p24', state: 'split_verified', refunds: [{ id: '1', amount: 1, state: 'rejected' }] }, true],
  [{ provider: 'p24', state: 'split_verified', refunds: [{ id: '1', amount: 1, state: 'unknown' }] }, false],
] satisfies [Parameters<typeof canRefund>[0], boolean][])('a refund of %j is offered: %s', (settlement, offered) => {
  // A rejected refund leaves the way open for another, while an unknown one blocks it.
  expect(canRefund(settlement)).toBe(offered);
});

test('a filter sends only what is set, in its fixed order', () => {
  // The input names the fields in another order on purpose. The empty date is left out, and the &
  // is encoded so that it can't start a new parameter.
  expect(settlementQuery({ to: '2026-03-10', from: '', seller_id: 'a&b' })).toBe('?seller_id=a%26b&to=2026-03-10');
});

test.each([
  [4000, 3000, 1200, 900],
  [800, 600, 800, 600],
  [5000, 2, 1200, 1],
])('a photo of %i × %i becomes %i × %i', (fromWidth, fromHeight, width, height) => {
  // The longer side is held to 1200 and smaller photos are not enlarged. For 5000 × 2 the factor
  // is 0.24, which makes the height 0.48; it must end as 1, not 0.
  expect(fittedSize(fromWidth, fromHeight)).toEqual({ width, height });
});

test.each([
  ['image/gif', 1],
  ['', 1],
  ['image/png', 12_582_913],
])('a file of type "%s" and %i bytes is refused unread', async (type, size) => {
  // The last size is one byte over 12 × 1024 × 1024. The object has no content at all, so trying
  // to read it before the check would fail with a different error.
  await expect(preparePhotoUpload({ type, size } as File)).rejects.toThrow('Wybierz JPEG, PNG lub WebP do 12 MB.');
});
