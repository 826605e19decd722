/*
 * Shows the period's rows one dimension at a time, with tabs to switch between them and a CSV
 * download of the one on view. The report decides what can be chosen, so the dimension in use is
 * worked out again on each draw from the choice and from what is available. Its rows, columns,
 * notes and first sort all follow from that.
 */
import { useState } from 'preact/hooks';
import { DataTable, ExportDownloadButton, Icon, QuietLine, SegmentedTabs } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { tableDownload } from '../api';
import { ReportCard } from '../cards/ReportCard';
import type { AnalyticsReport, ReportDimension } from '../report';
import { tableColumns } from './columns';
import { availableDimensions, defaultSort } from './dimensions';

/** The period's figures by group, branch, program, category, instructor or room. */
export function ReportBreakdown({ report, query }: { report: AnalyticsReport; query: string }) {
  const [chosen, setChosen] = useState<ReportDimension>('groups');
  const available = availableDimensions(report);
  // A choice that this report lacks gives way to the first dimension it has, but `chosen` stays as
  // it was. With rooms chosen and a report without rooms, the groups are drawn if they are there;
  // once a report has rooms again, they come back.
  const dimension = available.find(({ key }) => key === chosen) ?? available[0];
  // This return has to stay below useState, because hooks must run in the same order on every
  // draw.
  if (!dimension) return null;

  const { key } = dimension;
  const { access } = report;
  // An available dimension has an array here, though it may be empty, and then a quiet line takes
  // the table's place.
  const rows = dimension.rows(report) ?? [];
  // A note whose conditions fail leaves a falsy value, which the filter drops. Instructors can
  // have both notes, joined by a space; groups can have only the one about revenue.
  const notes = [
    key === 'instructors' &&
      access.costs &&
      translate(
        'Koszt = godziny odbytych zajęć × stawka godzinowa z karty kadry. To szacunek, nie rozliczenie wynagrodzeń.',
      ),
    (key === 'instructors' || key === 'groups') &&
      access.revenue &&
      translate('Przychód grupy obejmuje wpłaty do należności przypisanych do tej grupy.'),
  ].filter(Boolean);

  return (
    <ReportCard
      icon="Table2"
      tone="blue"
      title={translate('Zestawienie')}
      subtitle={translate('Przychód, obłożenie i frekwencja w wybranym okresie')}
      action={
        <ExportDownloadButton key={key} {...tableDownload(query, key)} className="button secondary small">
          <Icon name="Download" size={16} />
          CSV
        </ExportDownloadButton>
      }
      className="rp-breakdown"
    >
      <SegmentedTabs
        look="lined"
        label={translate('Wymiar zestawienia')}
        value={key}
        onChange={setChosen}
        items={available.map(({ key, label }) => ({ key, label: translate(label) }))}
      />
      {rows.length === 0 ? (
        <QuietLine icon="Info">{translate('Brak danych w wybranym okresie.')}</QuietLine>
      ) : (
        <DataTable
          // Another dimension forgets the order that was chosen.
          key={key}
          caption={translate('Zestawienie: {0}', translate(dimension.label))}
          columns={tableColumns(dimension, report)}
          rows={rows}
          rowKey={({ id, name }) => id ?? name ?? ''}
          initialSort={defaultSort(dimension, access)}
          dense
        />
      )}
      {notes.length > 0 && <p class="footnote rp-note">{notes.join(' ')}</p>}
    </ReportCard>
  );
}
