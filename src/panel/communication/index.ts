export { ErrorHelpLink, HelpLink, PublicFaq } from './help';
export { NotificationCentre } from './notifications/on-demand';
export { MessageSafetyCheck, ReportContentButton, SafetyCasesDialog } from './safety/on-demand';
