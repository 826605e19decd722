/*
 * Draws the indoor rooms, the stage and the climbing wall. Four of the rooms share
 * `drawRoomWalls`, which adds the outline and a door after the floor is down, and two lay their
 * floor with `floorPlanks`. Paint order decides what shows: the door gap is made by covering the
 * wall, and the classroom's windows lie on top of it. Signs in the studio and classroom are looked
 * up by language.
 */
import { diagramLabel, type Palette } from '../../exercise';
import type { SurfaceGeometry } from '../geometry';
import {
  centredText,
  dashed,
  each,
  outlined,
  pathEl,
  placedAt,
  repeat,
  roundCaps,
  roundJoins,
  stroke,
  white,
} from '../shapes';
import {
  arcPath,
  circleM,
  clockwise,
  lineM,
  lineTo,
  moveTo,
  rectM,
  type SurfaceDrawing,
  segmentPath,
  surfaceRect,
} from './primitives';

function floorPlanks(g: SurfaceGeometry, base: string, plank: string, width: number): string {
  // Counts the strips and halves them, as the base colour shows through every other one. A 10 m
  // floor with 0.4 m planks has 25 strips, so 12 are painted, the last from 9.2 to 9.6.
  const bands = Math.floor(Math.ceil(g.h / width) / 2);
  return (
    surfaceRect(g, { fill: base }) + repeat(bands, (i) => rectM(g, 0, (2 * i + 1) * width, g.w, width, { fill: plank }))
  );
}

/** The four walls, with a door in the bottom one. */
function drawRoomWalls(g: SurfaceGeometry, p: Palette, floor: string): string {
  // Narrow rooms get a narrower door: 1.6 wide from a width of 16 up, 1 wide at a width of 10.
  const door = Math.min(1.6, g.w / 10);
  const jamb = g.w - 3;
  // A quarter circle about the hinge at the jamb, closed through the hinge so that the open leaf
  // is drawn as well.
  const swing = `${arcPath(g, jamb, g.h - door, door, jamb + door, g.h, clockwise)}${lineTo(g, jamb, g.h)}Z`;
  // The gap is a line in the floor's colour, 6 px over the wall's 4, so it must follow the wall.
  // Pass the colour the room was filled with, or the gap shows as a patch.
  return [
    surfaceRect(g, stroke(p.wall, 4)),
    lineM(g, jamb, g.h, jamb + door, g.h, stroke(floor, 6)),
    pathEl(swing, stroke(p.muted, 1, dashed('3 3'))),
  ].join('');
}

/**
 * The 30 bars run from x 3.4 to 26.6, inside the strip from 3 to 27.
 */
export const drawSportsHall: SurfaceDrawing = (g, p) => {
  const line = stroke(p.courtLine, 1.5);
  return [
    floorPlanks(g, p.floor, p.floorAlt, 0.5),
    rectM(g, 3, 3.5, 24, 12, line),
    lineM(g, 15, 3.5, 15, 15.5, line),
    circleM(g, 15, 9.5, 1.8, line),
    rectM(g, 3, 0.15, 24, 0.55, { fill: p.woodDark, rx: 2 }),
    repeat(30, (i) => lineM(g, 3.4 + i * 0.8, 0.15, 3.4 + i * 0.8, 0.7, stroke(p.woodAlt, 1.2))),
    drawRoomWalls(g, p, p.floor),
  ].join('');
};

export const drawStationCircuit: SurfaceDrawing = (g, p) => {
  // Lines at the room's edges are left out, since the walls are drawn there.
  const grid =
    repeat(14, (i) => segmentPath(g, 2 + i * 2, 0, 2 + i * 2, 20)) +
    repeat(9, (i) => segmentPath(g, 0, 2 + i * 2, 30, 2 + i * 2));
  // The path is in pixels about 0, 0 with its tip to the right, and the transform turns it and
  // then moves it into place. Angles of 0, 90, 180 and 270 on the top, right, bottom and left
  // sides make the route run clockwise.
  const chevron = (x: number, y: number, degrees: number) =>
    pathEl('M-5 -6L3 0L-5 6', {
      ...stroke(p.route, 2.4, { ...roundCaps, ...roundJoins, opacity: '0.6' }),
      transform: placedAt(g.x(x), g.y(y), degrees),
    });
  return [
    surfaceRect(g, { fill: p.stationFloor }),
    pathEl(grid, stroke(p.gridLine, 0.6, { opacity: '0.6' })),
    rectM(g, 3.5, 3.5, 23, 13, stroke(p.route, 2, { rx: 4 * g.scale, ...dashed('8 7'), opacity: '0.45' })),
    chevron(15, 3.5, 0),
    chevron(26.5, 10, 90),
    chevron(15, 16.5, 180),
    chevron(3.5, 10, 270),
    drawRoomWalls(g, p, p.stationFloor),
  ].join('');
};

/**
 * The label follows the mirror's sheen so that the strokes don't cross its letters. The five short
 * lines join the barre at x 0.35 to the left wall.
 */
export const drawDanceStudio: SurfaceDrawing = (g, p, lang) =>
  [
    floorPlanks(g, p.studioFloor, p.floorAlt, 0.4),
    rectM(g, 0, 0, 15, 0.55, { fill: p.mirror }),
    repeat(9, (i) => lineM(g, 0.6 + i * 1.6, 0.5, 1 + i * 1.6, 0.05, stroke(p.mirrorSheen, 2, { opacity: '0.8' }))),
    centredText(g.x(7.5), g.y(0.38), diagramLabel(lang, 'mirror'), 9, { fill: p.muted, 'letter-spacing': 2 }),
    lineM(g, 0.35, 1.5, 0.35, 8.5, stroke(p.barre, 4, roundCaps)),
    each([1.8, 3.4, 5, 6.6, 8.2], (y) => lineM(g, 0, y, 0.35, y, stroke(p.barre, 2))),
    drawRoomWalls(g, p, p.studioFloor),
  ].join('');

export const drawStage: SurfaceDrawing = (g, p) => {
  const folds = repeat(30, (i) => segmentPath(g, 0.4 + i * 0.5, 0, 0.4 + i * 0.5, 0.7));
  const centreMark = segmentPath(g, 7.3, 3.3, 7.7, 3.7) + segmentPath(g, 7.7, 3.3, 7.3, 3.7);
  // The index of the seat left out of each row: 8 seats stand to its left and 7 to its right, with
  // a gap from x 7.55 to 8.6.
  const aisle = 8;
  const seatRow = (y: number) =>
    repeat(16, (i) => (i === aisle ? '' : rectM(g, 1.4 + i * 0.8, y, 0.55, 0.45, { fill: p.seat, rx: 2 })));
  // The curtains cover the ends of the stage, and the folds need to come after them to be seen.
  return [
    surfaceRect(g, { fill: p.hall }),
    rectM(g, 0, 0, 15, 6.5, { fill: p.stage }),
    repeat(10, (i) => lineM(g, 0.8, (i + 1) * 0.6, 14.2, (i + 1) * 0.6, stroke(p.floorLine, 0.8))),
    rectM(g, 0, 0, 15, 0.7, { fill: p.curtain }),
    each([0, 14.2], (x) => rectM(g, x, 0, 0.8, 6.5, { fill: p.curtainDark })),
    pathEl(folds, stroke('rgba(0,0,0,.18)', 1)),
    lineM(g, 0, 6.5, 15, 6.5, stroke(p.woodDark, 3)),
    repeat(9, (i) => circleM(g, (i + 1) * 1.5, 6.32, 0.09, { fill: p.footlight })),
    pathEl(centreMark, stroke(p.woodDark, 1.2, { opacity: '0.6' })),
    each([7.5, 8.3, 9.1], seatRow),
  ].join('');
};

export const drawClassroom: SurfaceDrawing = (g, p, lang) => {
  const lettering = { fill: p.muted, 'letter-spacing': 1.5, opacity: '0.75' };
  const windowFrom = (y: number) =>
    lineM(g, 10, y, 10, y + 1.2, stroke(p.window, 6)) + lineM(g, 10, y, 10, y + 1.2, stroke(white, 1.5));
  // The windows go after the walls, whose stroke along x 10 would otherwise cover them.
  return [
    surfaceRect(g, { fill: p.roomFloor }),
    rectM(g, 3, 0.08, 4, 0.28, outlined(p.whiteboard, p.gridBold, 1.5, { rx: 2 })),
    centredText(g.x(5), g.y(0.72), diagramLabel(lang, 'board'), 9, lettering),
    drawRoomWalls(g, p, p.roomFloor),
    each([1.2, 3, 4.8], windowFrom),
  ].join('');
};

export const drawClimbingWall: SurfaceDrawing = (g, p) => {
  // Panels are 1.2 square. The upright seams end at 7.4, where the pad begins.
  const seams =
    repeat(4, (i) => segmentPath(g, (i + 1) * 1.2, 0, (i + 1) * 1.2, 7.4)) +
    repeat(6, (i) => segmentPath(g, 0, (i + 1) * 1.2, 6, (i + 1) * 1.2));
  // Each bolt is a stroke only 0.01 long, which the round caps turn into a dot as wide as the
  // stroke, 2.4 px. All 120 share one path element. Spacing of 0.6 from 0.3 puts four in each full
  // panel, clear of the seams.
  const bolts = repeat(12, (row) => repeat(10, (column) => `${moveTo(g, 0.3 + column * 0.6, 0.3 + row * 0.6)}h0.01`));
  return [
    surfaceRect(g, { fill: p.climb }),
    pathEl(seams, stroke(p.climbSeam, 1.2)),
    pathEl(bolts, stroke(p.bolt, 2.4, roundCaps)),
    rectM(g, 0, 7.4, 6, 0.6, { fill: p.pad }),
    each([2, 4], (x) => lineM(g, x, 7.4, x, 8, stroke('rgba(255,255,255,.35)', 1))),
    each([1.8, 4.2], (x) => circleM(g, x, 0.25, 0.09, stroke(p.ink, 1.6))),
    surfaceRect(g, stroke(p.wall, 2.5)),
  ].join('');
};
