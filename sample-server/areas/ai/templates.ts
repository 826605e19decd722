/*
 * Turns a recipe and a brief into a finished draft, without any model. The recipe's kind picks a
 * template that gives the lines of the text, and the recipe's instruction follows as hints. A
 * lesson gets its stages twice, as numbered lines and as objects, both from the same division of
 * the minutes.
 */
import { randomUUID } from 'node:crypto';
import type { Group } from '../../../src/core/records';
import type {
  ContentDraft,
  ContentFormat,
  ContentRecipe,
  ContentTone,
} from '../../../src/panel/insight/ai/content/api';

/**
 * The prefix keeps these ids apart from the random ones of users' recipes. Such a recipe has no
 * instruction, so its drafts end without hints.
 */
const builtin = (alias: string, name: string, kind: ContentFormat, tone: ContentTone): ContentRecipe => ({
  id: `builtin-${alias}`,
  name,
  alias,
  kind,
  tone,
  minutes: 60,
  instruction: '',
  active: true,
});

export const builtins = [
  builtin('konspekt', 'Konspekt zajęć', 'lesson', 'warm'),
  builtin('wiadomosc', 'Wiadomość do rodziców', 'message', 'warm'),
  builtin('opis', 'Opis oferty', 'description', 'professional'),
  builtin('lista', 'Lista przygotowań', 'checklist', 'professional'),
];

interface Brief {
  group: Pick<Group, 'id' | 'name' | 'age_min' | 'age_max'>;
  topic: string;
  tone: ContentTone;
  minutes: number;
}

/** The main part takes what the others leave, so that the stages fill the class exactly. */
function stagesOf({ topic, minutes }: Brief) {
  // 60 minutes split into 5, 10, 35 and 10. Rounding cannot break the sum, since the main part is
  // the remainder: 50 give 4, 8, 30 and 8. At 15, the shortest length the paths accept, 8 minutes
  // still remain for it.
  const [short, long] = [Math.round(minutes / 12), Math.round(minutes / 6)];
  // Ids are new on each call, so two calls for one brief agree in everything but the ids.
  const stage = (name: string, length: number, instructions: string) => ({
    id: randomUUID(),
    name,
    minutes: length,
    instructions,
    exercises: [],
  });
  return [
    stage('Powitanie i cel', short, 'Powiedz, czego grupa dziś się nauczy.'),
    stage('Rozgrzewka', long, 'Przypomnij poprzednie zajęcia w krótkiej zabawie.'),
    stage('Część główna', minutes - short - 2 * long, `${topic}: pokaz, próba w parach, samodzielna praca.`),
    stage('Podsumowanie', long, 'Każdy mówi, co mu się dziś udało.'),
  ];
}

/**
 * The record type demands a template for every format, and isFormat reads its keys, so a new
 * format is added here alone.
 */
const templates: Record<ContentFormat, (brief: Brief) => string[]> = {
  lesson: (brief) => [
    `Cel: ${brief.topic}`,
    `Grupa: ${brief.group.name}, ${brief.minutes} min`,
    '',
    ...stagesOf(brief).map(
      ({ name, minutes, instructions }, place) => `${place + 1}. ${name} (${minutes} min). ${instructions}`,
    ),
  ],
  message: ({ group, topic, tone }) => [
    tone === 'warm' ? 'Drodzy Rodzice,' : 'Szanowni Państwo,',
    '',
    `temat najbliższych zajęć grupy ${group.name} to: ${topic}.`,
    '[Uzupełnij termin i to, co trzeba przynieść.]',
    '',
    tone === 'warm' ? 'Do zobaczenia!' : 'Z poważaniem',
  ],
  description: ({ group, topic, tone, minutes }) => [
    `${group.name} to zajęcia dla osób w wieku ${group.age_min}–${group.age_max} lat. Spotkanie trwa ${minutes} min.`,
    `W programie: ${topic}.`,
    '',
    tone === 'warm' ? 'Przyjdź i spróbuj razem z nami!' : 'Zapraszamy do zapisów.',
  ],
  checklist: ({ group, topic, minutes }) => [
    `– Potwierdź salę na ${minutes} min dla grupy ${group.name}.`,
    `– Przygotuj materiały: ${topic}.`,
    '– Sprawdź sprzęt i apteczkę.',
    '– Przejrzyj zgłoszone nieobecności.',
  ],
};

/**
 * Own keys count, inherited ones do not: toString is no format.
 */
export const isFormat = (kind: unknown): kind is ContentFormat => Object.hasOwn(templates, String(kind));

/** A lesson also comes as stages, for the lesson plan's editor. */
export function fillTemplate({ kind, instruction }: Pick<ContentRecipe, 'kind' | 'instruction'>, brief: Brief) {
  // The empty first entry sets a blank line between the text and the hints.
  const hints = instruction ? ['', `Wskazówki: ${instruction}`] : [];
  // A topic may have 300 characters, but the name is cut to 200, the most that a lesson plan
  // proposal accepts.
  const draft: ContentDraft = {
    kind,
    name: `${brief.topic} — ${brief.group.name}`.slice(0, 200),
    body: [...templates[kind](brief), ...hints].join('\n'),
    group_id: brief.group.id,
  };
  return kind === 'lesson' ? { ...draft, stages: stagesOf(brief) } : draft;
}
