import type { LoadState } from '../../../core/hooks';
import { LoadFailure, LoadingState } from '../../../ui';
import { formatOperationError } from './format';

interface Props {
  of: LoadState;
  /** Says what is being loaded. */
  label: string;
}

/** Stands where a resource has no data yet, or tells above them why they could not be loaded again. */
export function ResourceState({ of, label }: Props) {
  if (of.data === undefined && of.error === undefined) return <LoadingState label={label} />;
  return <LoadFailure of={of} text={formatOperationError(of.error)} />;
}
