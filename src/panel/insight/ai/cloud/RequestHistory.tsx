/*
 * Lists the requests made to cloud providers, at first only the beginning of the list, with a
 * button that unfolds the rest. Each row takes its words, tone and amount from the cost helpers. A
 * row that can be settled offers a button, and the choice goes up to the parent with the whole
 * request.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { entryOf } from '../../../../core/tables';
import { Button, Card, Pill, QuietLine, Row, ShowMore } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { AiRequest } from '../api';
import { requestAmount, requestFacts, requestStates } from './costs';

/**
 * With 8 requests there is no button; with 9 the first 8 are shown and the button offers all 9.
 */
const firstRows = 8;
/**
 * A provider not listed here appears under the name the server sent.
 */
const names = { openai: 'OpenAI', anthropic: 'Claude' };

interface Props {
  requests: readonly AiRequest[];
  onResolve: (request: AiRequest) => void;
}

export function RequestHistory({ requests, onResolve }: Props) {
  // The order is the one received: nothing is sorted here, so the first rows are those the parent
  // put first.
  const [whole, setWhole] = useState(false);
  return (
    <Card icon="History" title={translate('Historia zapytań w chmurze')}>
      {requests.length === 0 ? (
        <QuietLine icon="Inbox">{translate('Nie było jeszcze zapytań do dostawców w chmurze.')}</QuietLine>
      ) : (
        <ul class="rows">
          {(whole ? requests : requests.slice(0, firstRows)).map((request) => (
            <RequestRow key={request.id} request={request} onResolve={() => onResolve(request)} />
          ))}
        </ul>
      )}
      <ShowMore
        more={requests.length > firstRows}
        label={whole ? translate('Pokaż mniej') : translate('Pokaż wszystkie ({0})', requests.length)}
        onMore={() => setWhole(!whole)}
      />
    </Card>
  );
}

function RequestRow({ request, onResolve }: { request: AiRequest; onResolve: () => void }) {
  // `resolvable` comes with the request and is not worked out from its status.
  const { provider, model, status, resolvable } = request;
  // A status missing from the table is shown as it came, without a tone.
  const state = entryOf(requestStates, status);
  return (
    <Row
      title={joinFacts(entryOf(names, provider) ?? provider, model)}
      detail={requestFacts(request)}
      end={
        <>
          <Pill tone={state?.tone}>{state ? translate(state.label) : status}</Pill>
          <b class="amount">{requestAmount(request)}</b>
        </>
      }
    >
      {resolvable && (
        <div class="ai-actions">
          <Button type="button" lead icon="Coins" onClick={onResolve}>
            {translate('Rozlicz')}
          </Button>
        </div>
      )}
    </Row>
  );
}
