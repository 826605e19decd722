import { type LucideIcon, Sparkles } from 'lucide-preact';
import { entryOf } from '../../../core/tables';
import * as firstIcons from './first-icons';

let icons: Readonly<Record<string, LucideIcon>> = firstIcons;
let complete = false;
let loading: Promise<void> | undefined;

/**
 * Fetches the drawings that the first page does without. `Icon` calls it by itself; whoever loads the panel
 * or draws a page ahead awaits it, so that no icon comes late. Never fails.
 */
export function loadIcons(): Promise<void> {
  loading ??= import('./all-icons')
    .then((module) => {
      icons = module;
      complete = true;
    })
    .catch(() => {
      // Without a connection the place stays empty; the next icon tries again.
      loading = undefined;
    });
  return loading;
}

/** The drawing of a name, Sparkles for a name that nobody knows, nothing while that is not known yet. */
export function findIcon(name: string | null | undefined): LucideIcon | undefined {
  if (!name) return Sparkles;
  return entryOf(icons, name) ?? (complete ? Sparkles : undefined);
}
