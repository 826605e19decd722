import {
  clampNumber,
  type DiagramElement,
  type DiagramTheme,
  diagramIdHash,
  diagramLanguage,
  diagramPalette,
  type ExerciseDiagram,
  escapeXml,
  frameCount,
  frameElements,
  type Palette,
  surfaceKeyOf,
  surfaceRegistry,
  svgElement,
  svgGroup,
} from '../exercise';
import { renderArrow } from './arrows';
import { countDiagramElements, ofKind } from './counts';
import { describeDiagram } from './describe';
import { isEquipment, renderEquipmentObject } from './equipment';
import { percentMapping, type SurfaceGeometry, surfaceGeometry } from './geometry';
import { layoutZoomedLegend, legendItems } from './legend';
import { each, rect } from './shapes';
import { drawSurface, surroundOf } from './surfaces';
import { renderNumberMark, renderPlayerToken, renderTextMark, renderZone } from './tokens';

type StoredDiagram = ExerciseDiagram | null | undefined;

export interface DiagramOptions {
  lang?: string;
  theme?: DiagramTheme;
  frame?: number;
  legend?: boolean;
  /** The base of the ids inside the drawing; without one they follow from what is drawn. */
  idPrefix?: string;
  /** Without one, the surface's name. */
  title?: string;
  /** In pixels; without one, the canvas's own. */
  width?: number;
  /** How many pixels wide a style sheet shows it; the legend then keeps its size while the drawing shrinks. */
  shownWidth?: number;
}

/** One frame of a diagram as a self-contained SVG document. Safe to insert as markup, whatever the diagram holds. */
export function renderDiagramSvg(diagram: StoredDiagram, options: DiagramOptions = {}): string {
  const lang = diagramLanguage(options.lang ?? 'pl');
  const palette = paletteOf(options.theme);
  const field = surfaceKeyOf(diagram?.field);
  const surface = surfaceRegistry[field];
  const g = surfaceGeometry(surface);
  const frame = frameWithin(diagram, options.frame);
  const elements = frameElements(diagram, frame);

  const items = options.legend === false ? [] : legendItems(countAllFrames(diagram), lang, surface.sport);
  const zoom = options.shownWidth ? g.canvasWidth / options.shownWidth : 1;
  const legend = layoutZoomedLegend(items, g.canvasWidth, g.canvasHeight, palette, zoom);
  const totalHeight = g.canvasHeight + legend.height;
  const width = clampNumber(options.width, 0, Number.MAX_VALUE) || g.canvasWidth;
  const id =
    usableId(options.idPrefix) ||
    `dd-${diagramIdHash([JSON.stringify(diagram ?? null), frame, lang, options.title].join(':'))}`;

  return svgElement(
    'svg',
    {
      xmlns: 'http://www.w3.org/2000/svg',
      viewBox: `0 0 ${g.canvasWidth} ${totalHeight}`,
      width,
      height: (width * totalHeight) / g.canvasWidth,
      role: 'img',
      'aria-labelledby': `${id}-t ${id}-d`,
      class: 'drill-diagram',
      'data-field': field,
      'data-frame': frame,
      'font-family': "Inter,'Segoe UI',Roboto,Arial,sans-serif",
    },
    [
      svgElement('title', { id: `${id}-t` }, escapeXml((options.title || surface.name[lang]).slice(0, 200))),
      svgElement('desc', { id: `${id}-d` }, escapeXml(describeDiagram(diagram, lang, frame))),
      rect(0, 0, g.canvasWidth, totalHeight, { fill: palette.paper }),
      drawSurface(field, g, palette, lang, ofKind(elements, 'fen')[0]?.value),
      drawLayers(elements, g, lang, surface.sport),
      legend.markup,
    ].join(''),
  );
}

/** The nearest frame that the diagram has. */
export function frameWithin(diagram: StoredDiagram, frame: number | undefined): number {
  return Math.trunc(clampNumber(frame, 0, frameCount(diagram) - 1));
}

/** The colour with which a box of other proportions continues the drawing. */
export function diagramSurround(diagram: ExerciseDiagram, theme: DiagramTheme): string {
  return surroundOf(surfaceKeyOf(diagram.field), paletteOf(theme));
}

function paletteOf(theme: DiagramTheme | undefined): Palette {
  return theme === 'print' ? diagramPalette.print : diagramPalette.color;
}

/** Every frame carries the same legend, so that stepping moves nothing below the drawing. */
function countAllFrames(diagram: StoredDiagram) {
  const frames = Array.from({ length: frameCount(diagram) }, (_, frame) => frameElements(diagram, frame));
  return countDiagramElements(frames.flat());
}

function usableId(prefix = ''): string {
  return prefix
    .replace(/[^\w-]/g, '')
    .replace(/^[^A-Za-z]+/, '')
    .slice(0, 40);
}

function drawLayers(elements: DiagramElement[], g: SurfaceGeometry, lang: string, sport: boolean): string {
  const toPixels = percentMapping(g);
  const at = ({ x, y }: { x: number; y: number }) => toPixels(x, y);
  const layer = <Item>(name: string, items: Item[], draw: (item: Item) => string) =>
    svgGroup({ class: name }, each(items, draw));
  return [
    layer('dd-zones', ofKind(elements, 'zone'), (zone) => renderZone(zone, g, toPixels)),
    layer('dd-objects', elements.filter(isEquipment), (item) => renderEquipmentObject(item, ...at(item))),
    layer('dd-arrows', ofKind(elements, 'arrow'), (arrow) => renderArrow(arrow, toPixels)),
    layer('dd-players', ofKind(elements, 'player'), (player) => renderPlayerToken(player, ...at(player), lang, sport)),
    layer('dd-numbers', ofKind(elements, 'number'), (mark) => renderNumberMark(mark, ...at(mark))),
    layer('dd-texts', ofKind(elements, 'text'), (mark) => renderTextMark(mark, ...at(mark), lang)),
  ].join('');
}
