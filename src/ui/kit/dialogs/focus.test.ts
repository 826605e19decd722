/*
 * Runs `neighbourOf` on plain objects in place of page elements. Each row gives the stops, the
 * first `gone` among them being the opener, and the index expected to take the focus.
 */
import { expect, test } from 'vitest';
import { neighbourOf } from './focus';

interface Stop {
  kind?: string;
  isConnected?: boolean;
  tabIndex?: number;
}

/** As much of a page as is looked at: its stops for the keyboard, in their order. */
function pageOf(...stops: Stop[]): HTMLElement[] {
  const page = { querySelectorAll: () => all };
  const all = stops.map(({ kind = 'button', isConnected = true, tabIndex = 0 }) => ({
    isConnected,
    tabIndex,
    // Any area asked for is this page, so `document.body` is never needed.
    closest: () => page,
    // Compares whole selectors: 'textarea' matches 'input, textarea', but no kind here matches
    // ':disabled'.
    matches: (selector: string) => selector.split(', ').includes(kind),
    getClientRects: () => [{}],
  }));
  return all as unknown as HTMLElement[];
}

const gone = { isConnected: false };

test.each<[string, Stop[], number | undefined]>([
  ['what followed it', [{}, gone, {}], 2],
  ['unless that went along', [{}, gone, gone, {}], 3],
  ['or is out of reach', [{}, gone, { tabIndex: -1 }, {}], 3],
  ['or is there to be typed in', [{}, gone, { kind: 'textarea' }, {}], 3],
  ['at the end, what came before', [{}, {}, gone], 1],
  ['nothing, when nothing is left', [gone, gone], undefined],
])('the keyboard goes on from %s', (_, stops, next) => {
  const page = pageOf(...stops);
  // Found by identity, hence the shared `gone` object.
  const opener = page[stops.indexOf(gone)] as HTMLElement;
  const found = neighbourOf(opener)();
  expect(found && page.indexOf(found)).toBe(next);
});
