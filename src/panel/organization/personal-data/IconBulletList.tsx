/*
 * Draws a list with one shared icon before each text; the text is also the key, so items must
 * differ.
 */
import { Icon, type IconName } from '../../../ui';
import './personal-data.css';

export function IconBulletList({ items, icon }: { items: readonly string[]; icon: IconName }) {
  return (
    <ul class="pd-points">
      {items.map((item) => (
        <li key={item}>
          <Icon name={icon} size={18} />
          {item}
        </li>
      ))}
    </ul>
  );
}
