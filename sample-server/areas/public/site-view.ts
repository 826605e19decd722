import type { Group } from '../../../src/core/records';
import type { ShortAddress } from '../../../src/panel/organization/branding/api';
import type { OrganizerSiteData, SiteOffer } from '../../../src/site/organizer/api';
import { refuse } from '../../http';
import type { World } from '../../world';
import { addressOf, companyOf } from '../company/state';
import { freeSeats } from '../seat-offers/paths';

export function offerView(world: World, { id, name, description, image, price }: Group): SiteOffer {
  return { id, name, description, image, price, available: Math.max(0, freeSeats(world, id)) };
}

/**
 * The organization's public page, with one offer alone where a short address leads to it. Only what is published, and
 * staff who agreed to be shown, stand on it; a preview also shows a page or a chosen offer that is not published yet.
 */
export function siteView(world: World, address?: ShortAddress, preview = false): OrganizerSiteData {
  const { data, organization } = world;
  const [site] = data.sites;
  if (!site && preview) refuse(404, 'SITE_UNAVAILABLE', 'Najpierw zaprojektuj i zapisz stronę organizatora.');
  const chosen = address?.target_id;
  const groups = data.groups.filter(({ id, published }) =>
    chosen ? id === chosen && (published || preview) : published,
  );
  if (!site || !(site.published || preview) || (chosen && groups.length === 0)) {
    refuse(404, 'SITE_UNAVAILABLE', 'Ta strona nie jest teraz dostępna.');
  }
  const { title, description, hero, color, layout, sections } = site;
  const { profile } = companyOf(world);
  const { trade_name, legal_name, tax_no, contact_email, phone, website } = profile;
  return {
    site: {
      title,
      description,
      hero,
      color,
      layout,
      sections: sections ?? ['hero', 'offers', 'team', 'contact', 'faq'],
    },
    organization: {
      name: organization.name,
      slug: organization.slug,
      contact: { name: trade_name, legal_name, address: addressOf(profile), tax_no, contact_email, phone, website },
    },
    groups: groups.map((group) => offerView(world, group)),
    staff: data.staff
      .filter(({ public_profile }) => public_profile)
      .map(({ name, role, qualifications }) => ({ name, role, qualifications })),
    branches: data.branches.map(({ id, name, address, city }) => ({ id, name, address, city })),
  };
}
