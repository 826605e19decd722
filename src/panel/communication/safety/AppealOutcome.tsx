/*
 * Shows the state of an appeal in the reader's language and, if there is one, its resolution
 * exactly as it was written.
 */
import { useLanguagePair } from '../../../ui/translation';
import { appealStateLabel, type SafetyAppeal } from './report';
import './safety.css';

export function AppealOutcome({ appeal }: { appeal: SafetyAppeal }) {
  const pair = useLanguagePair();
  return (
    <div class="safety-outcome">
      <b>
        {pair('Odwołanie', 'Appeal')} · {appealStateLabel(pair, appeal.state)}
      </b>
      {appeal.resolution && <p>{appeal.resolution}</p>}
    </div>
  );
}
