import { Icon, type IconName } from '../../ui';
import { tie } from '../parts/text';

/** A row of short promises under a showcase. */
export function Strip({ items }: { items: readonly (readonly [icon: IconName, text: string])[] }) {
  return (
    <ul class="mk-strip">
      {items.map(([icon, text]) => (
        <li key={text}>
          <Icon name={icon} size={18} />
          {tie(text)}
        </li>
      ))}
    </ul>
  );
}
