import { useEffect } from 'preact/hooks';
import { ApiError, isAnswerLost, isRetryable } from '../api';
import { useLatest } from './latest';

/** Loads again without a word: a failure is thrown, and leaves the screen as it stands. */
type QuietLoad = () => Promise<unknown>;

interface Shown {
  load: QuietLoad;
  outdated: boolean;
  loading: boolean;
}

const everything = new Set<Shown>();

/** Takes part in every `catchUp` while the screen is open. Another `key` means other data: no question outlasts it. */
export function useCatchUp(load: QuietLoad, key?: string | null): void {
  const latest = useLatest(load);
  useEffect(() => {
    const shown = { load: () => latest.current(), outdated: false, loading: false };
    everything.add(shown);
    return () => {
      everything.delete(shown);
    };
  }, [key]);
}

/** The server may hold something else than what is shown now. */
export function outdateEverything(): void {
  for (const shown of everything) shown.outdated = true;
}

/** Quietly loads once more what is outdated. False when some of it has not been answered yet. */
export async function catchUp(): Promise<boolean> {
  await Promise.all([...everything].map(loadAgain));
  return [...everything].every(({ outdated, loading }) => !outdated && !loading);
}

async function loadAgain(shown: Shown): Promise<void> {
  // One question at a time: further news only has it asked once more, and a line that hangs is left alone.
  if (shown.loading) return;
  shown.loading = true;
  while (shown.outdated && everything.has(shown)) {
    shown.outdated = false;
    try {
      await shown.load();
    } catch (error) {
      if (!(error instanceof ApiError) || !(isAnswerLost(error) || isRetryable(error))) continue;
      shown.outdated = true;
      break;
    }
  }
  shown.loading = false;
}
