export { DeviceReminderSettings } from './DeviceReminderSettings';
export { ForegroundPushToast } from './ForegroundPushToast';
