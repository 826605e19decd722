export { hapticFeedback, hideSplash, openInAppBrowser } from './chrome';
export { installNativeListeners } from './listeners';
export {
  enablePushNotifications,
  isPushRegistered,
  pushAvailability,
  pushPermission,
  refreshPushRegistration,
  unregisterPush,
} from './push';
export { listScheduledReminders, scheduleClassReminders, setReminderLeadTime } from './reminders';
export {
  keepAttendance,
  pendingAttendanceCount,
  sendBeforeLeaving,
} from './send-attendance';
export { clearOfflineSnapshot, loadOfflineSnapshot, saveOfflineSnapshot } from './snapshot';
