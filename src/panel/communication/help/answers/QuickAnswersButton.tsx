import { useId, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useOutsidePress } from '../../../../core/hooks';
import { Button, classNames, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { QuickAnswer } from '../api';
import { clipBounds, type Placement, placeAnswersPanel } from './placement';
import { QuickAnswersPanel } from './QuickAnswersPanel';
import '../help.css';

interface Props {
  onInsert: (text: string) => void;
  /** The organization, for which the answers are remembered a while. */
  scope?: string;
  label?: string;
  /** The icon alone. */
  compact?: boolean;
  disabled?: boolean;
  className?: string;
}

/** Stands beside a message field and opens the ready replies. */
export function QuickAnswersButton(props: Props) {
  const { onInsert, scope = '', label = translate('Gotowe odpowiedzi'), compact, disabled, className } = props;
  const panelId = useId();
  const container = useRef<HTMLDivElement>(null);
  const [open, setOpen] = useState(false);
  const [placement, setPlacement] = useState<Placement>();
  const [announcement, setAnnouncement] = useState('');
  if (open && disabled) setOpen(false);
  useOutsidePress(container, () => setOpen(false), open);

  useLayoutEffect(() => {
    const anchor = container.current;
    if (!open || !anchor) return;
    const place = () => setPlacement(placeAnswersPanel(anchor.getBoundingClientRect(), clipBounds(anchor), innerWidth));
    place();
    addEventListener('resize', place);
    return () => {
      removeEventListener('resize', place);
      setPlacement(undefined);
    };
  }, [open]);

  const toggle = () => {
    setAnnouncement('');
    setOpen(!open);
  };
  const close = () => {
    setOpen(false);
    requestAnimationFrame(() => container.current?.querySelector('button')?.focus());
  };
  const insert = ({ title, body }: QuickAnswer) => {
    setOpen(false);
    setAnnouncement(translate('Wstawiono odpowiedź: {0}', title));
    onInsert(body);
  };

  return (
    <div ref={container} class={classNames('hc-quick', compact && 'is-compact', className)}>
      <Button
        type="button"
        secondary
        small
        icon="MessageSquare"
        title={label}
        aria-label={label}
        aria-expanded={open}
        aria-controls={open ? panelId : undefined}
        disabled={disabled}
        onClick={toggle}
      >
        <span class="hc-quick-label">
          {label}
          <Icon name="ChevronDown" size={16} className="hc-caret" />
        </span>
      </Button>
      {open && <QuickAnswersPanel id={panelId} scope={scope} placement={placement} onInsert={insert} onClose={close} />}
      <span class="sr-only" aria-live="polite">
        {announcement}
      </span>
    </div>
  );
}
