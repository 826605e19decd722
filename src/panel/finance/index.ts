export { invoiceStates } from './invoice-states';
export { loadTransferDetails } from './payments/api';
export { InvoiceOnlinePayment } from './payments/on-demand';
export { previewBilling } from './pricing/billing/api';
export { loadTariffs, type Tariff } from './pricing/tariffs/api';
