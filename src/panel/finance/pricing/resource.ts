import { errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import { translate } from '../../../ui/translation';

export interface PricingResource<Data> {
  data: Data | undefined;
  /** Nothing has arrived yet, and a load is under way. */
  waiting: boolean;
  /** Why the last load failed, or "". The data of an earlier one stay. */
  error: string;
  retry(): void;
  /** Loads again after a write, with the list left on screen. */
  refresh(): Promise<unknown>;
}

/** What a tab loads when it opens. */
export function usePricingResource<Data>(loader: () => Promise<Data>): PricingResource<Data> {
  const { data, loading, error, reload } = useLoad(loader, { key: 'pricing' });
  return {
    data,
    waiting: loading && !data,
    error: error === undefined || loading ? '' : errorText(error, translate('Nie udało się wczytać danych.')),
    retry: () => void reload(),
    refresh: () => reload({ silent: true }),
  };
}
