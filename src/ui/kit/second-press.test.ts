import { expect, test, vi } from 'vitest';

/** As much of an element as a press looks at. */
class Control {
  isConnected = true;
  top = 0;
  constructor(private kind: string) {}
  matches(selector: string) {
    // Each kind but 'p' also matches a selector that begins with 'a, button', so words stands for
    // plain text that is no control.
    return selector.split(', ').includes(this.kind) || (this.kind !== 'p' && selector.startsWith('a, button'));
  }
  closest(selector: string) {
    return this.matches(selector) ? this : null;
  }
  getBoundingClientRect() {
    return { top: this.top };
  }
}

const save = new Control('.button');
const arrow = new Control('.steps');
const tick = new Control('input[type="checkbox"]');
const letter = new Control('textarea');
const words = new Control('p');
const other = new Control('input[type="checkbox"]');

/** The program from its start, and a way to do something to it: true when that was let through. */
async function start() {
  // The globals are replaced first, because onPress tests its target against Element and the
  // listeners go on window. Resetting the modules gives each case its own isTouch and isIgnored.
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  vi.stubGlobal('Element', Control);
  vi.resetModules();
  const { ignoreSecondPresses } = await import('./second-press');
  ignoreSecondPresses();
  return (type: string, target?: Control, given: object = {}) => {
    const event = new Event(type, { cancelable: true });
    const values = Object.entries({ target, composedPath: () => [target], ...given });
    // Event has only getters for target and timeStamp, so own properties are laid over them.
    Object.defineProperties(event, Object.fromEntries(values.map(([name, value]) => [name, { value }])));
    return page.dispatchEvent(event);
  };
}

/**
 * How the second press differs from the first. Left out, it comes 250 ms later and 5 px away on
 * the same control: inside the limits of 500 ms and 16 px.
 */
interface Second {
  on?: Control;
  wrote?: boolean;
  scrolled?: number;
  after?: number;
  away?: number;
  detail?: number;
  pointerType?: string;
}

// The last column tells whether the second click gets through. With after 600 it does, since 600
// is not below 500; a mouse with detail 2 is stopped even after 800 ms and 300 px.
test.each<[string, Control, Second, boolean]>([
  ['an action is not repeated', save, {}, false],
  ['nor what has come in its place', save, { on: other }, false],
  ['unless it was scrolled there', save, { on: other, scrolled: 40, detail: 2 }, true],
  ['nor what the browser itself calls a double click', save, { on: other, after: 800, away: 300, detail: 2 }, false],
  ['though not of slow taps', save, { after: 600, detail: 2, pointerType: 'touch' }, true],
  ['nor further clicks', save, { after: 600, detail: 3 }, true],
  ['later it is', save, { after: 600 }, true],
  ['and elsewhere', save, { on: other, away: 40 }, true],
  ['and by a screen reader', save, { detail: 0 }, true],
  ['an arrow steps twice', arrow, { wrote: true, detail: 2 }, true],
  ['but not when another has come there', arrow, { on: new Control('.steps') }, false],
  ['a tick is taken back', tick, { detail: 2 }, true],
  ['but not when it was sent', tick, { wrote: true }, false],
  ['a word is chosen', words, { wrote: true, detail: 2 }, true],
])('pointer: %s', async (_, control, second, isTaken) => {
  const { on = control, wrote, scrolled, after = 250, away = 5, detail = 1, pointerType = 'mouse' } = second;
  const happens = await start();
  const press = (target: Control, timeStamp: number, clientX: number, detail: number) => {
    const given = { timeStamp, clientX, clientY: 0, detail };
    // The pointer type is read from this event alone. Its detail is 0, so a double click is first
    // noticed at mousedown.
    happens('pointerdown', target, { ...given, detail: 0, pointerType });
    happens('mousedown', target, given);
    return happens('click', target, given);
  };
  // An earlier case may have left the shared control scrolled away.
  control.top = 0;
  expect(press(control, 1000, 100, 1)).toBe(true);
  if (wrote) happens('orva-write');
  if (scrolled) happens('wheel');
  control.top -= scrolled ?? 0;
  const isAlone = detail === 0;
  // A click with detail 0 comes without pointerdown or mousedown, as from a screen reader.
  const last = isAlone
    ? happens('click', on, { detail, timeStamp: 1250 })
    : press(on, 1000 + after, 100 + away, detail);
  expect(last).toBe(isTaken);
});

/**
 * The time is counted from the key before, 250 ms if left out.
 */
type Key = [on: Control, key: string, after?: number, repeat?: boolean];

// An ignored key starts the wait anew: in 'again and again' the keys come at 1250, 1650 and 2050,
// and the last is stopped because 400 ms have passed since the second, though 800 since the first.
test.each<[string, Key[], boolean]>([
  [
    'twice on what has opened',
    [
      [save, 'Enter'],
      [other, 'Enter'],
    ],
    false,
  ],
  [
    'again and again',
    [
      [save, 'Enter'],
      [other, 'Enter', 400],
      [other, 'Enter', 400],
    ],
    false,
  ],
  [
    'held',
    [
      [save, 'Enter'],
      [other, 'Enter', 700, true],
    ],
    false,
  ],
  ['held over to the next page', [[save, 'Enter', 0, true]], false],
  [
    'held on an arrow',
    [
      [arrow, ' '],
      [arrow, ' ', 30, true],
    ],
    false,
  ],
  [
    'twice on an arrow',
    [
      [arrow, 'Enter'],
      [arrow, 'Enter'],
    ],
    true,
  ],
  [
    'after a look',
    [
      [save, 'Enter'],
      [other, 'Enter', 600],
    ],
    true,
  ],
  [
    'on the next in the list',
    [
      [tick, ' '],
      [tick, 'ArrowDown', 50],
      [other, ' ', 50],
    ],
    true,
  ],
  [
    'a line and its end',
    [
      [letter, ' '],
      [letter, 'Enter', 50],
    ],
    true,
  ],
  [
    'held to scroll',
    [
      [words, ' '],
      [words, ' ', 500, true],
    ],
    true,
  ],
  [
    'held in a text',
    [
      [letter, 'Enter'],
      [letter, 'Enter', 500, true],
      [letter, 'Enter', 30, true],
    ],
    true,
  ],
])('keys: %s', async (_, keys, isTaken) => {
  const happens = await start();
  let timeStamp = 1000;
  const taken = keys.map(([on, key, after = 250, repeat = false]) => {
    timeStamp += after;
    const done = happens('keydown', on, { key, repeat, timeStamp });
    // A key that was let through also clicks its control, with detail 0; typing in the textarea
    // and moving by arrow do not.
    if (done && on !== letter && key !== 'ArrowDown') happens('click', on, { detail: 0, timeStamp });
    return done;
  });
  expect(taken.at(-1)).toBe(isTaken);
});
