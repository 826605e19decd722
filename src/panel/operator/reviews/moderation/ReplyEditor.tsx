/*
 * Edits the public reply to one review as a kept draft, and hands saving and removal to the card.
 * The review is frozen when the editor mounts, and both writes refer to that copy; a newer one is
 * taken only when the card mounts the editor again under a new key.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useKeptDraft } from '../../../../core/unsaved';
import { AskFirst, Button, CopyButton, LinkButton, Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type ModeratedReview, saveReply } from '../api';
import { CountedTextArea } from '../ReviewParts';
import { codePointLength } from '../review';

interface Props {
  item: ModeratedReview;
  limit: number;
  busy: boolean;
  onSave: (send: () => Promise<unknown>) => void;
  onRemove: (opened: ModeratedReview) => void;
  onCancel: () => void;
}

export function ReplyEditor({ item, limit, busy, onSave, onRemove, onCancel }: Props) {
  const form = useRef<HTMLFormElement>(null);
  // What a colleague writes meanwhile is not to be written over unseen.
  const [opened] = useState(item);
  const { reply } = opened;
  // The review's id is part of the key, so drafts for two reviews don't mix. A review without a
  // reply gives an empty text to begin with.
  const { draft: text, beside, sending, write, drop, send } = useKeptDraft(`reply to ${item.id}`, reply?.text ?? '');
  const [tried, setTried] = useState(false);
  const tooShort = codePointLength(text.trim()) < 2;
  // Runs once for each mounting, so an editor opened anew after a stale refusal gets the focus
  // again.
  useLayoutEffect(() => form.current?.querySelector('textarea')?.focus(), []);

  const submit = (event: Event) => {
    event.preventDefault();
    setTried(true);
    // The request is passed as a function, so the card can start it inside its own action. It
    // carries opened rather than item, which may have changed since through a reload.
    if (!tooShort) onSave(() => send(() => saveReply(opened, text)));
  };
  const cancel = () => {
    // Only Cancel gives the draft up from here; when the card closes the editor by itself, drop
    // isn't called.
    drop();
    onCancel();
  };
  return (
    <form ref={form} class="rv-form" noValidate onSubmit={submit}>
      {beside && (
        <Notice tone="amber" action={<CopyButton text={beside} />}>
          {translate('Ta treść zmieniła się w międzyczasie. Twoja wersja, niezapisana:')} {beside}
        </Notice>
      )}
      <CountedTextArea
        label={translate('Odpowiedź Orvano (publiczna)')}
        rows={4}
        limit={limit}
        value={text}
        data-kept
        readOnly={sending}
        onValue={write}
        error={tried && tooShort ? translate('Wpisz treść odpowiedzi.') : ''}
      />
      <div class="line">
        <Button small disabled={busy || sending}>
          {translate(reply ? 'Zapisz odpowiedź' : 'Opublikuj odpowiedź')}
        </Button>
        <Button type="button" secondary small disabled={busy} onClick={cancel}>
          {translate('Anuluj')}
        </Button>
        {reply && (
          <AskFirst subject={item.author} loses={<p class="typed">{reply.text}</p>}>
            <LinkButton danger disabled={busy} onClick={() => onRemove(opened)}>
              {translate('Usuń odpowiedź')}
            </LinkButton>
          </AskFirst>
        )}
      </div>
    </form>
  );
}
