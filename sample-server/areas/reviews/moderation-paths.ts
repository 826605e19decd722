/*
 * Lets platform operators list reviews, reply to them, hide, unhide and delete them. Every write
 * runs through `moderation`, which finds the review among those open to the caller, compares
 * versions, applies the change to the stored object and then writes the audit entry. A refusal at
 * any step ends the call before the version moves or the log is written.
 */
import type { Hono } from 'hono';
import type { ModerationList } from '../../../src/panel/operator/reviews/api';
import { iso } from '../../clock';
import { body, type Call, type Env, refuse, refuseValue } from '../../http';
import { textField } from '../../records';
import { audit } from '../audit/state';
import { reviewsOf, type StoredReview } from './state';

/**
 * The same numbers check the sent text and go out with the list, so both sides work with one set.
 */
const limits = { reply: 1000, reason: 300 };

/** Those that the caller moderates: a sample operator only the sample ones. */
function reviewsFor(call: Call): StoredReview[] {
  const { role, synthetic } = call.get('user');
  if (role !== 'platform') refuse(403, 'POLICY_DENIED', 'Opinie moderuje wyłącznie operator platformy');
  // A synthetic operator gets reviews with `test` set; any other operator gets all of them.
  return reviewsOf(call.get('world')).filter(({ test }) => test || !synthetic);
}

/** A write against the state that the moderator saw. The log learns of it without the review's text. */
function moderation(action: string, apply: (review: StoredReview, sent: Record<string, unknown>, call: Call) => void) {
  return async (call: Call) => {
    const sent = await body(call);
    // A review outside the caller's reach is answered like one that does not exist.
    const review = reviewsFor(call).find(({ id }) => id === call.req.param('id'));
    if (!review) refuse(404, 'NOT_FOUND', 'Nie znaleziono opinii');
    // With 4 stored, a sent 3 is refused, and so is a body without the field.
    if (sent.expected_version !== review.moderation_version) {
      refuse(409, 'VERSION_CONFLICT', 'Opinia została zmieniona przez kogoś innego. Odśwież listę.');
    }
    // `apply` has to refuse before it changes anything, since nothing here rolls a change back.
    apply(review, sent, call);
    // The author's own `version` stays as it is, so moderation does not make the author's open
    // form stale.
    review.moderation_version++;
    audit(call.get('world'), call.get('user'), `platform.review_${action}`, review.id);
    return call.json({ ok: true });
  };
}

export function moderationPaths(api: Hono<Env>) {
  api.get('/platform-center/reviews', (call) => {
    const { status = 'all', rating, test = 'all', limit = 20, offset = 0 } = call.req.query();
    const matching = reviewsFor(call).filter(
      (review) =>
        (!rating || review.rating === Number(rating)) && (test === 'all' || !!review.test === (test === 'test')),
    );
    // Status is applied apart from the other filters so that the summary covers both states. With
    // 5 matching and 2 hidden, `status=hidden` gives a total of 2 beside a summary of 5, 3 and 2.
    const found = matching.filter((review) => status === 'all' || review.status === status);
    const hidden = matching.filter((review) => review.status === 'hidden').length;
    return call.json({
      items: found.slice(Number(offset), Number(offset) + Math.min(Number(limit), 100)),
      total: found.length,
      summary: { all: matching.length, published: matching.length - hidden, hidden },
      limits,
    } satisfies ModerationList);
  });

  api.put(
    '/platform-center/reviews/:id/reply',
    moderation('replied', (review, sent) => {
      const now = iso(Date.now());
      const text = textField(sent.text, 'text', 2, limits.reply);
      // Editing a reply keeps the time of the first one.
      review.reply = { text, created_at: review.reply?.created_at ?? now, updated_at: now };
      review.edited_after_reply = false;
    }),
  );

  api.delete(
    '/platform-center/reviews/:id/reply',
    moderation('reply_deleted', (review) => Object.assign(review, { reply: null, edited_after_reply: false })),
  );

  api.post(
    '/platform-center/reviews/:id/hide',
    moderation('hidden', (review, sent) => {
      if (review.status === 'hidden') refuse(409, 'REVIEW_STATE', 'Ta opinia jest już ukryta.');
      // The reason is checked before `Object.assign` runs, so a bad one leaves the review
      // published.
      Object.assign(review, { status: 'hidden', hidden_reason: textField(sent.reason, 'reason', 3, limits.reason) });
    }),
  );

  api.post(
    '/platform-center/reviews/:id/unhide',
    moderation('unhidden', (review) => {
      if (review.status !== 'hidden') refuse(409, 'REVIEW_STATE', 'Ta opinia jest już opublikowana.');
      Object.assign(review, { status: 'published', hidden_reason: null, edited_after_hide: false });
    }),
  );

  api.delete(
    '/platform-center/reviews/:id',
    moderation('deleted', (review, sent, call) => {
      if (sent.confirm !== true) refuseValue('confirm', 'Potwierdź trwałe usunięcie opinii');
      // `reviewsFor` returns a filtered copy; removing the review takes the stored list itself.
      const reviews = reviewsOf(call.get('world'));
      reviews.splice(reviews.indexOf(review), 1);
    }),
  );
}
