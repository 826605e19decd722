/*
 * Leads the office through two steps: preparing a preview of the change, then approving that very
 * preview. The first step fetches the staffing data anew, so the preview starts from the room the
 * class has now. The preview is held in local state, and its presence opens the dialog. Approval
 * passes the same object on, so what was shown is what is applied.
 */
import { useState } from 'preact/hooks';
import { nameOptions } from '../../../core/labels';
import type { Room, StaffingPreview, StaffingRequest } from '../../../core/records';
import { Button, CheckField, FormDialog, Icon, Pill, SelectField } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import { applyChange, loadStaffing, previewChange } from './api';
import { DetailPart } from './DetailPart';
import type { Staffing } from './use-staffing';

interface Props {
  request: StaffingRequest;
  rooms: readonly Room[];
  plan: Staffing;
}

/** The office's last step: look at the change, then let it happen. */
export function ChangeApproval({ request, rooms, plan }: Props) {
  // Undefined until somebody picks a room. Keeping "not chosen" apart from a copied room id lets
  // the field follow the class when the calendar moves it.
  const [chosen, setRoom] = useState<string>();
  // An explicit choice wins, then the room of the given request, then ''. If the class was in room
  // A and has moved to B, the newest data gives B; had somebody chosen C, it would be C in both
  // cases.
  const roomOf = (one?: StaffingRequest) => chosen ?? one?.occurrence?.room_id ?? '';
  const room = roomOf(request);
  // Opens the way to the preview button; it starts unticked each time the component is mounted.
  const [reviewed, setReviewed] = useState(false);
  // Doubles as the dialog's open state: setting it shows the dialog, undefined closes it.
  const [preview, setPreview] = useState<StaffingPreview>();
  const busy = !!plan.busy;

  // The steps must keep this order: load, hand the fresh data to the plan, then ask for the
  // preview with the room found in that data.
  const prepare = async () => {
    // The calendar may have moved the class since the list was loaded: unless a room was chosen, it stays where it is now.
    const newest = await loadStaffing();
    // The rest of the screen gets the same data that the preview is based on, so the room shown
    // behind the dialog doesn't lag behind.
    plan.replace(newest);
    // The request is looked up again by id because the one in the props may hold the old room. If
    // it is no longer in the list, roomOf receives undefined and falls back to the chosen room or
    // ''.
    return previewChange(request, roomOf(newest.items.find(({ id }) => id === request.id)));
  };
  // Takes the preview as an argument instead of reading the state, which ties the approval to the
  // one the dialog displays.
  const approve = (seen: StaffingPreview) =>
    plan.save(() => applyChange(seen), {
      notice: text('Zmiana zatwierdzona. Kalendarz i powiadomienia zostały zaktualizowane.'),
      // Removing the preview closes the dialog once the change is saved; until then it stays open.
      onSaved: () => setPreview(undefined),
    });

  // The empty entry is offered only while no room is known, so a known room can't be set back to
  // nothing. If the preview step resolves to undefined, the dialog stays closed.
  return (
    <DetailPart title={translate('Przygotuj zatwierdzenie')}>
      <SelectField
        label={translate('Sala po zmianie')}
        value={room}
        disabled={busy}
        onValue={setRoom}
        options={[...(room ? [] : [{ value: '', label: translate('Wybierz salę') }]), ...nameOptions(rooms)]}
      />
      <CheckField
        label={translate('Sprawdziłem kwalifikacje i uprawnienia tej osoby do prowadzenia zajęć.')}
        checked={reviewed}
        disabled={busy}
        onValue={setReviewed}
      />
      <div class="line">
        <Button
          type="button"
          lead
          disabled={busy || !reviewed}
          busy={plan.busy === 'preview'}
          onClick={() => plan.ask(prepare, { name: 'preview' }).then(setPreview)}
        >
          {translate('Podgląd zmiany')}
          <Icon name="ArrowRight" size={16} />
        </Button>
      </div>
      {preview && (
        <PreviewDialog preview={preview} onApprove={() => approve(preview)} onClose={() => setPreview(undefined)} />
      )}
    </DetailPart>
  );
}

interface DialogProps {
  preview: StaffingPreview;
  onApprove: () => Promise<unknown>;
  onClose: () => void;
}

/**
 * Mounted only while a preview exists, so before and after are both at hand. The class in the
 * heading is described from the side before the change.
 */
function PreviewDialog({ preview: { before, after }, onApprove, onClose }: DialogProps) {
  return (
    <FormDialog
      narrow
      focusForm={false}
      title={translate('Zatwierdź zmianę obsady')}
      subject={<ClassSubject of={before} />}
      submitLabel={translate('Zatwierdź i powiadom')}
      submitIcon="Check"
      send={onApprove}
      onClose={onClose}
    >
      <div>
        <Pill tone="gold">{translate('Podgląd ważny przez 5 minut')}</Pill>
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
    </FormDialog>
  );
}

/**
 * Both sides of the preview are spread into these props, so instructor and room must keep the
 * names they have in the preview record.
 */
function ChangeSide({ title, instructor, room }: { title: string; instructor: string; room: string }) {
  return (
    <div>
      <small class="sub">{title}</small>
      <b>{instructor}</b>
      <span>{room}</span>
    </div>
  );
}
