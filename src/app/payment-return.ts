const outcomes = ['returned', 'cancelled'];

/**
 * A payment operator sends the payer back to the panel's payments page. A browser that arrives there signed out was
 * opened by the phone app for the payment: it is handed to the server's page that leads back to the app.
 */
export function paymentReturnRedirect(
  location: { pathname: string; search: string },
  signedIn: boolean,
): string | undefined {
  const path = location.pathname.replace(/\/+$/, '');
  if (signedIn || path !== '/panel/platnosci') return;
  const query = new URLSearchParams(location.search);
  if (query.get('from') === 'return') return;
  const outcome = query.get('payment') ?? query.get('result') ?? '';
  if (!outcomes.includes(outcome)) return;
  return `/powrot-do-aplikacji?to=${encodeURIComponent(path)}&payment=${outcome}`;
}
