import { clampNumber, type Point, type Surface } from '../exercise';

/** From a position in percent of the surface, as it is stored, to canvas pixels. */
export type PercentMapping = (x: unknown, y: unknown) => Point;

export interface SurfaceGeometry {
  /** The real size in metres. */
  w: number;
  h: number;
  /** Pixels per metre, on both axes. */
  scale: number;
  /** The drawn size and the margin around it, in pixels. */
  width: number;
  height: number;
  margin: number;
  /** The drawn size with its margins. */
  canvasWidth: number;
  canvasHeight: number;
  /** From metres to canvas pixels. */
  x: (metres: number) => number;
  y: (metres: number) => number;
}

export function surfaceGeometry({ w, h, W: width, H: height, margin }: Surface): SurfaceGeometry {
  const scale = width / w;
  const toPixel = (metres: number) => margin + metres * scale;
  const canvas = { canvasWidth: width + 2 * margin, canvasHeight: height + 2 * margin };
  return { w, h, scale, width, height, margin, ...canvas, x: toPixel, y: toPixel };
}

/** The pixels that a stored percentage takes of a length. */
export function percentOf(percent: unknown, length: number): number {
  return (clampNumber(percent, 0, 100) / 100) * length;
}

export function percentMapping({ width, height, margin }: SurfaceGeometry): PercentMapping {
  return (x, y) => [margin + percentOf(x, width), margin + percentOf(y, height)];
}
