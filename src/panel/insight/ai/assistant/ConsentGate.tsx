/*
 * Asks for consent before the assistant can be used. The button stays disabled until the consent
 * fields report that they are complete. Submitting only calls the parent, which sends the consent
 * and swaps this form for the conversation once a new status arrives.
 */
import { Button, ErrorNote } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { useAiConsentFields } from '../../../organization';
import type { AiAssistantStatus } from './api';

interface Props {
  status: AiAssistantStatus;
  busy: boolean;
  error: string;
  onGrant: () => void;
}

export function ConsentGate({ status, busy, error, onGrant }: Props) {
  const pair = useLanguagePair();
  const { fields, complete } = useAiConsentFields(status, 'own');
  const submit = (event: Event) => {
    event.preventDefault();
    // No field values are passed on.
    onGrant();
  };

  return (
    <form class="ai-form" onSubmit={submit}>
      <h3>{pair('Zanim zaczniesz korzystać z AI', 'Before you start using AI')}</h3>
      {fields}
      <ErrorNote>{error}</ErrorNote>
      <div class="ai-actions">
        <Button busy={busy} disabled={!complete}>
          {pair('Wyrażam zgodę i przechodzę dalej', 'I agree and continue')}
        </Button>
      </div>
    </form>
  );
}
