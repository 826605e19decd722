import { useRef, useState } from 'preact/hooks';
import type { Tournament } from './records';

/**
 * What a form is saved over: the newest tournament in which still stands what the person knows. Once a colleague has changed
 * that, the server refuses the form. `known` is what stood there when the form was opened, unless the form says otherwise.
 */
export function useSavedOver(tournament: Tournament, standing: unknown, known?: unknown[]): Tournament {
  const [opened] = useState(standing);
  const over = useRef(tournament);
  const isKnown = (one: unknown) => JSON.stringify(one) === JSON.stringify(standing);
  if ((known ?? [opened]).some(isKnown)) over.current = tournament;
  return over.current;
}
