/*
 * Offers the colour mode, the filters, printing, the calendar export and, for those who may edit,
 * two dialogs. Colour mode and filters belong to the parent and come back as props after each
 * change; only the open state of the filter panel lives here. The filter options feed either the
 * open panel or the chips that stand in for it when closed, so the two are not shown together.
 */
import { useMemo, useState } from 'preact/hooks';
import { canPrint } from '../../../core/printing';
import type { BootstrapData } from '../../../core/records';
import { ExportDownloadButton, Icon, SegmentedTabs } from '../../../ui';
import { text, textEdition, translate } from '../../../ui/translation';
import { calendarExport } from '../calendar/api';
import type { PlannerColorMode } from './blocks';
import { FilterChips, FilterPanel } from './FilterPanel';
import { filterOptions, type PlannerFilters } from './filters';
import type { PlannerDialog } from './PlannerDialogs';
import { printPlanner } from './print';
import { Tool } from './Tool';

interface Props {
  data: BootstrapData;
  colorMode: PlannerColorMode;
  onColorMode: (mode: PlannerColorMode) => void;
  filters: PlannerFilters;
  onFilters: (filters: PlannerFilters) => void;
  editable: boolean;
  onDialog: (dialog: PlannerDialog) => void;
}

/**
 * This list is made once, when the module loads, so the labels are translated later, during
 * render, and can follow the language in use.
 */
const colorModes: { key: PlannerColorMode; label: string }[] = [
  { key: 'category', label: text('Kategoria') },
  { key: 'branch', label: text('Placówka') },
  { key: 'instructor', label: text('Prowadzący') },
];

export function PlannerToolbar(props: Props) {
  const { data, colorMode, onColorMode, filters, onFilters, editable, onDialog } = props;
  const [open, setOpen] = useState(false);
  // Counts the filters with a value; an empty one is falsy and does not add to the badge.
  const count = Object.values(filters).filter(Boolean).length;
  // With the panel closed and two filters set, count is 2 and used is true, so the options are
  // built for the chips. Closed and without filters, nothing needs them.
  const used = open || count > 0;
  // Building the options is put off until they are needed. They depend on the chosen branch, and
  // textEdition() is among the dependencies so that texts in them do not outlive a change of
  // translation.
  const options = useMemo(
    () => (used ? filterOptions(data, filters.branch) : undefined),
    [used, data, filters.branch, textEdition()],
  );

  return (
    <>
      <div class="wp-bar">
        <div class="wp-color">
          <span>{translate('Kolory:')}</span>
          <SegmentedTabs
            label={translate('Koloruj zajęcia według')}
            value={colorMode}
            onChange={onColorMode}
            items={colorModes.map(({ key, label }) => ({ key, label: translate(label) }))}
          />
        </div>
        <button
          type="button"
          class={used ? 'wp-tool on' : 'wp-tool'}
          title={translate('Filtry')}
          aria-expanded={open}
          onClick={() => setOpen(!open)}
        >
          <Icon name="SlidersHorizontal" size={17} />
          <span>{translate('Filtry')}</span>
          {count > 0 && (
            <i class="ov-count" role="img" aria-label={translate('Aktywne filtry: {0}', count)}>
              {count}
            </i>
          )}
        </button>
        <div class="wp-chips">
          {!open && options && <FilterChips data={data} filters={filters} options={options} onFilters={onFilters} />}
        </div>
        {canPrint() && <Tool icon="Printer" label={translate('Drukuj')} onClick={printPlanner} />}
        <div class="wp-export">
          <ExportDownloadButton {...calendarExport} className="wp-tool">
            <Icon name="Download" size={17} />
            <span>{translate('Eksport ICS')}</span>
          </ExportDownloadButton>
        </div>
        {editable && (
          <>
            <Tool
              icon="CalendarX2"
              label={translate('Dni wolne')}
              onClick={() => onDialog({ kind: 'closures' })}
              dialog
            />
            <Tool
              icon="Copy"
              label={translate('Kopiuj semestr')}
              onClick={() => onDialog({ kind: 'semester' })}
              dialog
            />
          </>
        )}
      </div>
      {open && options && <FilterPanel filters={filters} options={options} onFilters={onFilters} />}
    </>
  );
}
