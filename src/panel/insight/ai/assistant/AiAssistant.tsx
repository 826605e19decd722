/*
 * Shows one card whose content follows from the loaded status: a notice that the assistant is
 * unavailable, the consent gate, or the terms with the conversation and the question form.
 * Granting consent, withdrawing it and asking run through one action, so they share a busy state
 * and an error. Each of them loads the status again, because the gate and the remaining allowance
 * come from there.
 */
import { useRef } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useAction, useLoad } from '../../../../core/hooks';
import { Card, Notice, Pill, useKeptFocus } from '../../../../ui';
import { useLanguage, useLanguagePair } from '../../../../ui/translation';
import { grantAiConsent, LegalHtml, withdrawConsent } from '../../../organization';
import { AiHead } from '../AiHead';
import { describeAiAllowance, isExhausted } from './allowance';
import { type AiAssistantStatus, loadAssistant } from './api';
import { ConsentGate } from './ConsentGate';
import { useConversation } from './conversation';
import { QuestionForm } from './QuestionForm';
import { Turns } from './Turns';

/** Free questions of an adult to a cloud provider. Standing alone, it also says when there is no assistant. */
export function AiAssistant({ standalone = false }: { standalone?: boolean }) {
  const pair = useLanguagePair();
  const locale = useLanguage();
  // The locale is part of the key because the status is requested for one language and brings its
  // texts with it.
  const loaded = useLoad(() => loadAssistant(locale), { key: `assistant ${locale}`, onChange: 'keep' });
  const action = useAction();
  const conversation = useConversation();
  const card = useRef<HTMLElement>(null);
  const status = loaded.data;
  const busy = !!action.busy;
  // The card has tabIndex -1, so code can move the focus to it although the Tab key skips it. This
  // matters when a button that had the focus disappears, as when the form gives way to the gate.
  useKeptFocus(card, busy);

  // The reload belongs to the action, so its promise ends only after the new status has been asked
  // for.
  const grant = () => action.run(() => grantAiConsent().then(() => loaded.reload()));
  const withdraw = () =>
    action.run(async () => {
      // Comes first: if the server refuses the withdrawal, the steps below do not run, and the
      // conversation and the open form stay as they were.
      await withdrawConsent('ai_processing');
      conversation.clear();
      conversation.setConfirmed(false);
      // The gate closes even when the status cannot be loaded again.
      loaded.patch((old) => ({ ...old, gate: true, consent: { given: false } }));
      await loaded.reload();
    });
  // The status is loaded again after a failure too, so the allowance shown does not depend on the
  // question having succeeded. That reload is not waited for, so it does not hold back the end of
  // the action.
  const ask = () => action.run(() => conversation.ask(status?.revision).finally(() => void loaded.reload()));

  // Until the first load ends, the card takes no space.
  if (!status && !loaded.error) return null;
  const unavailable = (
    <Notice tone="amber" live="status">
      {pair(
        'Asystent AI jest chwilowo niedostępny. Spróbuj ponownie później.',
        'The AI assistant is temporarily unavailable. Try again later.',
      )}
    </Notice>
  );
  // Covers both a failed first load and a status without a mode. Inside the studio the card is
  // then simply left out.
  if (!status?.mode) {
    return standalone ? (
      <Card padded title={pair('Asystent AI', 'AI assistant')}>
        {unavailable}
      </Card>
    ) : null;
  }

  // Only a new status opens the gate, so there its failure has to be told.
  const failure = action.error ?? (status.gate && !busy ? loaded.error : undefined);
  const error = failureText(failure);
  return (
    <section ref={card} class="card ai-card ai-assistant" aria-label="Tessaro AI" tabIndex={-1}>
      <AiHead
        eyebrow={pair('ASYSTENT DLA DOROSŁYCH', 'ASSISTANT FOR ADULTS')}
        title="Tessaro AI"
        pill={status.consent?.given && <Pill tone="green">{pair('Zgoda udzielona', 'Consent given')}</Pill>}
      />
      {status.available === false ? (
        unavailable
      ) : status.gate ? (
        <ConsentGate status={status} busy={busy} error={error} onGrant={grant} />
      ) : (
        <>
          <Terms status={status} />
          <Turns turns={conversation.turns} />
          <QuestionForm
            status={status}
            conversation={conversation}
            busy={busy}
            error={error}
            onAsk={ask}
            onWithdraw={withdraw}
          />
        </>
      )}
    </section>
  );
}

/**
 * The allowance notice appears only when there is a text for it, and turns amber once the
 * allowance is used up.
 */
function Terms({ status: { texts, allowance, account_id } }: { status: AiAssistantStatus }) {
  const pair = useLanguagePair();
  const left = describeAiAllowance(allowance, pair);
  return (
    <div class="ai-terms">
      <Notice calm>
        <LegalHtml apart="own" html={texts?.label} />
      </Notice>
      {left && (
        <Notice tone={isExhausted(allowance) ? 'amber' : 'green'} live="status">
          {left}
        </Notice>
      )}
      {account_id && (
        <p class="footnote">
          {pair('Identyfikator konta AI organizacji: ', 'Organisation AI account ID: ')}
          <code class="code">{account_id}</code>
        </p>
      )}
    </div>
  );
}
