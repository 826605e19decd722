/*
 * Renders the form in which a person writes or changes a product review, with a live preview under
 * the fields. The draft lives in `form`, while `errors` holds the messages of the local check and
 * of a refused save alike, since both arrive through `showErrors`. Submitting checks the draft
 * first and hands it to `onSave` only when no field is at fault. Beside this, a delayed content
 * check shows advice that does not hold back the submission.
 */
import { useMemo, useRef, useState } from 'preact/hooks';
import { useDebounced, useForm } from '../../../../core/hooks';
import { Button, CheckField, ChoiceGroup, ErrorNote, Notice, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OwnReview, ReviewEligibility, ReviewForm } from '../api';
import { checkReviewContent } from '../check/content';
import { CountedTextArea } from '../ReviewParts';
import { codePointLength, counterText, reviewHint, reviewLimits } from '../review';
import { checkedFields, formOf, previewOf, type ReviewErrors, validateReviewForm } from './form';
import { ReviewPreview } from './ReviewPreview';
import { StarRatingPicker } from './StarRatingPicker';

interface Props {
  review?: OwnReview | null;
  eligibility: ReviewEligibility;
  busy: boolean;
  /** What concerns no single field. */
  error: string;
  /** A press of the button, before the form is checked. */
  onAttempt: () => void;
  /**
   * `onRefused` lets the owner send field messages back after a refused save; a message that
   * belongs to no field comes in through `error` instead.
   */
  onSave: (form: ReviewForm, onRefused: (errors: ReviewErrors) => void) => void;
  onCancel: () => void;
}

const hintDelay = 450;
/**
 * Compared with the untrimmed count, so the counter turns amber at 1401 code points, 99 short of
 * the limit of 1500.
 */
const warningLength = 1400;

export function ReviewEditor({ review, eligibility, busy, error, onAttempt, onSave, onCancel }: Props) {
  const { form, change, field } = useForm(() => formOf(review));
  const [errors, setErrors] = useState<ReviewErrors>({});
  const element = useRef<HTMLFormElement>(null);
  const hint = useContentHint(form);

  // Typing clears the message of that one field, so a complaint about the title stays while the
  // text is corrected. The cleared key remains in the object with the value undefined, which is
  // why `submit` counts the keys of a fresh result and not those of this state.
  const checked = <Name extends keyof ReviewErrors>(name: Name) => ({
    value: form[name],
    error: errors[name],
    onValue(value: ReviewForm[Name]) {
      change({ [name]: value });
      setErrors((old) => ({ ...old, [name]: undefined }));
    },
  });
  // Replaces the whole set of messages, then moves the focus to the first field at fault in the
  // order of `checkedFields`: with errors in both `text` and `title`, the title gets it. An empty
  // set moves nothing.
  const showErrors = (found: ReviewErrors) => {
    setErrors(found);
    const first = checkedFields.find((name) => found[name]);
    // Once the error is drawn, so that it is read out with the field.
    if (first) setTimeout(() => element.current?.querySelector<HTMLElement>(`[name=${first}]`)?.focus());
  };
  const submit = (event: Event) => {
    // Without this the browser would send the form itself and leave the page.
    event.preventDefault();
    onAttempt();
    const found = validateReviewForm(form);
    showErrors(found);
    // By now `showErrors` has run with the empty result too, which wipes the messages of an
    // earlier refusal before the next save. `showErrors` goes along as the callback, so a refusal
    // is drawn and focused just like a local error.
    if (Object.keys(found).length === 0) onSave(form, showErrors);
  };

  return (
    <form ref={element} class="rv-form" noValidate onSubmit={submit}>
      <Notice calm>
        {translate(
          'Opinia będzie publiczna. Nie podawaj imion dzieci, danych kontaktowych ani linków. Wulgaryzmy i reklamy nie są publikowane.',
        )}
      </Notice>
      <StarRatingPicker {...checked('rating')} />
      <TextField
        name="title"
        label={translate('Tytuł (opcjonalnie)')}
        placeholder={translate('Np. Porządek w grafiku i płatnościach')}
        maxLength={reviewLimits.title}
        hint={<span class="num">{counterText(form.title, reviewLimits.title)}</span>}
        {...checked('title')}
      />
      <div>
        <CountedTextArea
          name="text"
          label={translate('Twoje doświadczenie')}
          placeholder={translate('Co działa dobrze, co można poprawić? Jak Orvano pomaga Ci na co dzień?')}
          required
          rows={6}
          limit={reviewLimits.textMax}
          counter={<TextCounter text={form.text} />}
          {...checked('text')}
        />
        <div class="rv-hint" aria-live="polite">
          {hint && !errors.title && !errors.text && <Notice tone="amber">{hint}</Notice>}
        </div>
      </div>
      {eligibility.can_choose_participant && (
        <ChoiceGroup
          label={translate('Podpis przy opinii')}
          value={form.as_participant ? 'participant' : 'parent'}
          onValue={(choice) => change({ as_participant: choice === 'participant' })}
          options={[
            { value: 'parent', label: translate('Rodzic') },
            { value: 'participant', label: translate('Uczestnik (dorosły uczestnik zajęć)') },
          ]}
        />
      )}
      {eligibility.organization_role && (
        <CheckField
          label={translate('Pokaż nazwę mojej organizacji')}
          note={organizationNote(eligibility)}
          disabled={!eligibility.can_show_organization}
          checked={form.show_organization && !!eligibility.can_show_organization}
          onValue={field('show_organization').onValue}
        />
      )}
      <ReviewPreview heading={translate('Podgląd')} item={previewOf(form, eligibility, review)} />
      {eligibility.test && (
        <Notice calm>
          {translate(
            'Konto przykładowe: opinia zostanie zapisana i sprawdzona przez moderację, ale nigdy nie pojawi się na stronie publicznej.',
          )}
        </Notice>
      )}
      <ErrorNote>{error}</ErrorNote>
      <div class="line">
        <Button busy={busy}>{translate(busy ? 'Zapisywanie…' : review ? 'Zapisz zmiany' : 'Opublikuj opinię')}</Button>
        {review && (
          <Button type="button" secondary disabled={busy} onClick={onCancel}>
            {translate('Anuluj')}
          </Button>
        )}
      </div>
    </form>
  );
}

/** Advice only: the server decides what is published. */
function useContentHint({ title, text }: ReviewForm): string {
  // Keeps one object for as long as title and text stay the same. Choosing a star or a checkbox
  // redraws the editor as well, and a new object each time would look like new typing to the
  // debounce.
  const typed = useMemo(() => ({ title, text }), [title, text]);
  const settled = useDebounced(typed, hintDelay);
  // Works on the settled copy, so the hint may lag behind the fields while the person is still
  // typing.
  const verdict = useMemo(() => checkReviewContent(settled), [settled]);
  return verdict.ok ? '' : reviewHint(verdict.rule, verdict.field);
}

function TextCounter({ text }: { text: string }) {
  const { textMin, textMax } = reviewLimits;
  // The shortfall is measured on the trimmed text, as `validateReviewForm` does, while the counter
  // counts everything typed. Fifteen letters with three spaces after them show 18 of 1500 and 5
  // missing.
  const missing = textMin - codePointLength(text.trim());
  return (
    <span class={codePointLength(text) > warningLength ? 'rv-warning amber' : undefined}>
      <span class="num">{counterText(text, textMax)}</span>
      {missing > 0 && ` · ${translate('minimum {0}, brakuje {1}', textMin, missing)}`}
    </span>
  );
}

/**
 * The order of the tests matters: a missing permission is told before a missing name, so the last
 * sentence is reached only when there is both a permission and a name to put in it.
 */
function organizationNote({ can_show_organization, organization }: ReviewEligibility): string {
  if (!can_show_organization) return translate('W organizacji przykładowej nazwa nie jest publikowana.');
  if (!organization) return translate('Nazwa organizacji nie spełnia zasad publikacji i nie zostanie pokazana.');
  return translate('Przy opinii pojawi się: {0}', organization);
}
