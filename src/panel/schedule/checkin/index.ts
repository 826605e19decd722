export { isWithinCheckinWindow } from './checkin-rules';
