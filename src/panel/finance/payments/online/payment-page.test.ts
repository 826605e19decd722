/*
 * Checks which addresses `openPaymentPage` hands to the browser and which it rejects before
 * navigating. A stubbed `window` records calls to `location.assign`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { openPaymentPage } from './payment-page';

afterEach(() => void vi.unstubAllGlobals());

function browser() {
  const assign = vi.fn();
  vi.stubGlobal('window', { location: { assign } });
  return assign;
}

// The expected value is the parsed address: the host comes out in lower case, while port and
// fragment stay.
test.each([
  ['https://secure.przelewy24.pl/trnRequest/1', 'https://secure.przelewy24.pl/trnRequest/1'],
  ['https://CHECKOUT.Stripe.com:8443/c/pay#a', 'https://checkout.stripe.com:8443/c/pay#a'],
])('%s is opened', async (address, opened) => {
  const assign = browser();
  await openPaymentPage(address);
  expect(assign.mock.calls).toEqual([[opened]]);
});

// Each case breaks one demand: https, an exact host without added subdomains or suffixes, no user
// name or password, or an absolute address at all.
test.each([
  'http://checkout.stripe.com/c/pay',
  'https://pay.checkout.stripe.com/',
  'https://stripe.com/',
  'https://checkout.stripe.com.example.org/',
  'https://checkout.stripe.com@example.org/',
  'https://anna@checkout.stripe.com/',
  'https://:secret@checkout.stripe.com/',
  'javascript://checkout.stripe.com/%0aalert(1)',
  '//checkout.stripe.com/',
  null,
])('%s is refused', async (address) => {
  const assign = browser();
  await expect(openPaymentPage(address)).rejects.toThrow('Nieprawidłowy adres operatora płatności');
  expect(assign).not.toHaveBeenCalled();
});
