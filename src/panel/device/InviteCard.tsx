/*
 * Draws one invitation and reports the person's choice through `onEnable` and `onLater`; it
 * neither switches anything on nor hides itself. Its progress comes from the caller's `action`: a
 * notice takes the place of both buttons, while an error appears above them so that the person can
 * try again. The status paragraph stays in the page even without a notice, so that screen readers
 * announce the words when they arrive.
 */
import type { ComponentChildren } from 'preact';
import { errorText } from '../../core/api';
import type { Action } from '../../core/hooks';
import { Button, ErrorNote, Icon, type IconName } from '../../ui';
import { translate } from '../../ui/translation';
import './device.css';

interface InviteCardProps {
  icon: IconName;
  title: string;
  text: string;
  children?: ComponentChildren;
  /** What the main button does, with its words. */
  enableLabel: string;
  onEnable: () => void;
  onLater: () => void;
  action: Action;
}

/** A card on a home that offers to switch something on for this phone. */
export function InviteCard(props: InviteCardProps) {
  const { icon, title, text, children, enableLabel, onEnable, onLater, action } = props;
  // One flag serves both buttons: the main one changes its words, and the other is disabled so
  // that nobody declines halfway.
  const busy = action.busy !== '';
  return (
    <section class="card device-invite" aria-label={title}>
      <div class="card-head">
        <Icon name={icon} size={20} />
        <div>
          <h2>{title}</h2>
          <p>{text}</p>
        </div>
      </div>
      {children}
      <p class="device-status" role="status">
        {action.notice}
      </p>
      {action.error !== undefined && <ErrorNote>{errorText(action.error)}</ErrorNote>}
      {!action.notice && (
        <div class="line">
          <Button type="button" busy={busy} onClick={onEnable}>
            {busy ? translate('Włączanie…') : enableLabel}
          </Button>
          <Button secondary type="button" disabled={busy} onClick={onLater}>
            {translate('Nie teraz')}
          </Button>
        </div>
      )}
    </section>
  );
}
