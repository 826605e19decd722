/*
 * Holds the loader's promise open until Lazy has drawn its waiting state, then lets the screen
 * arrive.
 */
import { h, render } from 'preact';
import { expect, test, vi } from 'vitest';
import { lazyScreen } from './LazyScreen';

test('a screen that arrives between its first drawing and the effects is shown', async () => {
  const Screen = vi.fn(() => null);
  let arrive = (_: typeof Screen) => {};
  const Lazy = lazyScreen(
    () =>
      new Promise<typeof Screen>((resolve) => {
        arrive = resolve;
      }),
    () => null as never,
  );
  const ahead = Lazy.preload();
  const place = { nodeType: 1, childNodes: [], firstChild: null } as unknown as Element;
  render(h(Lazy, {}), place);
  arrive(Screen);
  // Screen is now set while Shown is still undefined, so the effect has to go by Shown.
  await ahead;
  await vi.waitFor(() => expect(Screen).toHaveBeenCalled());
});
