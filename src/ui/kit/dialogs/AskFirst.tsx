import { type ComponentChildren, cloneElement, type VNode } from 'preact';
import { useState } from 'preact/hooks';
import { pressNow } from '../../../core/events';
import { answer } from '../../../core/unsaved';
import { translate } from '../../translation';
import { ConfirmDialog } from './ConfirmDialog';

interface Asking {
  /** Whom and what it concerns: `<><b>{child}</b> · {camp}</>`. */
  subject: ComponentChildren;
  /** What cannot be had back afterwards. Without it the button does its work at once. */
  loses?: ComponentChildren;
  /** For what takes nothing away, but binds somebody. */
  harmless?: boolean;
  /** The button as it would stand without the question; an icon alone has its words in `label`. */
  children: VNode<{
    label?: string;
    children?: ComponentChildren;
    disabled?: boolean;
    busy?: boolean;
    onClick?: () => unknown;
  }>;
}

/**
 * Around a button that takes something away for good: its press asks, and only the answer does it. The answer holds for
 * what stood there when the question was asked, and the server refuses it if that has changed meanwhile.
 */
export function AskFirst(props: Asking) {
  const [asked, setAsked] = useState<Asking & { press: ReturnType<typeof pressNow> }>();
  const { disabled, busy } = props.children.props;
  const { label, children, onClick } = (asked ?? props).children.props;
  const words = label ?? String(children);
  const close = () => setAsked(undefined);
  return (
    <>
      {props.loses
        ? cloneElement(props.children, { onClick: () => setAsked({ ...props, press: pressNow() }) })
        : props.children}
      {asked && (
        <ConfirmDialog
          danger={!asked.harmless}
          title={words}
          subject={asked.subject}
          submitLabel={words}
          submitDisabled={disabled || busy}
          cancelLabel={translate('Wróć')}
          onSubmit={() => {
            close();
            answer(asked.press, () => void onClick?.());
          }}
          onClose={close}
        >
          {asked.loses}
        </ConfirmDialog>
      )}
    </>
  );
}
