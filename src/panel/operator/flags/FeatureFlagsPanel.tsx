import { useForm } from '../../../core/hooks';
import { Notice, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';
import { formatOperationError } from '../centre/format';
import { ResourceState } from '../centre/ResourceState';
import { usePlatformResource } from '../centre/resource';
import { loadFlags } from './api';
import { FlagCard } from './FlagCard';
import { useFlagWrites } from './writes';

export function FeatureFlagsPanel() {
  const flags = usePlatformResource(loadFlags, { key: 'flags' });
  const writes = useFlagWrites(flags.reload);
  // Held here, since a failed load takes the cards away.
  const choices = useForm<Record<string, string | undefined>>({});
  const list = flags.data;
  return (
    <>
      <p class="sub">
        {translate(
          'Wartość dla organizacji ma pierwszeństwo przed wartością globalną, a ta przed domyślną. Każda zmiana trafia do dziennika.',
        )}
      </p>
      {list && !list.can_edit_global && (
        <Notice calm>
          {translate(
            'Konto przykładowe nie zmienia flag globalnych i może ustawiać flagi wyłącznie dla organizacji przykładowych.',
          )}
        </Notice>
      )}
      <ScreenOutcome error={formatOperationError(writes.error)} notice={writes.notice} busy={writes.busy} />
      <ResourceState of={flags} label={translate('Wczytywanie flag funkcji')} />
      {list?.items.map((flag) => (
        <FlagCard
          key={flag.key}
          flag={flag}
          tenants={list.tenants}
          canEditGlobal={list.can_edit_global}
          writes={writes}
          choice={choices.field(flag.key)}
        />
      ))}
    </>
  );
}
