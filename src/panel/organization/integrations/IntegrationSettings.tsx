/*
 * Loads the integrations and shares the one list between the grid of cards and the block of the AI
 * assistant, which gets the providers that the grid leaves out. A single action state holds the
 * running test and its outcome for the whole grid. Saving in the dialog and changes in the AI
 * block both end in a silent reload, and the skeleton is shown only while there is no data yet.
 */
import { failureText } from '../../../core/api';
import { useAction, useLoad, useOpened } from '../../../core/hooks';
import type { SessionUser } from '../../../core/session';
import { PromotionPreference } from '../../../promotions';
import { Block, Notice, RecordGrid, ScreenOutcome, Skeleton } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { AiAssistantIntegrations } from './ai/AiAssistantIntegrations';
import { isAiProvider } from './ai/provider';
import {
  type IntegrationSetting,
  type IntegrationValues,
  loadIntegrations,
  saveIntegration,
  testIntegration,
} from './api';
import { IntegrationCard } from './IntegrationCard';
import { IntegrationDialog } from './IntegrationDialog';

export function IntegrationSettings({ user }: { user: SessionUser }) {
  const list = useLoad(loadIntegrations, { key: 'integrations' });
  const action = useAction();
  const { dialog: configured, open, close } = useOpened<IntegrationSetting>(action.clear);

  // Passed to the AI block, which needs the result: its dialog drops its edits only when this
  // returns true. The outcome of an earlier test in the grid is cleared as well.
  const reload = async () => {
    const isShown = await list.reload({ silent: true });
    action.clear();
    return isShown;
  };
  // The key serves as the action's name, and the cards compare `busy` with it to find the one
  // under test.
  const test = (key: string) =>
    action.run(() => testIntegration(key), { name: key, notice: ({ detail }) => detail ?? '' });
  // A failed request rejects before `close`, so the dialog stays open with what was typed.
  const save = async (key: string, settings: IntegrationValues) => {
    await saveIntegration(key, settings);
    close();
    await list.reload({ silent: true });
  };

  const items = list.data?.items ?? [];
  // The error of an action comes first. A notice from an action hides a loading error, so that
  // success and failure are not shown together.
  const failure = action.error ?? (action.notice ? undefined : list.error);
  return (
    <div class="screen">
      <Block>
        <h2 class="sr-only">{translate('Integracje')}</h2>
        <Notice calm icon="Lock">
          {translate(
            'Sekrety są szyfrowane po stronie serwera. Po zapisaniu nie są odczytywane przez przeglądarkę. Sprawdzenie połączenia potwierdza wyłącznie wskazany zakres.',
          )}
        </Notice>
        <ScreenOutcome
          neutral
          error={failureText(failure)}
          notice={translateServerMessage(action.notice)}
          busy={!!action.busy}
        />
        {list.loading && !list.data ? (
          <Skeleton shape="cards" label={translate('Wczytywanie integracji AI')} />
        ) : (
          <RecordGrid>
            {items
              .filter(({ key }) => !isAiProvider(key))
              .map((item) => (
                <IntegrationCard
                  key={item.key}
                  item={item}
                  busy={action.busy}
                  onConfigure={() => open(item)}
                  onTest={() => test(item.key)}
                />
              ))}
          </RecordGrid>
        )}
      </Block>
      <AiAssistantIntegrations items={list.data?.items} failed={!!list.error} onChanged={reload} />
      {!!(list.data || list.error) && <PromotionPreference tenant={user.tenant_id} role={user.role} />}
      {configured && (
        <IntegrationDialog item={configured} onSave={(settings) => save(configured.key, settings)} onClose={close} />
      )}
    </div>
  );
}
