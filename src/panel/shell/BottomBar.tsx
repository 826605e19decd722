/*
 * Draws the quick links and, after them, the button that opens and closes the drawer. Whether the
 * drawer is open is the caller's state: the bar shows `drawerOpen` and reports presses through
 * `onDrawer` and `onNavigate`.
 */
import { Link } from 'wouter-preact';
import { Icon } from '../../ui';
import { translate } from '../../ui/translation';
import type { DrawerProps } from './Drawer';
import { bottomBarKeys } from './navigation';
import { SectionBadge } from './SectionBadge';

interface Props extends Omit<DrawerProps, 'open' | 'onClose'> {
  drawerOpen: boolean;
  onDrawer: () => void;
  onNavigate: () => void;
}

export function BottomBar({ user, visible, current, badges, drawerOpen, onDrawer, onNavigate }: Props) {
  // The keys give the order and `visible` decides what is shown. A key without a visible section
  // yields an empty array, which flatMap drops: of keys a, b, c with b not visible, a and c
  // remain.
  const items = bottomBarKeys(user).flatMap((key) => visible.find((item) => item.key === key) ?? []);
  return (
    <nav class="bottom-bar" aria-label={translate('Szybka nawigacja')}>
      {items.map(({ key, label, icon }) => (
        <Link
          key={key}
          href={`/panel/${key}`}
          class={key === current ? 'active' : ''}
          aria-current={key === current ? 'page' : undefined}
          onClick={onNavigate}
        >
          <Icon name={icon} size={22} />
          <span>{translate(label)}</span>
          {key === 'wiadomosci' && <SectionBadge section={key} unread={badges.messages} />}
        </Link>
      ))}
      <button type="button" aria-controls="panel-drawer" aria-expanded={drawerOpen} onClick={onDrawer}>
        <Icon name={drawerOpen ? 'X' : 'Menu'} size={22} />
        <span>{translate(drawerOpen ? 'Zamknij' : 'Więcej')}</span>
      </button>
    </nav>
  );
}
