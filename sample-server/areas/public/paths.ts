import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import { allow, type Call, type Env, refuse } from '../../http';

/** The organization's public page. Only what is published, and staff who agreed to be shown, stand on it. */
function publicSite(call: Call, preview = false) {
  const { data, organization } = call.get('world');
  const site = data.sites[0];
  if (!site || !(site.published || preview)) refuse(404, 'SITE_UNAVAILABLE', 'Ta strona nie jest teraz dostępna.');
  return {
    site: { layout: 'editorial', sections: ['hero', 'offers', 'team', 'faq', 'contact'], ...site },
    organization: {
      ...organization,
      contact: { name: organization.name, address: data.branches[0]?.address, contact_email: 'kontakt@przyklad.test' },
    },
    groups: data.groups
      .filter(({ published }) => published)
      .map(({ id, name, description, image, price }) => ({ id, name, description, image, price })),
    staff: data.staff
      .filter(({ public_profile }) => public_profile)
      .map(({ name, role, qualifications }) => ({ name, role, qualifications })),
    branches: data.branches.map(({ id, name, address, city }) => ({ id, name, address, city })),
  };
}

function checkAddress(call: Call, address: string | undefined) {
  if (address !== call.get('world').organization.slug)
    refuse(404, 'NOT_FOUND', 'Nie znaleźliśmy strony o tym adresie.');
}

export function publicPaths(api: Hono<Env>) {
  api.get('/public/site/:slug', (call) => {
    checkAddress(call, call.req.param('slug'));
    return call.json(publicSite(call));
  });

  api.get('/public/links/:alias', (call) => {
    checkAddress(call, call.req.param('alias'));
    return call.json(publicSite(call));
  });

  api.get('/branding/preview/:alias', (call) => {
    allow(call, ...staffRoles);
    checkAddress(call, call.req.param('alias'));
    return call.json(publicSite(call, true));
  });
}
