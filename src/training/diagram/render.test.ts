/*
 * Checks the SVG text from renderDiagramSvg by searching it for fragments, without a browser. The
 * groups cover the document as a whole, the surfaces, single elements and the legend. Malformed
 * input enters through stored, which casts unchecked values to a diagram, and found pulls captured
 * pieces out of the markup for counting or comparing. Two tests call goalNetMesh and layoutLegend
 * directly, where exact coordinates or heights matter.
 */
import { describe, expect, test } from 'vitest';
import { diagramPalette, type ExerciseDiagram, type SurfaceKey, surfaceRegistry } from '../exercise';
import { surfaceGeometry } from './geometry';
import { layoutLegend } from './legend';
import { renderDiagramSvg } from './render';
import { everySign, sampleOn, wallPass } from './sample-diagrams';
import { goalNetMesh } from './surfaces/primitives';

/** As the server may keep it: unchecked. */
const stored = (field: unknown, ...elements: unknown[]) => ({ field, elements }) as ExerciseDiagram;
const found = (markup: string, pattern: RegExp) => [...markup.matchAll(pattern)].map((match) => match[1]);
/**
 * Matches by the legend's font size and ink, and by the label being last in its group. A change to
 * any of these in the legend breaks the tests that use it.
 */
const legendOf = (markup: string) => found(markup, /font-size="11" fill="#1d244a">([^<]+)<\/text><\/g>/g);

describe('the document', () => {
  test('scales to a width, cuts its title and holds the frame within those there are', () => {
    // Frame 7.5 is held to 3, the last of wallPass. The height keeps the proportions: 328 × 445 /
    // 656 = 222.5.
    const svg = renderDiagramSvg(
      { ...wallPass, field: 'football' },
      { width: 328, legend: false, frame: 7.5, title: 'a'.repeat(250) },
    );
    expect(svg).toContain('viewBox="0 0 656 445" width="328" height="222.5"');
    expect(svg).toContain('data-frame="3"');
    expect(svg).toContain(`>${'a'.repeat(200)}</title>`);
  });

  test('is named by its own title and description', () => {
    const idOf = (options = {}) => found(renderDiagramSvg(wallPass, options), /<title id="(.+?)-t"/g)[0];
    // Characters outside words and hyphens go first, leaving 1ab, then everything before the first
    // letter, leaving ab.
    expect(renderDiagramSvg(wallPass, { idPrefix: '1:a"b' })).toMatch(/aria-labelledby="ab-t ab-d".*<desc id="ab-d">/);
    // A prefix of digits alone leaves nothing usable, so the id falls back to the hash of what is
    // drawn.
    expect(idOf({ idPrefix: '12' })).toBe(idOf());
    // Frame, language and title each take part in the hash, so drawings on one page that differ in
    // these do not share ids.
    expect(new Set([idOf(), idOf({ frame: 1 }), idOf({ lang: 'en' }), idOf({ title: 'x' })]).size).toBe(4);
  });

  test('lays its layers in a fixed order and keeps fine opacities', () => {
    const svg = renderDiagramSvg(everySign);
    // The pattern takes only names ending in s, which leaves out the singular dd-object group
    // around each piece of equipment.
    expect(found(svg, /class="dd-(\w+s)"/g)).toEqual(['zones', 'objects', 'arrows', 'players', 'numbers', 'texts']);
    for (const opacity of ['0.16', '0.75', '0.85']) expect(svg).toContain(`opacity="${opacity}"`);
  });

  test('lets no text of a person become markup', () => {
    // Would close an attribute and open a tag if it were written unescaped; it is placed in every
    // kind of field below.
    const attack = '"><img src=x>';
    const diagram = stored(
      attack,
      { t: 'player', label: '<b>', team: attack },
      { t: 'text', text: attack },
      {
        t: 'arrow',
        style: attack,
        points: [
          [0, 0],
          [9, 9],
        ],
      },
      { t: 'cone', color: attack, rot: attack },
      { t: 'zone', color: attack, w: attack },
    );
    const frames = [{ caption: { pl: attack, en: '' }, elements: [] }];
    // The step has no elements of its own, yet the setup's text is expected in it, escaped.
    const svg = renderDiagramSvg({ ...diagram, frames }, { frame: 1, title: attack, idPrefix: attack });
    expect(svg).not.toMatch(/<img|<b>/);
    expect(svg).toContain('>&quot;&gt;&lt;img src=x&gt;</text>');
  });

  // The odd names 'constructor' and 'toString' exist on every plain object, so a lookup that does
  // not check for own keys would find a function for them.
  test.each([
    null,
    stored('constructor', null, 7, { t: 'constructor' }, { t: 'arrow' }, { t: 'text' }, { t: 'fen', value: 3 }),
    stored('boisko', { t: 'player', team: 'toString', label: 5, x: 'abc' }, { t: 'ball', color: 'constructor' }),
    { elements: 'x', frames: [null, { elements: 1 }] },
  ])('draws what it can of %j on the outdoor field', (diagram) => {
    const svg = renderDiagramSvg(diagram as ExerciseDiagram, { frame: 1 });
    expect(svg).toContain('data-field="field"');
    // Each word betrays a value that was written without a check: a failed number, a missing entry
    // or an inherited function.
    expect(svg).not.toMatch(/NaN|undefined|function/);
  });
});

describe('surfaces', () => {
  test.each(Object.keys(surfaceRegistry) as SurfaceKey[])('%s draws in both themes', (field) => {
    for (const theme of ['color', 'print'] as const) {
      // Negative sizes are not valid in SVG. The space before r keeps the pattern from matching
      // attributes that merely end in that letter.
      expect(renderDiagramSvg(sampleOn(field), { theme })).not.toMatch(/NaN|undefined|(?:width|height| r)="-/);
    }
  });

  // For chess the count is of U+FE0E, the selector asking for the text form of a symbol instead of
  // an emoji; 32 is a full set of pieces.
  test.each([
    ['football', /fill="(#3d8b53|#44955b)"/g, 12],
    ['studio', /fill="(#e3cfb1)"/g, 12],
    ['gym', /fill="(#e3cfb1)"/g, 18],
    ['stage', /fill="(#5d6795)"/g, 45],
    ['chess', /(\uFE0E)/g, 32],
  ] as const)('%s repeats %s %d times', (field, piece, count) => {
    expect(found(renderDiagramSvg(sampleOn(field)), piece)).toHaveLength(count);
  });

  test("a goal's net stops short of its far edges", () => {
    const mesh = goalNetMesh(surfaceGeometry(surfaceRegistry.futsal), -1, 8.5, 1, 3, 'white');
    // The last four lines start 9 px apart, at 160.5 to 187.5; a further one at 196.5 must not
    // appear.
    expect(found(mesh, /M([^L]+)/g)).toEqual(['18 151.5', '9 160.5', '9 169.5', '9 178.5', '9 187.5']);
  });

  test('paper gets pale grounds, English its own lettering, and only the chessboard pieces', () => {
    expect(renderDiagramSvg(wallPass, { theme: 'print' })).not.toContain(diagramPalette.color.grass);
    expect(renderDiagramSvg(stored('studio'), { lang: 'en' })).toContain('>MIRROR<');
    // Only the field changes and the chess position stays among the elements, so the other surface
    // has to ignore it.
    expect(renderDiagramSvg({ ...sampleOn('chess'), field: 'grid' })).not.toContain('♚');
  });
});

// The gym is drawn 600 by 360 px with a margin of 14. An x of 150 is held to 100 percent, giving
// 614, and an unreadable y counts as 0, giving 14. The zone starts at 50 and 90 percent, so its
// width of 80 is cut to the remaining 300 px and its height of 30 to 36 px. A blank English text
// falls back to the main one.
test.each([
  ['gym', 'pl', { t: 'player', label: 'Trener' }, 'font-size="8.5" font-weight="700" fill="#1d244a">Tre<'],
  ['gym', 'en', { t: 'player', team: 'gk', label: '' }, '>GK<'],
  ['gym', 'en', { t: 'player', team: 'coach' }, '>C<'],
  ['room', 'pl', { t: 'player', team: 'coach' }, '>P<'],
  ['gym', 'pl', { t: 'goal', x: 150, y: 'abc', rot: 90 }, '"translate(614 14) rotate(90)"'],
  ['gym', 'pl', { t: 'goal', rot: 0.04 }, '"translate(14 14)"'],
  ['gym', 'pl', { t: 'cone', color: 'purple' }, '#8a5cf0'],
  ['gym', 'pl', { t: 'cone', color: 'pink' }, '#f08a24'],
  ['gym', 'pl', { t: 'zone', x: 50, y: 90, w: 80, h: 30 }, 'x="314" y="338" width="300" height="36"'],
  ['gym', 'pl', { t: 'zone', shape: 'circle', r: 10 }, 'r="60"'],
  ['gym', 'pl', { t: 'number', n: 25 }, '>20<'],
  ['gym', 'pl', { t: 'number', n: 2.5 }, '>3<'],
  ['gym', 'pl', { t: 'number' }, '>1<'],
  ['gym', 'en', { t: 'text', text: 'x'.repeat(30), en: ' ' }, `>${'x'.repeat(24)}<`],
  ['gym', 'en', { t: 'text', text: 'Meta', en: 'Finish' }, '>Finish<'],
])('on %s in %s, %j shows %s', (field, lang, element, markup) => {
  // The legend is off because its samples use the same drawing functions: its number sample shows
  // a 1 and could satisfy the case without a number.
  expect(renderDiagramSvg(stored(field, element), { lang, legend: false })).toContain(markup);
});

describe('the legend', () => {
  test('names what any of the first four steps shows, in its own order', () => {
    // The steps run against the legend's order on purpose of the check: teams, arrows, equipment,
    // zone, number is expected. The net comes fifth and must be missing.
    const steps = [
      { t: 'number' },
      { t: 'arrow', style: 'pass' },
      { t: 'player', team: 'A' },
      { t: 'zone' },
      { t: 'net' },
    ];
    const frames = steps.map((element) => ({ elements: stored('room', element).elements }));
    const setup = stored('room', { t: 'card' }, { t: 'player', team: 'coach' }, { t: 'arrow', style: 'sprint' });
    const labels = ['Grupa A', 'Prowadzący', 'Podanie', 'Karta', 'Strefa', 'Kolejność'];
    expect(legendOf(renderDiagramSvg({ ...setup, frames }))).toEqual(labels);
  });

  test('keeps the size of its letters under a drawing that is shown at half its width', () => {
    const diagram = stored('room', { t: 'card' });
    // The one match holds width and height together, parted by a space; the defaults only satisfy
    // the type checker.
    const [width = 0, height = 0] = found(renderDiagramSvg(diagram), /viewBox="0 0 ([^"]+)"/g)
      .join()
      .split(' ')
      .map(Number);
    // Half the width means zoom 2, so the single legend row grows from 30 to 60 and the canvas by
    // 30.
    const small = renderDiagramSvg(diagram, { shownWidth: width / 2 });
    expect(small).toContain(`viewBox="0 0 ${width} ${height + 30}"`);
    expect(small).toContain('scale(2.000)');
  });

  // An entry takes 46 px plus 6.16 per letter. Two of 41 letters end at about 611, within the
  // limit of 628 - 14 = 614; one more letter brings the end to about 617 and starts a second row.
  // A label of 200 letters overflows but stays on the first row.
  test.each([
    [[], 0],
    [[41, 41], 30],
    [[41, 42], 54],
    [[200], 30],
  ])('with labels of %j letters is %d px high', (lengths, height) => {
    const items = lengths.map((length) => ({ kind: 'zone', key: 'zone', label: 'x'.repeat(length) }) as const);
    expect(layoutLegend(items, 628, 400, diagramPalette.color).height).toBe(height);
  });
});
