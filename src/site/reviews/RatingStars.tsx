import { countOf } from './reviews';

/** One outline for the whole row: as icons, a page of reviews would hold some eighty. */
const fiveStars = [12, 36, 60, 84, 108]
  .map((middle) => `M${middle} 2l3.1 6.3 6.9 1-5 4.9 1.2 6.8-6.2-3.2-6.2 3.2 1.2-6.8-5-4.9 6.9-1z`)
  .join('');

/** Five stars filled in proportion to the value. The caller says the value in words. */
export function RatingStars({ value, size = 18 }: { value: number | null | undefined; size?: number }) {
  const empty = 100 - Math.min(100, countOf(value) * 20);
  return (
    <svg class="mr-stars" viewBox="0 0 120 24" width={5 * size} height={size} aria-hidden="true">
      <path d={fiveStars} style={{ clipPath: `inset(0 ${empty}% 0 0)` }} />
      <path d={fiveStars} fill="none" stroke="currentColor" stroke-width="1.7" stroke-linejoin="round" />
    </svg>
  );
}
