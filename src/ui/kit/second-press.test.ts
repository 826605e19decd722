import { expect, test, vi } from 'vitest';

/** As much of an element as a press looks at. */
class Control {
  constructor(private kind: string) {}
  matches(selector: string) {
    return selector.split(', ').includes(this.kind) || (this.kind !== 'p' && selector.startsWith('a, button'));
  }
  closest(selector: string) {
    return this.matches(selector) ? this : null;
  }
}

const save = new Control('.button');
const arrow = new Control('.steps');
const tick = new Control('input');
const words = new Control('p');
const other = new Control('input');

interface Second {
  on?: Control;
  wrote?: boolean;
  after?: number;
  away?: number;
  detail?: number;
  pointerType?: string;
}

test.each<[string, Control, Second, number]>([
  ['an action is not repeated', save, {}, 1],
  ['nor what has come in its place', save, { on: other }, 1],
  ['nor what the browser itself calls a double click', save, { on: other, after: 800, away: 300, detail: 2 }, 1],
  ['though not of slow taps', save, { after: 600, detail: 2, pointerType: 'touch' }, 2],
  ['later it is', save, { after: 600 }, 2],
  ['and elsewhere', save, { on: other, away: 40 }, 2],
  ['and by the keyboard', save, { detail: 0 }, 2],
  ['an arrow steps twice', arrow, { wrote: true, detail: 2 }, 2],
  ['but not when another has come there', arrow, { on: new Control('.steps') }, 1],
  ['a tick is taken back', tick, { detail: 2 }, 2],
  ['but not when it was sent', tick, { wrote: true }, 1],
  ['a word is chosen', words, { wrote: true, detail: 2 }, 2],
])('%s', async (_, control, second, count) => {
  const { on = control, wrote, after = 250, away = 5, detail = 1, pointerType = 'mouse' } = second;
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  vi.stubGlobal('Element', Control);
  vi.resetModules();
  const { ignoreSecondPresses } = await import('./second-press');
  ignoreSecondPresses();
  let pressed = 0;
  page.addEventListener('click', (event) => event.defaultPrevented || pressed++);
  const press = (target: Control, given: object) => {
    const event = new Event('click', { cancelable: true });
    const values = Object.entries({ target, clientY: 0, ...given });
    Object.defineProperties(event, Object.fromEntries(values.map(([name, value]) => [name, { value }])));
    page.dispatchEvent(event);
  };

  press(control, { timeStamp: 1000, clientX: 100, detail: 1 });
  if (wrote) page.dispatchEvent(new Event('orva-write'));
  press(on, { timeStamp: 1000 + after, clientX: 100 + away, detail, pointerType });
  expect(pressed).toBe(count);
});
