/*
 * Draws an icon in a tile whose tone is a CSS class.
 */
import { Icon, type IconName, type Tone } from '../../../ui';

export function KindBadge({ icon, tone }: { icon: IconName; tone: Tone }) {
  return (
    <span class={`ov-tile tf-kind ${tone}`}>
      <Icon name={icon} size={18} />
    </span>
  );
}
