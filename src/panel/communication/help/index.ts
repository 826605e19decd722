export { ErrorHelpLink, HelpLink } from './ErrorHelpLink';
export { canUseQuickAnswers, PublicFaq, QuickAnswersButton } from './on-demand';
