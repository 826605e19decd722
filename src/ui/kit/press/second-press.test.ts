/*
 * Sends made-up events through ignoreSecondPresses to pin down which presses soon after another
 * are let through. Each start loads the modules afresh with a bare EventTarget as the window, so
 * no press is remembered from the test before, and returns a function that sends one event and
 * tells whether it was left uncancelled. The tests set the time stamps by hand, and through the
 * shared variable there they decide what elementFromPoint finds.
 */
import { expect, test, vi } from 'vitest';

/** As much of an element as a press looks at. */
class Control {
  isConnected = true;
  constructor(private kind: string) {}
  matches(selector: string) {
    // The kind must equal one whole part of the selector. A selector that begins with 'a, button',
    // as the list of controls in last-press.ts does, also matches every kind but 'p', so the arrow
    // and the ticks count as controls though their kinds are attribute selectors.
    return selector.split(', ').includes(this.kind) || (this.kind !== 'p' && selector.startsWith('a, button'));
  }
  closest(selector: string) {
    return this.matches(selector) ? this : null;
  }
  getBoundingClientRect() {
    return { top: 0 };
  }
}

const save = new Control('button');
const arrow = new Control('[data-steps]');
const tick = new Control('input[type="checkbox"]');
const letter = new Control('textarea');
const words = new Control('p');
const other = new Control('input[type="checkbox"]');

/** What lies in the window where the first press was. */
let there: Control | null;

/** The program from its start, and a way to do something to it: true when that was let through. */
async function start() {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  vi.stubGlobal('document', { elementFromPoint: () => there });
  // Code such as notePress keeps only instances of Element from the composed path; without this
  // global the controls could not pass that test.
  vi.stubGlobal('Element', Control);
  vi.resetModules();
  const { ignoreSecondPresses } = await import('./second-press');
  ignoreSecondPresses();
  return (type: string, target?: Control, given: object = {}) => {
    const event = new Event(type, { cancelable: true });
    const values = Object.entries({ target, composedPath: () => [target], ...given });
    // The target and the time stamp of an event are read-only getters, so own properties are
    // defined over them instead of being assigned.
    Object.defineProperties(event, Object.fromEntries(values.map(([name, value]) => [name, { value }])));
    return page.dispatchEvent(event);
  };
}

interface Second {
  on?: Control;
  /** Whether the first control has gone from its place. */
  gone?: boolean;
  scrolled?: boolean;
  /** Since the last press, in milliseconds; several times for several presses. */
  after?: number | number[];
  away?: number;
  detail?: number;
}

test.each<[string, Control, Second, boolean]>([
  ['a control takes one press', save, {}, false],
  ['wherever on it', save, { away: 200 }, false],
  ['a tick, too', tick, { detail: 2 }, false],
  ['and another one after a pause', save, { after: 600 }, true],
  ['which begins anew with each that is ignored', save, { after: [300, 300] }, false],
  ['and which a scroll ends', save, { on: other, gone: true, scrolled: true, detail: 2 }, true],
  ['what has come in its place takes none', save, { on: other, gone: true }, false],
  ['nor what has come beside it', save, { on: other, gone: true, away: 30 }, false],
  ['but its neighbour while it lies there', save, { on: other, away: 30 }, true],
  ['unless the hand has hardly moved', save, { on: other, away: 20 }, false],
  ['and what is far away', save, { on: other, gone: true, away: 60 }, true],
  ['unless the browser calls it a double click', save, { on: other, gone: true, after: 800, detail: 2 }, false],
  ['a screen reader may press at once', save, { detail: 0 }, true],
  ['an arrow steps twice', arrow, { detail: 2 }, true],
  ['but not when another has come there', arrow, { on: new Control('[data-steps]'), gone: true }, false],
  ['a word is chosen', words, { detail: 2 }, true],
  ['whoever has missed a control goes on to it', words, { on: tick, away: 12 }, true],
  ['but not to what has come there', words, { on: tick, gone: true, away: 12 }, false],
  ['also in a field', letter, { detail: 2 }, true],
])('pointer: %s', async (_, control, second, isTaken) => {
  // Unless a row says otherwise, the second press falls on the same control, 250 ms later and 5
  // pixels aside, with a click count of 1.
  const { on = control, gone, scrolled, after = 250, away = 5, detail = 1 } = second;
  const happens = await start();
  const press = (target: Control, timeStamp: number, clientX: number, detail: number) => {
    const given = { timeStamp, clientX, clientY: 0, detail };
    // A press with a count of 0 sends its click alone, as a screen reader does. The pointerdown
    // before a counted click still carries 0 itself.
    if (detail) happens('pointerdown', target, { ...given, detail: 0 });
    if (detail) happens('mousedown', target, given);
    return happens('click', target, given);
  };
  there = control;
  let time = 1000;
  expect(press(control, time, 100, 1)).toBe(true);
  if (gone) there = on;
  if (scrolled) happens('wheel');
  // The pauses add up: [300, 300] presses at 1300 and 1600. The last comes 600 ms after the press
  // that was taken but only 300 ms after the ignored one, and is refused as well.
  const taken = [after].flat().map((pause) => {
    time += pause;
    return press(on, time, 100 + away, detail);
  });
  expect(taken.at(-1)).toBe(isTaken);
});

// The columns after the name are the element on which the finger goes down, what lies at that
// point then, what lies there by the time of the mouse events, and whether those are let through
// on the other control.
test.each([
  ['not on what has moved under it', save, save, other, false],
  ['nor where there was no control', words, words, other, false],
  ['but on the control that it has just missed', words, words, words, true],
  ['also when it has rolled on from between two', save, words, words, true],
])('a finger: %s', async (_, begun, before, now, isTaken) => {
  const happens = await start();
  there = before;
  happens('pointerdown', begun, { timeStamp: 1000, detail: 0 });
  there = now;
  for (const type of ['mousedown', 'click']) {
    expect(happens(type, other, { timeStamp: 1100, detail: 1 })).toBe(isTaken);
  }
  // A refusal does not last: 900 ms later the same click is taken in every row.
  expect(happens('click', other, { timeStamp: 2000, detail: 1 })).toBe(true);
});

test("the next tick down a list, after the uncounted click that a label's own is in WebKit", async () => {
  const happens = await start();
  there = tick;
  for (const [type, detail] of Object.entries({ pointerdown: 0, mousedown: 1, click: 1 })) {
    happens(type, tick, { timeStamp: 1000, clientX: 100, clientY: 0, detail });
  }
  happens('click', tick, { timeStamp: 1001, clientX: 100, clientY: 0, detail: 0 });
  // The neighbour lies 35 pixels away and the first tick is still in its place, so this press must
  // pass 250 ms after the counted click, whatever the uncounted one has left behind.
  expect(happens('mousedown', other, { timeStamp: 1250, clientX: 135, clientY: 0, detail: 1 })).toBe(true);
});

/**
 * The pause is in milliseconds since the key before, 250 when left out; the last part marks a key
 * that is held down.
 */
type Key = [on: Control, key: string, after?: number, repeat?: boolean];

test('keys: at once on what a click has opened', async () => {
  const happens = await start();
  for (const type of ['pointerdown', 'mousedown', 'click']) happens(type, save, { timeStamp: 1000, detail: 1 });
  expect(happens('keydown', other, { key: 'Enter', timeStamp: 1250 })).toBe(true);
});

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
    // A key that is let through is followed by its click, with a count of 0, except in the text
    // area and for the arrow key. A refused key sends none, as its default action is cancelled.
    if (done && on !== letter && key !== 'ArrowDown')
      happens('click', on, { detail: 0, timeStamp, clientX: 100, clientY: 0 });
    return done;
  });
  expect(taken.at(-1)).toBe(isTaken);
});
