import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { type ScreenRecords, useScreenRecords } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { translate } from '../../../ui/translation';
import { pricingErrorText } from './wording';

export interface PricingResource<Data>
  extends Pick<ScreenRecords<Data>, 'data' | 'notice' | 'busy' | 'save' | 'clear'> {
  /** Nothing has arrived yet, and a load is under way. */
  waiting: boolean;
  /** Why the last load failed, or "". The data of an earlier one stay. */
  error: string;
  retry(): void;
  /** Why the last `change` failed, or "". */
  refusal: string;
  /** A write from a button of the list, which `busy` then names. */
  change(name: string, send: () => Promise<unknown>, texts: { notice: string; fallback: string }): void;
}

/** What a tab loads when it opens, and how it is changed. `onDone` follows every write. */
export function usePricingResource<Data>(loader: () => Promise<Data>, onDone?: Reload): PricingResource<Data> {
  const { loading, loadFailure, ...records } = useScreenRecords(loader, { key: 'pricing', onDone });
  const [fallback, setFallback] = useState('');
  return {
    ...records,
    waiting: loading && !records.data,
    error: loading ? '' : failureText(loadFailure, translate('Nie udało się wczytać danych.')),
    retry: () => void records.reload(),
    refusal: pricingErrorText(records.refusal, fallback),
    change(name, send, { notice, fallback }) {
      setFallback(fallback);
      void records.write(send, { name, notice });
    },
  };
}
