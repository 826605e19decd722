/*
 * Shows the stored review with its state, the reason if it was hidden, and a preview of its public
 * look. Right after a save a notice comes first and takes the focus, worded by savedText from the
 * same review.
 */
import { Notice, Pill, takeFocus } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OwnReview } from '../api';
import { reviewDates } from '../review';
import { ReviewPreview } from './ReviewPreview';

/** The stored review: how it stands and how others see it. */
export function OwnReviewView({ review, justSaved }: { review: OwnReview; justSaved: boolean }) {
  const hidden = review.status === 'hidden';
  // A review that is neither hidden nor visible publicly gets no status pill. The preview prefers
  // the public form of the review and falls back to the stored one when there is none.
  return (
    <>
      {justSaved && (
        <div ref={takeFocus} tabIndex={-1}>
          <Notice tone="green" live="status">
            <b>{translate('Opinia zapisana')}</b>
            <p>{savedText(review)}</p>
          </Notice>
        </div>
      )}
      <div class="line">
        {hidden && <Pill tone="pink">{translate('Ukryta przez moderację')}</Pill>}
        {!hidden && review.visible_publicly && <Pill tone="green">{translate('Opublikowana')}</Pill>}
        {review.test && <Pill>{translate('Konto przykładowe — niewidoczna publicznie')}</Pill>}
        {review.reply && <Pill tone="gold">{translate('Z odpowiedzią Orvano')}</Pill>}
      </div>
      {hidden && (
        <Notice tone="amber" icon="EyeOff">
          <b>{translate('Opinia jest ukryta.')}</b>
          {review.hidden_reason && <p class="typed">{translate('Powód: {0}', review.hidden_reason)}</p>}
          <p>{translate('Możesz ją poprawić — moderator może ją wtedy przywrócić.')}</p>
        </Notice>
      )}
      <ReviewPreview heading={translate('Tak wygląda Twoja opinia publicznie')} item={review.public ?? review} />
      <p class="footnote">{reviewDates(review)}</p>
    </>
  );
}

/**
 * The order of the checks matters: a review of a sample account that is also hidden gets the
 * sample text, not the one about moderation.
 */
function savedText({ test, status }: OwnReview): string {
  if (test) return translate('Konto przykładowe: opinia została zapisana, ale nie pojawi się na stronie publicznej.');
  if (status === 'hidden') {
    return translate('Opinia została zapisana. Pozostaje ukryta, dopóki moderacja jej ponownie nie sprawdzi.');
  }
  return translate('Dziękujemy! Twoja opinia jest już widoczna na stronie Orvano.');
}
