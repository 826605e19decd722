/*
 * Shows the status of a guardian request as a pill looked up in `requestStates`, followed by
 * further pills for a custody dispute and an automatically applied resignation.
 */
import { Pill, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { GuardianRequest } from '../records';
import { requestStates } from './request';

export function RequestPills({ request }: { request: GuardianRequest }) {
  return (
    <div class="pill-row">
      <StatusPill states={requestStates} status={request.status} otherTone="purple" />
      {request.custody_dispute && <Pill tone="pink">{translate('Sprawa sporna')}</Pill>}
      {request.auto_applied && <Pill>{translate('Rezygnacja własna')}</Pill>}
    </div>
  );
}
