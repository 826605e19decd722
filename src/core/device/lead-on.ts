export type Navigate = (path: string) => void;

/**
 * Leads to the path that a tapped notification turns out to be about, unless the person has gone on meanwhile: pressed or
 * typed something, or gone back.
 */
export async function leadOn(answer: Promise<string>, navigate: Navigate): Promise<void> {
  const wentOn = new AbortController();
  const { signal } = wentOn;
  for (const act of ['click', 'input', 'popstate']) {
    window.addEventListener(act, () => wentOn.abort(), { capture: true, signal });
  }
  const path = await answer;
  if (signal.aborted) return;
  wentOn.abort();
  navigate(path);
}
