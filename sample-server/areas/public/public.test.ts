/*
 * Checks the public pages through requests to the whole app: the catalogue's filters, the life of
 * a short address, and what a visitor may see. The cases lean on the seeded organization, its
 * groups and its addresses, except for the one that founds a new club. Requests within a case
 * depend on each other, as later ones look at what earlier ones changed.
 */
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { newClub } from '../../new-club';
import { browser, signIn } from '../../testing';

const app = createApp();

// The first query finds the group through the alias "garncarstwo" from the seed, in spite of the
// capitals. The names are compared in order, so another published offer that matches would break a
// case.
test.each([
  ['q=GARNCARSTWO', ['Ceramika']],
  ['q=lepienie&city=lodz', ['Ceramika']],
  ['category=sztuka', ['Ceramika', 'Rysunek i malarstwo']],
  ['city=Zgierz', []],
  ['q=balecie', []],
])('the catalogue answers %s with published offers', async (query, names) => {
  const { items } = (await browser(app)(`/public/catalog?${query}`)).answer;
  expect(items.map(({ name }: { name: string }) => name)).toEqual(names);
});

test('an address that is switched off leads nowhere and stays reserved', async () => {
  const owner = await signIn('owner', app, 'addresses');
  const stranger = browser(app, 'addresses');
  // Both calls send version 1. The first one raises the version of the address, so the second is
  // out of date.
  const switchOff = () => owner('/branding/aliases/ceramika-lodz', { version: 1, active: false }, 'PATCH');
  expect((await stranger('/public/links/ceramika-lodz')).answer.groups).toMatchObject([{ name: 'Ceramika' }]);

  expect((await switchOff()).status).toBe(200);
  expect((await switchOff()).answer.code).toBe('VERSION_CONFLICT');
  expect((await stranger('/public/links/ceramika-lodz')).status).toBe(404);
  expect((await owner('/branding/aliases', { slug: 'ceramika-lodz', kind: 'site' })).answer.code).toBe('ALIAS_TAKEN');
});

test('a new club’s page does not give away its owner’s address', async () => {
  const { world, owner, visitor } = await newClub();
  await owner('/resources/sites', { name: 'Żuraw', title: 'Żurawie', color: '#5D5FEF', published: true });
  const page = await visitor(`/public/site/${world.organization.slug}`);
  expect(page.answer.site.title).toBe('Żurawie');
  // The whole answer is searched as text, so an e-mail address in any of its fields would fail the
  // case.
  expect(JSON.stringify(page.answer)).not.toContain('@');
});

test('an unpublished page is for the staff alone', async () => {
  const [owner, parent] = await Promise.all([signIn('owner', app, 'private'), signIn('parent', app, 'private')]);
  // The change has to carry the site's current version, which is read here first.
  const [{ id, version }] = (await owner('/bootstrap')).answer.sites;
  await owner(`/resources/sites/${id}`, { version, published: false }, 'PATCH');

  expect((await parent('/public/site/zielony-latawiec')).status).toBe(404);
  expect((await parent('/public/catalog')).answer).toEqual({ items: [] });
  expect((await parent('/branding/preview/latawiec')).status).toBe(403);
  expect((await owner('/branding/preview/latawiec')).status).toBe(200);
});
