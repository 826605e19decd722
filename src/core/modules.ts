import { useEffect, useState } from 'preact/hooks';
import { apiRequest } from './api';
import { listen } from './events';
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

interface Known {
  enabled?: EnabledModules;
  isOutdated?: boolean;
  /** The reading under way. A change that arrives meanwhile takes its place, and the answer is dropped. */
  reading?: symbol;
}

// One reading serves every screen of the page.
const known = sessionMemory<Known>(() => ({}));
let followsChanges = false;
const watchers = new Set<() => void>();

/** The organization's enabled modules; `enabled` is undefined until they are known. */
export function useEnabledModules(): { enabled: EnabledModules | undefined } {
  const [, redraw] = useState(known().enabled);
  useEffect(() => {
    const update = () => redraw(known().enabled);
    watchers.add(update);
    update();
    followChanges();
    void readEnabledModules();
    return () => {
      watchers.delete(update);
    };
  }, []);
  return { enabled: known().enabled };
}

/**
 * Reads the enabled modules unless they are known, or also then when the known ones may be outdated. Called with every
 * reload, so that a failed reading is made up for.
 */
export async function readEnabledModules(isOutdated = false): Promise<void> {
  const memory = known();
  memory.isOutdated ||= isOutdated;
  if ((memory.enabled && !memory.isOutdated) || memory.reading) return;
  const mine = Symbol('reading');
  memory.reading = mine;
  try {
    const answer = await apiRequest<{ enabled?: OrgModuleKey[] }>('/org-modules');
    if (memory.reading === mine) keep(memory, new Set(answer.enabled));
  } catch {
    if (memory.reading === mine) memory.reading = undefined;
  }
}

function keep(memory: Known, modules: EnabledModules | undefined): void {
  // The same modules stay the same object, so that nothing is drawn again for them.
  const isSame = modules && memory.enabled && String([...modules]) === String([...memory.enabled]);
  if (!isSame) memory.enabled = modules;
  memory.reading = undefined;
  memory.isOutdated = false;
  for (const update of watchers) update();
}

function followChanges(): void {
  if (followsChanges) return;
  followsChanges = true;
  listen('orva-modules-changed', (detail) => keep(known(), new Set(detail.enabled as OrgModuleKey[])));
  listen('orva-session-cleared', () => {
    keep(known(), undefined);
    // The session is also cleared when the server renews its token under an open panel, which needs the set again.
    queueMicrotask(() => {
      if (watchers.size && isSignedIn()) void readEnabledModules();
    });
  });
}
