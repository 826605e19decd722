/*
 * Turns a table of drills under short keys into exercises in Polish and English, and tells which
 * of them fill a stage of a lesson. Both sides derive the id from the same key, so a stage can
 * point at an exercise without holding it.
 */
import type { Exercise, LessonStage } from '../../../src/core/records';
import { seedId } from '../../seed/random';

type Pair = [pl: string, en: string];

const cones: Pair = ['Pachołki', 'Cones'];
const mats: Pair = ['Maty', 'Mats'];
const speaker: Pair = ['Głośnik', 'Speaker'];
const kickboards: Pair = ['Deski do pływania', 'Kickboards'];
const bricks: Pair = ['Zestawy klocków z silnikiem', 'Brick sets with a motor'];

/** The club's own drills, by a short key. */
const drills: Record<string, { title: Pair; equipment?: Pair[] }> = {
  kolory: { title: ['Bieg po kolory', 'Run for the colours'], equipment: [cones, ['Szarfy', 'Bibs']] },
  most: { title: ['Most z mat', 'Bridge of mats'], equipment: [mats] },
  bocian: { title: ['Bocian stoi i liczy', 'The stork stands and counts'], equipment: [mats] },
  lustro: { title: ['Lustro we dwoje', 'Mirror for two'], equipment: [speaker] },
  osemki: { title: ['Osiem kroków do refrenu', 'Eight steps to the chorus'], equipment: [speaker] },
  babelki: { title: ['Rozmowa z rybą', 'A talk with the fish'] },
  strzalka: { title: ['Strzałka na wodzie', 'Arrow on the water'], equipment: [kickboards] },
  winda: { title: ['Winda dla misia', 'A lift for the teddy'], equipment: [bricks] },
  labirynt: {
    title: ['Robot w labiryncie', 'The robot in the maze'],
    equipment: [bricks, ['Taśma malarska', 'Masking tape']],
  },
};

/** What the groups of the program do in the first and in the main part of a lesson. */
const lessons: Record<number, string[][]> = {
  0: [['kolory'], ['most', 'bocian']],
  2: [['lustro'], ['osemki']],
  4: [['babelki'], ['strzalka']],
  8: [['winda'], ['labirynt']],
};

/**
 * A key used in `lessons` must also stand in `drills`; otherwise the stage gets an id that belongs
 * to no exercise.
 */
export const exerciseId = (key: string) => seedId('exercise', key);

/**
 * Shares the minutes equally and rounds down: 25 minutes for `most` and `bocian` give 12 each. A
 * group or stage without drills gets an empty list.
 */
export function stageExercises(group: number, stage: number, minutes: number): LessonStage['exercises'] {
  const keys = lessons[group]?.[stage] ?? [];
  return keys.map((key) => ({ id: exerciseId(key), minutes: Math.floor(minutes / keys.length) }));
}

const localized = ([pl, en]: Pair) => ({ pl, en });

/**
 * A drill without equipment, such as `babelki`, gets an empty list.
 */
export const exercises: Exercise[] = Object.entries(drills).map(([key, { title, equipment = [] }]) => ({
  id: exerciseId(key),
  title: localized(title),
  equipment: equipment.map(localized),
}));
