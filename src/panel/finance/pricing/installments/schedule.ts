import { useDebounced, useLoad } from '../../../../core/hooks';
import { type InstallmentPreview, previewSplit, type Split } from './api';

interface Schedule {
  /** The last one of the chosen charge, which stays while a newer one is on its way. */
  preview: InstallmentPreview | undefined;
  /** It was made for exactly the present choices. */
  current: boolean;
  error: unknown;
}

/** The server's schedule for the choices on screen, asked for once they have stood still for a moment. */
export function useSchedule(split: Split): Schedule {
  const { invoice_id, count, first_due, interval_months } = split;
  const key = [invoice_id, count, first_due, interval_months].join('|');
  const complete = !!invoice_id && !!first_due;
  const settled = useDebounced(key) === key;
  const load = async () => ({ key, preview: await previewSplit(split) });
  const { data, error } = useLoad(complete && settled ? load : null, { key, onChange: 'await' });
  const preview = complete && data?.preview.invoice_id === invoice_id ? data.preview : undefined;
  return { preview, current: !!preview && data?.key === key, error };
}
