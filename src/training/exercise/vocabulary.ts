// A diagram is drawn in the language asked for, which need not be the interface's: its words carry both.
import { entryOf } from '../../core/tables';
import type { TextPair } from './exercise';

/** These lists are in the order that legends use. */
export const teams = ['A', 'B', 'coach', 'gk', 'neutral'] as const;
/**
 * Each style is also a key of `diagramLabels`, so a style can be passed to `diagramLabel` as it
 * is. A new one needs a label there, or its bare key is shown.
 */
export const arrowStyles = ['run', 'pass', 'dribble', 'shot', 'move', 'swim', 'jump', 'throw'] as const;

/**
 * `satisfies` demands both languages of every entry yet keeps the literal keys, from which
 * `EquipmentKind` is made.
 */
const equipmentLabels = {
  cone: { pl: 'Pachołek', en: 'Cone' },
  ball: { pl: 'Piłka', en: 'Ball' },
  goal: { pl: 'Bramka', en: 'Goal' },
  hurdle: { pl: 'Płotek', en: 'Hurdle' },
  ladder: { pl: 'Drabinka koordynacyjna', en: 'Agility ladder' },
  mat: { pl: 'Materac', en: 'Mat' },
  ring: { pl: 'Znacznik', en: 'Floor marker' },
  box: { pl: 'Skrzynia', en: 'Box' },
  pole: { pl: 'Tyczka', en: 'Pole' },
  hoop: { pl: 'Obręcz', en: 'Hoop' },
  bench: { pl: 'Ławka', en: 'Bench' },
  net: { pl: 'Siatka', en: 'Net' },
  target: { pl: 'Cel', en: 'Target' },
  instrument: { pl: 'Instrument', en: 'Instrument' },
  easel: { pl: 'Sztaluga', en: 'Easel' },
  robot: { pl: 'Robot', en: 'Robot' },
  chair: { pl: 'Krzesło', en: 'Chair' },
  card: { pl: 'Karta', en: 'Card' },
  rope: { pl: 'Lina / skakanka', en: 'Rope' },
  'wall-hold': { pl: 'Chwyt', en: 'Hold' },
  buoy: { pl: 'Bojka', en: 'Buoy' },
  paddle: { pl: 'Paletka', en: 'Paddle' },
} satisfies Record<string, TextPair>;

/**
 * Taken from the list, so the type and the check at run time in `teamOf` cannot drift apart.
 */
export type Team = (typeof teams)[number];
export type ArrowStyle = (typeof arrowStyles)[number];
export type EquipmentKind = keyof typeof equipmentLabels;

/**
 * `Object.keys` is typed as plain strings, hence the cast. The kinds keep the order in which the
 * labels are written.
 */
export const equipmentKinds = Object.keys(equipmentLabels) as EquipmentKind[];

/**
 * One table serves teams, arrow styles, headings and words within the drawing, so keys must be
 * unique across them all. The marks {0} and {1} in `step` are filled by `formatTemplate` with the
 * step and the number of steps.
 */
const diagramLabels = {
  teamA: { pl: 'Drużyna A', en: 'Team A' },
  teamB: { pl: 'Drużyna B', en: 'Team B' },
  groupA: { pl: 'Grupa A', en: 'Group A' },
  groupB: { pl: 'Grupa B', en: 'Group B' },
  coach: { pl: 'Trener', en: 'Coach' },
  lead: { pl: 'Prowadzący', en: 'Instructor' },
  gk: { pl: 'Bramkarz', en: 'Goalkeeper' },
  neutral: { pl: 'Neutralny', en: 'Neutral' },
  run: { pl: 'Bieg', en: 'Run' },
  pass: { pl: 'Podanie', en: 'Pass' },
  dribble: { pl: 'Prowadzenie', en: 'Dribble' },
  shot: { pl: 'Strzał / rzut', en: 'Shot' },
  move: { pl: 'Przejście', en: 'Move' },
  swim: { pl: 'Płynięcie', en: 'Swim' },
  jump: { pl: 'Skoki', en: 'Jumps' },
  throw: { pl: 'Rzut', en: 'Throw' },
  zone: { pl: 'Strefa', en: 'Zone' },
  number: { pl: 'Kolejność', en: 'Order' },
  participants: { pl: 'Uczestnicy', en: 'Participants' },
  equipment: { pl: 'Przybory', en: 'Equipment' },
  movement: { pl: 'Ruch', en: 'Movement' },
  step: { pl: 'Krok {0} z {1}', en: 'Step {0} of {1}' },
  setup: { pl: 'Ustawienie', en: 'Setup' },
  mirror: { pl: 'LUSTRO', en: 'MIRROR' },
  board: { pl: 'TABLICA', en: 'BOARD' },
  position: { pl: 'Pozycja szachowa', en: 'Chess position' },
  pieces: { pl: 'figury', en: 'pieces' },
  white: { pl: 'białe', en: 'white' },
  black: { pl: 'czarne', en: 'black' },
} satisfies Record<string, TextPair>;

/** Any language but English is Polish. */
export function diagramLanguage(language: string): keyof TextPair {
  // The match is exact: `en-GB` would give Polish too.
  return language === 'en' ? 'en' : 'pl';
}

/**
 * An unknown key is returned as it stands, so a label is always some text and stored nonsense does
 * not throw.
 */
export function diagramLabel(language: string, key: string): string {
  return entryOf(diagramLabels, key)?.[diagramLanguage(language)] ?? key;
}

/**
 * Works as `diagramLabel` does, but over the equipment, so a kind can never be mistaken for
 * another word of the diagram.
 */
export function equipmentLabel(language: string, kind: string): string {
  return entryOf(equipmentLabels, kind)?.[diagramLanguage(language)] ?? kind;
}

/**
 * Only the teams whose word depends on the surface are listed. `gk` and `neutral` are absent on
 * purpose of the lookup below, which then uses their own names as keys.
 */
const sportTeamLabels = { A: 'teamA', B: 'teamB', coach: 'coach' };
const groupTeamLabels = { A: 'groupA', B: 'groupB', coach: 'lead' };

/**
 * The team is turned into a label key, and the key into a word. In English, A becomes `teamA` and
 * then Team A on a sport surface, but `groupA` and Group A elsewhere; `gk` is Goalkeeper on both.
 */
export function teamLabel(language: string, team: Team, sport: boolean): string {
  return diagramLabel(language, entryOf(sport ? sportTeamLabels : groupTeamLabels, team) ?? team);
}
