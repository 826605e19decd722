import type { PublicCompany } from '../../../src/site/api';
import { platformState } from '../../world';

/** The operator as the footers name it. The name has what must not turn into markup. */
export const companyOf = platformState<PublicCompany>(() => ({
  legal_name: 'Tessaro "Pasja & Rozwój" sp. z o.o.',
  address: 'ul. Przykładowa 1 <b>, 90-001 Łódź',
  tax_no: '0000000000',
  email: 'kontakt@orvano.example',
  hours: { pl: 'pon.–pt. 9:00–17:00', en: 'Mon–Fri 9:00–17:00' },
}));

/** Where the phone app is fetched; the operator sets both. */
export const distributionOf = platformState(() => ({ android_url: '/downloads/Orvano.apk', ios_url: '' }));
