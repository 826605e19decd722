/*
 * Tells the writer what a chosen template did to the message: which values came from the class or
 * the invoice, which are left over from an earlier choice, and which placeholders still need
 * replacing by hand. Each notice appears only when it has something to name.
 */
import { Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classPlaceholderKeys } from './class-values';
import { invoicePlaceholderKeys } from './invoice-values';
import type { MessageTemplates } from './message-templates';

/** What a template has filled in, and what is left to the writer. */
export function TemplateHints({ templates: { filled, outdated, unfilled } }: { templates: MessageTemplates }) {
  // Goes through `filled` and not through `keys`, so the labels keep the order of `filled`. An
  // empty result is "", which hides the notice.
  const filledOf = (keys: string[]) => filled.flatMap(({ key, label }) => (keys.includes(key) ? label : [])).join(', ');
  const fromClass = filledOf(classPlaceholderKeys);
  const fromInvoice = filledOf(invoicePlaceholderKeys);
  // The braces are written out so that the writer can find the same text in the message, as in
  // `{sala} — …`.
  const left = unfilled.map(({ key, label }) => `{${key}} — ${label}`).join(', ');
  return (
    <>
      {fromClass && (
        <Notice tone="success" live="status">
          {translate('Uzupełniono z najbliższych zajęć: {0}', fromClass)}
        </Notice>
      )}
      {fromInvoice && (
        <Notice tone="success" live="status">
          {translate('Uzupełniono z rachunku: {0}', fromInvoice)}
        </Notice>
      )}
      {outdated.length > 0 && (
        <Notice tone="amber" live="status">
          {translate(
            'W treści nadal są dane z poprzedniego wyboru: {0}. Popraw je przed wysłaniem.',
            outdated.join(', '),
          )}
        </Notice>
      )}
      {left && (
        <Notice tone="amber" live="status">
          {translate('Przed wysłaniem zastąp pola w nawiasach klamrowych: {0}', left)}
        </Notice>
      )}
    </>
  );
}
