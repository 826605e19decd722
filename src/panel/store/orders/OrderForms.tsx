/*
 * Holds the two small forms of an order: one moves it to its next stage, the other reports a
 * return or complaint. Each keeps what is typed in its own state and hands it to the parent on
 * submit. Both are wrapped in OrderForm, which takes over the browser's submit event.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { useForm } from '../../../core/hooks';
import { optionsOf } from '../../../core/labels';
import { Button, FieldGrid, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Transition } from '../api';
import type { StoreOrderState } from '../records';
import { storeStateLabels } from './states';

interface StageFormProps {
  /**
   * The only stage on offer: the select lists just this one and serves to show where the order
   * goes next.
   */
  stage: StoreOrderState;
  busy: boolean;
  onMove: (transition: Transition) => void;
}

export function StageForm({ stage, busy, onMove }: StageFormProps) {
  // The fields are drawn only for the shipped stage. For other stages both values are still sent,
  // as empty texts unless something was typed before.
  const { form, field } = useForm({ carrier: '', tracking: '' });
  return (
    <OrderForm onSubmit={() => onMove({ state: stage, ...form })}>
      <FieldGrid>
        <SelectField label={translate('Kolejny etap')} value={stage} options={optionsOf(storeStateLabels, [stage])} />
        {stage === 'shipped' && (
          <>
            <TextField label={translate('Przewoźnik')} span="half" required maxLength={80} {...field('carrier')} />
            <TextField
              label={translate('Numer przesyłki')}
              span="half"
              required
              maxLength={100}
              {...field('tracking')}
            />
          </>
        )}
      </FieldGrid>
      <Button disabled={busy}>{translate('Zapisz etap')}</Button>
    </OrderForm>
  );
}

export function ReturnForm({ busy, onReturn }: { busy: boolean; onReturn: (reason: string) => void }) {
  // Kept after sending, so the text is not lost if the request fails.
  const [reason, setReason] = useState('');
  return (
    <OrderForm onSubmit={() => onReturn(reason)}>
      <TextAreaField
        label={translate('Zwrot / reklamacja')}
        required
        rows={2}
        minLength={5}
        maxLength={2000}
        value={reason}
        onValue={setReason}
      />
      <Button secondary disabled={busy}>
        {translate('Zgłoś do sprzedawcy')}
      </Button>
    </OrderForm>
  );
}

/**
 * Its buttons need no click handler: a plain button inside a form submits it, and so does Enter in
 * a single-line field. The browser checks required fields and lengths before the submit event, so
 * onSubmit is not called while one of them fails.
 */
function OrderForm({ onSubmit, children }: { onSubmit: () => void; children: ComponentChildren }) {
  const submit = (event: Event) => {
    // Without this the browser would load the page anew and the dialog would be gone.
    event.preventDefault();
    onSubmit();
  };
  return (
    <form class="shop-box" onSubmit={submit}>
      {children}
    </form>
  );
}
