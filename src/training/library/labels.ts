/*
 * Turns the keys and ranges of exercises into what people read: labels and tones for phases,
 * labels for levels, and short texts for minutes and ages. The label tables also define the order
 * of the choosers, because the key lists are read from them.
 */
import { labelOf } from '../../core/labels';
import { entryOf } from '../../core/tables';
import type { Tone } from '../../ui';
import { getLanguage, type Language, text, translate } from '../../ui/translation';
import type { ExerciseLevel, ExercisePhase, Range } from '../exercise';

/** In the order of the choosers. */
export const phaseLabels = {
  warmup: text('Rozgrzewka'),
  technique: text('Technika'),
  tactics: text('Taktyka'),
  conditioning: text('Przygotowanie motoryczne'),
  game: text('Gra i zabawa'),
  cooldown: text('Wyciszenie'),
  mobility: text('Mobilność'),
  intro: text('Wprowadzenie'),
  practice: text('Praktyka'),
  application: text('Zastosowanie'),
  reflection: text('Podsumowanie i refleksja'),
} satisfies Record<ExercisePhase, string>;

/**
 * Tones may repeat; the record type demands one for each phase, so a new phase will not compile
 * without it.
 */
const phaseTones: Record<ExercisePhase, Tone> = {
  warmup: 'orange',
  technique: 'blue',
  tactics: 'purple',
  conditioning: 'red',
  game: 'green',
  cooldown: 'muted',
  mobility: 'pink',
  intro: 'gold',
  practice: 'blue',
  application: 'purple',
  reflection: 'muted',
};

export const levelLabels = {
  beginner: text('Początkujący'),
  intermediate: text('Średniozaawansowany'),
  advanced: text('Zaawansowany'),
} satisfies Record<ExerciseLevel, string>;

/**
 * Keeps the order in which `phaseLabels` is written. `offeredPhases` takes the first six, warmup
 * to cooldown, so moving an entry there changes what is offered.
 */
export const phaseKeys = Object.keys(phaseLabels) as ExercisePhase[];
export const levelKeys = Object.keys(levelLabels) as ExerciseLevel[];

export function phaseLabel(phase: string): string {
  return labelOf(phaseLabels, phase);
}

export function phaseTone(phase: string | null | undefined): Tone {
  // A phase without an entry gets purple.
  return entryOf(phaseTones, phase) ?? 'purple';
}

/** "8–12" or "8", of minutes or of anything else. */
export function minutesRange(range: Range | null | undefined, suffix = ''): string {
  if (!range) return '';
  // With the suffix " min", 8 and 12 give "8–12 min", while 10 and 10 give "10 min".
  return `${range.min === range.max ? range.min : `${range.min}–${range.max}`}${suffix}`;
}

export function ageRangeLabel(age: Range | null | undefined): string {
  if (!age) return '';
  // 99 is the highest age the editor accepts and reads as no upper limit: 16 to 99 becomes "od 16
  // lat".
  return age.max >= 99 ? translate('od {0} lat', age.min) : translate('{0}–{1} lat', age.min, age.max);
}

/** What is written for families begins in the writer's own language. */
export function contentLanguage(): Language {
  // Any language but English falls back to Polish, since the homework dialog offers just these
  // two.
  return getLanguage() === 'en' ? 'en' : 'pl';
}

/** A narrow line would break "7–12 lat" behind the dash, or before the unit. */
export const unbroken = (range: string) => range.replace('–', '–\u2060').replaceAll(' ', '\u00a0');
