export { ErrorHelpLink } from './ErrorHelpLink';
export { canUseQuickAnswers, PublicFaq, QuickAnswersButton } from './on-demand';
