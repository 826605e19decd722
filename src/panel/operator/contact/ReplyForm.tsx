import { useLayoutEffect, useRef } from 'preact/hooks';
import { useKeptDraft, useRequestKey } from '../../../core/hooks';
import { Button, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ContactReply } from './api';

interface Props {
  enquiryId: string;
  busy: boolean;
  /** True when the server has queued it. */
  onSend: (reply: ContactReply) => Promise<boolean>;
}

/** One opening is one reply: whatever is sent again carries the same key. */
export function ReplyForm({ enquiryId, busy, onSend }: Props) {
  const requestId = useRequestKey();
  const { draft: body, write, drop } = useKeptDraft(`reply to ${enquiryId}`, '');
  const area = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => area.current?.focus(), []);

  const submit = async (event: Event) => {
    event.preventDefault();
    if (await onSend({ body, request_id: requestId.current() })) drop();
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
        value={body}
        onValue={write}
      />
      <Button disabled={busy}>{translate('Zapisz odpowiedź w kolejce')}</Button>
    </form>
  );
}
