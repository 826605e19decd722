import type { ComponentChildren } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { useOutsidePress } from '../../../core/hooks';
import { useEscape } from '../dialogs/layers';
import { Icon } from '../icons/Icon';

/** In a `FilterBar`: a line that says what is chosen, and opens the controls over the page. */
export function FilterMenu({ summary, children }: { summary: string; children: ComponentChildren }) {
  const menu = useRef<HTMLDetailsElement>(null);
  const [open, setOpen] = useState(false);
  useOutsidePress(menu, () => setOpen(false), open);
  useEscape(() => {
    setOpen(false);
    menu.current?.querySelector('summary')?.focus();
  }, open);
  return (
    <details ref={menu} class="filter-menu" open={open}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: a summary is a button, for the keyboard too */}
      <summary
        class="select"
        onClick={(event) => {
          event.preventDefault();
          setOpen(!open);
        }}
      >
        <Icon name="Filter" size={16} />
        {summary}
      </summary>
      {open && <div class="menu-panel">{children}</div>}
    </details>
  );
}
