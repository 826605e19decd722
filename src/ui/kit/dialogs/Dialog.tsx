import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { leave } from '../../../core/unsaved';
import { translate } from '../../translation';
import { Icon } from '../icons/Icon';
import { Layer } from './Layer';
import { useDialog } from './layers';

interface DialogProps {
  title: string;
  /** Called once the person may leave: whoever typed something has been asked. Other buttons may call it themselves. */
  onClose: () => void;
  /** While a step runs that must not be left: Escape, the backdrop and the close button do nothing. */
  locked?: boolean;
  /** In the middle of the page, not at its edge. */
  isWindow?: boolean;
  className: string;
  backdropClass: string;
  firstFocus: (dialog: HTMLElement) => HTMLElement | null;
  children?: ComponentChildren;
}

/** What a window and a side drawer share: the backdrop, the focus rules and the name. */
export function Dialog(props: DialogProps) {
  return (
    <Layer>
      <OpenDialog {...props} />
    </Layer>
  );
}

function OpenDialog(props: DialogProps) {
  const { title, onClose, locked, isWindow, className, backdropClass, firstFocus, children } = props;
  const dialog = useRef<HTMLDivElement>(null);
  const close = () => leave(onClose, { place: dialog.current });
  useDialog(dialog, { onClose: close, locked, firstFocus });
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: for the mouse only; the keyboard has Escape and the close button
    <div
      class={backdropClass}
      onMouseDown={(event) => {
        if (event.target === event.currentTarget && !locked) close();
      }}
    >
      <div ref={dialog} class={className} data-window={isWindow} role="dialog" aria-modal="true" aria-label={title}>
        {children}
      </div>
    </div>
  );
}

interface CloseButtonProps {
  onClose: () => void;
  locked?: boolean;
  label?: string;
}

export function CloseButton({ onClose, locked = false, label = translate('Zamknij') }: CloseButtonProps) {
  return (
    <button
      type="button"
      class="icon-button dialog-close"
      aria-label={label}
      aria-disabled={locked || undefined}
      onClick={({ currentTarget }) => {
        if (!locked) leave(onClose, { place: currentTarget.closest('[role="dialog"]') });
      }}
    >
      <Icon name="X" />
    </button>
  );
}
