/*
 * Draws the button with the person's name and the panel below it, with links, the language picker
 * and signing out. One `open` flag drives it: the button toggles it, while Escape, a press
 * outside, a followed link and signing out clear it. The panel exists only while the flag is set,
 * so its elements are made anew at each opening.
 */
import { useId, useRef, useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { useOutsidePress } from '../../core/hooks';
import type { SessionUser, UserRole } from '../../core/session';
import { entryOf } from '../../core/tables';
import { Avatar, Icon, type IconName, LanguagePicker, useEscape } from '../../ui';
import { text, translate } from '../../ui/translation';

/** As people call themselves here; other screens have a table of their own. */
const roleNames = {
  parent: text('Rodzic'),
  instructor: text('Prowadzący'),
  owner: text('Właściciel'),
  admin: text('Administrator'),
  manager: text('Menedżer'),
  reception: text('Recepcja'),
  platform: text('Administrator platformy'),
} satisfies Record<UserRole, string>;

export function AccountMenu({ user, onLogout }: { user: SessionUser; onLogout: () => void }) {
  const [open, setOpen] = useState(false);
  // Holds the button as well as the panel. Were the button outside, a press on it would close the
  // open menu and the click that follows would open it again.
  const box = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  // Ties the button's `aria-controls` to the panel; a generated id cannot clash with another one
  // on the page.
  const panelId = useId();
  // A role without an entry in the table falls back to the general word for a user.
  const roleName = translate(entryOf(roleNames, user.role) ?? 'Użytkownik');
  const close = () => setOpen(false);

  // Closing removes the panel together with any focused link in it, so the focus is put back on
  // the button; otherwise the keyboard would lose its place.
  useEscape(() => {
    close();
    button.current?.focus();
  }, open);

  // Unlike Escape, this leaves the focus alone, as the person has just pressed something else.
  useOutsidePress(box, close, open);

  // For the 'platform' role the link to notifications is left out and help leads to /pomoc,
  // outside the panel's own paths.
  return (
    <div class="account-box" ref={box}>
      <button
        class="account"
        type="button"
        ref={button}
        aria-haspopup="menu"
        aria-expanded={open}
        aria-controls={panelId}
        onClick={() => setOpen(!open)}
      >
        <Avatar name={user.name} id={user.id} size={32} />
        <span>
          <b>{user.name}</b>
          <small>{roleName}</small>
        </span>
        <Icon name="ChevronDown" size={16} />
      </button>
      {open && (
        <section class="menu-panel" id={panelId}>
          <header>
            <Avatar name={user.name} id={user.id} size={40} />
            <div>
              <b>{user.name}</b>
              <small>{user.email}</small>
              <small>
                <Icon name="Building2" size={14} />
                {user.tenant_name} · {roleName}
              </small>
            </div>
          </header>
          <div role="menu" aria-label={translate('Menu konta')}>
            <MenuLink href="/panel/konto" icon="UserRound" label={translate('Moje konto')} onClick={close} />
            {user.role !== 'platform' && (
              <MenuLink
                href="/panel/powiadomienia"
                icon="BellRing"
                label={translate('Powiadomienia')}
                onClick={close}
              />
            )}
            <MenuLink
              href={user.role === 'platform' ? '/pomoc' : '/panel/pomoc'}
              icon="CircleHelp"
              label={translate('Pomoc')}
              onClick={close}
            />
          </div>
          <div class="menu-item">
            <Icon name="Languages" size={18} />
            <span>{translate('Język aplikacji')}</span>
            <LanguagePicker compact />
          </div>
          <button
            class="menu-item"
            type="button"
            onClick={() => {
              // Closed first, so that the menu does not stay open while signing out is under way.
              close();
              onLogout();
            }}
          >
            <Icon name="LogOut" size={18} />
            <span>{translate('Wyloguj')}</span>
          </button>
        </section>
      )}
    </div>
  );
}

/**
 * `onClick` only has to close the menu: the Link changes the address by itself.
 */
function MenuLink({
  href,
  icon,
  label,
  onClick,
}: {
  href: string;
  icon: IconName;
  label: string;
  onClick: () => void;
}) {
  return (
    <Link class="menu-item" role="menuitem" href={href} onClick={onClick}>
      <Icon name={icon} size={18} />
      <span>{label}</span>
    </Link>
  );
}
