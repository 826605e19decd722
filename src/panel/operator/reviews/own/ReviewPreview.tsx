/*
 * Draws one review as a figure: rating, title, text, signature line and reply. Heading, title and
 * reply take no space when they are empty.
 */
import { joinFacts } from '../../../../core/facts';
import { formatLongDate } from '../../../../core/time';
import { translateServerMessage } from '../../../../ui/translation';
import type { ShownReview } from '../api';
import { ReplyBlock, ReviewRating } from '../ReviewParts';

export function ReviewPreview({ item, heading }: { item: ShownReview; heading?: string }) {
  const { rating, title, text, author, role_label, organization, created_at, reply } = item;
  // The role is still a Polish source text here and is translated on display. A draft from
  // `previewOf` has no `created_at`, and when no detail is left, the separator after the author
  // goes too.
  const details = joinFacts(translateServerMessage(role_label ?? ''), organization, formatLongDate(created_at));
  return (
    <figure class="rv-preview">
      {heading && <figcaption class="field-label">{heading}</figcaption>}
      <div class="rv-body">
        <ReviewRating value={rating} />
        {title && <b>{title}</b>}
        <p class="typed">{text}</p>
        <p class="sub">
          <b>{author}</b>
          {details && ` · ${details}`}
        </p>
        {reply && <ReplyBlock text={reply.text} />}
      </div>
    </figure>
  );
}
