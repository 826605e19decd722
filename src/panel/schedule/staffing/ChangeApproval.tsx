import type { Room, StaffingPreview } from '../../../core/records';
import { formatDate, formatTime } from '../../../core/time';
import { Button, CheckField, ErrorNote, Icon, Modal, Pill, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { Block } from './Block';
import type { StaffingState } from './use-staffing';

/** The office's last step: look at the change, then let it happen. */
export function ChangeApproval({ rooms, plan }: { rooms: readonly Room[]; plan: StaffingState }) {
  const { approval, setApproval, change, busy, error } = plan;
  return (
    <Block title={translate('Przygotuj zatwierdzenie')}>
      <SelectField
        label={translate('Sala po zmianie')}
        value={approval.room}
        disabled={busy}
        onValue={(room) => setApproval({ ...approval, room })}
        options={[
          ...(approval.room ? [] : [{ value: '', label: translate('Wybierz salę') }]),
          ...rooms.map(({ id, name }) => ({ value: id, label: name })),
        ]}
      />
      <CheckField
        label={translate('Sprawdziłem kwalifikacje i uprawnienia tej osoby do prowadzenia zajęć.')}
        checked={approval.reviewed}
        disabled={busy}
        onValue={(reviewed) => setApproval({ ...approval, reviewed })}
      />
      <div class="stf-actions">
        <Button
          type="button"
          disabled={busy || !approval.reviewed}
          busy={change.busy === 'prepare'}
          onClick={change.prepare}
        >
          {translate('Podgląd zmiany')}
          <Icon name="ArrowRight" size={18} />
        </Button>
      </div>
      {change.preview && (
        <PreviewDialog
          preview={change.preview}
          error={error}
          busy={busy}
          onApprove={plan.approve}
          onClose={change.back}
        />
      )}
    </Block>
  );
}

interface DialogProps {
  preview: StaffingPreview;
  error: string;
  busy: boolean;
  onApprove: () => void;
  onClose: () => void;
}

function PreviewDialog({ preview: { before, after }, error, busy, onApprove, onClose }: DialogProps) {
  return (
    <Modal title={translate('Zatwierdź zmianę obsady')} focusForm={false} locked={busy} onClose={onClose}>
      <div class="modal-body">
        <div>
          <Pill tone="gold">{translate('Podgląd ważny przez 5 minut')}</Pill>
        </div>
        <div>
          <h3>{before.name}</h3>
          <p class="stf-when">
            {formatDate(before.start)} ·{' '}
            <time dateTime={before.start}>
              {formatTime(before.start)}–{formatTime(before.end)}
            </time>
          </p>
        </div>
        <div class="stf-change">
          <ChangeSide title={translate('Przed zmianą')} {...before} />
          <Icon name="ArrowDown" size={20} />
          <ChangeSide title={translate('Po zmianie')} {...after} />
        </div>
        <p class="sub">
          {translate(
            'Przy zatwierdzaniu ponownie sprawdzimy aktualność prośby, zgodę prowadzącego, salę, inne zajęcia i nieobecności. Rodziny otrzymają powiadomienie w aplikacji.',
          )}
        </p>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button type="button" busy={busy} onClick={onApprove}>
            {!busy && <Icon name="Check" size={18} />}
            {translate('Zatwierdź i powiadom')}
          </Button>
        </div>
      </div>
    </Modal>
  );
}

function ChangeSide({ title, instructor, room }: { title: string; instructor: string; room: string }) {
  return (
    <div>
      <small class="sub">{title}</small>
      <b>{instructor}</b>
      <span>{room}</span>
    </div>
  );
}
