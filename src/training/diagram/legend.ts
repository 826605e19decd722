/*
 * Lays out the legend under a drawing as SVG markup together with its height. legendItems turns
 * element counts into labelled entries; layoutLegend places them in rows, with drawSample
 * supplying the symbol of each. layoutZoomedLegend wraps that for drawings shown smaller than
 * drawn. The caller needs the returned height to extend its canvas, as the legend starts at the
 * given top.
 */
import {
  type ArrowStyle,
  arrowStyles,
  diagramLabel,
  type EquipmentKind,
  equipmentKinds,
  equipmentLabel,
  escapeXml,
  type Palette,
  round1,
  svgElement,
  type Team,
  teamLabel,
  teams,
} from '../exercise';
import { renderArrow } from './arrows';
import type { ElementCounts } from './counts';
import { renderEquipmentObject } from './equipment';
import { placedAt, primary, rect, stroke } from './shapes';
import { renderNumberMark, renderPlayerToken, zonePaint } from './tokens';

/**
 * The kind decides the type of key, so the switch in drawSample can pass each key on without a
 * cast.
 */
type LegendItem = { label: string } & (
  | { kind: 'team'; key: Team }
  | { kind: 'arrow'; key: ArrowStyle }
  | { kind: 'object'; key: EquipmentKind }
  | { kind: 'zone' | 'number'; key: 'zone' | 'number' }
);

/**
 * The order comes from the fixed lists of teams, styles and kinds, not from the counts, so entries
 * keep their places however the elements are stored.
 */
export function legendItems(counts: ElementCounts, lang: string, sport: boolean): LegendItem[] {
  const marks = { zone: counts.zones, number: counts.numbers };
  return [
    ...teams
      .filter((key) => counts.players.has(key))
      .map((key): LegendItem => ({ kind: 'team', key, label: teamLabel(lang, key, sport) })),
    ...arrowStyles
      .filter((key) => counts.arrows.has(key))
      .map((key): LegendItem => ({ kind: 'arrow', key, label: diagramLabel(lang, key) })),
    ...equipmentKinds
      .filter((key) => counts.equipment.has(key))
      .map((key): LegendItem => ({ kind: 'object', key, label: equipmentLabel(lang, key) })),
    ...(['zone', 'number'] as const)
      .filter((key) => marks[key] > 0)
      .map((key): LegendItem => ({ kind: key, key, label: diagramLabel(lang, key) })),
  ];
}

/**
 * Brings large objects down to the sample's space: a bench 68 px long becomes about 22 px at 0.32.
 * The ladder is drawn upright and is turned to lie along the row. Kinds not listed use 0.6.
 */
const legendSymbolScales: Partial<Record<EquipmentKind, { scale: number; rot?: number }>> = {
  ladder: { scale: 0.34, rot: 90 },
  bench: { scale: 0.32 },
  net: { scale: 0.36 },
  rope: { scale: 0.34 },
  mat: { scale: 0.42 },
  hoop: { scale: 0.55 },
  goal: { scale: 0.62 },
  box: { scale: 0.62 },
  target: { scale: 0.62 },
};

/**
 * Transforms apply from right to left: the point moves to the origin, the markup is scaled there
 * and then moved back. A plain scale would also shift the symbol away from x, y.
 */
function scaleAbout(x: number, y: number, scale: number, markup: string): string {
  return svgElement(
    'g',
    { transform: `${placedAt(x, y)} scale(${scale}) ${placedAt(-round1(x), -round1(y))}` },
    markup,
  );
}

function drawSample(item: LegendItem, x: number, y: number): string {
  switch (item.kind) {
    case 'team':
      return scaleAbout(x, y, 0.7, renderPlayerToken({ team: item.key }, x, y, 'pl', true));
    case 'arrow':
      // The points are pixel offsets here, not percentages; the mapping adds them to x and ignores
      // the second coordinate, giving a level arrow 26 px long.
      return renderArrow(
        {
          t: 'arrow',
          style: item.key,
          points: [
            [-13, 0],
            [13, 0],
          ],
        },
        (dx) => [x + Number(dx), y],
      );
    case 'object': {
      const { scale, rot } = legendSymbolScales[item.key] ?? { scale: 0.6 };
      return scaleAbout(x, y, scale, renderEquipmentObject({ t: item.key, rot }, x, y));
    }
    case 'zone':
      return rect(x - 10, y - 7, 20, 14, { rx: 3, ...zonePaint(primary, 1.4, '4 3') });
    case 'number':
      return scaleAbout(x, y, 0.8, renderNumberMark({ n: 1 }, x, y));
  }
}

const inset = 14;
const rowHeight = 24;
const sampleWidth = 30;
const gap = 16;
const fontSize = 11;

/** An estimate: markup is written where no text can be measured. */
function legendLabelWidth(label: string): number {
  // Spreading counts code points rather than UTF-16 units. Ten letters are taken as 61.6 px.
  return [...label].length * fontSize * 0.56;
}

/** The legend of a drawing that is shown `zoom` times smaller than it is drawn: enlarged, so that it can still be read. */
export function layoutZoomedLegend(
  items: LegendItem[],
  canvasWidth: number,
  top: number,
  palette: Palette,
  zoom: number,
) {
  if (zoom <= 1) return layoutLegend(items, canvasWidth, top, palette);
  // Laid out in a narrower width and from 0, because the transform then enlarges the result and
  // moves it to top. At zoom 2, a canvas of 628 is filled as 314, and a row 30 px high takes 60.
  const { markup, height } = layoutLegend(items, canvasWidth / zoom, 0, palette);
  const transform = `${placedAt(0, top)} scale(${zoom.toFixed(3)})`;
  return { markup: markup && svgElement('g', { transform }, markup), height: Math.floor(height * zoom) };
}

export function layoutLegend(items: LegendItem[], canvasWidth: number, top: number, palette: Palette) {
  if (items.length === 0) return { markup: '', height: 0 };

  let x = inset;
  let y = top + 16;
  let entries = '';
  for (const item of items) {
    const width = sampleWidth + legendLabelWidth(item.label) + gap;
    // The first check keeps an entry wider than the canvas on its row; without it, such an entry
    // would leave an empty row above itself.
    if (x > inset && x + width > canvasWidth - inset) {
      x = inset;
      y += rowHeight;
    }
    const lettering = { x: x + sampleWidth, y: y + 4, 'font-size': fontSize, fill: palette.ink };
    const label = svgElement('text', lettering, escapeXml(item.label));
    entries += svgElement('g', { class: 'dd-legend-item' }, drawSample(item, x + 12, y) + label);
    x += width;
  }

  // One row gives 16 + 14 = 30, and each further row adds 24.
  const height = y - top + inset;
  const ground = rect(0, top, canvasWidth, height, { fill: palette.legendBg });
  const rule = svgElement('line', { x1: 0, y1: top, x2: canvasWidth, y2: top, ...stroke(palette.legendLine, 1) });
  // The ground is known only after the rows are placed, yet must come first in the markup, or it
  // would cover the entries.
  return { markup: ground + rule + entries, height };
}
