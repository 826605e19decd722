export { adviceToTell } from './advice';
export { EventBookingDialog } from './camps/EventBookingDialog';
