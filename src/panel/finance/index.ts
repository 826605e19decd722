export { invoiceStates } from './invoice-states';
export { loadTransferDetails } from './payments/api';
export { InvoiceOnlinePayment } from './payments/on-demand';
