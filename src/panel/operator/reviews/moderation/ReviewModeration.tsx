/*
 * Lists the reviews for a platform operator, with filters, a list that grows on request and the
 * writes of each card. Filters and limit together form the key of useScreenRecords, so a change to
 * either loads again. The cards write through moderate, which saves through the same records, so
 * notices and failed loads of the whole screen meet in one ScreenOutcome above the list.
 */
import { useState } from 'preact/hooks';
import { useScreenRecords } from '../../../../core/hooks';
import type { SessionUser } from '../../../../core/session';
import {
  Block,
  EmptyState,
  FilterBar,
  FilterSelect,
  LinkButton,
  PanelEmptyState,
  ScreenOutcome,
  SegmentedTabs,
  ShowMore,
  Skeleton,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { loadModerationList, type ModerationList, type ReviewFilters } from '../api';
import { isStale, reviewErrorMessage, reviewLimits } from '../review';
import { type Moderate, ModeratedReviewCard } from './ModeratedReviewCard';

const reviewPageSize = 20;
/**
 * The limit grows by 20 up to this number: 20, 40, 60, 80, 100. The note under a cut list spells
 * out 100 in its text, so the two must change together.
 */
const mostReviews = 100;
/**
 * Compared with records.notice below, so that this notice is shown as neutral, unlike the note of
 * a saved write.
 */
const refreshedNote = text('Lista została odświeżona, ponieważ opinia zmieniła się w międzyczasie.');

export function ReviewModerationGuard({ user }: { user: SessionUser }) {
  // The list is a component of its own, so for a user with another role its hooks don't run and no
  // reviews are requested.
  if (user.role === 'platform') return <ReviewModeration synthetic={!!user.synthetic} />;
  return (
    <EmptyState
      icon="Lock"
      title={translate('Brak dostępu')}
      text={translate('Moderacja opinii jest dostępna wyłącznie dla operatora platformy.')}
    />
  );
}

function ReviewModeration({ synthetic }: { synthetic: boolean }) {
  const [filters, setFilters] = useState<ReviewFilters>({ status: 'all', rating: '', test: 'all' });
  const [limit, setLimit] = useState(reviewPageSize);
  // Showing more asks for a longer list from its start, not for a next page: at limit 40 the first
  // 20 are loaded again with the rest. The cards on screen are kept meanwhile.
  const records = useScreenRecords(() => loadModerationList(filters, limit), {
    key: JSON.stringify([filters, limit]),
    onChange: 'keep',
  });
  const { data, loading } = records;

  const narrow = (change: Partial<ReviewFilters>) => {
    // A change names just the fields that differ: { rating: '5' } while status is 'hidden' gives
    // the hidden reviews rated 5.
    setFilters({ ...filters, ...change });
    // A longer limit belonged to the former selection, so the new one starts at 20 again.
    setLimit(reviewPageSize);
    records.clear();
  };
  // The failure is thrown again after the refresh, because the card needs it: a reply editor opens
  // anew on it, other writes show it as an error. The refresh must be awaited first, or the editor
  // would take its copy from the old item.
  const moderate: Moderate = (send, notice, onSaved) =>
    records.save(send, { notice, onSaved }).catch(async (failure: unknown) => {
      if (isStale(failure)) await records.refresh(refreshedNote);
      throw failure;
    });

  // Each limit falls back by itself, so the fixed ones serve until data arrives and also where the
  // answer lacks one of the two.
  const limits = {
    reply: data?.limits?.reply ?? reviewLimits.reply,
    reason: data?.limits?.reason ?? reviewLimits.reason,
  };
  const hasMore = !!data && data.items.length < data.total;
  // While the last step loads, limit is already 100 but the list still has 80 items. Leaving
  // loading out would take the button away before the longer list is there.
  const isAtLimit = limit >= mostReviews && !loading;
  // After a failed load the list is still the shorter one.
  const isCut = hasMore && isAtLimit && records.loadFailure === undefined;

  return (
    <Block
      title={translate('Opinie o Orvano')}
      note={
        translate(
          'Odpowiadaj publicznie jako Orvano, ukrywaj opinie naruszające zasady lub usuwaj je trwale. Każde działanie trafia do dziennika platformy.',
        ) + (synthetic ? translate(' To konto przykładowe widzi wyłącznie opinie przykładowe.') : '')
      }
    >
      <Toolbar filters={filters} summary={data?.summary} synthetic={synthetic} onChange={narrow} />
      <ScreenOutcome
        error={reviewErrorMessage(records.loadFailure)}
        notice={records.notice}
        neutral={records.notice === translate(refreshedNote)}
        busy={!!records.busy}
        action={<LinkButton onClick={() => records.refresh()}>{translate('Spróbuj ponownie')}</LinkButton>}
      />
      {!data && loading && <Skeleton shape="cards" label={translate('Wczytywanie opinii')} />}
      {data?.items.length === 0 && (
        <PanelEmptyState
          icon="Star"
          title={translate('Brak opinii')}
          text={translate(
            filters.status === 'all' && !filters.rating
              ? 'Gdy użytkownicy dodadzą opinie, pojawią się tutaj.'
              : 'Żadna opinia nie spełnia wybranych kryteriów.',
          )}
        />
      )}
      {!!data?.items.length && (
        <ol class="record-grid rv-list" aria-busy={loading}>
          {data.items.map((item) => (
            <ModeratedReviewCard key={item.id} item={item} limits={limits} moderate={moderate} />
          ))}
        </ol>
      )}
      <ShowMore
        label={translate(loading ? 'Wczytywanie…' : 'Wczytaj więcej opinii')}
        more={hasMore && !isAtLimit}
        busy={loading}
        onMore={() => setLimit(limit + reviewPageSize)}
        note={isCut ? translate('Widzisz 100 najnowszych opinii. Zawęź filtry, aby zobaczyć starsze.') : ''}
      />
    </Block>
  );
}

interface ToolbarProps {
  filters: ReviewFilters;
  summary: ModerationList['summary'];
  synthetic: boolean;
  onChange: (change: Partial<ReviewFilters>) => void;
}

/**
 * Each control reports its own field alone, and narrow merges it with the others. A synthetic
 * account doesn't get the origin filter, so its test field stays at 'all'.
 */
function Toolbar({ filters, summary, synthetic, onChange }: ToolbarProps) {
  return (
    <FilterBar
      tabs={
        <SegmentedTabs
          label={translate('Stan opinii')}
          value={filters.status}
          onChange={(status) => onChange({ status })}
          items={[
            { key: 'all', label: translate('Wszystkie'), count: summary?.all },
            { key: 'published', label: translate('Opublikowane'), count: summary?.published },
            { key: 'hidden', label: translate('Ukryte'), count: summary?.hidden },
          ]}
        />
      }
    >
      <FilterSelect
        label={translate('Ocena')}
        value={filters.rating}
        onValue={(rating) => onChange({ rating })}
        options={[
          { value: '', label: translate('Wszystkie oceny') },
          ...['5', '4', '3', '2', '1'].map((value) => ({ value, label: translate('{0} z 5', value) })),
        ]}
      />
      {!synthetic && (
        <FilterSelect
          label={translate('Pochodzenie')}
          value={filters.test}
          onValue={(test) => onChange({ test })}
          options={[
            { value: 'all', label: translate('Wszystkie') },
            { value: 'real', label: translate('Rzeczywiste organizacje') },
            { value: 'test', label: translate('Przykładowe (niepubliczne)') },
          ]}
        />
      )}
    </FilterBar>
  );
}
