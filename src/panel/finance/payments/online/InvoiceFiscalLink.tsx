/*
 * Looks up the fiscal document of one charge and draws a PDF download button once its state is
 * "issued". Lookups made in the same turn by several such links share a request.
 */
import { useLoad } from '../../../../core/hooks';
import type { Invoice } from '../../../../core/records';
import { ExportDownloadButton, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { fiscalFile } from '../api';
import { lookupFiscalDocument } from './fiscal-lookup';

/** Nothing until the charge's fiscal invoice is known to be issued. */
export function InvoiceFiscalLink({ invoice }: { invoice: Invoice }) {
  // The status is part of the key, so a charge that turns paid is looked up anew.
  const { data } = useLoad(() => lookupFiscalDocument(invoice.id), { key: `${invoice.id}:${invoice.status}` });
  if (data?.state !== 'issued') return null;
  return (
    <ExportDownloadButton {...fiscalFile(invoice)}>
      <Icon name="ReceiptText" size={15} />
      {translate('Faktura {0} · PDF', data.number ?? '')}
    </ExportDownloadButton>
  );
}
