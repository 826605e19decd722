/*
 * Turns a stored review into a form draft and a draft into a preview, and gathers the errors that
 * belong to the fields. The local check and a server's refusal both end in the same `ReviewErrors`
 * shape, keyed by the names in `checkedFields`, so one way of showing them serves both.
 */
import { errorCode, fieldErrors } from '../../../../core/api';
import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';
import type { OwnReview, ReviewEligibility, ReviewForm, ShownReview } from '../api';
import { codePointLength, isContentRefusal, refusedFields, reviewErrorMessage, reviewLimits } from '../review';

/** In the order in which they stand. */
export const checkedFields = ['rating', 'title', 'text'] as const;

export type ReviewErrors = Partial<Record<(typeof checkedFields)[number], string>>;

/**
 * Without a review the draft is empty and its rating is 0, which `validateReviewForm` reads as not
 * yet chosen.
 */
export function formOf(review?: OwnReview | null): ReviewForm {
  return {
    rating: review?.rating ?? 0,
    title: review?.title ?? '',
    text: review?.text ?? '',
    show_organization: !!review?.show_organization,
    as_participant: !!review?.as_participant,
  };
}

/**
 * Sets a key only for a field at fault, because the editor takes an object without keys as leave
 * to save. The title has no lower limit, so an empty one passes.
 */
export function validateReviewForm(form: ReviewForm): ReviewErrors {
  const { title, textMin, textMax } = reviewLimits;
  const length = codePointLength(form.text.trim());
  const errors: ReviewErrors = {};
  if (!form.rating) errors.rating = translate('Wybierz ocenę od 1 do 5 gwiazdek.');
  if (codePointLength(form.title.trim()) > title)
    errors.title = translate('Tytuł może mieć najwyżej {0} znaków.', title);
  if (length < textMin) errors.text = translate('Opisz swoje doświadczenie w co najmniej {0} znakach.', textMin);
  if (length > textMax) errors.text = translate('Opinia może mieć najwyżej {0} znaków.', textMax);
  return errors;
}

/** What a refusal says of the form's fields; null when it is about none of them. */
export function refusalErrors(error: unknown): ReviewErrors | null {
  // The whole refusal becomes one entry. It goes to the title only if the first refused field is
  // the title; a refusal that names another field, or none, still shows up at the text.
  if (isContentRefusal(error)) {
    return { [refusedFields(error)[0]?.field === 'title' ? 'title' : 'text']: reviewErrorMessage(error) };
  }
  if (errorCode(error) !== 'VALIDATION') return null;
  // Drops messages for fields that the form does not check. If none is left the answer is null,
  // since an empty object would read as a form without errors.
  const named = Object.entries(fieldErrors(error)).filter(([name]) => checkedFields.some((field) => field === name));
  return named.length === 0 ? null : Object.fromEntries(named);
}

const defaultSignatures = { organizer: text('Organizator'), instructor: text('Prowadzący') };

/** The review as it would be published. Its role is a Polish source text, as in the server's answers. */
export function previewOf(form: ReviewForm, eligibility: ReviewEligibility, review?: OwnReview | null): ShownReview {
  const chosen = form.as_participant ? text('Uczestnik') : text('Rodzic');
  // The label already on the review goes before the default for the account's role, and `||` lets
  // an empty label fall through as well. This value is used only where the person cannot choose
  // the signature.
  const given = review?.role_label || entryOf(defaultSignatures, eligibility.role ?? '');
  return {
    rating: form.rating,
    title: form.title.trim(),
    text: form.text.trim() || translate('Tu pojawi się treść Twojej opinii.'),
    author: eligibility.author,
    role_label: eligibility.can_choose_participant ? chosen : given,
    organization: form.show_organization && eligibility.can_show_organization ? eligibility.organization : '',
  };
}
