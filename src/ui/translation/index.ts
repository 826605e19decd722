export { chooseLanguage, loadLanguageCatalogue } from './catalogue';
export { getIntlLocale, getLanguage, type Language, restoreLanguage, setLanguage, useLanguage } from './language';
export {
  plural,
  polishForm,
  setCatalogue,
  type TextArgument,
  text,
  translate,
  translateServerMessage,
} from './translate';
