/*
 * Draws the side menu and keeps its scrolling and focus in step with the panel. The list is built
 * from the sections that the enabled modules allow, while `visible` tells which of them can be
 * shown yet; the others hold their place unseen. One effect brings the current link into view,
 * another moves the focus in on opening and back on closing. The drawer is memoised, so `badges`
 * and `onClose` should keep their identity between drawings, or it is drawn again for nothing.
 */
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { useEnabledModules } from '../../core/modules';
import type { SessionUser } from '../../core/session';
import { isStaff } from '../../core/session';
import { Icon, IconButton, Logo, memo } from '../../ui';
import { text, translate } from '../../ui/translation';
import { everyModule, groupNavItems, type NavItem, visibleSections } from './navigation';
import { type BadgeCounts, SectionBadge, unreadIn } from './SectionBadge';

/**
 * Roles without an entry, such as owner and admin, get the organiser's caption in the drawer's
 * head.
 */
const captions: Record<string, string> = {
  parent: text('Przestrzeń Twojej rodziny'),
  instructor: text('Przestrzeń prowadzącego'),
  reception: text('Panel recepcji'),
  manager: text('Panel menedżera'),
};

/**
 * BottomBar builds its own props on these, leaving out `open` and `onClose`, so a field added here
 * is asked of it too.
 */
export interface DrawerProps {
  user: SessionUser;
  visible: NavItem[];
  current: string;
  badges: BadgeCounts;
  open: boolean;
  onClose: () => void;
}

export const Drawer = memo(({ user, visible, current, badges, open, onClose }: DrawerProps) => {
  const nav = useRef<HTMLElement>(null);
  // Sections that may come with the modules keep their places: nothing moves below a finger.
  const { enabled = everyModule } = useEnabledModules();
  // A link, the search or a reload may lead to a section further down the list.
  useEffect(() => {
    const list = nav.current;
    const item = list?.querySelector('.active');
    if (!list || !item) return;
    // Both rectangles are measured from the window, so their difference is the link's place within
    // the frame, however far the list is scrolled.
    const [frame, place] = [list.getBoundingClientRect(), item.getBoundingClientRect()];
    // A link that is wholly in view leaves the list where it is, so pressing one does not make the
    // menu jump.
    if (place.top < frame.top || place.bottom > frame.bottom) {
      // Puts the top of the link at the middle of the frame. With the frame at 100, 400 high, and
      // the link at 700, the list scrolls by 700 - 100 - 200 = 400 and the link lands at 300.
      list.scrollTop += place.top - frame.top - frame.height / 2;
    }
  }, [current]);
  // The keyboard goes along into the open menu, and back out of it.
  useLayoutEffect(() => {
    const list = nav.current;
    // Read before the focus moves below, or the way back would lead to a link of the menu itself.
    const opener = document.activeElement;
    if (!open || !list) return;
    // A link hidden by `visibility` refuses the focus, so the next step looks at where the focus
    // really is and not at whether a link was found.
    list.querySelector<HTMLElement>('.active')?.focus();
    // The current one may be missing, or still be coming.
    if (!list.contains(document.activeElement)) list.querySelector('a')?.focus();
    // Runs when the menu closes or is taken away. The focus goes back only if it is still in the
    // drawer, the close button in its head included, so a field focused elsewhere in the meantime
    // keeps it.
    return () => {
      const isInside = list.parentElement?.contains(document.activeElement);
      if (isInside && opener instanceof HTMLElement) opener.focus();
    };
  }, [open]);

  return (
    <>
      <aside class={open ? 'sidebar open' : 'sidebar'} id="panel-drawer">
        <div class="sidebar-head">
          <Logo light />
          <IconButton icon="X" label={translate('Zamknij menu')} onClick={onClose} />
        </div>
        <Link class="org" href="/panel/konto" onClick={onClose}>
          <Icon name="Building2" size={18} />
          <span>
            <b>{user.tenant_name}</b>
            <small>{translate(captions[user.role] ?? 'Panel organizatora')}</small>
          </span>
          <Icon name="ChevronDown" size={16} />
        </Link>
        <nav ref={nav} class="nav" aria-label={translate('Nawigacja')}>
          {groupNavItems(visibleSections(user, enabled), isStaff(user.role)).map(({ key, label, icon, heading }) => (
            <>
              {heading && <h3 key={heading}>{translate(heading)}</h3>}
              <SectionLink
                key={key}
                section={key}
                label={translate(label)}
                icon={icon}
                isCurrent={key === current}
                isComing={!visible.some((item) => item.key === key)}
                unread={unreadIn(key, badges)}
                onClick={onClose}
              />
            </>
          ))}
        </nav>
        <div class="sidebar-card">
          <Icon name="Crown" size={18} />
          <div>
            <b>{translate('Profesjonalne zarządzanie.')}</b>
            <b>{translate('Realne efekty.')}</b>
            {translate('Ludzie. Pasja. Rozwój.')}
          </div>
        </div>
      </aside>
      {open && <button class="drawer-scrim" type="button" aria-label={translate('Zamknij menu')} onClick={onClose} />}
    </>
  );
});

interface LinkProps extends Pick<NavItem, 'label' | 'icon'> {
  section: string;
  isCurrent: boolean;
  /**
   * Hides the link but keeps its room, and also keeps it from the keyboard.
   */
  isComing: boolean;
  /**
   * The count of this section alone, not the whole `badges` object, so that a new message does not
   * redraw the links whose number stays the same.
   */
  unread: number;
  onClick: () => void;
}

/** A step to another section, or a new count, changes one or two links of fifty. */
const SectionLink = memo(({ section, label, icon, isCurrent, isComing, unread, onClick }: LinkProps) => {
  return (
    <Link
      href={`/panel/${section}`}
      class={isCurrent ? 'active' : ''}
      style={{ visibility: isComing ? 'hidden' : undefined }}
      aria-current={isCurrent ? 'page' : undefined}
      title={label}
      onClick={onClick}
    >
      <Icon name={icon} size={18} />
      <span>{label}</span>
      <SectionBadge section={section} unread={unread} />
    </Link>
  );
});
