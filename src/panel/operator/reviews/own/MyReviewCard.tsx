/*
 * Loads a person's own review together with whether they may write one, and shows either the
 * editor or the stored review. The mode and the loaded eligibility decide between the two. Saving
 * and withdrawing share one useAction and put their result into the loaded data with replace, so a
 * success needs no second load.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { errorStatus } from '../../../../core/api';
import { useAction, useLoad } from '../../../../core/hooks';
import { Button, ConfirmDialog, ErrorNote, LinkButton, Notice, Skeleton, useKeptFocus } from '../../../../ui';
import { text, translate, translateServerMessage } from '../../../../ui/translation';
import { SettingsCard } from '../../../organization';
import {
  loadOwnReview,
  type OwnReview,
  type OwnReviewAnswer,
  type ReviewForm,
  submitReview,
  withdrawReview,
} from '../api';
import { reviewErrorMessage } from '../review';
import { type ReviewErrors, refusalErrors } from './form';
import { OwnReviewView } from './OwnReviewView';
import { ReviewEditor } from './ReviewEditor';

/** The public site links to it. */
const anchor = 'opinia';

/**
 * 'saved' is the view with a confirmation on top. 'editor' takes effect only while can_write
 * holds; otherwise the view is shown.
 */
type Mode = 'view' | 'saved' | 'editor';

/** The person's one public review of Orvano. */
export function MyReviewCard() {
  const card = useRef<HTMLElement>(null);
  const [mode, setMode] = useState<Mode>('view');
  const [withdrawing, setWithdrawing] = useState(false);
  const action = useAction();
  const load = async () => {
    const answer = await loadOwnReview();
    // Someone who may write but has no review gets the editor at once. This also holds for a
    // reload, such as the one after a withdrawal that met a 404.
    if (!answer.review && answer.eligibility.can_write) setMode('editor');
    return answer;
  };
  const { data, error: loadError, loading, reload, replace } = useLoad(load, { key: 'review' });
  const busy = !!action.busy;
  const error = reviewErrorMessage(action.error);
  useKeptFocus(card, busy);

  const arrived = !!data;
  // The dependency is a boolean, so this runs when the first answer arrives and not again when
  // replace swaps the data after a save.
  useLayoutEffect(() => {
    if (!arrived || window.location.hash !== `#${anchor}`) return;
    card.current?.scrollIntoView();
    const heading = card.current?.querySelector('h2');
    // A heading can't take focus without a tabindex; -1 allows it from code and keeps the heading
    // out of the tab order. The scroll position set just before is left alone.
    heading?.setAttribute('tabindex', '-1');
    heading?.focus({ preventScroll: true });
  }, [arrived]);

  const enter = (next: Mode) => {
    // Takes away what the last action left, so an old error or notice doesn't follow into the next
    // mode.
    action.clear();
    setMode(next);
    // The pressed button leaves with its mode.
    card.current?.focus({ preventScroll: true });
  };

  const save = (held: OwnReviewAnswer, form: ReviewForm, onRefused: (errors: ReviewErrors) => void) =>
    action.run(async () => {
      try {
        const { review, eligibility } = await submitReview(form, held.review);
        // The answer to a save may lack an eligibility, and then the one already held stays in
        // force.
        replace({ review, eligibility: eligibility ?? held.eligibility });
        setMode('saved');
      } catch (failure) {
        // A refusal that can be turned into ReviewErrors goes to the editor, and the action ends
        // without an error of its own. The rest is thrown and shown as the general error, with the
        // mode still 'editor'.
        const errors = refusalErrors(failure);
        if (errors) return onRefused(errors);
        throw failure;
      }
    });

  const withdraw = (held: OwnReviewAnswer, review: OwnReview) =>
    action.run(
      async () => {
        try {
          await withdrawReview(review);
          // Only the review is emptied. The eligibility stays, so the editor opened next is
          // allowed to show, with no review in it.
          replace({ ...held, review: null });
          setMode('editor');
        } catch (failure) {
          // It is gone already.
          if (errorStatus(failure) === 404) await reload();
          // Thrown after a reload too, so the person learns that the withdrawal was refused while
          // the card already shows the current state.
          throw failure;
        } finally {
          // The dialog closes on failure as well, since it isn't given the error; the card below
          // shows it.
          setWithdrawing(false);
        }
      },
      { notice: text('Opinia została wycofana. Możesz w każdej chwili napisać nową.') },
    );

  const content = (held: OwnReviewAnswer) => {
    const { review, eligibility } = held;
    const { can_write, reason } = eligibility;
    // can_write is asked along with the mode, so if a reload takes the permission away, an open
    // editor gives way to the view.
    if (can_write && mode === 'editor') {
      return (
        <ReviewEditor
          review={review}
          eligibility={eligibility}
          busy={busy}
          error={error}
          onAttempt={action.clear}
          onSave={(form, onRefused) => save(held, form, onRefused)}
          onCancel={() => enter('view')}
        />
      );
    }
    // Without permission to write, a stored review is still shown, but without its buttons. The
    // server's reason is shown if there is one; the general sentence appears only when there is no
    // review either.
    return (
      <>
        {review && <OwnReviewView review={review} justSaved={mode === 'saved'} />}
        <ErrorNote>{error}</ErrorNote>
        {!can_write && (reason || !review) && (
          <Notice calm>
            {reason ? translateServerMessage(reason) : translate('Z tego konta nie można teraz dodać opinii.')}
          </Notice>
        )}
        {can_write && (
          <div class="line">
            <Button type="button" secondary icon="Pencil" onClick={() => enter('editor')}>
              {translate(review ? 'Edytuj opinię' : 'Napisz opinię')}
            </Button>
            {review && (
              <Button type="button" secondary danger onClick={() => setWithdrawing(true)}>
                {translate('Wycofaj opinię')}
              </Button>
            )}
          </div>
        )}
        {withdrawing && review && (
          <ConfirmDialog
            danger
            title={translate('Wycofać opinię?')}
            submitLabel={translate('Wycofaj opinię')}
            busy={busy}
            onSubmit={() => withdraw(held, review)}
            onClose={() => setWithdrawing(false)}
          >
            {translate('Opinia zniknie ze strony Orvano razem z ewentualną odpowiedzią. Możesz później napisać nową.')}
          </ConfirmDialog>
        )}
      </>
    );
  };

  return (
    <article ref={card} id={anchor} class="rv-own" tabIndex={-1}>
      <SettingsCard
        icon="Star"
        title={translate('Twoja opinia o Orvano')}
        lead={translate(
          'Podziel się doświadczeniem z innymi organizatorami i rodzinami. Opinia jest publiczna, możesz ją w każdej chwili zmienić lub wycofać.',
        )}
      >
        {loadError !== undefined && (
          <Notice
            tone="red"
            live="alert"
            action={
              <LinkButton busy={loading} onClick={() => reload()}>
                {translate('Spróbuj ponownie')}
              </LinkButton>
            }
          >
            {reviewErrorMessage(loadError)}
          </Notice>
        )}
        {action.notice && (
          <Notice tone="green" live="status">
            {translate(action.notice)}
          </Notice>
        )}
        {data && content(data)}
        {!data && loadError === undefined && <Skeleton shape="rows" label={translate('Wczytywanie Twojej opinii')} />}
      </SettingsCard>
    </article>
  );
}
