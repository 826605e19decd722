/*
 * Turns the status and two flags of a guardian request into a row of pills.
 */
import { entryOf } from '../../../../core/tables';
import { Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { GuardianRequest } from '../records';
import { requestStates } from './request';

/** A state that a newer server adds is shown by its name. */
export function RequestState({ status }: Pick<GuardianRequest, 'status'>) {
  // A status without an entry leaves `look` undefined, and then both parts fall back: a purple
  // tone, and the raw status without translation.
  const look = entryOf(requestStates, status);
  return <Pill tone={look?.tone ?? 'purple'}>{look ? translate(look.label) : status}</Pill>;
}

/**
 * The state always comes first; each other pill is drawn only when its flag is set.
 */
export function RequestPills({ request }: { request: GuardianRequest }) {
  return (
    <div class="pill-row">
      <RequestState status={request.status} />
      {request.custody_dispute && <Pill tone="pink">{translate('Sprawa sporna')}</Pill>}
      {request.auto_applied && <Pill>{translate('Rezygnacja własna')}</Pill>}
    </div>
  );
}
