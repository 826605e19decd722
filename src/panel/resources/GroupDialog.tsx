/*
 * Lists the active members of one group and, where editing is allowed, adds a cancel control to
 * each and a form that enrolls another participant. The group, the participants and the
 * enrollments are taken from data on each render, so the list follows a refresh while the dialog
 * is open; its own state is just the chosen participant. The member list and the frame are built
 * once and shared by the plain window and the form.
 */
import { useMemo, useState } from 'preact/hooks';
import { joinFacts } from '../../core/facts';
import { namesOf } from '../../core/labels';
import { formatMoney } from '../../core/money';
import { distinctName } from '../../core/namesakes';
import type { BootstrapData, Group } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { Avatar, EmptyState, FormDialog, Modal, ParticipantField } from '../../ui';
import { getIntlLocale, translate } from '../../ui/translation';
import { InlineEnrollmentCancel } from '../families';
import { enrollInGroup } from './api';
import { placesText } from './card-list';

interface Props {
  group: Group;
  data: BootstrapData;
  editable: boolean;
  act: Act;
  onClose: () => void;
}

/** Who has a place in a group; the office also enrolls and cancels here. */
export function GroupDialog({ group: opened, data, editable, act, onClose }: Props) {
  // The row given at opening may have aged, so its id is looked up in the present data; the opened
  // row serves when it is not found there.
  const group = data.groups?.find(({ id }) => id === opened.id) ?? opened;
  const [participant, setParticipant] = useState('');
  // Sorted by the rules of the current locale, since a plain comparison would put names with a
  // letter such as Ł after Z. The copy keeps sort from reordering the shared array.
  const participants = useMemo(() => {
    const { compare } = new Intl.Collator(getIntlLocale());
    return [...(data.participants ?? [])].sort((a, b) => compare(a.name, b.name));
  }, [data.participants]);
  const names = namesOf(participants);
  // An enrollment of any other status is neither listed nor counted in the places below.
  const enrollments = (data.enrollments ?? []).filter(
    ({ group_id, status }) => group_id === group.id && status === 'active',
  );
  const members =
    enrollments.length === 0 ? (
      <EmptyState icon="Users" text="" />
    ) : (
      <ul class="rows res-members">
        {enrollments.map((enrollment) => {
          const name = names.get(enrollment.participant_id) ?? translate('Uczestnik');
          const nameId = `member-${enrollment.id}`;
          return (
            <li key={enrollment.id} class="row">
              <Avatar name={name} id={enrollment.participant_id} size={32} />
              <b id={nameId} class="grow">
                {name}
              </b>
              {editable && <InlineEnrollmentCancel enrollment={enrollment} nameId={nameId} act={act} />}
            </li>
          );
        })}
      </ul>
    );
  const places = placesText(group, enrollments.length, data);
  // False for a reader and for a price of zero or none, so a free group shows no fee.
  const fee = editable && !!group.price && `${translate('opłata za zapis')} ${formatMoney(group.price)}`;
  const frame = { title: distinctName(group), subject: joinFacts(places, fee), focusForm: false, onClose };
  if (!editable) {
    return (
      <Modal {...frame}>
        <div class="modal-body">{members}</div>
      </Modal>
    );
  }
  return (
    <FormDialog
      {...frame}
      closableWhileBusy
      byButton
      // In sight, however long the list above it is.
      actions={
        <ParticipantField
          label={translate('Dodaj uczestnika')}
          placeholder={translate('Wybierz osobę')}
          participants={participants}
          value={participant}
          onValue={setParticipant}
        />
      }
      submitLabel={translate('Zapisz / dodaj do oczekujących')}
      send={() => enrollInGroup(act, group, participant).then(() => setParticipant(''))}
    >
      {members}
    </FormDialog>
  );
}
