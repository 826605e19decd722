import { platformState } from '../../world';

/** Where the phone app is fetched; the operator sets both. */
export const distributionOf = platformState(() => ({ android_url: '/downloads/Orvano.apk', ios_url: '' }));
