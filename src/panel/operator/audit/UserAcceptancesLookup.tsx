/*
 * Looks up the acceptances recorded for one account by its e-mail address and lists them. Typing
 * changes only the field; submitting copies the address into a separate question, and that
 * question alone drives the load. The load then decides what stands below the form: a placeholder,
 * an error, a line saying there is nothing, or the rows.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useLoad } from '../../../core/hooks';
import { Button, Card, LoadingState, Notice, QuietLine, Row, TextField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { Moment } from '../centre/Moment';
import { loadAcceptances } from './api';

/** Which documents and consents an account has accepted. */
export function UserAcceptancesLookup() {
  const pair = useLanguagePair();
  const [email, setEmail] = useState('');
  // The turn counts the submissions and is 0 until the first one, so the card asks nothing when it
  // appears.
  const [asked, setAsked] = useState({ email: '', turn: 0 });
  // The key is the turn, not the address: submitting the same address twice moves it from "1" to
  // "2", so the second time counts as a new question.
  const found = useLoad(asked.turn ? () => loadAcceptances(asked.email) : null, { key: String(asked.turn) });
  // Undefined until an answer is there, and then neither the empty line nor the list shows: only a
  // length of exactly 0 means that nothing is recorded.
  const records = found.data?.items;

  const ask = (event: Event) => {
    // The browser would otherwise submit the form itself and reload the page.
    event.preventDefault();
    setAsked({ email, turn: asked.turn + 1 });
  };

  return (
    <Card
      title={pair('Akceptacje użytkownika', 'User acceptances')}
      subtitle={pair(
        'Historia zaakceptowanych dokumentów i zgód konta (wersja, data, kanał).',
        'Documents and consents accepted by an account (version, date, channel).',
      )}
    >
      <search class="block pc-part">
        <form class="line pc-lookup" onSubmit={ask}>
          <TextField
            label={pair('E-mail konta', 'Account e-mail')}
            type="email"
            required
            value={email}
            onValue={setEmail}
          />
          <Button secondary>{pair('Pokaż historię', 'Show history')}</Button>
        </form>
        {found.error !== undefined && (
          <Notice tone="red" live="alert">
            {errorText(found.error)}
          </Notice>
        )}
      </search>
      {found.loading && <LoadingState rows={2} />}
      <div aria-live="polite">
        {records?.length === 0 && (
          <QuietLine icon="Info">{pair('Brak zapisanych akceptacji.', 'No acceptances recorded.')}</QuietLine>
        )}
        {!!records?.length && (
          <ul class="rows pc-log">
            {records.map((record) => (
              <Row
                key={record.id}
                title={joinFacts(record.consent_key, record.document_id)}
                detail={joinFacts(record.action, record.document_version, record.locale, record.channel)}
                end={<Moment at={record.occurred_at} />}
              />
            ))}
          </ul>
        )}
      </div>
    </Card>
  );
}
