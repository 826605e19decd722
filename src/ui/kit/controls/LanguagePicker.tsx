/*
 * Offers the two languages in a select that keeps no state: `useLanguage` gives the value and a
 * change goes to `chooseLanguage`.
 */
import { chooseLanguage, type Language, translate, useLanguage } from '../../translation';
import { Icon } from '../icons/Icon';

export function LanguagePicker({ compact = false }: { compact?: boolean }) {
  // The select's value is cast unchecked, so each option's value must be a member of `Language`.
  const language = useLanguage();
  return (
    <label class={compact ? 'app-language-picker compact' : 'app-language-picker'}>
      <Icon name="Globe" size={16} />
      <span class="sr-only">{translate('Język aplikacji')}</span>
      <select value={language} onChange={(event) => void chooseLanguage(event.currentTarget.value as Language)}>
        <option value="pl" lang="pl">
          Polski
        </option>
        <option value="en" lang="en">
          English
        </option>
      </select>
    </label>
  );
}
