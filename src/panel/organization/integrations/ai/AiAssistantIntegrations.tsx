/*
 * Shows the AI providers among the integrations as cards, and opens the settings dialog for the
 * one whose key is chosen. The list belongs to the parent: cards and dialog call `onChanged` to
 * have it loaded again, and the new items come back as props. If the first load failed, a notice
 * with a retry button stands in for the cards.
 */
import { useState } from 'preact/hooks';
import { useAction } from '../../../../core/hooks';
import { Block, Button, Notice, RecordGrid } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { IntegrationSetting } from '../api';
import { AiProviderCard } from './AiProviderCard';
import { AiProviderDialog } from './AiProviderDialog';
import { pickProviders } from './provider';
import './providers.css';

interface Props {
  /** All integrations, once they are loaded. */
  items: IntegrationSetting[] | undefined;
  failed: boolean;
  onChanged: () => Promise<boolean>;
}

export function AiAssistantIntegrations({ items, failed, onChanged }: Props) {
  // Only the key is kept, and the provider is looked up again on each render. The open dialog thus
  // gets the newest data after a reload, and it disappears if its provider is no longer listed.
  const [configuredKey, setConfiguredKey] = useState('');
  const retry = useAction();
  const providers = pickProviders(items ?? []);
  const configured = providers.find(({ key }) => key === configuredKey);

  // Nothing is shown while the list is still loading, or when it has no AI provider. A list that
  // is already there stays on screen even if a later reload fails.
  if (items ? providers.length === 0 : !failed) return null;
  return (
    <Block
      title={translate('Asystent AI')}
      note={translate(
        'Połącz własne konto OpenAI lub Anthropic Claude. Sprawdzenie połączenia jest bezpłatne, a każde płatne zapytanie wymaga zgody organizacji, limitu kosztów i potwierdzonych stawek. Tryb lokalny działa bez konfiguracji.',
      )}
    >
      {items ? (
        <RecordGrid>
          {providers.map((provider) => (
            <AiProviderCard
              key={provider.key}
              provider={provider}
              onConfigure={() => setConfiguredKey(provider.key)}
              onChanged={onChanged}
            />
          ))}
        </RecordGrid>
      ) : (
        <Notice
          tone="red"
          live="alert"
          action={
            <Button type="button" secondary small busy={!!retry.busy} onClick={() => retry.run(onChanged)}>
              {translate('Spróbuj ponownie')}
            </Button>
          }
        >
          {translate('Nie udało się wczytać integracji AI.')}
        </Notice>
      )}
      {configured && (
        <AiProviderDialog provider={configured} onChanged={onChanged} onClose={() => setConfiguredKey('')} />
      )}
    </Block>
  );
}
