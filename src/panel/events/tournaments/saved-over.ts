import { useRef } from 'preact/hooks';
import type { Tournament } from './records';

/**
 * What a form is saved over: the newest tournament in which still stands what the person knows, because the form was filled
 * from it or has sent it. Once a colleague has changed it, the server refuses the form. Without `known` that is what stood
 * there when the form was opened.
 */
export function useSavedOver(tournament: Tournament, standing: unknown, known?: unknown[]): Tournament {
  const text = JSON.stringify(standing);
  const over = useRef({ tournament, text });
  const isKnown = known ? known.some((one) => JSON.stringify(one) === text) : text === over.current.text;
  if (isKnown) over.current = { tournament, text };
  return over.current.tournament;
}
