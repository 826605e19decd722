import { useLoad } from '../../../core/hooks';
import { useLanguage, useLanguagePair } from '../../../ui/translation';
import { loadSignupConsents } from './api';

/** The wording of the boxes that a person ticks when signing up, in the language of the page. */
export function useSignupConsents() {
  const pair = useLanguagePair();
  const locale = useLanguage();
  const { data, error, loading, reload } = useLoad(() => loadSignupConsents(locale), { key: locale });
  return {
    data,
    error:
      error && !loading
        ? pair('Nie udało się pobrać treści zgód. Spróbuj ponownie.', 'Could not load the consent texts. Try again.')
        : '',
    retry: () => void reload(),
  };
}
