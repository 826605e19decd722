/*
 * Shows a card for each cloud provider with its state, the amount used, a progress bar and the
 * number of requests in the month. The wording and amounts come from the cost helpers and the
 * colour from the readiness check, so the cards hold no state. Without providers the grid is empty
 * and the children still follow it.
 */
import type { ComponentChildren } from 'preact';
import { joinFacts } from '../../../../core/facts';
import {
  Block,
  Pill,
  ProgressBar,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordGrid,
  RecordHead,
  RecordKey,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { AiBudget } from '../api';
import { readinessText } from '../providers';
import { budgetState, budgetUse, requestCount } from './costs';
import { isReady } from './provider-choice';

interface Props {
  budget: AiBudget;
  /**
   * Staff also see why a provider is not ready.
   */
  admin: boolean;
  /** Follows the providers' cards. */
  children: ComponentChildren;
}

/**
 * Green means ready, gold configured but not ready, purple neither. The tone and the label are
 * chosen separately, so an entry without a reason that is enabled and configured is green and
 * reads "Skonfigurowany". Without a limit the bar gets a maximum of 0.
 */
export function CostControl({ budget: { month, providers }, admin, children }: Props) {
  return (
    <Block
      title={translate('Kontrola kosztów')}
      note={translate(
        'Kwoty według stawek PLN potwierdzonych przez administratora. Niepewne próby nadal zajmują limit.',
      )}
    >
      <RecordGrid>
        {providers?.map((entry) => (
          <RecordCard key={entry.provider}>
            <RecordHead
              title={entry.provider === 'openai' ? 'OpenAI' : 'Claude'}
              pill={
                <Pill tone={isReady(entry) ? 'green' : entry.configured ? 'gold' : 'purple'}>{budgetState(entry)}</Pill>
              }
            />
            <RecordKey value={budgetUse(entry)} />
            <ProgressBar value={entry.used_micro} max={entry.limit_micro ?? 0} />
            <RecordFacts>
              <RecordFact>{joinFacts(requestCount(entry.requests), month)}</RecordFact>
              <RecordFact>{admin && entry.reason !== 'ready' && readinessText(entry.reason)}</RecordFact>
            </RecordFacts>
          </RecordCard>
        ))}
      </RecordGrid>
      {children}
    </Block>
  );
}
