/*
 * Decides which provider tabs a person sees and whether the chosen cloud tab can take a request.
 * The budget's entries are narrowed to the tab, and one ready entry is enough to open it.
 * Otherwise a single entry is picked to explain the obstacle, and the note depends on its reason
 * and on the person's role.
 */
import { text, translate } from '../../../../ui/translation';
import type { AiBudget, ProviderBudget } from '../api';
import { readinessText } from '../providers';

export type ProviderTab = 'local' | 'auto' | 'openai' | 'anthropic' | 'mirelo';

export function providerTabs(admin: boolean): { key: ProviderTab; label: string }[] {
  const local = { key: 'local', label: translate('Lokalnie') } as const;
  // Without the admin role there is no choice of a particular provider.
  if (!admin) return [local, { key: 'auto', label: translate('Automatycznie') }];
  return [
    local,
    { key: 'auto', label: 'Auto' },
    { key: 'openai', label: 'OpenAI' },
    { key: 'anthropic', label: 'Claude' },
    { key: 'mirelo', label: 'Mirelo' },
  ];
}

export function isReady({ reason, enabled, configured }: ProviderBudget): boolean {
  // A reason decides alone: with `key_missing` an entry is not ready even if it is enabled and
  // configured. The flags count only when there is no reason.
  return reason ? reason === 'ready' : !!(enabled && configured);
}

interface Obstacle {
  note: string;
  /** The person can remove it in the settings. */
  inSettings?: boolean;
}

const notes = {
  mirelo: text(
    'Mirelo: generowanie odpowiedzi wymaga odbioru kontraktu przez właściciela platformy. Panel nie uruchamia prywatnych usług ani modeli. Tryb lokalny działa bez konfiguracji.',
  ),
  operator: text(
    'Operator platformy nie włączył jeszcze asystenta w chmurze dla Twojej organizacji. Tryb lokalny działa bez konfiguracji.',
  ),
  staff: text(
    'Do skonfigurowania: dostawca AI w chmurze nie ma jeszcze klucza, modelu, zgody organizacji lub limitu kosztów. Tryb lokalny działa bez konfiguracji.',
  ),
  instructor: text(
    'Asystent w chmurze nie jest jeszcze włączony w Twojej organizacji. Tryb lokalny działa bez konfiguracji.',
  ),
};

/** Why a cloud tab takes no request. While the costs are not known, the server is left to say so. */
export function obstacleOf(tab: ProviderTab, budget: AiBudget | undefined, admin: boolean): Obstacle | undefined {
  // Stands before the readiness check, so this tab stays closed even when its entry says `ready`.
  if (tab === 'mirelo') return { note: translate(notes.mirelo) };
  if (!budget) return undefined;
  const entries = (budget.providers ?? []).filter(({ provider }) => tab === 'auto' || provider === tab);
  if (entries.some(isReady)) return undefined;

  // Picks the provider closest to working: an enabled one, else one with a key, else the first. If
  // one lacks a key and another only a model, the note asks for the model.
  const described = entries.find(({ enabled }) => enabled) ?? entries.find(({ checks }) => checks?.key) ?? entries[0];
  // Comes before the role check, so staff read it too, without a link to settings that could not
  // help.
  if (described?.reason === 'flag_off') return { note: translate(notes.operator) };
  if (!admin) return { note: translate(notes.instructor) };
  // A reason without a text of its own, or no entry at all, leaves this empty and the general note
  // is used.
  const missing = readinessText(described?.reason);
  return {
    inSettings: true,
    note: missing
      ? translate('Do skonfigurowania w ustawieniach: {0} Tryb lokalny działa bez konfiguracji.', missing)
      : translate(notes.staff),
  };
}
