import type { SiteLayoutStyle } from '../../core/records';

type Channels = number[];

const defaultColor = '#5D5FEF';

/** The colour ends up in a style, so nothing but "#" and six hexadecimal digits counts. */
export function brandColor(color: string | null | undefined): string {
  return color && /^#[0-9a-f]{6}$/i.test(color) ? color : defaultColor;
}

export function layoutStyle(layout: string | null | undefined): SiteLayoutStyle {
  return layout === 'immersive' || layout === 'studio' ? layout : 'editorial';
}

function contrastWithWhite(channels: Channels): number {
  const [red = 0, green = 0, blue = 0] = channels
    .map((channel) => channel / 255)
    .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

/** More than the 4.5 that text needs on white, because it also stands on paper and on the colour's own tint. */
const textContrast = 5.5;

function darkEnough(channels: Channels): Channels {
  if (contrastWithWhite(channels) >= textContrast) return channels;
  return darkEnough(channels.map((channel) => Math.floor(channel * 0.95)));
}

/** The style of an element with the class `site-brand`. Words stay legible in any colour. */
export function brandVariables(color: string | null | undefined) {
  const brand = brandColor(color);
  const channels = [1, 3, 5].map((at) => Number.parseInt(brand.slice(at, at + 2), 16));
  const isDark = contrastWithWhite(channels) >= 4.5;
  return {
    '--brand': brand,
    '--on-brand': isDark ? 'white' : 'black',
    '--brand-press': isDark ? 'black' : 'white',
    '--brand-text': `rgb(${darkEnough(channels).join(' ')})`,
  };
}
