export { ErrorHelpLink, HelpLink } from './ErrorHelpLink';
