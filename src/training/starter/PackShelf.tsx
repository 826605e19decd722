/*
 * Shows the starter packs as a grid that can be narrowed by a filter tab and by search words.
 * Those two are kept here, while the language and the selection belong to the parent, so a
 * selected pack stays selected when a filter hides its card.
 */
import { useState } from 'preact/hooks';
import { useStableCall } from '../../core/hooks';
import { Block, FilterBar, PanelEmptyState, RecordGrid, SearchField, SegmentedTabs } from '../../ui';
import { type Language, translate } from '../../ui/translation';
import type { StarterLibraryListing } from './api';
import { PackCard } from './PackCard';
import { findPacks, firstFilter, packFilters } from './rules';

interface Props {
  listing: StarterLibraryListing;
  lang: Language;
  selection: readonly string[];
  onLanguage: (lang: Language) => void;
  onToggle: (id: string) => void;
  onPreview: (id: string) => void;
}

/**
 * The two card callbacks are gathered in calls, which leaves their plain names free for the stable
 * versions made below.
 */
export function PackShelf({ listing: { packs, can_import }, lang, selection, onLanguage, ...calls }: Props) {
  // The first filter is worked out from the packs once, on mounting. A listing that changes later,
  // after an import for example, does not move the user to another tab.
  const [filter, setFilter] = useState(() => firstFilter(packs));
  const [search, setSearch] = useState('');
  // Without stable functions, each letter typed in the search would hand the memoised cards new
  // callbacks and redraw them all.
  const onToggle = useStableCall(calls.onToggle);
  const onPreview = useStableCall(calls.onPreview);
  const shown = findPacks(packs, filter, search);
  // The counts leave out the search words: a tab may say 7 while the search leaves 2 cards under
  // it.
  const filters = packFilters.map(({ key, label }) => ({
    key,
    label: translate(label),
    count: findPacks(packs, key).length,
  }));

  return (
    <Block>
      <FilterBar
        tabs={<SegmentedTabs label={translate('Filtr pakietów')} items={filters} value={filter} onChange={setFilter} />}
      >
        <SearchField
          label={translate('Szukaj w bibliotece')}
          placeholder={translate('Szukaj, np. pływanie, zgoda, płatność')}
          value={search}
          onValue={setSearch}
        />
        <SegmentedTabs<Language>
          label={translate('Język treści')}
          items={[
            { key: 'pl', label: translate('Polski') },
            { key: 'en', label: translate('Angielski') },
          ]}
          value={lang}
          onChange={onLanguage}
        />
      </FilterBar>
      {shown.length === 0 ? (
        <PanelEmptyState
          icon="SearchX"
          title={translate('Brak pakietów dla tego filtra')}
          text={translate('Zmień filtr lub wyszukiwaną frazę.')}
        />
      ) : (
        <section aria-label={translate('Pakiety Biblioteki startowej')}>
          <h2 class="sr-only">{translate('Pakiety Biblioteki startowej')}</h2>
          <RecordGrid>
            {shown.map((pack) => (
              <PackCard
                key={pack.id}
                pack={pack}
                canImport={can_import}
                selected={selection.includes(pack.id)}
                onToggle={onToggle}
                onPreview={onPreview}
              />
            ))}
          </RecordGrid>
        </section>
      )}
    </Block>
  );
}
