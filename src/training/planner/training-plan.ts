import type { Exercise, ExerciseLevel, ExercisePhase, TextPair } from '../exercise';

export interface PlanRequest {
  age: number;
  people: number;
  /** The length of the lesson. */
  minutes: number;
  level: ExerciseLevel;
  noEquipment?: boolean;
  classroom?: boolean;
}

export interface TrainingPlan {
  /** Of the drills alone. */
  minutes: number;
  /** What the drills cannot fill of the lesson. */
  spareMinutes: number;
  stages: { drill: Exercise; minutes: number }[];
  equipment: TextPair[];
}

/** The phases that each of a plan's four slots accepts, the preferred one first. */
type SlotGroups = readonly (readonly ExercisePhase[])[];

const sportSlotGroups: SlotGroups = [
  ['warmup', 'intro'],
  ['technique', 'practice'],
  ['game', 'tactics', 'application', 'conditioning'],
  ['cooldown', 'mobility', 'reflection'],
];

const classroomSlotGroups: SlotGroups = [
  ['intro', 'warmup'],
  ['practice', 'technique'],
  ['application', 'game', 'tactics'],
  ['reflection', 'cooldown'],
];

/** Where only one of the last two fits, a calm ending is worth more than a game. */
const slots = [
  { required: true, points: 12 },
  { required: true, points: 12 },
  { required: false, points: 12 },
  { required: false, points: 18 },
];

export const requestBounds = {
  age: { min: 1, max: 99 },
  people: { min: 1, max: 60 },
  minutes: { min: 15, max: 120 },
};

const highestIntensity = 4;
/** By position in the plan: spare minutes go to the main part first. */
const spreadOrder = [1, 0, 2, 3];

interface Choice {
  drills: Exercise[];
  minimum: number;
  /** Never above the length of the lesson. */
  maximum: number;
  score: number;
}

/** The best two to four drills for a group, with the lesson's minutes spread over them; null when nothing fits. */
export function buildTrainingPlan(drills: readonly Exercise[], request: PlanRequest): TrainingPlan | null {
  if (!isWithinBounds(request)) return null;
  const [best] = choicesOf(
    drills.filter((drill) => suits(drill, request)),
    request,
  )
    .filter(({ maximum }) => maximum >= requestBounds.minutes.min)
    .sort((a, b) => b.score - a.score || b.maximum - a.maximum || a.minimum - b.minimum);
  if (!best) return null;

  const stages = best.drills.map((drill) => ({ drill, minutes: drill.minutes.min }));
  let spareMinutes = request.minutes - best.minimum;
  for (const stage of spreadOrder.flatMap((position) => stages[position] ?? [])) {
    const added = Math.min(spareMinutes, stage.drill.minutes.max - stage.minutes);
    stage.minutes += added;
    spareMinutes -= added;
  }
  return { minutes: request.minutes - spareMinutes, spareMinutes, stages, equipment: equipmentOf(best.drills) };
}

function isWithinBounds(request: PlanRequest): boolean {
  return (['age', 'people', 'minutes'] as const).every(
    (name) => Number.isInteger(request[name]) && isWithin(request[name], requestBounds[name]),
  );
}

function isWithin(value: number, { min, max }: Exercise['age']): boolean {
  return value >= min && value <= max;
}

function suits(drill: Exercise, { age, people, level, noEquipment }: PlanRequest): boolean {
  return (
    isWithin(age, drill.age) &&
    isWithin(people, drill.players) &&
    drill.levels.includes(level) &&
    drill.intensity <= highestIntensity &&
    !(noEquipment && drill.equipment.length > 0)
  );
}

/**
 * Fills slot after slot. Of choices with the same span of minutes only the best goes on, and of equally good ones the
 * first, so the work does not grow with the number of combinations.
 */
function choicesOf(drills: readonly Exercise[], { minutes, classroom }: PlanRequest): Choice[] {
  const groups = classroom ? classroomSlotGroups : sportSlotGroups;
  let table = new Map<string, Choice>([['0 0', { drills: [], minimum: 0, maximum: 0, score: 0 }]]);
  for (const [slot, { required, points }] of slots.entries()) {
    const phases = groups[slot] ?? [];
    const fitting = drills.filter(({ phase }) => phases.includes(phase));
    const next = new Map(required ? [] : table);
    for (const choice of table.values()) {
      for (const drill of fitting) {
        const minimum = choice.minimum + drill.minutes.min;
        if (minimum > minutes) continue;
        const maximum = Math.min(minutes, choice.maximum + drill.minutes.max);
        const score = choice.score + points - phases.indexOf(drill.phase);
        const key = `${minimum} ${maximum}`;
        const rival = next.get(key);
        if (!rival || score > rival.score)
          next.set(key, { drills: [...choice.drills, drill], minimum, maximum, score });
      }
    }
    table = next;
  }
  return [...table.values()];
}

/** Each thing once, where it is first named and as it is last spelled. */
function equipmentOf(drills: readonly Exercise[]): TextPair[] {
  const things = drills.flatMap(({ equipment }) => equipment);
  return [...new Map(things.map((thing) => [thing.pl.toLocaleLowerCase('pl'), thing])).values()];
}
