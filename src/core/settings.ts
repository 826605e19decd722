/** The values that differ from one build to another. Nothing else reads the build's environment for them. */

/** The product's public host, which the phone app talks to and whose links it opens. */
export const publicHost: string = import.meta.env?.VITE_PUBLIC_HOST || 'orvano.example';

/** The public maps service, whose search shows an address. */
export const mapsHost: string = import.meta.env?.VITE_MAPS_HOST || 'www.google.com';

/**
 * What the scam check trusts, with all subdomains: the product's own domain and the payment services'. The own domain is
 * set by itself, because the parent of the public host may be one that strangers share.
 */
export const trustedDomains: readonly string[] = [
  import.meta.env?.VITE_OWN_DOMAIN || publicHost,
  'stripe.com',
  'przelewy24.pl',
  'blik.com',
];

/** The only hosts to which a payer is sent: the payment operators' own, without their subdomains. */
export const checkoutHosts: readonly string[] = (
  import.meta.env?.VITE_CHECKOUT_HOSTS ||
  'checkout.stripe.com,billing.stripe.com,secure.przelewy24.pl,sandbox.przelewy24.pl'
)
  .toLowerCase()
  .split(/[\s,]+/);

/** Hosts that hide where a link leads. */
export const urlShorteners: readonly string[] = [
  'bit.ly',
  'tinyurl.com',
  't.co',
  'cutt.ly',
  'is.gd',
  'rb.gy',
  'tiny.pl',
];
