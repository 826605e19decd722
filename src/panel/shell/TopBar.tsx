/*
 * Draws the bar across the top of the panel: drawer button, motto, search, language,
 * notifications, help and account. It keeps no state; what is open or unread arrives through the
 * props, and the buttons report back through callbacks, so the parent must pass new props for the
 * bar to change.
 */
import { Link } from 'wouter-preact';
import type { SessionUser } from '../../core/session';
import { Icon, IconButton, LanguagePicker } from '../../ui';
import { translate } from '../../ui/translation';
import { AccountMenu } from './AccountMenu';
import { NotificationCount } from './SectionBadge';

interface Props {
  user: SessionUser;
  /**
   * Feeds aria-expanded on the menu button, whose aria-controls expects the drawer to have the id
   * 'panel-drawer'.
   */
  drawerOpen: boolean;
  /**
   * Zero or less draws no badge; the check is made in the bar because NotificationCount itself
   * would draw a 0.
   */
  unreadNotifications: number;
  onDrawer: () => void;
  onSearch: () => void;
  onNotifications: () => void;
  onLogout: () => void;
}

export function TopBar(props: Props) {
  const { user, drawerOpen, unreadNotifications, onDrawer, onSearch, onNotifications, onLogout } = props;
  return (
    <header class="topbar">
      <IconButton
        icon="Menu"
        className="menu-button"
        label={translate('Nawigacja')}
        aria-controls="panel-drawer"
        aria-expanded={drawerOpen}
        onClick={onDrawer}
      />
      <p class="motto">
        {translate('Więcej niż zajęcia.')} <b>{translate('Lepsze jutro.')}</b>
      </p>
      <button class="search-button" type="button" onClick={onSearch}>
        <Icon name="Search" size={16} />
        <span class="clip">{translate('Szukaj w całej przestrzeni…')}</span>
        <kbd>Ctrl K</kbd>
      </button>
      <div class="top-actions">
        <LanguagePicker compact />
        <button class="top-link" type="button" onClick={onNotifications}>
          <Icon name="Bell" size={18} />
          <span>{translate('Powiadomienia')}</span>
          {unreadNotifications > 0 && <NotificationCount count={unreadNotifications} />}
        </button>
        <Link class="top-link" href="/panel/pomoc">
          <Icon name="CircleHelp" size={18} />
          <span>{translate('Pomoc')}</span>
        </Link>
        <AccountMenu user={user} onLogout={onLogout} />
      </div>
    </header>
  );
}
