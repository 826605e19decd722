/*
 * Lists the people with access as cards and opens the dialogs for inviting someone and for
 * managing one person's access. The records of useScreenRecords hold the list, the busy state and
 * the outcome, and both dialogs send through their save. A single dialog value is either 'invite',
 * the member being managed or empty, so the two dialogs cannot be open together.
 */
import { useOpened, useScreenRecords } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import {
  Avatar,
  Block,
  Button,
  LinkButton,
  LongList,
  PageAction,
  RecordCard,
  RecordFoot,
  RecordGrid,
  RecordHead,
  ScreenOutcome,
  Skeleton,
  StatusPill,
} from '../../../ui';
import { text, translate, translateServerMessage } from '../../../ui/translation';
import { AccessDialog, type SaveAccess } from './AccessDialog';
import { inviteMember, loadMembers, type OrganizationMember } from './api';
import { InviteDialog } from './InviteDialog';
import { isManageable, memberRoles } from './roles';

interface Props {
  /**
   * Only its participants are used here, as the children to choose from in an invitation.
   */
  data: BootstrapData;
  /**
   * Also governs the access buttons; when false, the screen only lists people.
   */
  canInvite?: boolean;
  me: SessionUser;
}

/** Everybody who can sign in to the organization. */
export function Members({ data, canInvite = true, me }: Props) {
  const records = useScreenRecords(loadMembers, { key: 'members' });
  const { dialog, open, close } = useOpened<'invite' | OrganizationMember>();

  // AccessDialog does not close itself after sending, so close is given as onSaved. The
  // invitation's save passes no such callback, which leaves that dialog open to show its link.
  const saveAccess: SaveAccess = (send, advice = '') =>
    records.save(send, {
      // The advice arrives translated, the server's message does not. With no advice the template
      // ends in a space, which trim removes.
      notice: ({ message }) => `${translateServerMessage(message || text('Zapisano zmiany'))} ${advice}`.trim(),
      onSaved: close,
    });

  // The access button needs both the viewer's right and a manageable member: an administrator sees
  // none on their own card or on the owner's.
  const draw = (member: OrganizationMember) => (
    <RecordCard key={member.id}>
      <RecordHead lead={<Avatar id={member.id} name={member.name} />} title={member.name} detail={member.email} />
      <RecordFoot>
        <StatusPill states={memberRoles} status={member.role} />
        {canInvite && isManageable(member, me.id) && (
          <LinkButton className="push" icon="Settings2" onClick={() => open(member)}>
            {translate('Zarządzaj dostępem')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );

  return (
    <div class="screen">
      {canInvite && (
        <PageAction>
          <Button type="button" icon="UserRoundCheck" onClick={() => open('invite')}>
            {translate('Zaproś osobę')}
          </Button>
        </PageAction>
      )}
      <ScreenOutcome
        error={records.error}
        notice={records.notice}
        busy={!!records.busy}
        action={<LinkButton onClick={() => records.reload()}>{translate('Spróbuj ponownie')}</LinkButton>}
      />
      <Block note={translate('Dostępy przypisane wyłącznie do bieżącej organizacji.')}>
        <h2 class="sr-only">{translate('Osoby z dostępem')}</h2>
        {records.data ? (
          <RecordGrid>
            <LongList rows={records.data.items ?? []} draw={draw} />
          </RecordGrid>
        ) : (
          records.loading && <Skeleton shape="cards" label={translate('Wczytywanie…')} />
        )}
      </Block>
      {dialog === 'invite' ? (
        <InviteDialog
          members={records.data?.items}
          participants={data.participants}
          onInvite={(invitation) => records.save(() => inviteMember(invitation))}
          onClose={close}
        />
      ) : (
        dialog && <AccessDialog member={dialog} save={saveAccess} onClose={close} />
      )}
    </div>
  );
}
