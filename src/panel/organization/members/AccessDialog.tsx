/*
 * Changes one member's role or takes their access away. Either way the request is wrapped in a
 * function and handed to the caller's save, inside run, so one busy state and one error serve
 * both. The role stays undefined until one is picked, and submitting without a pick sends nothing
 * and just closes the dialog.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { UserRole } from '../../../core/session';
import { Button, FormDialog, Notice, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { changeRole, deactivateMember, type OrganizationMember } from './api';
import { invitableRoles } from './roles';
import './members.css';

/** The advice is told with the server's answer. */
export type SaveAccess = (send: () => Promise<{ message?: string }>, advice?: string) => Promise<unknown>;

interface Props {
  member: OrganizationMember;
  /**
   * Gets the request unsent, so the caller decides what surrounds it and what follows.
   */
  save: SaveAccess;
  onClose: () => void;
}

export function AccessDialog({ member, save, onClose }: Props) {
  /** Only what was chosen here is sent: the list may be older than what a colleague has decided. */
  const [role, setRole] = useState<UserRole>();
  const { run, busy, error } = useAction();

  const isParent = member.role === 'parent';
  // Used twice: as the warning when staff become a guardian, and in the confirmation when staff
  // lose access.
  const leftBehind = translate(
    'Przejrzyj potem jej zajęcia, zadania, wiadomości, zaplanowane ogłoszenia i profil w Kadrze.',
  );
  // Warns only when the change crosses between guardian and staff. Instructor to parent gives
  // leftBehind and parent to manager the other text; instructor to manager, or parent chosen for a
  // parent, gives false and draws no notice.
  const loss =
    role === 'parent'
      ? !isParent && leftBehind
      : role && isParent && translate('Ta osoba zobaczy tylko panel kadry. Zaproś ją na inny adres.');

  const deactivate = () => {
    const ending = isParent
      ? translate(
          'Przestanie być opiekunem swoich dzieci w tej organizacji, a każde z nich będzie potrzebować innego opiekuna.',
        )
      : leftBehind;
    // Declining here ends the call before run, so nothing is sent and the dialog stays as it was.
    if (!window.confirm(`${translate('Odebrać dostęp osobie ')}${member.name}?\n\n${ending}`)) return;
    // Staff get undefined, which lets the default of the caller's save apply.
    const advice = isParent ? translate('Sprawdź też dane kontaktowe na karcie dziecka.') : undefined;
    void run(() => save(() => deactivateMember(member), advice));
  };

  return (
    <FormDialog
      narrow
      byButton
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
      {loss && <Notice tone="amber">{loss}</Notice>}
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
