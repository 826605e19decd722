/*
 * Asks which participant to enroll in a group and whether the waiting list will do, then hands the
 * request to `onSend`. The group is looked up afresh when the dialog opens, so the title, the fee
 * and the id sent come from that record and not directly from the prop. The notice puts together
 * what applies: no coming classes, a fee, and the standing remarks on charges and availability.
 */
import { useState } from 'preact/hooks';
import { useNewestRecord } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import type { Group, Participant } from '../../../core/records';
import { CheckField, FormDialog, Notice, ParticipantField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { EnrollmentRequest } from './api';

interface Props {
  group: Group;
  isFull: boolean;
  /** No class of it is coming. */
  isIdle: boolean;
  participants: readonly Participant[];
  onSend: (request: EnrollmentRequest) => Promise<unknown>;
  onClose: () => void;
}

export function EnrollmentDialog({ group: opened, isFull, isIdle, participants, onSend, onClose }: Props) {
  // Starts from the group the caller passed; while the lookup runs, the form is told so through
  // `checking`.
  const [group, isLooking] = useNewestRecord('groups', opened);
  // An only participant is chosen in advance. With none or several the value is "", and the person
  // has to choose.
  const [participant, setParticipant] = useState((participants.length === 1 && participants[0]?.id) || '');
  // `isFull` sets only the first state of the box. A later change of the prop does not overwrite
  // what the person has chosen.
  const [waitlist, setWaitlist] = useState(isFull);
  // A price of 0 or none leaves the sentence about the fee out.
  return (
    <FormDialog
      narrow
      byButton
      title={translate('Zapis na {0}', distinctName(group))}
      submitLabel={translate('Potwierdź zapis')}
      checking={isLooking}
      send={() => onSend({ participant_id: participant, group_id: group.id, waitlist })}
      onClose={onClose}
    >
      <ParticipantField participants={participants} value={participant} onValue={setParticipant} />
      <CheckField
        label={translate('Jeśli zabraknie miejsc, dołącz do listy oczekujących')}
        checked={waitlist}
        onValue={setWaitlist}
      />
      <Notice>
        {isIdle && `${translate('Brak nadchodzących zajęć.')} `}
        {!!group.price && `${translate('Opłata za zapis: {0}.', formatMoney(group.price))} `}
        {translate('Opłaty za te zajęcia organizator nalicza według swojego cennika.')}{' '}
        {translate(
          'Ostateczna dostępność jest sprawdzana przy potwierdzeniu. Przy wpisie na listę oczekujących należność nie powstaje.',
        )}
      </Notice>
    </FormDialog>
  );
}
