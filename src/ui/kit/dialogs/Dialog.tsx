import type { ComponentChildren } from 'preact';
import { useId, useRef } from 'preact/hooks';
import { leave } from '../../../core/unsaved';
import { translate } from '../../translation';
import { Icon } from '../icons/Icon';
import { Layer } from './Layer';
import { useDialog } from './layers';

export interface DialogHeadProps {
  title: string;
  /** Whom and what it concerns, under the title: `<><b>{child}</b> · {number}</>`. It is read out with the title. */
  subject?: ComponentChildren;
  /** Stands before the title. */
  avatar?: ComponentChildren;
  closeLabel?: string;
  /** Called once the person may leave: whoever typed something has been asked. Other buttons may call it themselves. */
  onClose: () => void;
  /** While a step runs that must not be left: Escape, the backdrop and the close button do nothing. */
  locked?: boolean;
}

interface DialogProps extends DialogHeadProps {
  /** In the middle of the page, not at its edge. */
  isWindow?: boolean;
  className: string;
  firstFocus: (dialog: HTMLElement) => HTMLElement | null;
  children?: ComponentChildren;
}

/** What a window and a side drawer share: the backdrop, the focus rules and the head. */
export function Dialog(props: DialogProps) {
  return (
    <Layer>
      <OpenDialog {...props} />
    </Layer>
  );
}

function OpenDialog(props: DialogProps) {
  const { title, subject, avatar, closeLabel = translate('Zamknij'), onClose, locked, isWindow } = props;
  const dialog = useRef<HTMLDivElement>(null);
  const subjectId = useId();
  const close = () => leave(onClose, { place: dialog.current });
  useDialog(dialog, { onClose: close, locked, firstFocus: props.firstFocus });
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: for the mouse only; the keyboard has Escape and the close button
    <div
      class={isWindow ? 'modal-backdrop' : 'sheet-layer'}
      onMouseDown={(event) => {
        if (event.target === event.currentTarget && !locked) close();
      }}
    >
      <div
        ref={dialog}
        class={props.className}
        data-window={isWindow}
        role="dialog"
        aria-modal="true"
        aria-label={title}
        aria-describedby={subject ? subjectId : undefined}
      >
        <div class={isWindow ? 'modal-head' : 'sheet-head'}>
          {avatar}
          <div>
            <h2>{title}</h2>
            {subject && (
              <p id={subjectId} class={isWindow ? 'modal-subject' : undefined}>
                {subject}
              </p>
            )}
          </div>
          <button
            type="button"
            class="icon-button dialog-close"
            aria-label={closeLabel}
            aria-disabled={locked || undefined}
            onClick={() => locked || close()}
          >
            <Icon name="X" />
          </button>
        </div>
        {props.children}
      </div>
    </div>
  );
}
