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
}

/** A status that a newer server adds is shown by its name, in grey; a missing one is not shown. */
export function StatusPill({ states, status }: StatusPillProps) {
  if (!status) return null;
  const look = entryOf(states, status);
  return <Pill tone={look?.tone ?? 'muted'}>{look ? translate(look.label) : status}</Pill>;
}
