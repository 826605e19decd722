import { useMemo, useState } from 'preact/hooks';
import { useAction } from '../../core/hooks';
import { type BootstrapData, dataIndex, type Group } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { Avatar, Button, EmptyState, Modal, NoOptionsHint, SelectField } from '../../ui';
import { getIntlLocale, translate } from '../../ui/translation';
import { InlineEnrollmentCancel } from '../families';

interface Props {
  group: Group;
  data: BootstrapData;
  editable: boolean;
  act: Act;
  onClose: () => void;
}

/** Who has a place in a group; the office also enrolls and cancels here. */
export function GroupDialog({ group, data, editable, act, onClose }: Props) {
  const participants = dataIndex(data).participants;
  const enrollments = (data.enrollments ?? []).filter(
    ({ group_id, status }) => group_id === group.id && status === 'active',
  );
  return (
    <Modal title={group.name} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        {enrollments.length === 0 ? (
          <EmptyState icon="Users" text="" />
        ) : (
          <ul class="res-members">
            {enrollments.map((enrollment) => {
              const name = participants.get(enrollment.participant_id)?.name ?? translate('Uczestnik');
              return (
                <li key={enrollment.id}>
                  <Avatar name={name} id={enrollment.participant_id} size={32} />
                  <b class="grow">{name}</b>
                  {editable && <InlineEnrollmentCancel enrollment={enrollment} act={act} />}
                </li>
              );
            })}
          </ul>
        )}
        {editable && <EnrollForm group={group} data={data} act={act} />}
      </div>
    </Modal>
  );
}

function EnrollForm({ group, data, act }: Pick<Props, 'group' | 'data' | 'act'>) {
  const participants = useMemo(() => {
    const { compare } = new Intl.Collator(getIntlLocale());
    return [...(data.participants ?? [])].sort((a, b) => compare(a.name, b.name));
  }, [data.participants]);
  const [participant, setParticipant] = useState('');
  const action = useAction();
  const enroll = async () => {
    const body = { participant_id: participant, group_id: group.id, waitlist: true };
    if (await action.run(() => act('/enrollments', body))) setParticipant('');
  };
  return (
    <form
      class="res-enroll"
      onSubmit={(event) => {
        event.preventDefault();
        void enroll();
      }}
    >
      <SelectField label={translate('Dodaj uczestnika')} required value={participant} onValue={setParticipant}>
        <option value="">{translate('Wybierz osobę')}</option>
        {participants.map(({ id, name }) => (
          <option key={id} value={id}>
            {name}
          </option>
        ))}
      </SelectField>
      <Button busy={!!action.busy}>{translate('Zapisz / dodaj do oczekujących')}</Button>
      {participants.length === 0 && <NoOptionsHint type="participants" />}
    </form>
  );
}
