/*
 * Draws one handover as a row, with the title and the possible actions left to the caller. Class,
 * time, method and recorder share one line, and the remarks follow it. A voided handover stays in
 * view, marked with a pill.
 */
import type { ComponentChildren } from 'preact';
import { joinFacts } from '../../../core/facts';
import { Icon, Pill, Row } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { HandoverRecord } from './records';
import { formatSafetyStamp, handoverMethodLabel } from './words';

interface Props {
  record: HandoverRecord;
  title: string;
  actions?: ComponentChildren;
}

/** A registered handover, as families and the office read it. */
export function HandoverRow({ record, title, actions }: Props) {
  // A void_reason counts only together with voided; a voided record without a reason still gets
  // the pill, just no remark.
  const { occurrence_name, created_at, method, recorded_by_name, note, voided, void_reason } = record;
  return (
    <Row
      lead={<Icon name="DoorOpen" className="fs-door" />}
      title={title}
      detail={
        <>
          {joinFacts(
            occurrence_name,
            formatSafetyStamp(created_at),
            handoverMethodLabel(method),
            translate('zapisał(a) {0}', recorded_by_name),
          )}
          {note && <span class="fs-remark">{note}</span>}
          {voided && void_reason && <span class="fs-remark">{translate('Unieważniono: {0}', void_reason)}</span>}
        </>
      }
      end={voided && <Pill tone="pink">{translate('Unieważniony')}</Pill>}
      actions={actions}
    />
  );
}
