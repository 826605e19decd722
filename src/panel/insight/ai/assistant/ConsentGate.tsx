import { useState } from 'preact/hooks';
import { Button, CheckField, ErrorNote } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { LegalHtml } from '../../../organization';
import type { AiAssistantStatus } from './api';

interface Props {
  status: AiAssistantStatus;
  busy: boolean;
  error: string;
  onGrant: () => void;
}

export function ConsentGate({ status: { texts, adult_declared }, busy, error, onGrant }: Props) {
  const pair = useLanguagePair();
  const [adult, setAdult] = useState(false);
  const [agreed, setAgreed] = useState(false);
  const submit = (event: Event) => {
    event.preventDefault();
    onGrant();
  };

  return (
    <form class="ai-form" onSubmit={submit}>
      <h3>{pair('Zanim zaczniesz korzystać z AI', 'Before you start using AI')}</h3>
      <LegalHtml apart="own" html={texts?.notice} />
      {!adult_declared && (
        <CheckField
          required
          label={pair('Oświadczam, że mam ukończone 18 lat.', 'I declare that I am 18 or older.')}
          checked={adult}
          onValue={setAdult}
        />
      )}
      <CheckField
        required
        label={<LegalHtml apart="own" html={texts?.consent} />}
        checked={agreed}
        onValue={setAgreed}
      />
      <ErrorNote>{error}</ErrorNote>
      <div class="ai-actions">
        <Button busy={busy} disabled={!agreed || !(adult_declared || adult)}>
          {pair('Wyrażam zgodę i przechodzę dalej', 'I agree and continue')}
        </Button>
      </div>
    </form>
  );
}
