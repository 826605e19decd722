/*
 * Shows the reviews with a summary beside them, or nothing at all when the answer has none to
 * show. The section owns the state of the whole list: whether all cards are visible and which long
 * texts are open. The cards report clicks by review id and get their state back as a prop.
 */
import { useState } from 'preact/hooks';
import { Button, Icon } from '../../ui';
import type { PublicReviews, ReviewSummary } from '../api';
import { SectionTitle } from '../parts/Headings';
import { Arrow } from '../parts/Links';
import { RatingStars } from './RatingStars';
import { ReviewCard } from './ReviewCard';
import { averageText, countOf, hasReviews } from './reviews';

/**
 * With six reviews all are visible and the button is left out; with seven, the last waits behind
 * it.
 */
const firstCards = 6;

export function ReviewsSection({ data, locale = 'pl' }: { data: PublicReviews | undefined; locale?: string }) {
  const [showsAll, setShowsAll] = useState(false);
  // Ids and not one flag, so several texts can be open at once. Since the list lives here and not
  // in the cards, a card hidden by "Pokaż mniej opinii" is still open when it comes back.
  const [openIds, setOpenIds] = useState<readonly string[]>([]);
  // Must stay below the two `useState` calls: hooks have to run in the same order on every render,
  // also when `data` arrives only later. Past this line `data` is known to have a summary and
  // items.
  if (!hasReviews(data)) return null;

  const { summary, items } = data;
  // Builds a new array each time, since changing the old one in place would give the state setter
  // the same reference and no redraw.
  const toggle = (id: string) =>
    setOpenIds(openIds.includes(id) ? openIds.filter((one) => one !== id) : [...openIds, id]);

  // `aria-labelledby` works because `SectionTitle` passes its `id` on to the `h2`; the two must
  // stay equal.
  return (
    <section class="mk-section mr-section mk-warm" aria-labelledby="mr-reviews-title">
      <SectionTitle
        id="mr-reviews-title"
        eyebrow="OPINIE UŻYTKOWNIKÓW"
        title="Co mówią o Orvano"
        lead={['Publikujemy wyłącznie opinie zalogowanych użytkowników Orvano.']}
      />
      <div class="mr-layout">
        <Summary summary={summary} locale={locale} />
        <div id="mr-review-list" class="mr-list">
          {(showsAll ? items : items.slice(0, firstCards)).map((review) => (
            <ReviewCard
              key={review.id}
              review={review}
              open={openIds.includes(review.id)}
              onToggle={() => toggle(review.id)}
            />
          ))}
        </div>
      </div>
      <div class="mr-foot">
        {items.length > firstCards && (
          <Button
            secondary
            type="button"
            aria-expanded={showsAll}
            aria-controls="mr-review-list"
            onClick={() => setShowsAll(!showsAll)}
          >
            {showsAll ? 'Pokaż mniej opinii' : 'Pokaż więcej opinii'}
          </Button>
        )}
        <a class="mk-link" href="/panel/konto#opinia">
          Korzystasz z Orvano? Dodaj opinię w swoim panelu
          <Arrow />
        </a>
      </div>
    </section>
  );
}

/**
 * Divides by the count, so it relies on the `hasReviews` check made before it is drawn.
 */
function Summary({ summary, locale }: { summary: ReviewSummary; locale: string }) {
  const count = countOf(summary.count);
  return (
    <div class="mr-summary">
      <p class="mr-average">
        <small>Średnia ocena</small>
        <b>{averageText(summary.average, locale)}</b> / 5
      </p>
      <RatingStars value={summary.average} size={22} />
      <p class="mr-count">
        <small>Liczba opinii</small>
        <b>{count}</b>
      </p>
      <ul aria-label="Rozkład ocen">
        {[5, 4, 3, 2, 1].map((stars) => {
          // A grade without an entry goes through `countOf` as undefined. With 2 of 3 reviews, the
          // bar gets 67%. Each share is rounded on its own, so they need not add up to 100: three
          // grades with one review each give 33% apiece.
          const given = countOf(summary.distribution?.[stars]);
          return (
            <li key={stars}>
              <span class="num">
                <span class="sr-only">Ocena </span>
                {stars}
                <Icon name="Star" size={14} fill="currentColor" />
              </span>
              <span class="mr-bar" style={{ '--share': `${Math.round((100 * given) / count)}%` }} />
              <span class="num">
                <span class="sr-only">Liczba opinii </span>
                {given}
              </span>
            </li>
          );
        })}
      </ul>
    </div>
  );
}
