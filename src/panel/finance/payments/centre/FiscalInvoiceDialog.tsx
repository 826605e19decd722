/*
 * Collects a buyer and a VAT rate, asks the server for a preview of them and turns the confirmed
 * preview into an order for the parent. Buyer and tax together form the terms, which serve as the
 * key of the preview and as the content of both requests. Submitting the form only prepares;
 * issuing starts from the button inside the summary. A failure of either step is shown in the foot
 * and handed to the parent on closing.
 */
import { useState } from 'preact/hooks';
import { failureText, fieldErrors } from '../../../../core/api';
import { usePreview } from '../../../../core/hooks';
import type { Invoice } from '../../../../core/records';
import { Button, DialogFoot, FieldGrid, Modal, SelectField, TextField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type FiscalBuyer, type FiscalOrder, type FiscalTerms, previewFiscalInvoice, type VatRate } from '../api';
import { FiscalPreviewSummary } from './FiscalPreviewSummary';

interface Props {
  invoice: Invoice;
  /** Another action of the screen is still running. */
  held: boolean;
  /**
   * The order does not name the charge; the parent adds the one it opened the dialog for.
   */
  onIssue: (order: FiscalOrder) => Promise<unknown>;
  /** With the error that stood in the dialog, or "". */
  onClose: (error: string) => void;
}

/**
 * Each name is used twice: as the key into the buyer and as the end of the server's error key, so
 * post_code finds its fault under "buyer.post_code". The country has no field because its type
 * allows one value.
 */
const buyerFields: { name: keyof FiscalBuyer; label: string; optional?: boolean }[] = [
  { name: 'name', label: text('Nazwa / imię i nazwisko nabywcy') },
  { name: 'tax_no', label: text('NIP nabywcy (opcjonalnie)'), optional: true },
  { name: 'street', label: text('Ulica i numer nabywcy') },
  { name: 'post_code', label: text('Kod pocztowy nabywcy') },
  { name: 'city', label: text('Miejscowość nabywcy') },
];

/**
 * A function, so that the labels are translated at render and not once on import. The empty first
 * value, with the select being required, keeps the browser from submitting before a rate is
 * chosen. '0', 'zw' and 'np' are separate choices and reach the server as such.
 */
const vatRates = (): { value: VatRate | ''; label: string }[] => [
  { value: '', label: translate('Wybierz świadomie stawkę') },
  ...(['23', '8', '5', '0'] as const).map((value) => ({ value, label: `${value}%` })),
  { value: 'zw', label: translate('Zwolnione') },
  { value: 'np', label: translate('Nie podlega') },
];

/**
 * Shared by every opening of the dialog, so it must not be changed in place; each edit spreads the
 * buyer into a new object.
 */
const nobody: FiscalBuyer = { name: '', tax_no: '', street: '', post_code: '', city: '', country: 'PL' };

/** Issues exactly the invoice whose preview stands on the screen. */
export function FiscalInvoiceDialog({ invoice, held, onIssue, onClose }: Props) {
  const [buyer, setBuyer] = useState(nobody);
  const [tax, setTax] = useState('');
  // The form is not submitted without a rate.
  const terms = { buyer, tax } as FiscalTerms;
  // The terms are a new object at every render. As a string, equal terms give an equal key, and
  // one changed letter gives a different one.
  const { preview, busy, error, prepare, apply } = usePreview(JSON.stringify(terms), {
    prepare: () => previewFiscalInvoice(invoice, terms),
    // The fingerprint comes from the preview and travels with the terms, which ties the order to
    // what was shown.
    apply: ({ fingerprint }) => onIssue({ ...terms, confirm: true, fingerprint }),
  });
  // This one text serves both the foot and onClose.
  const message = failureText(error);
  const faults = fieldErrors(error);
  // Only issuing locks the window and the fields; while a preview is being fetched they stay open
  // to edits.
  const issuing = busy === 'apply';
  // Wider than issuing: a check elsewhere on the screen or a running preview also blocks both
  // buttons.
  const waiting = held || !!busy;

  const submit = (event: Event) => {
    // Comes before the guard, or a submit during waiting would make the browser send the form
    // itself and leave the page.
    event.preventDefault();
    if (!waiting) void prepare();
  };

  return (
    <Modal title={`${translate('Faktura')} · ${invoice.name}`} locked={issuing} onClose={() => onClose(message)}>
      <form onSubmit={submit}>
        <div class="modal-body">
          <FieldGrid>
            {buyerFields.map(({ name, label, optional }) => (
              <TextField
                key={name}
                label={translate(label)}
                span="half"
                required={!optional}
                maxLength={150}
                readOnly={issuing}
                error={faults[`buyer.${name}`]}
                value={buyer[name]}
                onValue={(value) => setBuyer({ ...buyer, [name]: value })}
              />
            ))}
            <SelectField
              label={translate('Właściwa stawka VAT')}
              span="half"
              required
              disabled={issuing}
              options={vatRates()}
              value={tax}
              onValue={setTax}
            />
          </FieldGrid>
          {preview && <FiscalPreviewSummary preview={preview} issuing={issuing} disabled={waiting} onIssue={apply} />}
        </div>
        <DialogFoot error={message}>
          <Button secondary icon="Files" busy={busy === 'prepare'} disabled={waiting}>
            {translate('Sprawdź podgląd')}
          </Button>
        </DialogFoot>
      </form>
    </Modal>
  );
}
