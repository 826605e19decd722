import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Button, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';

export function ReplyForm({ busy, onSend }: { busy: boolean; onSend: (body: string) => void }) {
  const [body, setBody] = useState('');
  const area = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => area.current?.focus(), []);

  const submit = (event: Event) => {
    event.preventDefault();
    onSend(body);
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
        value={body}
        onValue={setBody}
      />
      <Button disabled={busy}>{translate('Zapisz odpowiedź w kolejce')}</Button>
    </form>
  );
}
