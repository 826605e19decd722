/*
 * Takes the text of one reply and leaves the sending to its parent. On submit the request is
 * wrapped twice: the send of the draft runs it, and the parent's onSend runs that, so both learn
 * how it ended.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { useRequestKey } from '../../../core/hooks';
import { useKeptDraft } from '../../../core/unsaved';
import { Button, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { queueReply } from './api';

interface Props {
  enquiryId: string;
  busy: boolean;
  onSend: (send: () => Promise<unknown>) => void;
}

/** One opening is one reply: whatever is sent again carries the same key. */
export function ReplyForm({ enquiryId, busy, onSend }: Props) {
  const requestId = useRequestKey();
  // The enquiry id is part of the name of the draft, so texts for different enquiries stay apart.
  const { draft: body, write, send, sending } = useKeptDraft(`reply to ${enquiryId}`, '');
  const area = useRef<HTMLTextAreaElement>(null);
  // The empty list makes this run once after mounting, so later renders do not pull the focus
  // back.
  useLayoutEffect(() => area.current?.focus(), []);

  const submit = (event: Event) => {
    event.preventDefault();
    onSend(() => send(() => queueReply(enquiryId, { body, request_id: requestId.current() })));
  };
  return (
    <form class="block" onSubmit={submit}>
      <TextAreaField
        ref={area}
        label={translate('Treść odpowiedzi')}
        rows={5}
        required
        minLength={2}
        maxLength={6000}
        data-kept
        readOnly={sending}
        value={body}
        onValue={write}
      />
      <Button disabled={busy || sending}>{translate('Zapisz odpowiedź w kolejce')}</Button>
    </form>
  );
}
