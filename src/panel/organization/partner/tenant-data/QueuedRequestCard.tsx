/*
 * Shows one queued deletion request to the operator: who asked, why, how many records are
 * concerned and what has been planned. It only displays what it is given; scheduling is a
 * callback, offered while the request still has the status requested.
 */
import { formatNumber } from '../../../../core/numbers';
import { Button, Detail, RecordCard, RecordFoot, RecordHead, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatPartnerStamp } from '../stamp';
import type { QueuedDeletionRequest } from './api';
import { deletionRequestStatuses } from './rules';

interface Props {
  request: QueuedDeletionRequest;
  busy: boolean;
  /**
   * Takes no argument because the parent has already bound it to this card's request.
   */
  onSchedule: () => void;
}

export function QueuedRequestCard({ request, busy, onSchedule }: Props) {
  // The records and each figure in them can be absent, hence the optional access below;
  // formatNumber then receives undefined and decides what to show.
  const { tenant_name, tenant_slug, requested_by_name, created_at, status, reason, records, retention_note } = request;
  // A request that is scheduled or withdrawn keeps its card but loses the button, so its plan
  // cannot be changed from here. The retention note takes up space only once there is one.
  return (
    <RecordCard>
      <RecordHead
        title={tenant_name}
        detail={translate(
          '{0} · zgłosił(a): {1} · {2}',
          tenant_slug,
          requested_by_name || '—',
          formatPartnerStamp(created_at),
        )}
        pill={<StatusPill states={deletionRequestStatuses} status={status} />}
      />
      <div class="pa-address">{reason && <p>{reason}</p>}</div>
      <dl class="record-facts">
        <Detail label={translate('Uczestnicy')}>{formatNumber(records?.participants)}</Detail>
        <Detail label={translate('Należności')}>{formatNumber(records?.invoices)}</Detail>
        <Detail label={translate('Zapisy rozliczeń')}>{formatNumber(records?.ledger_entries)}</Detail>
        <Detail label={translate('Planowana data')}>{request.scheduled_for}</Detail>
      </dl>
      {retention_note && (
        <p class="footnote pa-address">
          <b>{translate('Notatka o przechowywaniu:')}</b> {retention_note}
        </p>
      )}
      <RecordFoot>
        {status === 'requested' && (
          <Button type="button" lead icon="CalendarCheck" disabled={busy} onClick={onSchedule}>
            {translate('Zaplanuj')}
          </Button>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
