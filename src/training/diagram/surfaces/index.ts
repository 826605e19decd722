/*
 * Maps each surface key to its drawing and, where it has one, the palette colour of its margins.
 * `drawSurface` paints that ground over the whole canvas and then the surface on top, while
 * `surroundOf` reads the same entry to colour what lies around the canvas. Both depend on one
 * table, so the two colours stay in step. The `Record` type makes a key without an entry a compile
 * error.
 */
import type { Palette, SurfaceKey } from '../../exercise';
import type { SurfaceGeometry } from '../geometry';
import { drawChessboard, drawGridMat, drawTatami } from './boards';
import {
  drawBasketballCourt,
  drawFootballPitch,
  drawFutsalCourt,
  drawHalfFootballPitch,
  drawHandballCourt,
  drawIceRink,
} from './goal-courts';
import { drawAthleticsTrack, drawOutdoorField, drawPool } from './grounds';
import { drawBadmintonCourt, drawTableTennisTable, drawTennisCourt, drawVolleyballCourt } from './net-courts';
import { type SurfaceDrawing, surfaceBackground } from './primitives';
import {
  drawClassroom,
  drawClimbingWall,
  drawDanceStudio,
  drawSportsHall,
  drawStage,
  drawStationCircuit,
} from './rooms';

/** Every surface's drawing and the ground that fills its margins. One without a ground lies on the paper. */
const surfaces: Record<SurfaceKey, { draw: SurfaceDrawing; ground?: keyof Palette }> = {
  football: { draw: drawFootballPitch, ground: 'surround' },
  'football-half': { draw: drawHalfFootballPitch, ground: 'surround' },
  futsal: { draw: drawFutsalCourt, ground: 'futsalOuter' },
  basketball: { draw: drawBasketballCourt, ground: 'woodDark' },
  volleyball: { draw: drawVolleyballCourt, ground: 'vbFree' },
  handball: { draw: drawHandballCourt, ground: 'handballOuter' },
  tennis: { draw: drawTennisCourt, ground: 'tennisOuter' },
  badminton: { draw: drawBadmintonCourt, ground: 'badOuter' },
  'table-tennis': { draw: drawTableTennisTable, ground: 'ttFloor' },
  pool: { draw: drawPool, ground: 'deck' },
  track: { draw: drawAthleticsTrack, ground: 'trackOuter' },
  tatami: { draw: drawTatami },
  gym: { draw: drawSportsHall },
  stations: { draw: drawStationCircuit },
  studio: { draw: drawDanceStudio },
  stage: { draw: drawStage },
  chess: { draw: drawChessboard },
  grid: { draw: drawGridMat },
  room: { draw: drawClassroom },
  wall: { draw: drawClimbingWall },
  rink: { draw: drawIceRink },
  field: { draw: drawOutdoorField, ground: 'fieldAlt' },
};

/**
 * The ground has to come first, as it spans the full canvas and would hide the drawing. Language
 * and position are handed to every drawing, though only the chessboard uses the position.
 */
export function drawSurface(key: SurfaceKey, g: SurfaceGeometry, p: Palette, lang: string, position?: string): string {
  const { draw, ground } = surfaces[key];
  return (ground ? surfaceBackground(g, p[ground]) : '') + draw(g, p, lang, position);
}

/** The colour around a surface's canvas. What lies on the paper would float in a white box. */
export function surroundOf(key: SurfaceKey, p: Palette): string {
  // A surface without a ground, such as `chess`, falls back to the station floor colour.
  return p[surfaces[key].ground ?? 'stationFloor'];
}
