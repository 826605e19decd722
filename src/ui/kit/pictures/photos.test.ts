/*
 * Checks the image attributes that photoSources builds for known keys and for stray text. The list
 * of widths is settled once, while photos.ts loads, so the modules are reset and imported anew for
 * each platform.
 */
import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => vi.resetModules());

test('a browser is offered all four widths of a stock photograph, the phone only the smaller ones', async () => {
  const inBrowser = (await import('./photos')).photoSources('camp', '50vw');
  expect(inBrowser).toEqual({
    src: '/assets/photos/camp.jpg',
    srcSet:
      '/assets/photos/camp-480.webp 480w, /assets/photos/camp-960.webp 960w, /assets/photos/camp-1440.webp 1440w, /assets/photos/camp-2000.webp 2000w',
    sizes: '50vw',
  });

  vi.resetModules();
  // This has to stand before the import, or the widths would already be chosen for a browser.
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true, getPlatform: () => 'android' });
  const onPhone = (await import('./photos')).photoSources('camp');
  expect(onPhone.srcSet).toBe('/assets/photos/camp-480.webp 480w, /assets/photos/camp-960.webp 960w');
});

test('a key from outside cannot lead to another place', async () => {
  const { photoSources } = await import('./photos');
  // The capital S is dropped, not lowered, and 'port' is no known key, so src comes back alone.
  expect(photoSources('Sport')).toEqual({ src: '/assets/photos/port.jpg' });
  expect(photoSources('../../api/v1/me?x=')).toEqual({ src: '/assets/photos/apiv1mex.jpg' });
  for (const empty of ['', 'ŻÓŁĆ', undefined, null]) expect(photoSources(empty).src).toBe('/assets/photos/sport.jpg');
});
