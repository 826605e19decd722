/*
 * Fills in two company profiles: the one of the given world, with a history of three versions, and
 * the one of the operator, with a single version. The steps run from the oldest date to the newest
 * for the club, because keepProfile numbers versions in call order and puts the latest in front.
 */
import type { Seeding } from '../../area';
import { daytimeAgo, iso } from '../../clock';
import { emailOf, operator } from '../../seed/accounts';
import type { World } from '../../world';
import { payeeOf } from '../invoices/state';
import { companyOf, keepProfile } from './state';

const hosting = { hosting_provider: 'Przykładowa Chmura sp. z o.o.', hosting_region: 'Polska' };

/** The club has changed its profile once more since it published it. All numbers are invented. */
export function seedCompany(world: World, { now }: Seeding): void {
  // Passes 25 for each day rather than 24, so daysAgo(11) asks for 275.
  const daysAgo = (count: number) => iso(daytimeAgo(now, count * 24 + count));
  const club = companyOf(world);
  const seat = { street: 'ul. Latawcowa 12', postal_code: '90-001', city: 'Łódź' };
  const { name } = world.organization;
  keepProfile(
    club,
    {
      ...seat,
      legal_name: `${name} sp. z o.o.`,
      trade_name: name,
      tax_no: '9990000127',
      regon: '999000416',
      krs: '0009900418',
    },
    daysAgo(410),
  );
  // Only the changed fields are given; keepProfile carries over the rest. The bank account comes
  // from the payee of the invoices area, which is why this area is seeded after that one.
  keepProfile(
    club,
    {
      ...hosting,
      bank_account: payeeOf(world).bank_account,
      billing_email: emailOf('rozliczenia'),
      contact_email: emailOf('biuro'),
      privacy_email: emailOf('dane'),
    },
    daysAgo(95),
  );
  // Has to stand between the two saves: it captures version 2, and the next call makes version 3,
  // so the profile is ahead of its publication.
  club.publication = { profile: club.profile, created_at: daysAgo(94) };
  keepProfile(club, { phone: '+48 42 000 00 12', website: 'https://zielony-latawiec.przyklad.test' }, daysAgo(11));

  // The operator's world must already be in the platform's map at this point.
  keepProfile(
    companyOf(world.platform.worlds.get(operator.id)!),
    {
      ...hosting,
      // The public site must show the quotes and the ampersand as they are.
      legal_name: 'Tessaro "Pasja & Rozwój" sp. z o.o.',
      street: 'ul. Przykładowa 1',
      postal_code: '90-001',
      city: 'Łódź',
      tax_no: '0000000000',
      trade_name: operator.name,
      contact_email: emailOf('kontakt'),
      privacy_email: emailOf('prywatnosc'),
      contact_apps: [operator.name],
      contact_topics: [
        'Oferta i wdrożenie',
        'Przeniesienie danych',
        'Płatności i faktury',
        'Pomoc techniczna',
        'Aplikacja mobilna',
        'Prywatność i prawa do danych',
        'Współpraca',
        'Inna sprawa',
      ],
    },
    daysAgo(40),
  );
}
