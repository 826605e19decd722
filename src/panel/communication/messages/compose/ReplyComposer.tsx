/*
 * Writes and sends a reply in an open conversation, or shows why none is allowed. The text lives
 * in a kept draft together with its addressee and the private words it was begun over;
 * `useAddressing` reads that draft and works out whom the reply goes to. Sending passes through
 * two wrappers, `composer.send` for the uploads and errors and `kept.send` for the draft, before
 * `sendReply` is called. The parent then gets a locally built message to show.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { newClientId } from '../../../../core/client-id';
import { useKeptDraft } from '../../../../core/unsaved';
import { Button, classNames, ErrorNote, Icon } from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import { sendReply, type ThreadAnswer, tellTyping } from '../api';
import type { Message } from '../message';
import type { Typer } from '../typing';
import { typingText } from '../wording';
import { Addressee } from './Addressee';
import { AttachButton } from './AttachButton';
import { type ReplyDraft, useAddressing } from './addressing';
import { longestBody, useComposer } from './composer';
import { type ComposerTools, useInsertAtCursor } from './insert';
import { UploadTray } from './UploadTray';
import { mostFiles } from './uploads';

interface Props extends ComposerTools {
  payload: ThreadAnswer;
  userId: string;
  today: string;
  /** Who comes to the group as a guest, by name. */
  guests: readonly string[];
  typing: readonly Typer[];
  /**
   * Drawn in both cases, also above the note that replying is not allowed.
   */
  above: ComponentChildren;
  /** Also called when the conversation was left, or opened again, meanwhile. */
  onSent: (sentOver: ThreadAnswer, reply: Message) => void;
}

/**
 * Least time in milliseconds between two typing signals: after one at 0, a key press at 2000 sends
 * none and one at 3000 does.
 */
const pingEvery = 3000;

export function ReplyComposer({
  payload,
  userId,
  today,
  guests,
  typing,
  above,
  onSent,
  registerInsert,
  composerAddon,
}: Props) {
  const { thread, reply } = payload;
  const allowed = reply?.allowed === true;
  const kept = useKeptDraft<ReplyDraft>(`reply in ${thread.id}`, { text: '' });
  const { text } = kept.draft;
  const composer = useComposer({
    failureText: translate('Nie udało się wysłać odpowiedzi.'),
    sentText: translate('Odpowiedź wysłana.'),
  });
  const { uploads } = composer;
  const sending = composer.sending || kept.sending;

  const addressing = useAddressing(payload, kept.draft, userId, today);
  const { options, option, to, over } = addressing;
  // Undefined for the group and also while no addressee is settled, so `send` has to tell these
  // two apart by `option`.
  const recipient_id = option?.mode === 'direct' ? option.recipient_id : undefined;

  const field = useRef<HTMLTextAreaElement>(null);
  const choice = useRef<HTMLSelectElement>(null);
  // A ref, because a new time needs no redraw.
  const pingedAt = useRef(0);
  const write = (next: string) => {
    // Addressee and private words are stored with each change, so that a reply once begun keeps
    // them, even if other messages arrive.
    kept.write({ text: next, to, over }, !!next);
    if (!next.trim() || !option || Date.now() - pingedAt.current < pingEvery) return;
    pingedAt.current = Date.now();
    tellTyping(thread.id, recipient_id);
  };
  const insert = useInsertAtCursor(field, text, write, longestBody);
  // Registers again when replying becomes allowed and cleans up when it no longer is.
  useEffect(() => (allowed ? registerInsert(insert) : undefined), [allowed]);
  // Measured before the browser paints, so the field does not visibly jump; it follows inserted
  // and cleared text as well as typing.
  useLayoutEffect(() => fitHeight(field.current), [text]);

  // Asks for options, not for a chosen one: with the addressee unclear the button stays enabled,
  // and pressing it leads to the select.
  const canSend = !sending && !uploads.busy && options.length > 0 && (!!text.trim() || uploads.ids.length > 0);
  const send = async (event: Event) => {
    event.preventDefault();
    // Needed beside the disabled button, since Ctrl+Enter submits the form without it.
    if (!canSend) return;
    // Without an addressee it would go to the whole group.
    if (!option) return choice.current?.focus();
    const content = { body: text.trim(), recipient_id };
    const attachments = uploads.files;
    // Noted before the request, so the note stands even if the page ends while it runs.
    addressing.noteReply();
    await composer.send((attachment_ids) =>
      kept.send(async () => {
        await sendReply(thread.id, { ...content, attachment_ids });
        // Lets the first letter of the next reply signal typing at once.
        pingedAt.current = 0;
        // Called in here and not after `composer.send`, which gives no answer once the composer is
        // closed. The id is made on this device, and `group_id` is null for a private reply.
        onSent(payload, {
          ...content,
          id: newClientId(),
          own: true,
          recipient: option.label,
          group_id: recipient_id ? null : thread.group_id,
          attachments,
          created_at: new Date().toISOString(),
          receipt: {},
        });
      }),
    );
    // The field takes the focus only once it is drawn enabled again.
    requestAnimationFrame(() => field.current?.focus({ preventScroll: true }));
  };

  if (!allowed) {
    return (
      <div class="msg-composer">
        {above}
        <p class="msg-hint" role="note">
          <Icon name="Lock" size={15} />
          {reply?.reason ? translateServerMessage(reply.reason) : translate('Nie możesz odpowiedzieć w tej rozmowie.')}
        </p>
      </div>
    );
  }
  return (
    <form
      class={classNames('msg-composer', composer.dragging && 'msg-dropping')}
      aria-label={translate('Odpowiedź')}
      onSubmit={send}
      {...composer.dropArea}
    >
      {above}
      {typing.length > 0 && (
        <p class="msg-typing">
          <i />
          <i />
          <i />
          {typingText(typing)}
        </p>
      )}
      {options.length > 0 && (
        <Addressee
          options={options}
          chosen={option}
          guests={guests}
          isGone={!!to && !option}
          choice={choice}
          disabled={sending}
          onChoose={(to) => {
            // Both calls are needed. With less than two letters written the shown addressee
            // counts, from then on the one in the draft.
            addressing.show(to);
            kept.write({ text, to, over }, !!text);
          }}
        />
      )}
      <UploadTray uploads={uploads} disabled={sending} toGroup={option?.mode === 'group'} />
      <div class="msg-write">
        <AttachButton onFiles={composer.addFiles} disabled={sending || uploads.items.length >= mostFiles} />
        {composerAddon?.({ insert, mode: 'reply', thread })}
        <textarea
          ref={field}
          class="textarea"
          rows={1}
          maxLength={longestBody}
          placeholder={translate('Napisz odpowiedź…')}
          aria-label={translate('Treść odpowiedzi')}
          data-kept
          value={text}
          disabled={sending}
          onInput={(event) => write(event.currentTarget.value)}
          onKeyDown={(event) => {
            // Enter alone makes a new line; with Ctrl or Cmd it sends. `requestSubmit` fires the
            // submit event, so `send` runs with its checks.
            if (event.key !== 'Enter' || !(event.ctrlKey || event.metaKey)) return;
            event.preventDefault();
            event.currentTarget.form?.requestSubmit();
          }}
          onPaste={composer.onPaste}
        />
        <Button
          className="msg-send"
          icon={sending || uploads.busy ? 'Clock' : 'Send'}
          aria-label={sending ? translate('Wysyłanie…') : translate('Wyślij odpowiedź')}
          title={translate('Wyślij odpowiedź')}
          disabled={!canSend}
        />
      </div>
      {uploads.busy && (
        <p class="msg-hint" role="status">
          {translate('Poczekaj, aż pliki zostaną dodane.')}
        </p>
      )}
      <ErrorNote>{composer.error}</ErrorNote>
    </form>
  );
}

/** As high as its text; the style sheet sets the limit. */
function fitHeight(field: HTMLTextAreaElement | null): void {
  if (!field) return;
  // Without this reset `scrollHeight` would never fall below the present height, and the field
  // could not shrink.
  field.style.height = '';
  // `scrollHeight` leaves out the borders, so they are added: 60 with an outer height of 42 and an
  // inner one of 40 gives 62px. An empty field keeps the height of its style.
  if (field.value) field.style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}
