/*
 * Collects an address, a role and, for a guardian, a child, then shows the private link that comes
 * back. On submit, invite passes the form to onInvite, keeps the returned url with a description
 * of whom it is for, and empties the form for the next person. The members serve only for a
 * warning, which does not block sending; the participants fill the choice of child and name that
 * child beside the link.
 */
import { useEffect, useState } from 'preact/hooks';
import { raise } from '../../../core/events';
import { joinFacts } from '../../../core/facts';
import { useForm } from '../../../core/hooks';
import { nameOptions, namesOf } from '../../../core/labels';
import type { Participant } from '../../../core/records';
import { isTeam, type UserRole } from '../../../core/session';
import { CopyButton, FormDialog, Notice, SelectField, selectAll, TextField, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { InvitationLink, MemberInvitation, OrganizationMember } from './api';
import { invitableRoles } from './roles';

/** Nobody gets rights, or a child, by an oversight: the browser asks for a role, each time anew. */
const nobody = { email: '', role: '' as UserRole, participant_id: '' };

interface Props {
  /**
   * While this is undefined no colleague can be recognised, so the warning is simply absent.
   */
  members: readonly OrganizationMember[] | undefined;
  participants: readonly Participant[] | undefined;
  /**
   * A rejection stops invite at its await: the form keeps what was typed, and an earlier link
   * stays in view.
   */
  onInvite: (invitation: MemberInvitation) => Promise<InvitationLink>;
  onClose: () => void;
}

/** Stays open after an invitation, for its link is shown only here. */
export function InviteDialog({ members, participants, onInvite, onClose }: Props) {
  const { form, field, change } = useForm(nobody);
  // The url is also the key of PrivateLink, so a second invitation mounts the field anew and it
  // takes the focus again.
  const [link, setLink] = useState<{ url: string; whom: string }>();
  // The desk has just added the child, and an older list may offer a namesake of another family.
  useEffect(() => raise('orva-outdated'), []);
  // The choice waits for the role to return.
  const participant = form.role === 'parent' ? form.participant_id : '';
  // Serves only the comparison below; what is sent is form.email as the form holds it.
  const address = form.email.trim().toLowerCase();
  // Counts staff only. Someone who is already a guardian here can be invited as one again without
  // the warning, for instance for a second child.
  const isColleague = members?.some(({ email, role }) => isTeam(role) && email.toLowerCase() === address);

  const invite = async () => {
    // The later participant_id overrides the one in form. If a child was chosen for a guardian and
    // the role then became reception, form still holds the child but undefined is sent.
    const { url } = await onInvite({ ...form, participant_id: participant || undefined });
    const role = invitableRoles().find(({ value }) => value === form.role)?.label;
    // Keeps its own text of whom the link is for, since the form it is made from is emptied next.
    setLink({ url, whom: joinFacts(form.email, role, namesOf(participants ?? []).get(participant)) });
    change(nobody);
  };

  return (
    <FormDialog
      narrow
      title={translate('Zaproszenie do organizacji')}
      submitLabel={translate('Utwórz zaproszenie')}
      submitIcon="Mail"
      send={invite}
      onClose={onClose}
    >
      <TextField
        label={translate('E-mail osoby zapraszanej')}
        type="email"
        autocomplete="off"
        required
        {...field('email')}
      />
      <SelectField label={translate('Rola')} required options={invitableRoles()} {...field('role')}>
        {!form.role && <option value="">{translate('Wybierz…')}</option>}
      </SelectField>
      {form.role === 'parent' && isColleague && (
        <Notice tone="amber">{translate('Ta osoba zobaczy tylko panel kadry. Zaproś ją na inny adres.')}</Notice>
      )}
      <SelectField
        label={translate('Powiązany uczestnik (tylko opiekun)')}
        disabled={form.role !== 'parent'}
        options={nameOptions(participants ?? [])}
        {...field('participant_id')}
        value={participant}
        hint={
          form.role === 'parent' &&
          (participant
            ? translate(
                'Upewnij się, że to opiekun: będzie mógł odebrać dziecko. Każde dziecko wymaga osobnego zaproszenia.',
              )
            : translate(
                'Bez powiązania opiekun nie zobaczy swojego dziecka. Jeśli nie ma go na liście, najpierw dodaj uczestnika.',
              ))
        }
      >
        <option value="">{translate('Bez powiązania')}</option>
      </SelectField>
      {link && <PrivateLink key={link.url} {...link} />}
    </FormDialog>
  );
}

/**
 * The field selects its whole content on focus, so the link can be copied by keyboard straight
 * after it appears.
 */
function PrivateLink({ url, whom }: { url: string; whom: string }) {
  return (
    <>
      <Notice tone="amber" icon="Lock" live="status">
        {translate('Link jest prywatny i ważny 48 godzin. Przekaż go wyłącznie właściwej osobie.')} <b>{whom}</b>
      </Notice>
      <div class="secret">
        <div class="field">
          <input
            ref={takeFocus}
            class="input"
            readOnly
            aria-label={translate('Prywatny link zaproszenia')}
            value={url}
            onFocus={(event) => selectAll(event.currentTarget)}
            // The focus arrives here after Enter has sent the form: a second Enter must not invite again.
            onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
          />
        </div>
        <CopyButton outlined text={url} label={translate('Kopiuj link')} />
      </div>
    </>
  );
}
