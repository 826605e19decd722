import { includesText } from '../../../../core/search';
import type { FaqQuestion } from '../api';

export type Visibility = 'all' | 'on' | 'off';

/** The server takes no more in one call. */
export const bulkLimit = 100;

/** An empty topic stands for all. */
export function filterFaqItems(items: readonly FaqQuestion[], search: string, topic: string): FaqQuestion[] {
  return items.filter(
    (item) => (!topic || item.topic === topic) && includesText(`${item.question} ${item.answer}`, search),
  );
}

export function withVisibility(items: readonly FaqQuestion[], visibility: Visibility): FaqQuestion[] {
  return items.filter(({ enabled }) => visibility === 'all' || !!enabled === (visibility === 'on'));
}

/** What one press may switch on; the organization's own questions were hidden on purpose. */
export function hiddenReadyMade(items: readonly FaqQuestion[]): FaqQuestion[] {
  return items.filter(({ enabled, source }) => !enabled && source !== 'custom');
}
