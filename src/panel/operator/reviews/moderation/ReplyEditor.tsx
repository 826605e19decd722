import { useEffect, useRef, useState } from 'preact/hooks';
import { useKeptDraft } from '../../../../core/hooks';
import { Button, LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ReviewReply } from '../api';
import { CountedTextArea } from '../ReviewParts';
import { codePointLength } from '../review';

interface Props {
  reviewId: string;
  reply?: ReviewReply | null;
  limit: number;
  busy: boolean;
  /** True when it stands. */
  onSave: (text: string) => Promise<boolean>;
  onRemove: () => void;
  onCancel: () => void;
}

export function ReplyEditor({ reviewId, reply, limit, busy, onSave, onRemove, onCancel }: Props) {
  const form = useRef<HTMLFormElement>(null);
  const { draft: text, write, drop } = useKeptDraft(`reply to ${reviewId}`, reply?.text ?? '');
  const [tried, setTried] = useState(false);
  const tooShort = codePointLength(text.trim()) < 2;
  useEffect(() => form.current?.querySelector('textarea')?.focus(), []);

  const submit = async (event: Event) => {
    event.preventDefault();
    setTried(true);
    if (!tooShort && (await onSave(text))) drop();
  };
  const cancel = () => {
    drop();
    onCancel();
  };
  return (
    <form ref={form} class="rv-form" noValidate onSubmit={submit}>
      <CountedTextArea
        label={translate('Odpowiedź Orvano (publiczna)')}
        rows={4}
        limit={limit}
        value={text}
        data-kept
        onValue={write}
        error={tried && tooShort ? translate('Wpisz treść odpowiedzi.') : ''}
      />
      <div class="rv-line">
        <Button small disabled={busy}>
          {translate(reply ? 'Zapisz odpowiedź' : 'Opublikuj odpowiedź')}
        </Button>
        <Button type="button" secondary small disabled={busy} onClick={cancel}>
          {translate('Anuluj')}
        </Button>
        {reply && (
          <LinkButton danger disabled={busy} onClick={onRemove}>
            {translate('Usuń odpowiedź')}
          </LinkButton>
        )}
      </div>
    </form>
  );
}
