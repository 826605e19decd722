export { EventBookingDialog } from './EventBookingDialog';
