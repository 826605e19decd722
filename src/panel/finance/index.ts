export { loadTransferDetails } from './payments/api';
