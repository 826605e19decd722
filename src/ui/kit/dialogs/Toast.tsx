import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { Icon } from '../icons/Icon';
import { Layer } from './Layer';

interface ToastProps {
  /** Keep the toast mounted and empty while there is nothing to say, so that screen readers hear the next text. */
  children?: ComponentChildren;
  onClose: () => void;
}

/** One message at the window's edge. The caller keeps the time. */
export function Toast({ children, onClose }: ToastProps) {
  return (
    <Layer>
      <div role="status" aria-live="polite">
        {children && (
          <div class="toast">
            <Icon name="Info" size={18} />
            <span>{children}</span>
            <button type="button" class="icon-button" aria-label={translate('Zamknij komunikat')} onClick={onClose}>
              <Icon name="X" size={18} />
            </button>
          </div>
        )}
      </div>
    </Layer>
  );
}
