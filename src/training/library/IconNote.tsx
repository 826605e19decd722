import { Icon, type IconName } from '../../ui';
import './library.css';

/** Small print behind an icon. */
export function IconNote({ icon, children }: { icon: IconName; children: string }) {
  return (
    <p class="ex-note">
      <Icon name={icon} size={18} />
      {children}
    </p>
  );
}
