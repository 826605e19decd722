import { apiPath, apiRequest } from '../../../core/api';
import type { TransferDetails } from '../../../core/records';

export function loadTransferDetails(invoiceId: string): Promise<TransferDetails> {
  return apiRequest(apiPath`/invoices/${invoiceId}/transfer`);
}
