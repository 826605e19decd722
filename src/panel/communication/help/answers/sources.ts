/*
 * Turns the loaded replies into one list of entries and topics, whichever source they come from,
 * and narrows that list by topic and words.
 */
import { includesText } from '../../../../core/search';
import type { QuickAnswer, QuickAnswersData } from '../api';

export type AnswerSource = 'builtin' | 'faq';

interface SourceContent {
  entries: QuickAnswer[];
  /** Only those that an entry uses. */
  topics: { id: string; title: string }[];
}

export function answersOf({ items, topics, faq }: QuickAnswersData, source: AnswerSource): SourceContent {
  if (source === 'faq') {
    // The FAQ has no topic list of its own, so topics are gathered from its entries, one for each
    // id in order of first appearance.
    const titles = new Map(faq?.map(({ topic, topic_title }) => [topic, topic_title]));
    return { entries: faq ?? [], topics: [...titles].map(([id, title]) => ({ id, title })) };
  }
  const entries = items ?? [];
  return { entries, topics: (topics ?? []).filter(({ id }) => entries.some(({ topic }) => topic === id)) };
}

export function filterAnswers(entries: readonly QuickAnswer[], search: string, topic: string): QuickAnswer[] {
  // An empty topic lets entries of every topic through.
  return entries.filter(
    (entry) => (!topic || entry.topic === topic) && includesText(`${entry.title} ${entry.body}`, search),
  );
}
