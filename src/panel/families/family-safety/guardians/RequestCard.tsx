/*
 * Draws one guardian request for the family, with its state, the people involved and the steps
 * still open to them. Which notices and buttons appear follows from three things: whether the
 * request is open, who filed it and whom it concerns. The card changes nothing itself; cancelling
 * and disputing are left to the callbacks.
 */
import { joinFacts } from '../../../../core/facts';
import { Button, Notice, RecordFoot, RecordHead } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { GuardianRequest } from '../records';
import { formatSafetyStamp, requestKindLabel } from '../words';
import { RequestPills } from './RequestPills';
import { isOpenRequest, untilDecided } from './request';

interface Props {
  request: GuardianRequest;
  busy: boolean;
  onCancel: () => void;
  onDispute: () => void;
}

/** A request as the child's guardians follow it. */
export function RequestCard({ request, busy, onCancel, onDispute }: Props) {
  const { kind, requester_is_me, reviewed_by_name, reason } = request;
  const isOpen = isOpenRequest(request);
  // A resignation is both about me and filed by me, so it does not count and brings no warning.
  const isFiledAboutMe = request.target_is_me && !requester_is_me;
  // Somebody being added is known by the e-mail address given, a guardian being removed by name. A
  // missing or empty value falls back to a general word.
  const target = (kind === 'add' ? request.target_email : request.target_name) || translate('osoba');
  // The two buttons are independent. My own open request offers both, or just cancelling once it
  // is disputed; another person's offers just the dispute; a closed one offers neither. The reason
  // is shown to its author alone.
  return (
    <article class="card block fs-request">
      <RequestPills request={request} />
      <RecordHead
        headId={`request-${request.id}`}
        title={`${requestKindLabel(kind)}: ${target}`}
        detail={joinFacts(
          translate('Złożył(a) {0}', requester_is_me ? translate('Ty') : request.requester_name),
          formatSafetyStamp(request.created_at),
          reviewed_by_name && translate('rozpatrzył(a) {0}', reviewed_by_name),
        )}
      />
      {reason && requester_is_me && <p class="fs-remark">{reason}</p>}
      {request.status === 'needs_invite' && (
        <p class="footnote">
          {translate(
            'Ta osoba nie ma jeszcze konta opiekuna w organizacji. Poproś ją o założenie konta lub zaproszenie przez organizatora.',
          )}
        </p>
      )}
      {isOpen && isFiledAboutMe && (
        <Notice tone="amber" icon="AlertTriangle">
          {translate(
            'Ten wniosek dotyczy Ciebie. Jeśli się z nim nie zgadzasz, zgłoś sprzeciw — sprawę rozpatrzy administrator lub kierownik.',
          )}
        </Notice>
      )}
      {isOpen && kind === 'remove' && requester_is_me && !request.target_is_me && (
        <Notice tone="amber">{translate(untilDecided)}</Notice>
      )}
      <RecordFoot headId={`request-${request.id}`}>
        {isOpen && requester_is_me && (
          <Button type="button" secondary small disabled={busy} onClick={onCancel}>
            {translate('Anuluj wniosek')}
          </Button>
        )}
        {isOpen && !request.custody_dispute && (
          <Button type="button" secondary small icon="ShieldAlert" disabled={busy} onClick={onDispute}>
            {translate('Zgłoś spór')}
          </Button>
        )}
      </RecordFoot>
    </article>
  );
}
