export {
  pendingAttendanceCount,
  requestAttendanceFlush,
  saveAttendance,
  syncAttendanceQueue,
} from './attendance-queue';
export { removeEntries } from './attendance-store';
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
export { clearOfflineSnapshot, loadOfflineSnapshot, saveOfflineSnapshot } from './snapshot';
