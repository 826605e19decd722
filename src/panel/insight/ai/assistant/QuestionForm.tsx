/*
 * Takes a question and the confirmation that goes with it, and leaves the sending to its parent.
 * The same form also starts a new conversation or withdraws the consent, and both are blocked
 * while a request is running.
 */
import { Button, CheckField, ErrorNote, LinkButton, TextAreaField } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { recipientNames } from '../providers';
import { isExhausted } from './allowance';
import type { AiAssistantStatus } from './api';
import type { Conversation } from './conversation';

interface Props {
  status: AiAssistantStatus;
  conversation: Conversation;
  busy: boolean;
  error: string;
  onAsk: () => void;
  onWithdraw: () => void;
}

export function QuestionForm({ status, conversation, busy, error, onAsk, onWithdraw }: Props) {
  const pair = useLanguagePair();
  // These live in the parent's conversation and not in this form, so the parent can untick the
  // confirmation when the consent is withdrawn.
  const { turns, question, confirmed } = conversation;
  // A question of spaces alone trims to nothing and does not count.
  const canAsk = confirmed && !!question.trim() && !isExhausted(status.allowance);
  const submit = (event: Event) => {
    event.preventDefault();
    // The button is disabled by the same condition; testing it here as well covers a submit that
    // does not come from the button.
    if (canAsk) onAsk();
  };

  // The provider names are put into the confirmation label by a function, because replace would
  // give a plain string's dollar signs a special meaning. The function runs only if the label
  // contains the placeholder.
  return (
    <form class="ai-form" onSubmit={submit}>
      <TextAreaField
        required
        rows={4}
        maxLength={4000}
        label={pair('Twoje pytanie', 'Your question')}
        placeholder={pair(
          'Np. zaproponuj plan zajęć na pierwsze spotkanie grupy',
          'E.g. suggest a plan for the first meeting of a group',
        )}
        // The answer empties the field.
        readOnly={busy}
        value={question}
        onValue={conversation.setQuestion}
      />
      <CheckField
        label={status.texts?.send?.replace('{{AI_PROVIDERS}}', () => recipientNames(status.providers))}
        checked={confirmed}
        onValue={conversation.setConfirmed}
      />
      <p class="footnote">
        {pair(
          'Adresy e-mail i numery telefonów usuwamy przed wysłaniem. Nie wpisuj danych dzieci ani informacji o zdrowiu.',
          'E-mail addresses and phone numbers are removed before sending. Do not enter children’s data or health information.',
        )}
      </p>
      <ErrorNote>{error}</ErrorNote>
      <div class="ai-actions">
        <Button icon="Send" busy={busy} disabled={!canAsk}>
          {busy ? pair('Przygotowuję odpowiedź…', 'Preparing the answer…') : pair('Wyślij', 'Send')}
        </Button>
        {turns.length > 0 && (
          <Button type="button" secondary disabled={busy} onClick={conversation.clear}>
            {pair('Nowa rozmowa', 'New conversation')}
          </Button>
        )}
        <LinkButton danger className="push" disabled={busy} onClick={onWithdraw}>
          {pair('Wycofaj zgodę na AI', 'Withdraw AI consent')}
        </LinkButton>
      </div>
    </form>
  );
}
