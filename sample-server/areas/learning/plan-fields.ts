/*
 * Checks a lesson plan sent by the editor and builds a new one from the known fields alone.
 * `checkedPlan` passes its lists to `listField`, which limits their length and hands each item to
 * its own check. The first bad value ends the whole check.
 */
import type { LessonMaterial, LessonStage, LessonStageExercise } from '../../../src/core/records';
import type { LessonDraft } from '../../../src/training/studio/api';
import { invalid, type Sent } from '../../http';
import { dayField, numberField, textField } from '../../records';

/**
 * A missing list counts as empty. Anything that is not a list is refused just like one that is too
 * long.
 */
function listField<Item>(value: unknown, field: string, most: number, check: (sent: Sent<Item>) => Item): Item[] {
  const list = value ?? [];
  if (!Array.isArray(list) || list.length > most) invalid(field, 'Ta lista jest za długa.');
  // An empty item becomes an object without fields, so the field checks refuse it instead of
  // failing on null.
  return list.map((item) => check(item ?? {}));
}

function checkedStage(sent: Sent<LessonStage>): LessonStage {
  // Errors inside a stage or its exercises are all reported under `stages`, without the position.
  return {
    id: textField(sent.id, 'stages', 1, 80),
    name: textField(sent.name, 'stages', 1, 150),
    minutes: numberField(sent.minutes, 'stages', 1, 180),
    instructions: textField(sent.instructions, 'stages', 0, 2000),
    phase: textField(sent.phase, 'stages', 0, 20) || undefined,
    exercises: listField<LessonStageExercise>(sent.exercises, 'stages', 8, ({ id, minutes, note }) => ({
      id: textField(id, 'stages', 1, 200),
      minutes: numberField(minutes, 'stages', 1, 120),
      note: textField(note, 'stages', 0, 500),
    })),
  };
}

function checkedMaterial(sent: Sent<LessonMaterial>): LessonMaterial {
  const url = textField(sent.url, 'materials', 1, 2000);
  if (!url.startsWith('https://') || !URL.canParse(url))
    invalid('materials', 'Adres materiału musi zaczynać się od https://.');
  // Unknown or missing rights are not refused but become `reference`, so neither ownership nor a
  // licence is assumed.
  const rights = sent.rights === 'own' || sent.rights === 'licensed' ? sent.rights : 'reference';
  return { name: textField(sent.name, 'materials', 1, 150), url, rights };
}

/** All that the editor may change. */
export function checkedPlan(sent: Sent<LessonDraft>) {
  // Other fields in the request, such as an id or a version, do not get through.
  return {
    name: textField(sent.name, 'name', 3, 200),
    body: textField(sent.body, 'body', 0, 10_000),
    objective: textField(sent.objective, 'objective', 0, 1500),
    minutes: numberField(sent.minutes ?? 60, 'minutes', 15, 180),
    stages: listField(sent.stages, 'stages', 12, checkedStage),
    family_summary: textField(sent.family_summary, 'family_summary', 0, 3000),
    homework: textField(sent.homework, 'homework', 0, 3000),
    due: sent.due ? dayField(sent.due, 'due') : '',
    materials: listField(sent.materials, 'materials', 8, checkedMaterial),
  };
}
