/** The values that differ from one build to another. Nothing else reads the build's environment for them. */

/** The product's public host, which the phone app talks to and whose links it opens. */
export const publicHost: string = import.meta.env?.VITE_PUBLIC_HOST || 'orvano.example';

/** The e-mail address at which the product's maker is reached. */
export const makerContactAddress: string = import.meta.env?.VITE_MAKER_CONTACT || 'kontakt@orvano.example';

/** The root of the public site, which its QR code opens. */
export const publicSiteAddress = `https://${publicHost}/`;

/** The home page of the product's maker. */
export const makerSiteAddress: string = import.meta.env?.VITE_MAKER_SITE || 'https://tessaro.example/';

/** The build draws these codes for the public host. */
export const siteQrImageFiles = { svg: '/assets/logo/site-qr.svg', png: '/assets/logo/site-qr.png' };
export const downloadQrImageFile = '/assets/logo/download-qr.svg';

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
