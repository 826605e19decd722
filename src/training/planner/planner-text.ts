/*
 * Picks the wording for the interface's language out of Polish and English pairs, and holds such
 * pairs for the names of the phases. A missing pair gives an empty string, so callers can pass
 * optional texts straight in.
 */
import { getLanguage } from '../../ui/translation';
import type { ExercisePhase, TextPair } from '../exercise';

/** The side of the interface's language, and never the other one. */
export function plannerText(pair: TextPair | undefined): string {
  return pair?.[getLanguage()] ?? '';
}

/**
 * The satisfies check makes a phase without a label a type error, while the object keeps its exact
 * keys.
 */
export const plannerPhaseLabels = {
  warmup: { pl: 'Rozgrzewka', en: 'Warm-up' },
  technique: { pl: 'Technika', en: 'Technique' },
  tactics: { pl: 'Taktyka', en: 'Tactics' },
  conditioning: { pl: 'Przygotowanie motoryczne', en: 'Conditioning' },
  game: { pl: 'Gra i zabawa', en: 'Game' },
  cooldown: { pl: 'Wyciszenie', en: 'Cool-down' },
  mobility: { pl: 'Mobilność', en: 'Mobility' },
  intro: { pl: 'Wprowadzenie', en: 'Introduction' },
  practice: { pl: 'Ćwiczenie', en: 'Practice' },
  application: { pl: 'Zastosowanie', en: 'Application' },
  reflection: { pl: 'Podsumowanie', en: 'Reflection' },
} satisfies Record<ExercisePhase, TextPair>;
