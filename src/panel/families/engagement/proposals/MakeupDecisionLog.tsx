/*
 * Shows staff a read-only log of make-up decisions, with totals above it and a filter by action.
 * One read brings both the totals and the entries; `EngagementView` covers loading, failure and an
 * empty answer. Filtering happens here on the entries already loaded, so changing the filter sends
 * no request and leaves the totals as they are.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useScreenRecords } from '../../../../core/hooks';
import { optionsOf } from '../../../../core/labels';
import {
  Button,
  EmptyState,
  Figures,
  FilterBar,
  FilterSelect,
  LongList,
  Notice,
  RecordFact,
  RecordFacts,
  RecordHead,
  RecordList,
  RecordRow,
  StatTile,
  StatusPill,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { EngagementView } from '../EngagementView';
import { engagementClassStart } from '../formats';
import { loadDecisionLog, type MakeupDecision } from './api';
import { decisionOrigin, decisionStates } from './decisions';

/** What was proposed to the families, and what they made of it. */
export function MakeupDecisionLog() {
  // No `onDone` is passed, because nothing is written from this tab. The refresh button reads the
  // log again through the same records.
  const records = useScreenRecords(loadDecisionLog, { key: 'decisions' });
  // The empty string stands for all decisions. It is also the value of the first filter option, so
  // the two must stay the same.
  const [shownAction, setShownAction] = useState('');
  // Computed before the view knows whether data has arrived, hence the empty list as a fallback
  // for a missing answer or null `items`. With entries `proposed`, `accepted`, `proposed` and the
  // filter at `proposed`, two rows remain; with the filter at the empty string, three do.
  const decisions = (records.data?.items ?? []).filter(({ action }) => !shownAction || action === shownAction);

  // The empty state depends on the filtered list, so it also appears when the log has entries but
  // none with the chosen action. The filter bar stays above it, which leaves a way back to the
  // full list.
  return (
    <div class="screen eng-log">
      <Notice calm>
        {translate(
          'System proponuje opiekunom terminy odrabiania na podstawie dostępnych kredytów. Rezerwacja następuje wyłącznie po decyzji opiekuna. Poniżej znajdziesz dziennik wszystkich decyzji.',
        )}
      </Notice>
      <EngagementView records={records}>
        {({ summary, open_proposals }) => (
          <>
            <Figures look="small" label={translate('Podsumowanie decyzji')}>
              <StatTile label={translate('Zaproponowane')} value={summary?.proposed} />
              <StatTile label={translate('Przyjęte')} value={summary?.accepted} tone="green" />
              <StatTile label={translate('Odrzucone')} value={summary?.dismissed} tone="pink" />
              <StatTile label={translate('Cofnięte')} value={summary?.undone} tone="gold" />
              <StatTile label={translate('Aktualne propozycje')} value={open_proposals} tone="muted" />
            </Figures>
            <RecordList label={translate('Dziennik decyzji')}>
              <FilterBar>
                <FilterSelect
                  label={translate('Pokaż')}
                  value={shownAction}
                  onValue={setShownAction}
                  options={[{ value: '', label: translate('Wszystkie decyzje') }, ...optionsOf(decisionStates)]}
                />
                <Button type="button" secondary className="push" icon="RotateCcw" onClick={() => records.refresh()}>
                  <span class="wide-only">{translate('Odśwież')}</span>
                </Button>
              </FilterBar>
              <LongList
                rows={decisions}
                choice={shownAction}
                draw={(decision) => <DecisionRow key={decision.id} decision={decision} />}
              />
              {decisions.length === 0 && (
                <EmptyState
                  icon="CalendarCheck"
                  title={translate('Dziennik jest pusty')}
                  text={translate('Decyzje dotyczące propozycji odrabiania pojawią się tutaj.')}
                />
              )}
            </RecordList>
          </>
        )}
      </EngagementView>
    </div>
  );
}

/**
 * The action goes to `StatusPill` as the status, looked up in the same `decisionStates` table that
 * supplies the filter options, so a pill and its filter option carry the same label. The class
 * start can be missing from an entry and is then an empty fact beside the group name.
 */
function DecisionRow({ decision }: { decision: MakeupDecision }) {
  return (
    <RecordRow>
      <RecordHead
        title={decision.participant_name}
        pill={<StatusPill states={decisionStates} status={decision.action} />}
      />
      <RecordFacts>
        <RecordFact>{joinFacts(decision.group_name, engagementClassStart(decision.start))}</RecordFact>
        <RecordFact>{decisionOrigin(decision)}</RecordFact>
      </RecordFacts>
    </RecordRow>
  );
}
