/*
 * Narrows loaded threads by a search text and by whether the user takes part, comparing both sides
 * in the form that searchFold gives.
 */
import { searchFold } from '../../../../core/search';
import type { MessageThread } from '../message';
import { threadTitle } from '../wording';

function searchText(thread: MessageThread): string {
  const { subject, group_name, last, participants } = thread;
  const names = (participants ?? []).map(({ name }) => name);
  const said = [last?.sender, last?.body_preview, last?.attachment?.name];
  // join turns null and undefined into empty text, so missing fields need no check.
  return searchFold([threadTitle(thread), subject, group_name, ...said, ...names].join(' '));
}

export function filterThreads(threads: readonly MessageThread[], search: string, onlyMine: boolean): MessageThread[] {
  const query = searchFold(search.trim());
  // Only an explicit false counts as not involved. A blank search matches every thread.
  return threads.filter(
    (thread) => !(onlyMine && thread.involved === false) && (!query || searchText(thread).includes(query)),
  );
}
