/*
 * Shows one review to a moderator, with the writes that can be made on it. Each write goes through
 * one useAction and then through the list's moderate function, which is handed closeAll as its
 * onSaved. The busy flag and the error are therefore shared by the card, the reply editor and both
 * dialogs: an open dialog shows the error, otherwise the card's body does. Hiding and deleting are
 * asked about first, while publishing again is sent at once.
 */
import { useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useAction, useOpened } from '../../../../core/hooks';
import { formatLongDate } from '../../../../core/time';
import {
  Avatar,
  Button,
  ConfirmDialog,
  classNames,
  ErrorNote,
  LinkButton,
  Pill,
  RecordFoot,
  RecordHead,
  useKeptFocus,
} from '../../../../ui';
import { text, translate, translateServerMessage } from '../../../../ui/translation';
import {
  deleteReview,
  hideReview,
  type ModeratedReview,
  type ModerationLimits,
  removeReply,
  unhideReview,
} from '../api';
import { ReplyBlock, ReviewRating } from '../ReviewParts';
import { isStale, reviewDates, reviewErrorMessage } from '../review';
import { HideReviewDialog } from './HideReviewDialog';
import { ReplyEditor } from './ReplyEditor';

/** Sends a write, then lets the list tell the note and load again. A refusal is thrown. */
export type Moderate = (send: () => Promise<unknown>, note: string, onSaved: () => void) => Promise<unknown>;

interface Props {
  item: ModeratedReview;
  limits: ModerationLimits;
  moderate: Moderate;
}

interface Question {
  kind: 'hide' | 'delete';
  /** The review as it stood then: what its author or a colleague writes meanwhile is not to be deleted unseen. */
  read: ModeratedReview;
}

export function ModeratedReviewCard({ item, limits, moderate }: Props) {
  const card = useRef<HTMLLIElement>(null);
  const action = useAction();
  /** Each opening is an object of its own. */
  const [replying, setReplying] = useState<object>();
  const { dialog, open, close: closeDialog } = useOpened<Question>(action.clear);
  // The item is captured at the click, and hideReview and deleteReview get this copy as
  // dialog.read even if the list has loaded a newer one under the open dialog. Publishing again
  // has no dialog in between, so it takes the current item.
  const ask = (kind: Question['kind']) => open({ kind, read: item });
  const { reply } = item;
  const hidden = item.status === 'hidden';
  const busy = !!action.busy;
  const error = reviewErrorMessage(action.error);
  useKeptFocus(card, busy);

  // A saved write may come from a dialog or from the reply editor, so both are closed, whichever
  // was open.
  const closeAll = () => {
    closeDialog();
    setReplying(undefined);
  };
  const cancelReply = () => {
    // The error of a refused reply would otherwise stay in the card's body after the editor has
    // gone.
    action.clear();
    setReplying(undefined);
    // The Cancel button leaves the page with the editor, so focus moves to the card, which can
    // take it through its tabIndex of -1. The page doesn't scroll.
    card.current?.focus({ preventScroll: true });
  };
  const run = (send: () => Promise<unknown>, note: string) => action.run(() => moderate(send, note, closeAll));
  const sendReply = (send: () => Promise<unknown>) => {
    // The note depends on the item as it is when sending: with a reply there it speaks of an
    // update, without one of a publication.
    const note = reply ? text('Odpowiedź zaktualizowana.') : text('Odpowiedź opublikowana.');
    // The catch stands inside action.run, so a stale refusal handled here ends the action without
    // an error. Put around action.run, it would come too late for that.
    return action.run(() =>
      moderate(send, note, closeAll).catch((failure: unknown) => {
        // For a stale refusal moderate has already waited for the list to refresh. A new object in
        // replying is a new key, so the editor is mounted again and takes its copy from the
        // refreshed item. If the card itself has left the list, card.current is null and the
        // failure is passed on, like one that isn't stale.
        if (!isStale(failure) || !card.current) throw failure;
        // Opened anew, the editor shows what stands there now, and what was written beside it.
        setReplying({});
      }),
    );
  };

  // Removing a reply gets the review as the editor opened it, not the current item, so the request
  // refers to the reply the moderator was looking at.
  return (
    <li ref={card} class={classNames('card record', hidden && 'is-hidden')} tabIndex={-1}>
      <RecordHead
        headId={`review-${item.id}`}
        lead={<Avatar name={item.author ?? ''} id={item.id} size={38} />}
        title={joinFacts(item.author, translateServerMessage(item.role_label ?? ''))}
        detail={joinFacts(item.tenant?.name, item.organization && translate('nazwa organizacji widoczna publicznie'))}
      />
      <div class="rv-body">
        <Marks item={item} />
        {item.title && <b>{item.title}</b>}
        <p class="typed">{item.text}</p>
        <p class="footnote">{reviewDates(item)}</p>
        {hidden && item.hidden_reason && (
          <p class="rv-warning pink">{translate('Powód ukrycia: {0}', item.hidden_reason)}</p>
        )}
        {reply && !replying && (
          <ReplyBlock text={reply.text} date={formatLongDate(reply.updated_at ?? reply.created_at)} />
        )}
        {replying && (
          <ReplyEditor
            key={replying}
            item={item}
            limit={limits.reply}
            busy={busy}
            onSave={sendReply}
            onRemove={(opened) => run(() => removeReply(opened), text('Odpowiedź usunięta.'))}
            onCancel={cancelReply}
          />
        )}
        {!dialog && <ErrorNote>{error}</ErrorNote>}
      </div>
      <RecordFoot headId={`review-${item.id}`}>
        {!replying && (
          <Button type="button" lead disabled={busy} onClick={() => setReplying({})}>
            {translate(reply ? 'Edytuj odpowiedź' : 'Odpowiedz')}
          </Button>
        )}
        <LinkButton
          quiet
          disabled={busy}
          onClick={() => (hidden ? run(() => unhideReview(item), text('Opinia ponownie opublikowana.')) : ask('hide'))}
        >
          {translate(hidden ? 'Przywróć publikację' : 'Ukryj')}
        </LinkButton>
        <LinkButton danger className="push" disabled={busy} onClick={() => ask('delete')}>
          {translate('Usuń trwale')}
        </LinkButton>
      </RecordFoot>
      {dialog?.kind === 'hide' && (
        <HideReviewDialog
          subject={item.author}
          limit={limits.reason}
          busy={busy}
          error={error}
          onHide={(reason) => run(() => hideReview(dialog.read, reason), text('Opinia ukryta.'))}
          onClose={closeDialog}
        />
      )}
      {dialog?.kind === 'delete' && (
        <ConfirmDialog
          danger
          title={translate('Usunąć opinię trwale?')}
          subject={item.author}
          submitLabel={translate('Usuń trwale')}
          busy={busy}
          error={error}
          onSubmit={() => run(() => deleteReview(dialog.read), text('Opinia usunięta trwale.'))}
          onClose={closeDialog}
        >
          {translate(
            'Opinia i odpowiedź zostaną usunięte bez możliwości przywrócenia. W dzienniku platformy pozostanie wpis o usunięciu, bez treści opinii.',
          )}
        </ConfirmDialog>
      )}
    </li>
  );
}

/**
 * Apart from the status, each mark hangs on a flag of its own, so several can stand side by side.
 * A status other than 'hidden' reads as published.
 */
function Marks({ item }: { item: ModeratedReview }) {
  const hidden = item.status === 'hidden';
  return (
    <div class="line">
      <ReviewRating value={item.rating} size={17} />
      <Pill tone={hidden ? 'pink' : 'green'}>{translate(hidden ? 'Ukryta' : 'Opublikowana')}</Pill>
      {item.test && <Pill>{translate('przykładowa')}</Pill>}
      {item.edited_after_hide && <Pill tone="gold">{translate('Edytowana po ukryciu')}</Pill>}
      {item.edited_after_reply && <Pill tone="gold">{translate('Edytowana po odpowiedzi')}</Pill>}
    </div>
  );
}
