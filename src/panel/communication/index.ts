export { ErrorHelpLink, HelpLink, PublicFaq } from './help';
export { NotificationCentre } from './notifications/on-demand';
export { MessageSafetyCheck, ReportContentButton, SafetyCasesDialog, SafetyReportsQueue } from './safety/on-demand';
