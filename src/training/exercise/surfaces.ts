/*
 * Holds the table of surfaces that a diagram can be drawn on, with their real and drawn sizes,
 * margins and names. Two makers that differ only in the `sport` flag build the rows and work out
 * each drawn height from the real proportions. The type of the keys is taken from the table, so a
 * new row widens it without further changes. Stored values go through `surfaceKeyOf`, which brings
 * them to one of these keys.
 */
import { entryOf } from '../../core/tables';
import type { TextPair } from './exercise';

export interface Surface {
  /** The real size in metres. */
  w: number;
  h: number;
  /** The drawn size in pixels, without the margin on every side. */
  W: number;
  /**
   * Derived from `W` and the real proportions, in whole pixels.
   */
  H: number;
  margin: number;
  /** On a sport surface there are teams and a coach, elsewhere groups and an instructor. */
  sport: boolean;
  name: TextPair;
}

/**
 * The flag is taken first, so that each row states only its own data. Football gives 600 * 68 /
 * 105 = 388.57, so `H` is 389.
 */
const surfaceMaker =
  (sport: boolean) =>
  ([w, h]: [number, number], W: number, margin: number, pl: string, en: string): Surface => ({
    w,
    h,
    W,
    H: Math.round((W * h) / w),
    margin,
    sport,
    name: { pl, en },
  });
const sportSurface = surfaceMaker(true);
const otherSurface = surfaceMaker(false);

/**
 * Left without a type annotation so that the keys stay literal; typed as a record of strings,
 * `SurfaceKey` would be any string. The `field` row has to stay, as it is the fallback for unknown
 * values.
 */
export const surfaceRegistry = {
  football: sportSurface([105, 68], 600, 28, 'Boisko piłkarskie', 'Football pitch'),
  'football-half': sportSurface([68, 52.5], 520, 28, 'Połowa boiska piłkarskiego', 'Half football pitch'),
  futsal: sportSurface([40, 20], 600, 24, 'Boisko do futsalu', 'Futsal court'),
  basketball: sportSurface([28, 15], 600, 22, 'Boisko do koszykówki', 'Basketball court'),
  volleyball: sportSurface([24, 15], 600, 14, 'Boisko do siatkówki', 'Volleyball court'),
  handball: sportSurface([40, 20], 600, 24, 'Boisko do piłki ręcznej', 'Handball court'),
  tennis: sportSurface([30.77, 14.97], 600, 14, 'Kort tenisowy', 'Tennis court'),
  badminton: sportSurface([16.4, 9.1], 600, 14, 'Boisko do badmintona', 'Badminton court'),
  'table-tennis': sportSurface([8, 4.5], 600, 14, 'Stół do tenisa stołowego', 'Table tennis table'),
  pool: sportSurface([25, 13], 600, 34, 'Basen 25 m', '25 m pool'),
  track: sportSurface([172.03, 87.64], 600, 16, 'Bieżnia lekkoatletyczna', 'Athletics track'),
  tatami: sportSurface([10, 10], 440, 14, 'Tatami', 'Tatami'),
  gym: sportSurface([30, 18], 600, 14, 'Sala gimnastyczna', 'Sports hall'),
  stations: sportSurface([30, 20], 600, 14, 'Tor stacyjny', 'Station circuit'),
  studio: sportSurface([15, 10], 600, 14, 'Sala taneczna z lustrem', 'Dance studio with mirror'),
  stage: otherSurface([15, 10], 600, 14, 'Scena i widownia', 'Stage and audience'),
  chess: otherSurface([8, 8], 440, 30, 'Szachownica', 'Chessboard'),
  grid: otherSurface([10, 10], 440, 30, 'Plansza z siatką', 'Grid mat'),
  room: otherSurface([10, 7], 600, 14, 'Sala zajęć', 'Classroom'),
  wall: sportSurface([6, 8], 400, 14, 'Ścianka wspinaczkowa', 'Climbing wall'),
  rink: sportSurface([60, 30], 600, 16, 'Lodowisko', 'Ice rink'),
  field: sportSurface([60, 40], 600, 14, 'Teren zielony', 'Outdoor field'),
};

export type SurfaceKey = keyof typeof surfaceRegistry;

/** The surface that a stored `field` draws: the outdoor field for whatever the registry does not hold. */
export function surfaceKeyOf(field: unknown): SurfaceKey {
  // The type check comes first because a stored value may be a number, null or missing. The cast
  // is needed since a successful lookup does not narrow `field` for the compiler.
  return typeof field === 'string' && entryOf(surfaceRegistry, field) ? (field as SurfaceKey) : 'field';
}
