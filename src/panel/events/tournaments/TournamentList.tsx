/*
 * Shows tournaments as a grid of cards with a status filter above it. The chosen filter belongs to
 * the parent: the select reports a choice through onFilter, and the list is narrowed again from
 * the full items on the next draw. The count beside the select compares the cards that match with
 * all that were given. Opening a card only reports its id, and the parent decides what follows.
 */
import { joinFacts } from '../../../core/facts';
import {
  Block,
  FilterBar,
  FilterSelect,
  LongList,
  PanelEmptyState,
  Pill,
  ProgressBar,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordGrid,
  RecordHead,
  StatusPill,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { entrantCount, formatLabel, knownStatus, tournamentStatusLabels } from './labels';
import type { TournamentStatus, TournamentSummary } from './records';
import { formatTournamentDate } from './times';

/**
 * The filter's own values, which are not statuses: "active" stands for three of them at once.
 */
export type StatusFilter = 'all' | 'active' | 'done' | 'cancelled';

/**
 * Gives each filter the statuses it lets through. "all" has no list, which means no narrowing, so
 * a status missing from the other entries can still be found there. A new status has to be added
 * to one of them to show under a narrower filter.
 */
const filters: { value: StatusFilter; label: string; statuses?: TournamentStatus[] }[] = [
  { value: 'all', label: text('Wszystkie') },
  { value: 'active', label: text('Nadchodzące i trwające'), statuses: ['draft', 'scheduled', 'in_progress'] },
  { value: 'done', label: text('Zakończone'), statuses: ['completed'] },
  { value: 'cancelled', label: text('Anulowane'), statuses: ['cancelled'] },
];

interface Props {
  items: TournamentSummary[];
  filter: StatusFilter;
  onFilter: (filter: StatusFilter) => void;
  onOpen: (id: string) => void;
}

export function TournamentList({ items, filter, onFilter, onOpen }: Props) {
  const statuses = filters.find(({ value }) => value === filter)?.statuses;
  // Keeps the order of the items. With statuses draft, completed and cancelled, "active" leaves 1
  // and the count reads 1 of 3; an empty result shows the empty state instead of the grid.
  const shown = statuses ? items.filter(({ status }) => statuses.includes(status)) : items;
  return (
    <Block>
      <FilterBar>
        <FilterSelect
          label={translate('Pokaż')}
          value={filter}
          onValue={onFilter}
          options={filters.map(({ value, label }) => ({ value, label: translate(label) }))}
        />
        <small aria-live="polite">{translate('{0} z {1}', shown.length, items.length)}</small>
      </FilterBar>
      {shown.length === 0 ? (
        <PanelEmptyState
          icon="Trophy"
          title={translate('Brak turniejów w tym widoku')}
          text={translate('Zmień filtr, aby zobaczyć pozostałe.')}
        />
      ) : (
        <RecordGrid>
          <LongList
            rows={shown}
            choice={filter}
            draw={(item) => <TournamentCard key={item.id} item={item} onOpen={() => onOpen(item.id)} />}
          />
        </RecordGrid>
      )}
    </Block>
  );
}

/**
 * One tournament in the grid. The title is the button that opens it. The unpublished mark is for
 * managers only, and the public results mark appears only if the tournament is published as well.
 */
function TournamentCard({ item, onOpen }: { item: TournamentSummary; onOpen: () => void }) {
  // Progress is drawn only when there are matches, which also keeps the division from running into
  // zero. With 3 of 8 played, 37.5 rounds to 38; the colour compares the counts themselves, so 199
  // of 200 rounds to 100 but isn't green yet.
  const { matches_played: played, matches_total: total } = item;
  // A missing list gives undefined and an empty one gives "", and both leave the line about who
  // plays without content.
  const children = item.my_entrants?.join(', ');
  return (
    <RecordCard className="trn-card" state={item.status === 'cancelled' ? 'ended' : undefined}>
      <p class="pill-row trn-pills">
        <StatusPill states={tournamentStatusLabels} status={knownStatus(item.status)} />
        {!item.published && item.can_manage && <Pill tone="gold">{translate('Nieopublikowany')}</Pill>}
        {item.published && item.public_results && <Pill>{translate('Wyniki publiczne')}</Pill>}
        {item.registration_open && <Pill tone="green">{translate('Otwarte zapisy')}</Pill>}
      </p>
      <RecordHead
        title={
          <button type="button" onClick={onOpen}>
            {item.name}
          </button>
        }
        detail={joinFacts(item.discipline, item.category)}
      />
      <RecordFacts>
        <RecordFact icon="CalendarDays">{formatTournamentDate(item.date)}</RecordFact>
        <RecordFact icon="MapPin">{item.location}</RecordFact>
        <RecordFact icon="Users">{joinFacts(entrantCount(item), formatLabel(item.format))}</RecordFact>
        <RecordFact icon="Medal">{children && <b>{translate('Gra: {0}', children)}</b>}</RecordFact>
      </RecordFacts>
      {total > 0 && (
        <p class="trn-progress">
          <ProgressBar
            value={Math.round((100 * played) / total)}
            max={100}
            tone={played < total ? 'purple' : 'green'}
          />
          {translate('Rozegrano {0} z {1} meczów', played, total)}
        </p>
      )}
    </RecordCard>
  );
}
