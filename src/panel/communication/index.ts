export { ErrorHelpLink, HelpLink } from './ErrorHelpLink';
export { MessageSafetyCheck, SafetyCasesDialog } from './safety/on-demand';
