import type { Loaded } from '../../../core/hooks';
import { ErrorState, LoadingState } from '../../../ui';
import { formatOperationError } from './format';

interface Props {
  of: Pick<Loaded<unknown>, 'data' | 'error' | 'loading' | 'reload'>;
  /** Says what is being loaded. */
  label: string;
}

/** Stands where a resource has no data: a skeleton, or the failure with a retry. */
export function ResourceState({ of: { data, error, loading, reload }, label }: Props) {
  if (data !== undefined) return null;
  if (loading || error === undefined) return <LoadingState label={label} />;
  return <ErrorState text={formatOperationError(error)} onRetry={reload} />;
}
