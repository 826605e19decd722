export { EventBookingDialog } from './camps/EventBookingDialog';
