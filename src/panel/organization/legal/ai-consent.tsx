/*
 * Builds the fields of the consent for AI as a hook, so that the form around them can place
 * `fields` and hold back its submit button until `complete`. The ticks live in the component that
 * calls it.
 */
import { useForm } from '../../../core/hooks';
import { CheckField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import type { AiConsentTerms } from './api';
import { LegalHtml } from './LegalHtml';
import type { LinksApart } from './links';

/** The notice and the boxes of the consent for AI, for whichever form asks for it, and whether all are ticked. */
export function useAiConsentFields({ texts, adult_declared }: AiConsentTerms, apart: LinksApart) {
  const pair = useLanguagePair();
  const { form, change } = useForm({ adult: false, agreed: false });
  // Agreement is needed in any case, the declaration of age only if none is on record. With
  // `adult_declared` set, that box is not drawn and `form.adult` stays false, so `complete` must
  // not depend on it.
  return {
    complete: form.agreed && (!!adult_declared || form.adult),
    fields: (
      <>
        <LegalHtml apart={apart} html={texts?.notice} />
        {!adult_declared && (
          <CheckField
            required
            label={pair('Oświadczam, że mam ukończone 18 lat.', 'I declare that I am 18 or older.')}
            checked={form.adult}
            onValue={(adult) => change({ adult })}
          />
        )}
        <CheckField
          required
          label={<LegalHtml apart={apart} html={texts?.consent} />}
          checked={form.agreed}
          onValue={(agreed) => change({ agreed })}
        />
      </>
    ),
  };
}
