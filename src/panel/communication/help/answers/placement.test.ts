/*
 * Checks the panel's direction, height, width and sideways shift against plain rectangles, without
 * a page.
 */
import { expect, test } from 'vitest';
import { placeAnswersPanel } from './placement';

// Gap and margin take 16 px from either side: 400 above leaves 384, and 360 below leaves 344, just
// over the 340 that suffices.
test.each([
  [400, 150, 'up', 384],
  [700, 360, 'down', 344],
  [100, 120, 'down', 200],
  [900, 100, 'up', 520],
])('with %i px above and %i px below it opens %s, at most %i px high', (above, below, dir, maxHeight) => {
  const anchor = { top: above, bottom: above + 40, left: 20 };
  const clip = { top: 0, left: 0, bottom: anchor.bottom + below, right: 1000 };
  expect(placeAnswersPanel(anchor, clip, 1360)).toEqual({ dir, maxHeight, left: 0, width: 440 });
});

// The container starts at 200, so -192 puts the panel 8 px from the edge.
test.each([
  ['moves left of the right edge', 300, { width: 284, left: -192 }],
  ['keeps to the left edge where it is too wide', 240, { width: 260, left: -192 }],
])('on a phone it %s', (_, right, placed) => {
  const clip = { top: 0, left: 0, bottom: 800, right };
  expect(placeAnswersPanel({ top: 0, bottom: 44, left: 200 }, clip, 390)).toMatchObject(placed);
});
