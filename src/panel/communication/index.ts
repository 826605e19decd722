export { ErrorHelpLink, PublicFaq } from './help';
export { NotificationCentre } from './notifications/on-demand';
export { sendTest, type TestSend } from './notifications/preferences/api';
export { MessageSafetyCheck, ReportContentButton, SafetyCasesDialog, SafetyReportsQueue } from './safety/on-demand';
