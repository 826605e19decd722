/*
 * Offers a link that opens a small form in its own place, where an enrollment can be cancelled.
 * The form loads a preview of the charges first and keeps its confirming button disabled until
 * that has arrived. Closing the form, by going back or after a successful cancellation, brings the
 * link back, and the keyboard focus moves along both ways.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { errorText } from '../../core/api';
import { useAction, useLoad } from '../../core/hooks';
import type { Enrollment } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { Button, ErrorNote, LinkButton } from '../../ui';
import { translate } from '../../ui/translation';
import { cancelEnrollment, loadCancelPreview } from './api';
import { BillingImpactList } from './BillingImpactList';
import { cancelOutcome } from './cancel-preview';
import './enrollment-cancel.css';

interface Props {
  enrollment: Pick<Enrollment, 'id'>;
  act: Act;
  onDone?: () => void;
}

/** Cancels an enrollment on the spot, once the person has seen what happens to its charges. */
export function InlineEnrollmentCancel(props: Props) {
  const [open, setOpen] = useState(false);
  const link = useRef<HTMLButtonElement>(null);
  // Remembers whether the form was open at the last change, so that the link takes the focus only
  // on the way back and not when the screen first appears.
  const returning = useRef(false);
  useLayoutEffect(() => {
    // The check must come before the assignment below, which overwrites the earlier state.
    if (!open && returning.current) link.current?.focus();
    returning.current = open;
  }, [open]);

  if (open) return <CancelForm {...props} onClose={() => setOpen(false)} />;
  return (
    <LinkButton ref={link} danger onClick={() => setOpen(true)}>
      {translate('Anuluj zapis')}
    </LinkButton>
  );
}

function CancelForm({ enrollment, act, onDone, onClose }: Props & { onClose: () => void }) {
  const { data: preview, error } = useLoad(() => loadCancelPreview(enrollment.id), { key: enrollment.id });
  const action = useAction();
  const form = useRef<HTMLDivElement>(null);
  // The link that was pressed is gone by now, so the group takes the focus; `tabIndex={-1}` lets a
  // script focus it without making it a tab stop.
  useLayoutEffect(() => form.current?.focus(), []);

  const confirm = async () => {
    const cancelled = await action.run(() => cancelEnrollment(act, enrollment.id));
    // Without a result the form stays open, with the error below the preview, and `onDone` is not
    // called.
    if (!cancelled) return;
    onClose();
    onDone?.();
  };

  // A failed cancellation takes precedence over a failed preview. If the preview fails, only the
  // way back remains open.
  const problem = action.error ?? error;
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again
    <div ref={form} class="pp-cancel" role="group" tabIndex={-1} aria-label={translate('Potwierdź anulowanie zapisu')}>
      {!preview && !error && <p role="status">{translate('Przygotowujemy podgląd rozliczenia')}</p>}
      {preview && (
        <>
          <p>{translate(cancelOutcome(preview.billing.action))}</p>
          <BillingImpactList items={preview.billing.items} />
        </>
      )}
      <ErrorNote>{problem !== undefined && errorText(problem)}</ErrorNote>
      <div class="modal-actions">
        <Button type="button" secondary disabled={!!action.busy} onClick={onClose}>
          {translate('Wróć')}
        </Button>
        <Button
          type="button"
          danger
          busy={!!action.busy}
          disabled={!preview || preview.billing.action === 'blocked'}
          onClick={confirm}
        >
          {translate(action.busy ? 'Zapisywanie…' : 'Anuluj zapis')}
        </Button>
      </div>
    </div>
  );
}
