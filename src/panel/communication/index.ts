export { ErrorHelpLink, HelpLink, PublicFaq } from './help';
export { NotificationCentre } from './notifications/on-demand';
export { MessageSafetyCheck, SafetyCasesDialog } from './safety/on-demand';
