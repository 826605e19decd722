import { useEffect, useState } from 'preact/hooks';
import { apiRequest, isGone } from './api';
import { useWindowEvent } from './events';
import { useCatchUp } from './hooks';
import { isSignedIn, sessionMemory } from './session';

/** The optional tools that an organization switches on or off. */
export type OrgModuleKey =
  | 'learning'
  | 'tournaments'
  | 'camps'
  | 'store'
  | 'appointments'
  | 'passes'
  | 'progress'
  | 'pickup'
  | 'partner_api'
  | 'renewals';

export type EnabledModules = ReadonlySet<OrgModuleKey>;

/** The same set for every screen of the page. */
const known = sessionMemory<{ enabled?: EnabledModules }>(() => ({}));
const watchers = new Set<() => void>();

/** The organization's enabled modules; `enabled` is undefined until they are known. */
export function useEnabledModules(): { enabled: EnabledModules | undefined } {
  const [, redraw] = useState(known().enabled);
  useEffect(() => {
    const update = () => redraw(known().enabled);
    watchers.add(update);
    update();
    return () => void watchers.delete(update);
  }, []);
  return { enabled: known().enabled };
}

/** Reads them for the whole panel: at its start, after news, and after a failure until the server answers. */
export function useModulesRead(): void {
  const { ask } = useCatchUp(readEnabledModules, null, true);
  useEffect(() => void ask(), []);
  useWindowEvent('orva-modules-changed', ({ enabled }) => keep(enabled));
  // The session is also cleared when the server renews its token under an open panel, which needs the set again.
  useWindowEvent('orva-session-cleared', () => queueMicrotask(() => isSignedIn() && void ask()));
}

async function readEnabledModules(): Promise<void> {
  const memory = known();
  const before = memory.enabled;
  const { enabled } = await apiRequest<{ enabled?: string[] }>('/org-modules').catch((failure) => {
    // Nobody waits for the sections of whoever may not know the modules.
    if (before || !isGone(failure)) throw failure;
    return { enabled: [] };
  });
  // A change that was saved meanwhile is newer, and another person has other modules.
  if (memory === known() && before === memory.enabled) keep(enabled);
}

function keep(modules: string[] = []): void {
  const memory = known();
  // The same modules stay the same object, so that nothing is drawn again for them.
  const isSame = memory.enabled && String([...memory.enabled]) === String(modules);
  if (!isSame) memory.enabled = new Set(modules as OrgModuleKey[]);
  for (const update of watchers) update();
}
