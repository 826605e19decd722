export { ClassReminderPrompt } from './ClassReminderPrompt';
export { DeviceReminderSettings } from './DeviceReminderSettings';
export { ForegroundPushToast } from './ForegroundPushToast';
export { PushOnboardingCard } from './PushOnboardingCard';
