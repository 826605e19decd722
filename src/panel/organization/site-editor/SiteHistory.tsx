/*
 * Lists the earlier versions of a site in a card and hands the data of the chosen one to the
 * parent through onRestore. Nothing is saved here: restoring only passes the data on.
 */
import { useLoad } from '../../../core/hooks';
import type { SiteSettings } from '../../../core/records';
import { Card, LinkButton, Row } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadSiteHistory, type SiteVersion } from './api';

interface Props {
  site: SiteSettings;
  onRestore: (data: SiteVersion['data']) => void;
}

/** The saved versions. When they cannot be loaded, those that were known stay. */
export function SiteHistory({ site, onRestore }: Props) {
  // The key joins id and version, so when a save raises the version from 4 to 5 the list is loaded
  // again.
  const history = useLoad(() => loadSiteHistory(site.id), { key: `${site.id}|${site.version}`, onChange: 'keep' });
  return (
    <Card title={translate('Historia wersji')} icon="History" loading={history.loading && !history.data}>
      <ul class="rows">
        {history.data?.items.map(({ version, data }) => (
          <Row
            key={version}
            title={translate('Wersja {0} · {1}', version, data.title ?? '')}
            actions={<LinkButton onClick={() => onRestore(data)}>{translate('Przywróć do edycji')}</LinkButton>}
          />
        ))}
      </ul>
    </Card>
  );
}
