/*
 * Lets signed-in users read, write and withdraw their own review, and serves the public ones with
 * a rating summary. A write passes three checks in order, the right to write, the version last
 * seen and the content, before it touches the stored list. Author, organization and test mark come
 * from the session through `eligibilityOf`, which also tells the form what it may offer. Edits
 * raise the moderators' version as well, which ties these paths to moderation.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { SessionUser } from '../../../src/core/session';
import { isTeam } from '../../../src/core/session/roles';
import type { OwnReviewAnswer, ReviewEligibility, ReviewForm } from '../../../src/panel/operator/reviews/api';
import { checkReviewContent } from '../../../src/panel/operator/reviews/check/content';
import type { PublicReviews } from '../../../src/site/api';
import { iso } from '../../clock';
import { body, type Call, change, type Env, refuse, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { numberField, textField } from '../../records';
import { authorOf, invented, isPublic, reviewsOf, type StoredReview, shownOf, signatureOf } from './state';

type Write = Sent<ReviewForm & { expected_version: number }>;

const operatorsReason = 'Operator platformy moderuje opinie, ale ich nie wystawia.';

/**
 * Roles other than parent and instructor sign as `organizer`. The organization's name passes the
 * same content check as a review, and one that fails is left empty.
 */
function eligibilityOf({ role, name, tenant_name, synthetic }: SessionUser): ReviewEligibility {
  if (role === 'platform') return { can_write: false, reason: operatorsReason };
  return {
    can_write: true,
    role: role === 'parent' || role === 'instructor' ? role : 'organizer',
    author: authorOf(name),
    organization_role: isTeam(role),
    can_show_organization: isTeam(role) && !synthetic,
    organization: checkReviewContent({ text: tenant_name }).ok ? invented(tenant_name) : '',
    can_choose_participant: role === 'parent',
    test: synthetic,
  };
}

/**
 * An account has at most one review: the write below updates what this finds and adds one only
 * when it finds nothing.
 */
const ownReview = (call: Call) => reviewsOf(call.get('world')).find(({ user_id }) => user_id === call.get('user').id);

function ownAnswer(call: Call): OwnReviewAnswer {
  const review = ownReview(call);
  return {
    review: review ? { ...review, visible_publicly: isPublic(review), public: shownOf(review) } : null,
    eligibility: eligibilityOf(call.get('user')),
  };
}

function checkOwnVersion(review: StoredReview | undefined, sent: Write): void {
  // No review counts as version 0, so a first write sends 0. Sending 2 after a withdrawal
  // elsewhere compares 2 with 0 and gets the second message.
  if (sent.expected_version === (review?.version ?? 0)) return;
  refuse(
    409,
    'VERSION_CONFLICT',
    review
      ? 'Opinia została zmieniona na innym urządzeniu. Odśwież widok i spróbuj ponownie.'
      : 'Twoja opinia została wycofana lub zmieniona na innym urządzeniu. Odśwież widok.',
  );
}

/**
 * Builds what is stored from the checked form and the session. The title may be empty, the text
 * needs 20 characters, and the flags count only when exactly `true`.
 */
function contentOf(user: SessionUser, sent: Write) {
  const form: ReviewForm = {
    rating: numberField(sent.rating, 'rating', 1, 5),
    title: textField(sent.title, 'title', 0, 80),
    text: textField(sent.text, 'text', 20, 1500),
    show_organization: sent.show_organization === true,
    as_participant: sent.as_participant === true,
  };
  const verdict = checkReviewContent(form);
  if (!verdict.ok) {
    // `code` becomes the code of the refusal; what remains of the verdict is its single field
    // entry.
    const { ok, code, ...finding } = verdict;
    refuse(422, code, finding.message, [finding]);
  }
  const { author, can_show_organization, organization, test } = eligibilityOf(user);
  return {
    ...form,
    author,
    test,
    role_label: signatureOf(user.role, form.as_participant),
    tenant: { name: user.tenant_name },
    organization: form.show_organization && can_show_organization ? organization : '',
    updated_at: iso(Date.now()),
  };
}

export function reviewPaths(api: Hono<Env>) {
  api.get('/me/review', (call) => call.json(ownAnswer(call)));

  api.put('/me/review', async (call) => {
    const user = call.get('user');
    if (!eligibilityOf(user).can_write) refuse(403, 'POLICY_DENIED', operatorsReason);
    const sent = await body<Write>(call);
    const review = ownReview(call);
    // Comes before the content check, so an outdated form is reported as outdated even if its text
    // is wrong too.
    checkOwnVersion(review, sent);
    const content = contentOf(user, sent);
    if (review) {
      // The status is not touched: a hidden review stays hidden and is only marked as edited.
      // Raising `moderation_version` refuses a moderator who still acts on the old text.
      change(review, {
        ...content,
        edited_after_hide: review.status === 'hidden',
        edited_after_reply: !!review.reply,
        moderation_version: review.moderation_version + 1,
      });
    } else {
      // New reviews go to the front, and the public list relies on this when it takes the first
      // few.
      reviewsOf(call.get('world')).unshift({
        ...content,
        id: randomUUID(),
        user_id: user.id,
        version: 1,
        moderation_version: 1,
        status: 'published',
        reply: null,
        created_at: content.updated_at,
      });
    }
    return call.json(ownAnswer(call));
  });

  api.delete('/me/review', async (call) => {
    const sent = await body<Write>(call);
    const review = ownReview(call) ?? refuse(404, 'NOT_FOUND', 'Nie masz opublikowanej opinii');
    checkOwnVersion(review, sent);
    const reviews = reviewsOf(call.get('world'));
    reviews.splice(reviews.indexOf(review), 1);
    return call.json({ ok: true });
  });

  api.get('/public/reviews', (call) => {
    const reviews = reviewsOf(call.get('world')).filter(isPublic);
    const count = reviews.length;
    const distribution: Record<string, number> = {};
    // Ratings 5, 5 and 4 give `{4: 1, 5: 2}` and an average of 14 / 3. Ratings that nobody gave
    // have no key.
    for (const { rating } of reviews) distribution[rating] = (distribution[rating] ?? 0) + 1;
    // Without reviews the average is null, not the NaN of 0 / 0.
    const average = count ? sumOf(reviews, ({ rating }) => rating) / count : null;
    // The limit shortens only the items; the summary covers every public review. A missing, zero
    // or non-numeric limit becomes 6.
    const items = reviews.slice(0, Number(call.req.query('limit')) || 6).map(shownOf);
    return call.json({ summary: { count, average, distribution }, items } satisfies PublicReviews);
  });
}
