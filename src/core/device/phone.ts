export {
  dropRefusedAttendance,
  dropSettledAttendance,
  pendingAttendanceCount,
  queueOfflineAttendance,
  refusedAttendance,
  requestAttendanceFlush,
} from './attendance-queue';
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
