// Participants, zones, order marks and labels. Their colours are the same in every theme.
import { entryOf } from '../../core/tables';
import {
  clampNumber,
  diagramLanguage,
  diagramLimits,
  type NumberElement,
  namedColors,
  type PlayerElement,
  type SvgAttributes,
  svgElement,
  type Team,
  type TextElement,
  type TextPair,
  teamColors,
  teams,
  type ZoneElement,
} from '../exercise';
import { type PercentMapping, percentOf, type SurfaceGeometry } from './geometry';
import {
  centredText,
  circle,
  dashed,
  ink,
  outlined,
  placedAt,
  primary,
  rect,
  roundJoins,
  shadow,
  white,
} from './shapes';

/**
 * Position is left out because the drawing takes it separately in pixels, so a token needs only a
 * team and a label.
 */
type Player = Pick<PlayerElement, 'team' | 'label'>;

/**
 * A missing team, or a stored one outside `teams`, counts as neutral, so the lookup in
 * `teamColors` gets a known key.
 */
export function teamOf({ team }: Player): Team {
  return team && teams.includes(team) ? team : 'neutral';
}

/**
 * A stored number or null becomes empty text, so the `slice` and `trim` calls of the callers
 * cannot throw.
 */
function textOf(stored: unknown): string {
  return typeof stored === 'string' ? stored : '';
}

/**
 * Teams A, B and neutral have no letter of their own and give undefined.
 */
function roleLetter(team: Team, sport: boolean): TextPair | undefined {
  if (team === 'coach') return sport ? { pl: 'T', en: 'C' } : { pl: 'P', en: 'T' };
  return team === 'gk' ? { pl: 'BR', en: 'GK' } : undefined;
}

/**
 * The token is drawn around 0,0 and the group's transform moves it to its place.
 */
export function renderPlayerToken(player: Player, x: number, y: number, lang: string, sport: boolean): string {
  const team = teamOf(player);
  const colors = teamColors[team];
  const paint = team === 'neutral' ? outlined(colors.fill, ink, 1.6) : outlined(colors.fill, white, 2);
  const body =
    team === 'coach'
      ? rect(-10, -9, 22, 22, { rx: 6, ...shadow }) + rect(-11, -11, 22, 22, { rx: 6, ...paint })
      : circle(1, 1.6, 11, shadow) + circle(0, 0, 11, paint);

  // A label wins over the role's letter and is cut to three characters. In English an unlabelled
  // `gk` shows GK, and an unlabelled player of team A stays blank.
  const letter =
    textOf(player.label).slice(0, diagramLimits.labelLength) || roleLetter(team, sport)?.[diagramLanguage(lang)] || '';
  // Three characters get a smaller size and a higher baseline to fit the same body.
  const [baseline, size] = letter.length > 2 ? [3.4, 8.5] : [4, 11];
  const lettering = letter && centredText(0, baseline, letter, size, { fill: colors.letter });
  return svgElement('g', { class: 'dd-player', transform: placedAt(x, y) }, body + lettering);
}

/**
 * The opacity is text because `svgElement` rounds numbers to one decimal, which would turn 0.16
 * into 0.2.
 */
export function zonePaint(color: string, width: number, dashes: string): SvgAttributes {
  return outlined(color, color, width, { 'fill-opacity': '0.16', ...dashed(dashes) });
}

export function renderZone(zone: ZoneElement, g: SurfaceGeometry, toPixels: PercentMapping): string {
  const paint = { ...zonePaint(entryOf(namedColors, zone.color) ?? primary, 1.6, '6 4'), class: 'dd-zone' };
  const [x, y] = toPixels(zone.x, zone.y);
  // Whatever is not a circle is drawn as a rectangle.
  if (zone.shape === 'circle') return circle(x, y, percentOf(zone.r, g.width), paint);
  // The rectangle is cut at the right edge of the surface: with a margin of 14 and a width of 600,
  // one that starts at x 554 gets 60 pixels at most.
  const width = Math.min(percentOf(zone.w, g.width), g.margin + g.width - x);
  const height = Math.min(percentOf(zone.h, g.height), g.margin + g.height - y);
  return rect(x, y, width, height, { rx: 6, ...paint });
}

export function renderNumberMark(mark: Pick<NumberElement, 'n'>, x: number, y: number): string {
  // A value that is no number becomes 1, and 25 becomes 20.
  const n = Math.round(clampNumber(mark.n, 1, diagramLimits.number));
  return svgElement(
    'g',
    { class: 'dd-number', transform: placedAt(x, y) },
    circle(0, 0, 9, outlined(ink, white, 1.8)) + centredText(0, 3.6, n, n > 9 ? 9 : 10.5, { fill: white }),
  );
}

export function renderTextMark(mark: TextElement, x: number, y: number, lang: string): string {
  // A blank English text falls back to `text`.
  const shown = lang === 'en' && textOf(mark.en).trim() ? mark.en : mark.text;
  // Painting the stroke first keeps the thick white outline behind the letters instead of over
  // them.
  const paint = outlined(ink, white, 3.5, { 'paint-order': 'stroke', ...roundJoins, class: 'dd-text' });
  return centredText(x, y + 4, String(shown ?? '').slice(0, diagramLimits.textLength), 12, paint);
}
