/*
 * Lists the details of a transfer and copies single values to the clipboard. One `copied` state
 * drives all the feedback: the button's icon and label, the announcement for screen readers and
 * the error text. It expires after a while, which returns the form to its resting look.
 */
import { useState } from 'preact/hooks';
import { useExpiry } from '../../../../core/hooks';
import type { TransferDetails } from '../../../../core/records';
import { Button, ErrorNote, Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { SmallNote } from './StatementParts';
import { type TransferLine, transferLines } from './transfer-lines';

const feedbackTime = 3000;

/** The details of a transfer, each ready to be pasted into the bank's form. */
export function TransferForm({ details }: { details: TransferDetails }) {
  // Every press makes a new object, and so starts the time again. Without `done` the clipboard has refused.
  const [copied, setCopied] = useState<{ done?: string }>();
  // Clears success and failure alike, so the error text also goes away by itself.
  useExpiry(copied, feedbackTime, () => setCopied(undefined));

  // Lines without `copy` get no button, so this is only called with a value to write.
  const toClipboard = async ({ value, done }: NonNullable<TransferLine['copy']>) => {
    try {
      // Awaited inside the `try`, so a refused permission ends in the `catch`. So does a browser
      // that offers no `navigator.clipboard` on the page, since reading `writeText` from it
      // throws.
      await navigator.clipboard.writeText(value);
      // The message also identifies the pressed button: a button shows the check mark when its own
      // `done` equals this one, so each line needs a different message.
      setCopied({ done });
    } catch {
      // An empty object is not the same as undefined: it means that a copy was tried and failed,
      // which brings up the error.
      setCopied({});
    }
  };

  // The paid notice needs an amount of exactly zero. An unknown amount, null or undefined, does
  // not count as paid.
  return (
    <>
      {details.amount_due === 0 && (
        <Notice tone="green" icon="CircleCheckBig">
          {translate('Ta należność jest już opłacona. Nie musisz robić przelewu.')}
        </Notice>
      )}
      <dl class="pp-transfer">
        {transferLines(details).map(({ label, value, note, look, copy }) => (
          <div key={label}>
            <dt class="footnote">{translate(label)}</dt>
            <dd class={look}>
              {value}
              {note && <small class="sub">{note}</small>}
            </dd>
            {copy && (
              <dd class="pp-copy">
                <Button
                  type="button"
                  secondary
                  small
                  icon={copied?.done === copy.done ? 'Check' : 'Copy'}
                  aria-label={translate('Kopiuj: {0}', translate(label))}
                  onClick={() => toClipboard(copy)}
                >
                  {translate(copied?.done === copy.done ? 'Skopiowano' : 'Kopiuj')}
                </Button>
              </dd>
            )}
          </div>
        ))}
      </dl>
      <p class="sr-only" aria-live="polite">
        {copied?.done && translate(copied.done)}
      </p>
      <ErrorNote>
        {copied && !copied.done && translate('Nie udało się skopiować. Zaznacz tekst i skopiuj go ręcznie.')}
      </ErrorNote>
      <SmallNote>
        {translate(
          'Wpisz tytuł dokładnie tak jak powyżej — dzięki temu organizator szybko rozliczy wpłatę. Przelew pojawi się w historii po zaksięgowaniu, zwykle w ciągu 1–2 dni roboczych.',
        )}
      </SmallNote>
    </>
  );
}
