/*
 * Builds the source attributes of the stock photographs and ties category names to tones. A key is
 * first reduced to a plain file name; only one listed in photoKeys gets the resized webp files, in
 * the widths chosen at load for browser or phone.
 */
import { isNative } from '../../../core/platform';
import type { Tone } from '../records/Pill';

const photoKeys = ['hero', 'sport', 'education', 'music', 'dance', 'robotics', 'art', 'camp', 'swimming'] as const;
export type PhotoKey = (typeof photoKeys)[number];

const widths = [480, 960, 1440, 2000];
/** The larger pictures would only fill the phone's memory. */
const offeredWidths = isNative ? widths.filter((width) => width <= 960) : widths;

interface PhotoSources {
  src: string;
  srcSet?: string;
  sizes?: string;
}

/** The attributes of an image that shows a stock photograph; its `alt` stays empty. */
export function photoSources(key?: string | null, sizes = '(max-width: 760px) 100vw, 50vw'): PhotoSources {
  // Dots, slashes and capitals are removed, so the key cannot lead out of the folder; if nothing
  // is left, 'sport' takes its place.
  const name = (key ?? '').replace(/[^a-z0-9-]/g, '') || 'sport';
  const src = `/assets/photos/${name}.jpg`;
  if (!(photoKeys as readonly string[]).includes(name)) return { src };
  return {
    src,
    srcSet: offeredWidths.map((width) => `/assets/photos/${name}-${width}.webp ${width}w`).join(', '),
    sizes,
  };
}

export const categoryTones: Readonly<Record<string, Tone>> = {
  Sport: 'blue',
  Edukacja: 'purple',
  Muzyka: 'gold',
  Taniec: 'pink',
  Robotyka: 'orange',
  Sztuka: 'green',
  Obozy: 'blue',
  Pływanie: 'blue',
  Języki: 'purple',
};
