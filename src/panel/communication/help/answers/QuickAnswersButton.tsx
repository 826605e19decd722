/*
 * Opens a panel of ready replies under or over its button and hands the chosen text to the message
 * field. Opening takes two passes: the panel is rendered without a placement, then measured
 * against the button and what clips it, and rendered again in its place. Closing by any route goes
 * through `open`, and the effect's cleanup then forgets the placement.
 */
import { useId, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useOutsidePress } from '../../../../core/hooks';
import { Button, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { QuickAnswer } from '../api';
import { clipBounds, type Placement, placeAnswersPanel } from './placement';
import { QuickAnswersPanel } from './QuickAnswersPanel';
import '../help.css';

interface Props {
  onInsert: (text: string) => void;
  /** The organization, for which the answers are remembered a while. */
  scope?: string;
}

/** Stands beside a message field and opens the ready replies. */
export function QuickAnswersButton({ onInsert, scope = '' }: Props) {
  const label = translate('Gotowe odpowiedzi');
  const panelId = useId();
  const container = useRef<HTMLDivElement>(null);
  const [open, setOpen] = useState(false);
  const [placement, setPlacement] = useState<Placement>();
  const [announcement, setAnnouncement] = useState('');
  useOutsidePress(container, () => setOpen(false), open);

  useLayoutEffect(() => {
    const anchor = container.current;
    if (!open || !anchor) return;
    // Only a resize measures again while the panel is open.
    const place = () => setPlacement(placeAnswersPanel(anchor.getBoundingClientRect(), clipBounds(anchor), innerWidth));
    place();
    addEventListener('resize', place);
    return () => {
      removeEventListener('resize', place);
      // The next opening must start unplaced, since the panel takes the focus when its placement
      // first becomes known.
      setPlacement(undefined);
    };
  }, [open]);

  const toggle = () => {
    // Emptied so that inserting the same answer twice changes the live region twice.
    setAnnouncement('');
    setOpen(!open);
  };
  const close = () => {
    setOpen(false);
    // The toggle stands before the panel, so it is the first button found. An outside press closes
    // without this, leaving the focus where the person pressed.
    requestAnimationFrame(() => container.current?.querySelector('button')?.focus());
  };
  const insert = ({ title, body }: QuickAnswer) => {
    setOpen(false);
    // The live region is outside the panel, so it outlasts it.
    setAnnouncement(translate('Wstawiono odpowiedź: {0}', title));
    onInsert(body);
  };

  return (
    <div ref={container} class="hc-quick">
      <Button
        type="button"
        secondary
        small
        icon="MessageSquare"
        title={label}
        aria-label={label}
        aria-expanded={open}
        aria-controls={open ? panelId : undefined}
        onClick={toggle}
      >
        <span class="hc-quick-label">
          {label}
          <Icon name="ChevronDown" size={16} className="fold-caret" />
        </span>
      </Button>
      {open && <QuickAnswersPanel id={panelId} scope={scope} placement={placement} onInsert={insert} onClose={close} />}
      <span class="sr-only" aria-live="polite">
        {announcement}
      </span>
    </div>
  );
}
