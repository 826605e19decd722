import { h, render } from 'preact';
import { act } from 'preact/test-utils';

// By way of the window, distant parts of the program tell each other news.
globalThis.window ??= new EventTarget() as never;

/** Runs a hook in a component that draws nothing, so that a test needs no document. */
export async function runHook<Props, Value>(hook: (props: Props) => Value, props: NoInfer<Props>) {
  /** What the hook gave at each drawing. */
  const drawn: Value[] = [];
  const place = { nodeType: 1, childNodes: [], firstChild: null } as unknown as Element;
  function Probe({ given }: { given: Props }) {
    drawn.push(hook(given));
    return null;
  }
  /** Does something and lets the drawings and effects that it causes finish. */
  const step = (work: () => unknown) => act(async () => void (await work()));
  const draw = (given: Props) => step(() => render(h(Probe, { given }), place));
  await draw(props);
  return {
    get current() {
      return drawn.at(-1) as Value;
    },
    drawn,
    step,
    draw,
    close: () => step(() => render(null, place)),
  };
}
