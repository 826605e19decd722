import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { UserRole } from '../../../core/session';
import { Button, FormDialog, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { changeRole, deactivateMember, type OrganizationMember } from './api';
import { invitableRoles } from './roles';
import './members.css';

interface Props {
  member: OrganizationMember;
  save: (send: () => Promise<{ message?: string }>) => Promise<unknown>;
  onClose: () => void;
}

export function AccessDialog({ member, save, onClose }: Props) {
  /** Only what was chosen here is sent: the list may be older than what a colleague has decided. */
  const [role, setRole] = useState<UserRole>();
  const { run, busy, error } = useAction();

  const deactivate = () => {
    const ending = translate(
      member.role === 'parent'
        ? 'Przestanie być opiekunem swoich dzieci w tej organizacji, a każde z nich będzie potrzebować innego opiekuna.'
        : 'Zajęcia, które prowadzi, mogą zostać bez prowadzącego.',
    );
    if (!window.confirm(`${translate('Odebrać dostęp osobie ')}${member.name}?\n\n${ending}`)) return;
    void run(() => save(() => deactivateMember(member)));
  };

  return (
    <FormDialog
      narrow
      title={translate('Dostęp: ') + member.name}
      subject={member.email}
      submitLabel={translate('Zapisz rolę')}
      busy={!!busy}
      error={failureText(error)}
      onSubmit={() => (role ? run(() => save(() => changeRole(member, role))) : onClose())}
      onClose={onClose}
    >
      <SelectField
        label={translate('Rola w organizacji')}
        hint={translate('Zmiana wyloguje tę osobę z bieżących sesji, aby nowe uprawnienia obowiązywały od razu.')}
        required
        value={role ?? member.role}
        onValue={setRole}
        options={invitableRoles()}
      />
      <div class="mem-leave">
        <p class="sub">
          {translate(
            'Dezaktywacja odbiera dostęp do tej organizacji. Historia działań, rozliczeń i obecności pozostaje.',
          )}
        </p>
        <Button type="button" secondary danger icon="Lock" disabled={!!busy} onClick={deactivate}>
          {translate('Odbierz dostęp')}
        </Button>
      </div>
    </FormDialog>
  );
}
