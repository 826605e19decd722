/*
 * Lets the person choose an AI provider and write a prompt for it. Under the tabs stands one of
 * three things: a note about the local mode, the obstacle that keeps the chosen provider from
 * taking requests, or the form. The parent owns the tab, the costs and the request itself, while
 * the text being written is kept here and leaves on submit.
 */
import { useState } from 'preact/hooks';
import { Button, LinkButton, Notice, TabList, TabPanel, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { AiBudget } from '../api';
import { obstacleOf, type ProviderTab, providerTabs } from './provider-choice';

interface Props {
  admin: boolean;
  tab: ProviderTab;
  /**
   * Undefined while the costs are not known. The form is then shown on the cloud tabs other than
   * Mirelo.
   */
  budget: AiBudget | undefined;
  busy: boolean;
  onTab: (tab: ProviderTab) => void;
  /** The prompt has changed. */
  onEdit: () => void;
  onAsk: (prompt: string) => void;
}

export function ProviderPanel({ admin, tab, budget, busy, onTab, onEdit, onAsk }: Props) {
  // Held above the tabs, so the text survives a change of tab and the time when an obstacle
  // replaces the form.
  const [prompt, setPrompt] = useState('');
  // The local tab is left out because it has no entry among the providers and would be reported as
  // not configured.
  const obstacle = tab === 'local' ? undefined : obstacleOf(tab, budget, admin);
  const submit = (event: Event) => {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // Sent as typed, not trimmed. The button is disabled for a prompt of spaces alone, which
    // `required` would accept.
    onAsk(prompt);
  };

  // Choosing the tab already open is not passed on, so `onTab` hears only of real changes.
  return (
    <div class="card ai-card">
      <TabList
        id="ai-provider"
        look="lined"
        label={translate('Dostawca AI')}
        items={providerTabs(admin)}
        value={tab}
        onChange={(next) => next !== tab && onTab(next)}
      />
      <TabPanel id="ai-provider" value={tab}>
        {tab === 'local' ? (
          <Notice calm>
            {translate(
              'Lokalne zestawienia i szablony korzystają z reguł oraz danych dostępnych dla Twojej roli. Ten tryb nie uruchamia modelu językowego i nie wymaga klucza API.',
            )}
          </Notice>
        ) : obstacle ? (
          <Notice
            icon="Settings"
            live="status"
            action={
              obstacle.inSettings && (
                <LinkButton href="/panel/ustawienia">{translate('Przejdź do ustawień')}</LinkButton>
              )
            }
          >
            {obstacle.note}
          </Notice>
        ) : (
          <form class="ai-form" onSubmit={submit}>
            <Notice calm icon="ShieldCheck">
              {translate(
                'Wpisuj wyłącznie treści ogólne, bez danych dzieci i informacji wrażliwych. Chmura wymaga zgody organizacji, potwierdzonych stawek i wolnego limitu.',
              )}
            </Notice>
            <TextAreaField
              required
              maxLength={3000}
              label={translate('Co chcesz przygotować?')}
              placeholder={translate('Np. pomysły na zajęcia z robotyki dla grupy początkującej…')}
              value={prompt}
              onValue={(value) => {
                setPrompt(value);
                // Tells the parent that the prompt differs from the one it was last given, without
                // handing over the text.
                onEdit();
              }}
            />
            <div class="ai-actions">
              <Button icon="Send" busy={busy} disabled={!prompt.trim()}>
                {translate(busy ? 'Przygotowywanie…' : 'Przygotuj odpowiedź')}
              </Button>
            </div>
          </form>
        )}
      </TabPanel>
    </div>
  );
}
