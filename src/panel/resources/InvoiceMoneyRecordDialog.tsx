/*
 * Takes one money entry for a charge and sends it through recordInvoicePayment. The kind picks its
 * rules from moneyForms, useForm holds the entry as typed, and moneyRecord makes from it the
 * record to send. FormDialog is given save to run and explain to word a failure; a conflict gets a
 * text of its own, because the entry may already be stored and should be checked before another
 * attempt.
 */
import { failureText, isConflict } from '../../core/api';
import { useForm, useRequestKey } from '../../core/hooks';
import { namesOf } from '../../core/labels';
import { moneyAsTyped, parseMoney } from '../../core/money';
import type { BootstrapData, Invoice } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { FieldGrid, FormDialog, MoneyField, Notice, SelectField, TextAreaField } from '../../ui';
import { translate } from '../../ui/translation';
import { type InvoiceRecordKind, recordInvoicePayment } from './api';
import { type MoneyEntry, moneyForms, moneyRecord } from './invoice-money';

interface Props {
  /** As it stood when the dialog was opened: the server refuses the entry when the charge has changed since. */
  invoice: Invoice;
  kind: InvoiceRecordKind;
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/** Writes down a payment, a correction or a refund of a charge. */
export function InvoiceMoneyRecordDialog({ invoice, kind, data, act, onClose }: Props) {
  // A kind may come without most or hint, hence the optional calls below: it then has no upper
  // limit or no warning.
  const { title, note, initial, most, hint } = moneyForms[kind];
  const { form: entry, field } = useForm<MoneyEntry>(() => ({
    amount: moneyAsTyped(initial(invoice)),
    method: 'bank_transfer',
    reason: '',
  }));
  const reference = useRequestKey();

  const save = () => {
    // The reference is read at the moment of saving and spread last, so it would win over a field
    // of the same name from moneyRecord.
    const record = { ...moneyRecord(kind, invoice, entry), reference: reference.current() };
    // The promise is returned so that the dialog can follow it: onClose waits for success, and a
    // failure passes it by.
    return recordInvoicePayment(act, invoice, kind, record).then(onClose);
  };

  const child = namesOf(data.participants ?? []).get(invoice.participant_id);
  // A payment has two fields, which share a line at half width each. The other kinds put a reason
  // between them, so amount and method keep the default span.
  const span = kind === 'payment' ? 'half' : undefined;
  // Worked out again from the typed text on each render. It is shown as a hint and does not by
  // itself stop the save.
  const warning = hint?.(invoice, parseMoney(entry.amount));
  return (
    <FormDialog
      narrow
      title={translate(title)}
      subject={
        <>
          <b>{child ?? translate('Uczestnik')}</b> · {invoice.name}
        </>
      }
      submitLabel={translate('Zapisz wpłatę')}
      send={save}
      explain={(failure) =>
        isConflict(failure)
          ? translate('Wpis mógł już zostać zapisany. Zamknij okno i sprawdź tę należność, zanim spróbujesz ponownie.')
          : failureText(failure)
      }
      onClose={onClose}
    >
      <Notice>{translate(note)}</Notice>
      <FieldGrid>
        <MoneyField
          label={translate('Kwota (zł)')}
          span={span}
          required
          min={1}
          max={most?.(invoice)}
          hint={warning && translate(warning)}
          {...field('amount')}
        />
        {kind !== 'payment' && <TextAreaField label={translate('Powód')} required minLength={5} {...field('reason')} />}
        <SelectField
          label={translate('Sposób otrzymania')}
          span={span}
          {...field('method')}
          options={[
            { value: 'bank_transfer', label: translate('Przelew bankowy') },
            { value: 'cash', label: translate('Gotówka') },
          ]}
        />
      </FieldGrid>
    </FormDialog>
  );
}
