/*
 * Gives the attributes of an image that is stored in three widths; `sizes` lets the browser pick
 * one from `srcSet`.
 */
import { photoSources } from '../ui';

const folder = '/assets/portfolio-20261018/';
const widths = [480, 960, 1536];

export function portfolioPhoto(key: string, sizes = '(max-width: 760px) 100vw, 50vw') {
  return {
    src: `${folder}${key}-1536.webp`,
    srcSet: widths.map((width) => `${folder}${key}-${width}.webp ${width}w`).join(', '),
    sizes,
  };
}

/**
 * Only 'swimming' comes from `photoSources`; a key such as 'dance' becomes 'brand-dance'.
 */
export function brandScenePhoto(key: string) {
  return key === 'swimming' ? photoSources('swimming') : portfolioPhoto(`brand-${key}`);
}
