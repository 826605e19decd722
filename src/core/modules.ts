import { useEffect, useState } from 'preact/hooks';
import { apiRequest } from './api';
import { listen } from './events';
import { isSignedIn } from './session';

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

// One reading serves every screen of the page.
let enabled: EnabledModules | undefined;
/** The reading under way. A change that arrives meanwhile takes its place, and the answer is dropped. */
let reading: symbol | undefined;
let followsChanges = false;
const watchers = new Set<() => void>();

/** The organization's enabled modules; `enabled` is undefined until they are known. */
export function useEnabledModules(): { enabled: EnabledModules | undefined } {
  const [known, setKnown] = useState(enabled);
  useEffect(() => {
    const update = () => setKnown(enabled);
    watchers.add(update);
    update();
    followChanges();
    void readEnabledModules();
    return () => {
      watchers.delete(update);
    };
  }, []);
  return { enabled: known };
}

/** Reads the enabled modules unless they are known. Called with every reload, so that a failed reading is made up for. */
export async function readEnabledModules(): Promise<void> {
  if (enabled || reading) return;
  const mine = Symbol('reading');
  reading = mine;
  try {
    const answer = await apiRequest<{ enabled?: OrgModuleKey[] }>('/org-modules');
    if (reading === mine) keep(new Set(answer.enabled));
  } catch {
    if (reading === mine) reading = undefined;
  }
}

function keep(modules: EnabledModules | undefined): void {
  enabled = modules;
  reading = undefined;
  for (const update of watchers) update();
}

function followChanges(): void {
  if (followsChanges) return;
  followsChanges = true;
  listen('orva-modules-changed', (detail) => keep(new Set(detail.enabled as OrgModuleKey[])));
  listen('orva-session-cleared', () => {
    keep(undefined);
    // The session is also cleared when the server renews its token under an open panel, which needs the set again.
    queueMicrotask(() => {
      if (watchers.size && isSignedIn()) void readEnabledModules();
    });
  });
}
