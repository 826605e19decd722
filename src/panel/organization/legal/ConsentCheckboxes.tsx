/*
 * Draws a box for each consent text and reports ticks to its owner, which holds them in `value`;
 * the component keeps no state of its own.
 */
import { CheckField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import type { ConsentText } from './api';
import { isRequiredConsent, type Ticks } from './consents';
import { LegalHtml } from './LegalHtml';

interface Props {
  items: readonly ConsentText[];
  value: Ticks;
  onChange: (key: string, ticked: boolean) => void;
  hide?: readonly string[];
}

/**
 * A key in `hide` is just not drawn: its tick is neither set nor cleared, so whoever hides a
 * required box must account for it. A key missing from `value` shows as not ticked.
 */
export function ConsentCheckboxes({ items, value, onChange, hide = [] }: Props) {
  const pair = useLanguagePair();
  return (
    <div class="legal-boxes">
      {items
        .filter(({ key }) => !hide.includes(key))
        .map(({ key, html }) => (
          <CheckField
            key={key}
            label={<LegalHtml html={html} />}
            note={isRequiredConsent(key) && pair('Wymagane', 'Required')}
            required={isRequiredConsent(key)}
            checked={!!value[key]}
            onValue={(ticked) => onChange(key, ticked)}
          />
        ))}
    </div>
  );
}
