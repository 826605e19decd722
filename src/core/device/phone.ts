export { hapticFeedback, hideSplash, openInAppBrowser } from './chrome';
export { installNativeListeners } from './listeners';
export {
  enablePushNotifications,
  isPushRegistered,
  refreshPushRegistration,
  unregisterPush,
} from './push';
export { pushAvailability, pushPermission } from './push-provider';
export { listScheduledReminders, scheduleClassReminders, setReminderLeadTime } from './reminders';
export {
  keepAttendance,
  pendingAttendanceCount,
  sendBeforeLeaving,
} from './send-attendance';
export { loadOfflineSnapshot, saveOfflineSnapshot } from './snapshot';
