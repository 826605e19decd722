/*
 * Wraps the shared form dialog around one asynchronous decision: submitting runs `onSubmit`
 * through an action, and that action supplies the busy flag and the refusal text.
 */
import type { ComponentProps } from 'preact';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';

export const refusalText = (failure: unknown) => failureText(failure, translate('Nie udało się wykonać operacji'));

/**
 * `busy` and `error` are left out because the dialog sets them itself, after the spread props.
 */
interface Props extends Omit<ComponentProps<typeof FormDialog>, 'busy' | 'error'> {
  onSubmit: () => Promise<unknown>;
}

/** A small dialog that sends one decision and keeps its refusal to itself. */
export function EngagementDialog({ onSubmit, ...dialog }: Props) {
  const action = useAction();
  return (
    <FormDialog
      narrow
      cancelLabel={translate('Anuluj')}
      {...dialog}
      busy={!!action.busy}
      error={refusalText(action.error)}
      onSubmit={() => action.run(onSubmit)}
    />
  );
}
