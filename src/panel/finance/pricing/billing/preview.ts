import { useState } from 'preact/hooks';
import { newClientId } from '../../../../core/client-id';
import { useLoad } from '../../../../core/hooks';
import { translate } from '../../../../ui/translation';
import { loadTariffs, type Tariff } from '../tariffs/api';
import { pricingErrorText } from '../wording';
import { type BillingPreview, previewBilling } from './api';

/** One preview has one key, so that every attempt to issue it is the same request to the server. */
export interface PreparedRun {
  preview: BillingPreview;
  /** As the preview found them, the paused ones too: a colleague may have replaced one since the tab was opened. */
  tariffs: readonly Tariff[];
  requestKey: string;
}

interface RunPreview {
  /** Stays while a newer one loads, and while the month is no month. */
  run: PreparedRun | undefined;
  loading: boolean;
  error: string;
  /** Asks again; `why` stands above the new preview until the next one is asked for. */
  refresh(why?: string): Promise<unknown>;
}

export function useRunPreview(month: string, tariffIds: readonly string[]): RunPreview {
  const key = [month, ...tariffIds].join();
  const [warning, setWarning] = useState({ key, text: '' });
  if (warning.key !== key) setWarning({ key, text: '' });

  const load = async () => {
    const [preview, { items }] = await Promise.all([previewBilling(month, tariffIds), loadTariffs()]);
    return { preview, tariffs: items ?? [], requestKey: newClientId() };
  };
  const { data, loading, error, reload } = useLoad(month ? load : null, {
    key,
    onChange: 'await',
  });
  const failed = error !== undefined && !loading;

  return {
    run: data,
    loading,
    error: failed ? pricingErrorText(error, translate('Nie udało się przygotować podglądu.')) : warning.text,
    refresh(text = '') {
      setWarning({ key, text });
      return reload();
    },
  };
}
