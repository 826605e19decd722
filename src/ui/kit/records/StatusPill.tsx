import { entryOf } from '../../../core/tables';
import { translate } from '../../translation';
import { Pill, type Tone } from './Pill';

export interface StatusLook {
  /** A Polish source text, marked with `text()`. */
  label: string;
  tone: Tone;
}

interface StatusPillProps {
  states: Readonly<Record<string, StatusLook>>;
  status: string | null | undefined;
  /** Of a status that the table lacks. */
  otherTone?: Tone;
}

/** A status that a newer server adds is shown by its name; a missing one is not shown. */
export function StatusPill({ states, status, otherTone = 'muted' }: StatusPillProps) {
  if (!status) return null;
  const look = entryOf(states, status);
  return <Pill tone={look?.tone ?? otherTone}>{look ? translate(look.label) : status}</Pill>;
}
