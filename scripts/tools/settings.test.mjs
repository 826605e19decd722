/*
 * Gives faultsOf one setting at a time, first with a usable value, then with one it must refuse.
 */
import { expect, test } from 'vitest';
import { faultsOf } from './settings.mjs';

// A port is part of a host and passes; a capital fails, except among the checkout hosts, which are
// lowered first.
test.each([
  ['VITE_PUBLIC_HOST', 'app.example.org', 'https://app.example.org'],
  ['VITE_PUBLIC_HOST', 'app.example.org:8443', 'App.example.org'],
  ['VITE_OWN_DOMAIN', 'example.org', 'example.org/pl'],
  ['VITE_MAKER_CONTACT', 'contact@example.org', 'mailto:contact'],
  ['VITE_MAKER_SITE', 'https://example.org/', 'example.org'],
  ['VITE_MAPS_HOST', 'maps.example.org', '//maps.example.org'],
  ['VITE_CHECKOUT_HOSTS', 'Pay.example.org, b.example.org', 'pay.example.org,https://b.example.org'],
])('%s may be %s, not %s', (name, good, wrong) => {
  expect(faultsOf({ [name]: good })).toEqual([]);
  expect(faultsOf({ [name]: wrong })).toEqual([expect.stringContaining(`${name} is "${wrong}"`)]);
});
