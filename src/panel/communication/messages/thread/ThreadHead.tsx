/*
 * Lays out the bar above a thread: a button back to the conversation list, then whatever the
 * caller puts beside it.
 */
import type { ComponentChildren } from 'preact';
import { IconButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import './thread.css';

export function ThreadHead({ onBack, children }: { onBack: () => void; children?: ComponentChildren }) {
  return (
    <div class="msg-head">
      <IconButton className="msg-back" icon="ArrowLeft" label={translate('Wróć do listy rozmów')} onClick={onBack} />
      {children}
    </div>
  );
}
