/*
 * Asks for an amount, a method and, except for a payment, a reason, then sends the entry to the
 * server. The mode picks a set of rules from moneyForms, which gives the title, the note, the
 * starting amount, the limit and the last part of the path. On submit, moneyBody turns the typed
 * values into the request body and act sends it.
 */
import { useState } from 'preact/hooks';
import { apiPath } from '../../core/api';
import { newClientId, useAction } from '../../core/hooks';
import { moneyInput } from '../../core/money';
import type { Invoice } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { Button, Modal, Notice, SelectField, TextAreaField, TextField } from '../../ui';
import { translate } from '../../ui/translation';
import { type MoneyMode, moneyBody, moneyForms } from './invoice-money';

interface Props {
  /** As it stood when the dialog was opened: the server refuses the entry when the charge has changed since. */
  invoice: Invoice;
  mode: MoneyMode;
  act: Act;
  onClose: () => void;
}

/** Writes down a payment, a correction or a refund of a charge. */
export function InvoiceMoneyDialog({ invoice, mode, act, onClose }: Props) {
  const form = moneyForms[mode];
  // The function runs on the first render alone, so later renders do not overwrite what is being
  // typed. The state holds the text of the input, not a number.
  const [amount, setAmount] = useState(() => moneyInput(form.initial(invoice)));
  const [method, setMethod] = useState('bank_transfer');
  // For a payment its field is not drawn, so this stays empty and goes to moneyBody that way; the
  // other modes ask for at least five characters.
  const [reason, setReason] = useState('');
  const action = useAction();

  const save = async () => {
    const body = moneyBody(mode, invoice, { amount, method, reason }, newClientId());
    const saved = await action.run(() => act(apiPath`/invoices/${invoice.id}/${form.operation}`, body));
    // Without a truthy result the dialog stays open and keeps what was typed.
    if (saved) onClose();
  };

  return (
    <Modal title={translate(form.title)} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load a page anew. It fires
          // only after the browser's own checks of the inputs, so an amount of 0 or 12.345 does
          // not get as far as save.
          event.preventDefault();
          void save();
        }}
      >
        <Notice>{translate(form.note)}</Notice>
        <div class="fields">
          <TextField
            label={translate('Kwota (zł)')}
            type="number"
            inputMode="decimal"
            required
            min="0.01"
            max={form.most && moneyInput(form.most(invoice))}
            step="0.01"
            value={amount}
            onValue={setAmount}
          />
          <SelectField
            label={translate('Sposób otrzymania')}
            value={method}
            onValue={setMethod}
            options={[
              { value: 'bank_transfer', label: translate('Przelew bankowy') },
              { value: 'cash', label: translate('Gotówka') },
            ]}
          />
          {mode !== 'payment' && (
            <TextAreaField
              label={translate('Powód')}
              rows={3}
              required
              minLength={5}
              value={reason}
              onValue={setReason}
            />
          )}
        </div>
        <div class="modal-actions">
          <Button busy={!!action.busy}>{translate('Zapisz wpłatę')}</Button>
        </div>
      </form>
    </Modal>
  );
}
