/*
 * Shows one review: stars, date, title, text, author and the reply, if there is one. It keeps no
 * state: the parent says whether a long text is open and is told of a click through `onToggle`.
 */
import { Icon, LinkButton } from '../../ui';
import type { PublicReview } from '../api';
import { RatingStars } from './RatingStars';
import { authorDetails, isLongReview, reviewDate, reviewExcerpt, starsOf } from './reviews';

interface ReviewCardProps {
  review: PublicReview;
  /** Shows the whole of a long text. */
  open: boolean;
  /**
   * Only asks for the change; the card looks the same until the parent passes a new `open`.
   */
  onToggle: () => void;
}

export function ReviewCard({ review, open, onToggle }: ReviewCardProps) {
  // A missing text becomes an empty string, so the length check and the excerpt get a string in
  // any case.
  const text = String(review.text ?? '');
  // Decides on both the excerpt and the button, so a short text is shown whole whatever `open`
  // says.
  const isLong = isLongReview(text);
  const stars = starsOf(review);
  // Empty for a missing or unreadable date, and the `time` element is then left out.
  const date = reviewDate(review);
  return (
    <article class="mr-card">
      <header>
        <RatingStars value={stars} />
        <span class="sr-only">Ocena {stars} / 5</span>
        {date && <time dateTime={review.created_at ?? undefined}>{date}</time>}
      </header>
      {review.title && <h3>{review.title}</h3>}
      <p class="mk-text">{isLong && !open ? reviewExcerpt(text) : text}</p>
      {isLong && (
        <LinkButton aria-expanded={open} onClick={onToggle}>
          {open ? 'Zwiń' : 'Czytaj całość'}
        </LinkButton>
      )}
      <p class="mr-author">
        <b>{review.author}</b>
        {authorDetails(review).map((detail) => ` · ${detail}`)}
      </p>
      {review.reply?.text && (
        <div class="mr-reply">
          <b>
            <Icon name="MessageCircle" size={16} />
            Odpowiedź Orvano
          </b>
          <p>{review.reply.text}</p>
        </div>
      )}
    </article>
  );
}
