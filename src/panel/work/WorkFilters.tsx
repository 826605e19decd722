/*
 * Draws the stage chips and the filter bar above a board. It keeps no state: the filter comes from
 * the parent, and each control answers with a whole new filter in which only its own field
 * differs.
 */
import type { ComponentChildren } from 'preact';
import { optionsOf } from '../../core/labels';
import type { WorkItem, WorkItemKind } from '../../core/records';
import { CheckField, ChipGroup, FilterBar, Icon, LinkButton, SearchField } from '../../ui';
import { translate } from '../../ui/translation';
import { workStages } from './kinds';
import type { WorkFilter } from './work-item';

interface Props {
  kind: WorkItemKind;
  /** All of the board, whatever the filter. */
  items: readonly WorkItem[];
  filter: WorkFilter;
  onFilter: (filter: WorkFilter) => void;
  /** The buttons at the end of the bar. */
  children: ComponentChildren;
}

export function WorkFilters({ kind, items, filter, onFilter, children }: Props) {
  // Builds on the filter of this render, so the fields a control doesn't touch keep their values.
  const set = (values: Partial<WorkFilter>) => onFilter({ ...filter, ...values });
  // The counts are taken from all items, so choosing one stage does not turn the others to 0.
  // Clicking the chosen chip again sends an empty stage, which lifts that limit; the link below
  // the bar does the same and appears only while a stage is chosen.
  return (
    <>
      <ChipGroup
        label={translate('Etap')}
        options={optionsOf(workStages[kind]).map(({ value, label }) => ({
          id: value,
          title: label,
          count: items.filter(({ status }) => status === value).length,
        }))}
        value={filter.stage}
        onValue={(stage) => set({ stage: stage === filter.stage ? '' : stage })}
      />
      <FilterBar>
        <SearchField
          className="work-search"
          label={translate('Szukaj w tym module')}
          placeholder={translate('Szukaj nazwy lub treści…')}
          value={filter.search}
          onValue={(search) => set({ search })}
        />
        <CheckField label={translate('Moje przypisania')} checked={filter.mine} onValue={(mine) => set({ mine })} />
        <CheckField label={translate('Po terminie')} checked={filter.overdue} onValue={(overdue) => set({ overdue })} />
        <div class="push work-tools">{children}</div>
      </FilterBar>
      {filter.stage && (
        <p>
          <LinkButton onClick={() => set({ stage: '' })}>
            {translate('Pokaż wszystkie etapy ')}
            <Icon name="X" size={16} />
          </LinkButton>
        </p>
      )}
    </>
  );
}
