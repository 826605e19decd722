export { chooseLanguage, loadLanguageCatalogue } from './catalogue';
export {
  getIntlLocale,
  getLanguage,
  type Language,
  restoreLanguage,
  setLanguage,
  textEdition,
  useLanguage,
} from './language';
export { useLanguagePair } from './pairs';
export {
  plural,
  polishForm,
  setCatalogue,
  text,
  translate,
  translateServerMessage,
} from './translate';
