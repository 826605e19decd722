/*
 * Turns a seller into the text fields of an editor and back. sellerForm and sellerDraft mirror
 * each other, so a conversion changed in one must change in the other.
 */
import { moneyAsTyped, parseMoney } from '../../../core/money';
import type { StoreSellerDirectory } from '../records';
import type { SellerDraft } from './api';

export const sellerProviderLabel = (provider: string) =>
  provider === 'p24' ? 'Przelewy24 Marketplace' : 'Stripe Connect';

export function newSellerDefaults(): SellerDraft {
  return {
    legal_name: '',
    tax_no: '',
    contact_email: '',
    address: '',
    pickup_address: '',
    terms: '',
    provider: 'stripe',
    account_id: '',
    commission_bps: 0,
    shipping_price: null,
    delegate_id: null,
    active: false,
    version: 0,
  };
}

/**
 * Only a leading prefix goes, so an account without one passes unchanged.
 */
const withoutPrefix = (account: string) => account.replace(/^p24_/, '');

/** A seller as the editor's fields hold it. Whoever has left the staff sees its statements no longer. */
export function sellerForm({ commission_bps, ...seller }: SellerDraft, staff?: StoreSellerDirectory['staff']) {
  // Without a staff list nobody counts as gone. With one that lacks the delegate, the field
  // empties and the next save stores null.
  const isHere = !staff || staff.some(({ id }) => id === seller.delegate_id);
  return {
    ...seller,
    account_id: withoutPrefix(seller.account_id),
    commission: String(commission_bps / 100),
    pickup_address: seller.pickup_address ?? '',
    shipping_price: typeof seller.shipping_price === 'number' ? moneyAsTyped(seller.shipping_price) : '',
    delegate_id: (isHere && seller.delegate_id) || '',
    active: !!seller.active,
  };
}

export function sellerDraft({ commission, ...form }: ReturnType<typeof sellerForm>): SellerDraft {
  // Stripping before adding keeps a typed "p24_123" from getting two prefixes. Rounding matters
  // because 0.29 * 100 gives 28.999999999999996, not 29.
  return {
    ...form,
    account_id: form.provider === 'p24' ? `p24_${withoutPrefix(form.account_id)}` : form.account_id,
    commission_bps: Math.round(Number(commission) * 100),
    shipping_price: parseMoney(form.shipping_price),
    delegate_id: form.delegate_id || null,
  };
}
