/*
 * Shows the acceptance of a document as one of three pills. Acceptance is tested first, so a
 * required document reads green once accepted and asks for acceptance only until then.
 */
import { Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ProfileDocument } from './history';

interface Props {
  document: Pick<ProfileDocument, 'current_accepted' | 'required'>;
}

export function AcceptancePill({ document: { current_accepted, required } }: Props) {
  if (current_accepted) return <Pill tone="green">{translate('Zaakceptowano')}</Pill>;
  if (required) return <Pill tone="pink">{translate('Wymaga akceptacji')}</Pill>;
  return <Pill tone="muted">{translate('Bez akceptacji')}</Pill>;
}
