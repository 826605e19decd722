import { Button, Modal } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { AttendanceCounts, MarkAllMode } from './rows';
import { people } from './use-saving';

interface Props {
  counts: AttendanceCounts;
  onMark: (mode: MarkAllMode) => void;
  onClose: () => void;
}

/** Asks before statuses that somebody has chosen are replaced. */
export function MarkAllDialog({ counts, onMark, onClose }: Props) {
  return (
    <Modal title={translate('Oznaczyć wszystkich jako obecnych?')} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <p>
          {translate(
            'Inny status ma już: {0}. Po zapisaniu zmiana nadpisze te statusy, np. Nieobecny lub Usprawiedliwiony.',
            people(counts.otherEditable),
          )}
        </p>
        <div class="modal-actions">
          <Button type="button" secondary onClick={onClose}>
            {translate('Anuluj')}
          </Button>
          <Button type="button" secondary onClick={() => onMark('all')}>
            {translate('Wszystkich jako obecnych')}
          </Button>
          <Button type="button" disabled={counts.unmarkedEditable === 0} onClick={() => onMark('unmarked')}>
            {translate('Tylko nieoznaczonych ({0})', counts.unmarkedEditable)}
          </Button>
        </div>
      </div>
    </Modal>
  );
}
