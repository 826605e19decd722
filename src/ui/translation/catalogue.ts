import { announceLanguage, getLanguage, type Language, setLanguage } from './language';
import { hasCatalogue, setCatalogue } from './translate';

let loading: Promise<void> | undefined;

/** Settles when the English texts are ready, or at once while Polish is current. Never fails. */
export function loadLanguageCatalogue(): Promise<void> {
  if (getLanguage() !== 'en' || hasCatalogue()) return Promise.resolve();
  loading ??= import('../../i18n/messages.en')
    .then((module) => {
      setCatalogue(module.default, module.server);
      announceLanguage();
    })
    .catch(() => {
      // The interface stays usable in Polish; the next choice of English tries again.
      loading = undefined;
    });
  return loading;
}

export async function chooseLanguage(language: Language): Promise<void> {
  setLanguage(language);
  await loadLanguageCatalogue();
}
