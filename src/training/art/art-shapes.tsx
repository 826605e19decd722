/*
 * Builds the pieces that scenes are composed of, in the coordinates of a 320 by 160 picture.
 * Outline helpers return path data as strings, and paint helpers wrap such strings in SVG
 * elements, so a scene nests one in the other. Colours are CSS variables, which lets a tone
 * recolour a scene without redrawing it.
 */
import type { ComponentChild } from 'preact';

/** What scenes are drawn with. Colours are named by their part in the picture; the tone decides some of them. */
type ArtPaint = 'background' | 'soft' | 'accent' | 'ink' | 'white' | 'gold' | 'pink' | 'teal' | 'orange';
type ArtOpacity = 0.12 | 0.2 | 0.35 | 0.6 | 0.7;

const colour = (paint: ArtPaint) => `var(--art-${paint})`;

export const fill = (paint: ArtPaint, d: string, opacity?: ArtOpacity) => (
  <path fill={colour(paint)} d={d} opacity={opacity} />
);

/**
 * Sets no fill, and SVG's initial fill is black, so a bare stroke relies on fill being turned off
 * by styling.
 */
export const line = (paint: ArtPaint, width: number, d: string, opacity?: ArtOpacity, dash?: string) => (
  <path stroke={colour(paint)} stroke-width={width} d={d} opacity={opacity} stroke-dasharray={dash} />
);

/** Filled, with an ink outline. */
export const outlined = (paint: ArtPaint, width: number, d: string) => (
  <path fill={colour(paint)} stroke={colour('ink')} stroke-width={width} d={d} />
);

/**
 * Positive degrees turn clockwise on screen, because y grows downwards.
 */
export const turned = (degrees: number, x: number, y: number, shapes: ComponentChild) => (
  <g transform={`rotate(${degrees} ${x} ${y})`}>{shapes}</g>
);

/** Outlines for `d`. */
export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx},${y}a${rx},${ry} 0 1 0 ${2 * rx},0a${rx},${ry} 0 1 0 ${-2 * rx},0z`;
/**
 * Uses the oval's two half arcs, since a single SVG arc that ends where it starts draws nothing.
 */
export const disc = (x: number, y: number, r: number) => oval(x, y, r, r);
/**
 * The radius may be at most half the shorter side, or the straight runs turn negative. A 10 by 6
 * box with radius 2 has runs of 6 and 2.
 */
export const box = (x: number, y: number, width: number, height: number, r = 0) =>
  `M${x + r},${y}h${width - 2 * r}a${r},${r} 0 0 1 ${r},${r}v${height - 2 * r}a${r},${r} 0 0 1 ${-r},${r}h${2 * r - width}a${r},${r} 0 0 1 ${-r},${-r}v${2 * r - height}a${r},${r} 0 0 1 ${r},${-r}z`;

/** The floor that every scene stands on. */
export const artBackdrop = () => [
  fill('background', 'M0,0h320v160H0z'),
  fill('soft', disc(284, 20, 66)),
  fill('soft', disc(22, 152, 48), 0.6),
  fill('soft', 'M0,131C72,119 248,119 320,131V160H0z'),
];

/**
 * Lies at y 131, the height at which the floor meets the picture's sides.
 */
export const groundShadow = (x: number, width = 56) => fill('ink', oval(x, 131, width / 2, 4.5), 0.12);

interface Figure {
  head: [x: number, y: number];
  /** Points as "x,y x,y". */
  torso: string;
  /**
   * Each limb is a list of points like the torso. Pairs that follow an M in path data are joined
   * by straight lines.
   */
  limbs: string[];
  paint?: ArtPaint;
  width?: number;
}

/**
 * All thickness follows from width: at 9 the torso stroke is 12.15 and the head's radius 9.18. The
 * head is painted last, over the neck.
 */
export function artFigure({ head: [x, y], torso, limbs, paint = 'accent', width = 9 }: Figure) {
  return [
    line(paint, 1.35 * width, `M${torso}`),
    line(paint, width, limbs.map((limb) => `M${limb}`).join('')),
    fill(paint, disc(x, y, 1.02 * width)),
  ];
}

/**
 * The point given is the centre of the note's head, and scaling leaves it in place.
 */
export const artMusicNote = (x: number, y: number, scale = 1, paint: ArtPaint = 'ink') => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    {turned(-22, 0, 0, fill(paint, oval(0, 0, 6.5, 4.8)))}
    {fill(paint, 'M3.6,-26h2.6q1,6 7,9q4,3 2,10q-2,-6 -9,-8V-1H3.6z')}
  </g>
);

/** A four-pointed star. */
export function sparkle(x: number, y: number, scale = 1, paint: ArtPaint = 'gold') {
  // Tips and waists alternate around the centre; the small waist is what pinches the sides
  // inwards.
  const [tip, waist] = [7 * scale, 1.9 * scale];
  const points = [
    [0, -tip],
    [waist, -waist],
    [tip, 0],
    [waist, waist],
    [0, tip],
    [-waist, waist],
    [-tip, 0],
    [-waist, -waist],
  ] as const;
  return fill(paint, `M${points.map(([dx, dy]) => `${(x + dx).toFixed(1)},${(y + dy).toFixed(1)}`).join(' ')}z`);
}

/** The outline of a gear, for `d`. */
export function gear(x: number, y: number, radius: number, teeth: number): string {
  const pitch = (2 * Math.PI) / teeth;
  const root = 0.78 * radius;
  // Angles are shares of the pitch. With 8 teeth the pitch is 45 degrees, so a tooth is 19.8
  // degrees wide at the root and 13.5 at the top.
  const corners = [
    [-0.22, root],
    [-0.15, radius],
    [0.15, radius],
    [0.22, root],
  ] as const;
  const points = Array.from({ length: teeth }, (_, tooth) =>
    corners.map(([shift, r]) => {
      // Tooth 0 is centred on angle 0, so it points right.
      const angle = (tooth + shift) * pitch;
      return `${(x + r * Math.cos(angle)).toFixed(1)},${(y + r * Math.sin(angle)).toFixed(1)}`;
    }),
  );
  return `M${points.flat().join(' ')}z`;
}
