import { Icon } from '../../ui';
import { countOf } from './reviews';

/** Five stars filled in proportion to the value. The caller says the value in words. */
export function RatingStars({ value, size = 18 }: { value: number | null | undefined; size?: number }) {
  const row = (fill: string) => [1, 2, 3, 4, 5].map((star) => <Icon key={star} name="Star" size={size} fill={fill} />);
  return (
    <span class="mr-stars" aria-hidden="true">
      {row('none')}
      <span style={{ width: `${Math.min(100, countOf(value) * 20)}%` }}>{row('currentColor')}</span>
    </span>
  );
}
