import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useAction, useLoad } from '../../../../core/hooks';
import type { Enrollment } from '../../../../core/records';
import type { Act } from '../../../../core/screen-props';
import { bringIntoView, LinkButton, takeFocus } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { cancelEnrollment, prepareCancellation } from '../api';
import { BillingImpactList } from './BillingImpactList';
import { cancelOutcome, mayCancel } from './cancellation';
import { OperationActions } from './OperationActions';

interface Props {
  enrollment: Pick<Enrollment, 'id' | 'participant_id'>;
  /** The id of the element that names whose place it is. */
  nameId: string;
  act: Act;
  onDone?: () => void;
}

/** Cancels an enrollment on the spot, once the person has seen what happens to its charges. */
export function InlineEnrollmentCancel(props: Props) {
  /** False once it was opened and closed again. */
  const [open, setOpen] = useState<boolean>();
  const link = useRef<HTMLButtonElement>(null);
  // A cancelled place takes its row along, and the focus with it.
  useLayoutEffect(() => {
    const dialog = link.current?.closest('[role="dialog"]');
    return () =>
      requestAnimationFrame(() => {
        if (document.activeElement === document.body) dialog?.querySelector('button')?.focus();
      });
  }, []);

  if (open) return <CancelForm {...props} onClose={() => setOpen(false)} />;
  return (
    <LinkButton
      ref={open === false ? takeFocus : link}
      danger
      aria-describedby={props.nameId}
      onClick={() => setOpen(true)}
    >
      {translate('Anuluj zapis')}
    </LinkButton>
  );
}

function CancelForm({ enrollment, nameId, act, onDone, onClose }: Props & { onClose: () => void }) {
  const { data: preview, loading, error } = useLoad(() => prepareCancellation(enrollment), { key: enrollment.id });
  const action = useAction();
  const form = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => form.current?.focus(), []);
  // It opens small, and grows below the dialog's buttons when the charges are there.
  useEffect(() => bringIntoView(form.current), [preview]);

  const confirm = async () => {
    const cancelled = await action.run(() => cancelEnrollment(act, enrollment, {}));
    if (!cancelled) return;
    onClose();
    onDone?.();
  };

  const billing = preview?.billing;
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again
    <div
      ref={form}
      class="pp-cancel"
      role="group"
      tabIndex={-1}
      aria-label={translate('Potwierdź anulowanie zapisu')}
      aria-describedby={nameId}
    >
      {loading && <p role="status">{translate('Przygotowujemy podgląd rozliczenia')}</p>}
      {billing && <p>{cancelOutcome(billing)}</p>}
      <BillingImpactList items={billing?.items} />
      {preview?.can_retain && billing?.items?.some(({ amount, paid }) => amount > paid) && (
        <p>{translate('Jeśli ma zostać do zapłaty, anuluj zapis w profilu uczestnika.')}</p>
      )}
      <OperationActions
        danger
        label={translate('Anuluj zapis')}
        ready={!!billing && mayCancel(billing, 'reverse')}
        busy={!!action.busy}
        error={action.error ?? error}
        onConfirm={confirm}
        onBack={onClose}
      />
    </div>
  );
}
