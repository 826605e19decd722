import { expect, test, vi } from 'vitest';

/** As much of an element as a press looks at. */
class Control {
  ariaLabel = null;
  constructor(
    private kind: string,
    public textContent: string,
  ) {}
  matches(selector: string) {
    return selector.split(', ').includes(this.kind) || (this.kind !== 'p' && selector.startsWith('a, button'));
  }
  closest(selector: string) {
    return this.matches(selector) ? this : null;
  }
}

const save = new Control('.button', 'Zapisz');
const arrow = new Control('.steps', 'Następny tydzień');
const tick = new Control('input', '');
const words = new Control('p', 'Dwa słowa');
const other = new Control('input', '');

interface Second {
  on?: Control;
  /** What is written on the control by then. */
  reads?: string;
  wrote?: boolean;
  after?: number;
  away?: number;
  detail?: number;
}

test.each<[string, Control, Second, number]>([
  ['an action is not repeated', save, {}, 1],
  ['nor does its changed button act', save, { reads: 'Cofnij' }, 1],
  ['nor what has come in its place', save, { on: other }, 1],
  ['nor what the browser itself calls a double click', save, { on: other, after: 800, away: 300, detail: 2 }, 1],
  ['later it is', save, { after: 600 }, 2],
  ['and elsewhere', save, { on: other, away: 40 }, 2],
  ['and by the keyboard', save, { detail: 0 }, 2],
  ['an arrow steps twice', arrow, { wrote: true, detail: 2 }, 2],
  ['but not when it has become another', arrow, { reads: 'Koniec' }, 1],
  ['a tick is taken back', tick, { detail: 2 }, 2],
  ['but not when it was sent', tick, { wrote: true }, 1],
  ['a word is chosen', words, { wrote: true, detail: 2 }, 2],
])('%s', async (_, control, second, count) => {
  const { on = control, reads = control.textContent, wrote, after = 250, away = 5, detail = 1 } = second;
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
  const before = control.textContent;
  control.textContent = reads;
  press(on, { timeStamp: 1000 + after, clientX: 100 + away, detail });
  control.textContent = before;
  expect(pressed).toBe(count);
});
