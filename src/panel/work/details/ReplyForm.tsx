import type { WorkItem, WorkItemKind } from '../../../core/records';
import { Button, CheckField, EnterGuard, TextAreaField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type Reply, reopening, reply } from '../api';
import type { Changes } from './changes';

interface Props {
  kind: WorkItemKind;
  item: WorkItem;
  managed: boolean;
  changes: Changes;
  draft: Reply;
  onDraft: (draft: Reply) => void;
}

/** A reply or a note; on a closed ticket, the reason to open it again. */
export function ReplyForm({ kind, item, managed, changes: { busy, send }, draft, onDraft }: Props) {
  const isTicket = kind === 'support';
  const reopens = isTicket && item.status === 'closed';
  const mayBeInternal = isTicket && managed && !reopens;
  const internal = mayBeInternal && draft.internal;
  // The requester reads the reason to reopen, so a note that was begun for the staff never stands there.
  const body = reopens && draft.internal ? '' : draft.body;
  const [label, action] = reopens
    ? [text('Co wymaga ponownego otwarcia?'), text('Otwórz ponownie')]
    : [
        text(isTicket ? 'Dodaj odpowiedź' : 'Dodaj notatkę'),
        text(internal ? 'Zapisz notatkę wewnętrzną' : 'Zapisz odpowiedź'),
      ];
  const submit = (event: Event) => {
    event.preventDefault();
    send(reopens ? reopening(item, body) : reply(kind, item, { body, internal }), 'reply');
  };

  return (
    <form class="block" onSubmit={submit}>
      {/* On the box below, Enter would send to the family what is meant for the staff. */}
      <EnterGuard />
      <TextAreaField
        label={translate(label)}
        required
        maxLength={10_000}
        readOnly={busy === 'reply'}
        data-kept
        hint={kind === 'leads' && translate('Widzi ją tylko zespół.')}
        value={body}
        onValue={(body) => onDraft({ body, internal })}
      />
      {mayBeInternal && (
        <CheckField
          label={translate('Notatka wewnętrzna — niewidoczna dla zgłaszającego')}
          data-kept
          checked={internal}
          onValue={(internal) => onDraft({ ...draft, internal })}
        />
      )}
      <div class="modal-actions" data-form-foot>
        {/* Another action is another button: once a colleague has closed the ticket, it does not keep the focus. */}
        <Button key={action} icon="Send" busy={busy === 'reply'} disabled={!!busy || !body.trim()}>
          {translate(busy ? 'Zapisywanie…' : action)}
        </Button>
      </div>
    </form>
  );
}
