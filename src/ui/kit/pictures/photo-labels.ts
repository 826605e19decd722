import { text } from '../../translation';
import type { PhotoKey } from './photos';

/** The stock photographs that a record may choose, by their themes. */
export const photoLabels = {
  sport: text('Sport'),
  swimming: text('Pływanie'),
  education: text('Edukacja'),
  music: text('Muzyka'),
  dance: text('Taniec'),
  robotics: text('Robotyka'),
  art: text('Sztuka'),
  camp: text('Obozy'),
} satisfies Record<Exclude<PhotoKey, 'hero'>, string>;

/** With the one that shows no single theme. */
export const allPhotoLabels: Readonly<Record<PhotoKey, string>> = { hero: text('Ogólne'), ...photoLabels };
