/*
 * Shows a button that opens a form, takes a participant and a group there, and sends the pair as
 * the conversion of a contact. Whether the form is open is held by the parent, while the two
 * choices live here and so outlast closing and reopening the form. Sending goes through the shared
 * `changes`, so the submit button is locked during any other change to the contact as well.
 */
import { useEffect, useState } from 'preact/hooks';
import { raise } from '../../../core/events';
import { nameOptions } from '../../../core/labels';
import type { BootstrapData, WorkItem } from '../../../core/records';
import { Button, EnterGuard, FieldGrid, NoOptionsHint, ParticipantField, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { conversion } from '../api';
import type { Changes } from './changes';

interface Props {
  lead: WorkItem;
  data: BootstrapData;
  changes: Changes;
  open: boolean;
  onOpen: (open: boolean) => void;
}

/** Turns a contact into an enrollment with its charge. */
export function LeadConversion({ lead, data, changes: { busy, send }, open, onOpen }: Props) {
  const [participant_id, setParticipant] = useState('');
  const [group_id, setGroup] = useState('');
  // With no groups the select offers just its empty choice, and the hint is shown in place of a
  // silent dead end.
  const groups = data.groups ?? [];
  // A colleague has just added the child, and an older list may offer a namesake of another family.
  useEffect(() => {
    // The effect runs on closing too, and this check limits the event to openings.
    if (open) raise('orva-outdated');
  }, [open]);
  const confirm = (event: Event) => {
    // Otherwise the browser would submit the form itself and load a page, and the choices would be
    // lost.
    event.preventDefault();
    // The name comes back in `busy` while this change runs, which is how the button below knows
    // that it is the one at work.
    send(conversion(lead, { participant_id, group_id }), 'convert');
  };

  return (
    <div class="work-part">
      <p>
        <Button type="button" lead icon="UserRoundCheck" aria-expanded={open} onClick={() => onOpen(!open)}>
          {translate('Zapisz na zajęcia')}
        </Button>
      </p>
      {open && (
        <form class="block" onSubmit={confirm}>
          <EnterGuard />
          <p class="footnote">
            {translate(
              'Wybierz istniejącego uczestnika. Powstanie aktywny zapis oraz należność zgodna z ceną grupy. Najpierw upewnij się, że rodzina zaakceptowała ofertę.',
            )}
          </p>
          <FieldGrid>
            <ParticipantField participants={data.participants ?? []} value={participant_id} onValue={setParticipant} />
            <SelectField
              label={translate('Grupa')}
              required
              value={group_id}
              onValue={setGroup}
              options={[{ value: '', label: translate('Wybierz grupę') }, ...nameOptions(groups)]}
              hint={groups.length === 0 && <NoOptionsHint type="groups" />}
            />
          </FieldGrid>
          <div class="modal-actions" data-form-foot>
            <Button busy={busy === 'convert'} disabled={!!busy}>
              {translate('Potwierdź zapis i należność')}
            </Button>
          </div>
        </form>
      )}
    </div>
  );
}
