/*
 * Offers CSV downloads in two groups: the tables behind the current report and the organization's
 * raw data. The tables are asked for with the report's query and so follow the chosen period and
 * branch. The raw data is asked for by its kind alone, so the filters above do not narrow it.
 */
import { ExportDownloadButton, Icon } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type RawDataKind, type ReportTable, rawDataDownload, tableDownload } from '../api';
import type { AnalyticsReport } from '../report';
import { ReportCard } from './ReportCard';

/**
 * isIn only has to give something truthy. The first three look for rows, and an empty array
 * passes, so a table without rows is still offered. The last three look at a right instead,
 * because what they need is permission and not a list in the report.
 */
const tables: readonly { key: ReportTable; label: string; isIn: (report: AnalyticsReport) => unknown }[] = [
  { key: 'groups', label: text('Grupy'), isIn: (report) => report.by_group },
  { key: 'branches', label: text('Placówki'), isIn: (report) => report.by_branch },
  { key: 'instructors', label: text('Osoby prowadzące'), isIn: (report) => report.by_instructor },
  { key: 'months', label: text('Przychody miesięcznie'), isIn: ({ access }) => access.revenue },
  { key: 'weeks', label: text('Frekwencja tygodniowo'), isIn: ({ access }) => access.schedule },
  { key: 'aging', label: text('Wiek należności'), isIn: ({ access }) => access.receivables },
];

/**
 * The kind goes into both the request and the name of the saved file, so it is more than a key for
 * the list.
 */
const rawData: readonly { kind: RawDataKind; label: string }[] = [
  { kind: 'participants', label: text('Uczestnicy') },
  { kind: 'invoices', label: text('Należności') },
  { kind: 'groups', label: text('Grupy') },
  { kind: 'staff', label: text('Kadra') },
];

/** The raw data can be had even when the report cannot. */
export function ReportExportsCard({ report, query }: { report: AnalyticsReport | undefined; query: string }) {
  // Without a report nothing passes, and the column goes together with its heading. While another
  // report loads, the list still follows the old one, but the links already carry the new query.
  const ofReport = tables.filter(({ isIn }) => report && isIn(report));
  return (
    <ReportCard
      icon="FileSpreadsheet"
      tone="blue"
      title={translate('Eksport danych')}
      subtitle={translate('Pobierz aktualne dane organizacji w formacie CSV.')}
      padded
    >
      <div class="link-columns">
        {ofReport.length > 0 && (
          <div>
            <h3>{translate('Ten raport')}</h3>
            {ofReport.map(({ key, label }) => (
              <Download key={key} label={translate(label)} {...tableDownload(query, key)} />
            ))}
          </div>
        )}
        <div>
          <h3>{translate('Dane źródłowe')}</h3>
          {rawData.map(({ kind, label }) => (
            <Download key={kind} label={translate(label)} {...rawDataDownload(kind)} />
          ))}
        </div>
      </div>
    </ReportCard>
  );
}

/**
 * Everything except the label is passed on to the button, so the objects from tableDownload and
 * rawDataDownload can be spread in unchanged.
 */
function Download({ label, ...file }: { label: string; path: string; name: string }) {
  return (
    <ExportDownloadButton {...file} className="menu-item">
      <Icon name="Download" size={18} />
      <span class="grow">{label}</span>
      <Icon name="ArrowRight" size={16} />
    </ExportDownloadButton>
  );
}
