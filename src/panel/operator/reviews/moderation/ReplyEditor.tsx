import { useEffect, useRef, useState } from 'preact/hooks';
import { Button, LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ReviewReply } from '../api';
import { CountedTextArea } from '../ReviewParts';
import { codePointLength } from '../review';

interface Props {
  reply?: ReviewReply | null;
  limit: number;
  busy: boolean;
  onSave: (text: string) => void;
  onRemove: () => void;
  onCancel: () => void;
}

export function ReplyEditor({ reply, limit, busy, onSave, onRemove, onCancel }: Props) {
  const form = useRef<HTMLFormElement>(null);
  const [text, setText] = useState(reply?.text ?? '');
  const [tried, setTried] = useState(false);
  const tooShort = codePointLength(text.trim()) < 2;
  useEffect(() => form.current?.querySelector('textarea')?.focus(), []);

  const submit = (event: Event) => {
    event.preventDefault();
    setTried(true);
    if (!tooShort) onSave(text);
  };
  return (
    <form ref={form} class="rv-form" noValidate onSubmit={submit}>
      <CountedTextArea
        label={translate('Odpowiedź Orvano (publiczna)')}
        rows={4}
        limit={limit}
        value={text}
        onValue={setText}
        error={tried && tooShort ? translate('Wpisz treść odpowiedzi.') : ''}
      />
      <div class="rv-line">
        <Button small disabled={busy}>
          {translate(reply ? 'Zapisz odpowiedź' : 'Opublikuj odpowiedź')}
        </Button>
        <Button type="button" secondary small disabled={busy} onClick={onCancel}>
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
