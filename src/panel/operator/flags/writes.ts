import { useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useMountedRef } from '../../../core/hooks';
import { translate } from '../../../ui/translation';
import { type FlagChange, setFlag } from './api';

export interface FlagWrites {
  /**
   * `label` names the flag in what is said afterwards. A failure shows on the panel; once that was left, it is thrown to
   * the action of the control that was pressed.
   */
  write(change: FlagChange, label: string): Promise<void>;
  isWriting(flag: string, tenantId: string | null): boolean;
  /** Some write is under way. */
  busy: boolean;
  error: unknown;
  notice: string;
}

const keyOf = (flag: string, tenantId: string | null) => `${flag}:${tenantId ?? 'global'}`;

/** Each value has its own version, so several may be written at once. A write lasts until the list shows its outcome. */
export function useFlagWrites(reload: () => Promise<unknown>): FlagWrites {
  const [running, setRunning] = useState<string[]>([]);
  const [error, setError] = useState<unknown>();
  const [notice, setNotice] = useState('');
  const isShown = useMountedRef();

  const write: FlagWrites['write'] = async (change, label) => {
    const key = keyOf(change.flag, change.tenant_id);
    setRunning((keys) => [...keys, key]);
    setError(undefined);
    setNotice('');
    try {
      const { changed } = await setFlag(change).finally(reload);
      setNotice(changed ? translate('Zapisano: {0}.', label) : translate('Bez zmian — wartość była już ustawiona.'));
    } catch (failure) {
      if (!isShown.current) throw new Error(`${label}: ${errorText(failure)}`);
      setError(failure);
    } finally {
      setRunning((keys) => keys.filter((other) => other !== key));
    }
  };

  const isWriting: FlagWrites['isWriting'] = (flag, tenantId) => running.includes(keyOf(flag, tenantId));
  return { write, isWriting, busy: running.length > 0, error, notice };
}
