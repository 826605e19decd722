export { loadTransferDetails } from './payments/api';
export { InvoiceOnlinePayment } from './payments/on-demand';
