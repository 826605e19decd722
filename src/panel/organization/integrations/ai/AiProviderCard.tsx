/*
 * Shows one AI provider with its status, its last verification and its budget, and lets the person
 * test the connection. `checkConnection` produces a finding that is kept here and shown in the
 * card, while the lasting facts, such as the date of verification, come from the provider and
 * change only when the parent loads the list again. The `mirelo` provider shows a contract version
 * where the others show a model, and it has no budget.
 */
import { useId, useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useAction } from '../../../../core/hooks';
import { formatStamp, longDate } from '../../../../core/time';
import {
  Button,
  Detail,
  Icon,
  LinkButton,
  Pill,
  ProgressBar,
  RecordCard,
  RecordFoot,
  RecordHead,
  useKeptFocus,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { readinessText } from '../../../insight';
import { checkConnection, type Finding } from './connection';
import { IntegrationNotice } from './IntegrationNotice';
import {
  type AiProvider,
  aiIntegrationBadge,
  aiProviders,
  formatMicro,
  testObstacle,
  verificationError,
} from './provider';

interface Props {
  provider: AiProvider;
  onConfigure: () => void;
  onChanged: () => Promise<boolean>;
}

export function AiProviderCard({ provider, onConfigure, onChanged }: Props) {
  const { key, values, verification } = provider;
  const { title, icon, description } = aiProviders[key];
  const badge = aiIntegrationBadge(provider);
  // One text does two jobs: as long as there is an obstacle the test is disabled, and the same
  // text is shown and tied to the link through `obstacleId`, so that a screen reader gives the
  // reason too.
  const obstacle = testObstacle(provider);
  const obstacleId = useId();
  const action = useAction();
  const [finding, setFinding] = useState<Finding>();
  const outcome = useRef<HTMLDivElement>(null);
  useKeptFocus(outcome, !!action.busy);

  // The old finding goes first, so that it cannot be taken for the result of the running check.
  // The new one is set before the reload and can be read while the list is loading. Waiting for
  // `onChanged` inside the action keeps the link busy until the reload is over.
  const test = () =>
    action.run(async () => {
      setFinding(undefined);
      setFinding(await checkConnection(key));
      await onChanged();
    });

  // The last confirmation and a failed attempt are separate rows. A provider that was confirmed
  // once and has failed since shows both dates, the second with its error.
  return (
    <RecordCard label={translate(title)} className="int-provider">
      <RecordHead lead={<Icon name={icon} />} title={translate(title)} />
      <p>
        <Pill tone={badge.tone}>
          <Icon name={badge.icon} size={13} />
          {badge.label}
        </Pill>
      </p>
      <p class="footnote">{translate(description)}</p>
      <dl class="record-facts">
        {key === 'mirelo' ? (
          <>
            <Detail label={translate('Wersja kontraktu')}>{values?.contract || translate('Nie podano')}</Detail>
            <Detail label={translate('Generowanie odpowiedzi')}>{translate('Wyłączone do odbioru kontraktu')}</Detail>
          </>
        ) : (
          <Detail label={translate('Model')}>{values?.model || translate('Nie wybrano')}</Detail>
        )}
        <Detail label={translate('Potwierdzono')}>
          {formatStamp(verification?.verified_at, longDate) || translate('Jeszcze nie sprawdzono')}
        </Detail>
        {verification?.outcome === 'failed' && (
          <Detail label={translate('Ostatnia próba')}>
            <span class="int-failed">
              {joinFacts(formatStamp(verification.checked_at, longDate), verificationError(verification.error_code))}
            </span>
          </Detail>
        )}
      </dl>
      <div ref={outcome} class="block">
        {key !== 'mirelo' && <Budget provider={provider} />}
        {finding && <IntegrationNotice {...finding} />}
        {obstacle && (
          <p id={obstacleId} class="footnote">
            {obstacle}
          </p>
        )}
      </div>
      <RecordFoot>
        <Button type="button" secondary small icon="Settings" onClick={onConfigure}>
          {translate('Konfiguruj')}
        </Button>
        <LinkButton
          className="push"
          icon="Zap"
          busy={!!action.busy}
          disabled={!!obstacle}
          aria-describedby={obstacle ? obstacleId : undefined}
          onClick={test}
        >
          {translate(action.busy ? 'Sprawdzanie…' : 'Sprawdź połączenie')}
        </LinkButton>
      </RecordFoot>
    </RecordCard>
  );
}

/**
 * The month's spending against the limit, and what the provider's readiness says about paid
 * requests.
 */
function Budget({ provider: { budget, readiness } }: { provider: AiProvider }) {
  // A missing limit counts as 0, which means that none is set. The bar is then left out, and with
  // it a division by zero. With a limit of 50000000 and 12500000 used, the bar stands at 25.
  const limit = budget?.limit_micro ?? 0;
  const used = budget?.used_micro ?? 0;
  // Only the reason 'ready' gets the check mark and the style of a gain. A reason without a text
  // of its own shows no line.
  const ready = readiness?.reason === 'ready';
  const line = readinessText(readiness?.reason);
  return (
    <>
      <dl class="record-facts">
        <Detail label={translate('Budżet w tym miesiącu')}>
          {limit > 0
            ? translate('{0} z {1}', formatMicro(used), formatMicro(limit))
            : translate('Limit nie jest ustawiony')}
        </Detail>
      </dl>
      {limit > 0 && (
        <ProgressBar
          label={translate('Wykorzystanie miesięcznego limitu')}
          value={Math.round((100 * used) / limit)}
          max={100}
        />
      )}
      {line && (
        <p class={ready ? 'int-readiness is-gain' : 'int-readiness'}>
          <Icon name={ready ? 'Check' : 'ListChecks'} size={16} />
          {line}
        </p>
      )}
    </>
  );
}
