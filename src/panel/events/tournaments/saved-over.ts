import { useRef, useState } from 'preact/hooks';
import type { Tournament } from './records';

/**
 * What a form is saved over: the newest tournament in which still stands what stood there when the form was opened. Once a
 * colleague has changed that, the server refuses the form.
 */
export function useSavedOver(tournament: Tournament, standing: unknown): Tournament {
  const [opened] = useState(standing);
  const over = useRef(tournament);
  if (JSON.stringify(opened) === JSON.stringify(standing)) over.current = tournament;
  return over.current;
}
