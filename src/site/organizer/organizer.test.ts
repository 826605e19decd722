/*
 * Checks which request path an organizer's address turns into, and which colours a brand colour
 * leads to.
 */
import { expect, test, vi } from 'vitest';
import { loadOrganizerSite } from './api';
import { brandVariables } from './look';

// The request function returns its path instead of calling the server, while the rest of the
// module stays real, so the tests see the actual encoding by `apiPath`.
vi.mock('../../core/api', async (original) => ({ ...(await original()), apiRequest: async (path: string) => path }));

test.each([
  [{ slug: 'a/../b?c' }, '/public/site/a%2F..%2Fb%3Fc'],
  [{ alias: 'łódź#1' }, '/public/links/%C5%82%C3%B3d%C5%BA%231'],
  [{ alias: '../me', preview: true }, '/branding/preview/..%2Fme'],
])('%o is one segment of the path', async (address, path) => {
  expect(await loadOrganizerSite(address)).toBe(path);
});

// Encoding leaves dots as they are, so these have to be refused before a path is built.
test.each([{ slug: '.' }, { alias: '..' }])('%o is no address', async (address) => {
  await expect(loadOrganizerSite(address)).rejects.toThrow('Nie znaleźliśmy strony o tym adresie.');
});

// '#fff' falls back too, as only six digits count.
test.each([
  ['#0b7d57', '#0b7d57', 'white'],
  ['#FFEE00', '#FFEE00', 'black'],
  ['#fff', '#5D5FEF', 'white'],
  ['#000000;background:url(//obcy.test)', '#5D5FEF', 'white'],
  [null, '#5D5FEF', 'white'],
])('the colour %s gives buttons in %s with %s words', (color, brand, words) => {
  expect(brandVariables(color)).toMatchObject({ '--brand': brand, '--on-brand': words });
});
