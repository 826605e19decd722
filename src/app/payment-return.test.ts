/*
 * Checks when a returning payment is sent on to the app's page and when the address is left alone.
 */
import { expect, it } from 'vitest';
import { paymentReturnRedirect } from './payment-return';

const target = (outcome: string) => `/powrot-do-aplikacji?to=%2Fpanel%2Fplatnosci&payment=${outcome}`;

// An empty payment value still counts as given, so result is not consulted. The first row also
// shows that a trailing slash is dropped.
it.each([
  ['/panel/platnosci/', '?payment=returned', false, target('returned')],
  ['/panel/platnosci', '?result=cancelled', false, target('cancelled')],
  ['/panel/platnosci', '?payment=returned&from=return', false, undefined],
  ['/panel/platnosci', '?payment=&result=cancelled', false, undefined],
  ['/panel/platnosci', '?payment=paid', false, undefined],
  ['/panel/platnosci', '?payment=returned', true, undefined],
  ['/panel/karnety', '?payment=returned', false, undefined],
])('a payment that returns to %s%s (signed in: %s)', (pathname, search, signedIn, expected) => {
  expect(paymentReturnRedirect({ pathname, search }, signedIn)).toBe(expected);
});
