import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { useOutsidePress } from '../../core/hooks';
import { Button, classNames, Icon, IconButton, Logo, useEscape } from '../../ui';
import { siteMenu } from './site-menu';

/** A finger enters a group and clicks it in one tap, and in the narrow menu a group would open under a passing mouse. */
function opensOnEntering({ pointerType }: PointerEvent): boolean {
  return pointerType === 'mouse' && matchMedia('(min-width: 1101px)').matches;
}

export function SiteHeader({ path }: { path: string }) {
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [openGroup, setOpenGroup] = useState('');
  /** Closed by Escape while the focus, which would show it, is still inside. */
  const [shutGroup, setShutGroup] = useState('');
  const bar = useRef<HTMLDivElement>(null);

  const close = () => {
    setMenuOpen(false);
    setOpenGroup('');
  };
  // A group shows for as long as the keyboard's focus is inside it, so the focus goes on to the new page.
  const follow = () => {
    close();
    document.getElementById('main')?.focus({ preventScroll: true });
  };
  const isOpen = isMenuOpen || openGroup !== '';
  useLayoutEffect(() => close, [path]);
  useOutsidePress(bar, close, isOpen);
  useEscape(() => {
    if (isMenuOpen) bar.current?.querySelector<HTMLElement>('.mk-toggle')?.focus();
    close();
  }, isOpen);

  return (
    <header
      class="mk-header"
      onFocusOut={({ currentTarget, relatedTarget }) => {
        // The open menu would cover what has the focus next.
        if (relatedTarget && !currentTarget.contains(relatedTarget as Node)) close();
      }}
    >
      <div ref={bar} class="mk-bar">
        <Logo />
        {/* Before the menu that it opens, so that the keyboard goes on into it. */}
        <IconButton
          className="mk-toggle"
          icon={isMenuOpen ? 'X' : 'Menu'}
          label={isMenuOpen ? 'Zamknij menu' : 'Otwórz menu'}
          aria-controls="site-menu"
          aria-expanded={isMenuOpen}
          onClick={() => setMenuOpen(!isMenuOpen)}
        />
        <nav id="site-menu" class="mk-nav" aria-label="Menu główne">
          {siteMenu.map(({ label, ...group }) =>
            'path' in group ? (
              <Link key={label} href={group.path} onClick={follow}>
                {label}
              </Link>
            ) : (
              // biome-ignore lint/a11y/noStaticElementInteractions: it hears the keys of the button and links inside
              <div
                key={label}
                class={classNames('mk-group', shutGroup === label && 'is-shut')}
                onPointerEnter={(event) => opensOnEntering(event) && setOpenGroup(label)}
                onPointerLeave={(event) => opensOnEntering(event) && setOpenGroup('')}
                onFocusOut={({ currentTarget, relatedTarget }) => {
                  if (!currentTarget.contains(relatedTarget as Node | null)) setShutGroup('');
                }}
                onKeyDown={({ key, currentTarget }) => {
                  if (key !== 'Escape') return;
                  currentTarget.querySelector('button')?.focus();
                  setShutGroup(label);
                }}
              >
                <button
                  type="button"
                  aria-expanded={openGroup === label}
                  onClick={() => setOpenGroup(openGroup === label ? '' : label)}
                >
                  {label}
                  <Icon name="ChevronDown" size={16} />
                </button>
                <div class="mk-drop">
                  {group.entries.map(([name, href, description]) => (
                    <Link key={href} href={href} onClick={follow}>
                      <b>{name}</b>
                      <small>{description}</small>
                    </Link>
                  ))}
                </div>
              </div>
            ),
          )}
        </nav>
        <Button href="/logowanie" className="mk-sign">
          Zaloguj się
        </Button>
      </div>
    </header>
  );
}
