import { useEffect, useState } from 'preact/hooks';
import {
  enablePushNotifications,
  hapticFeedback,
  isPushRegistered,
  pushAvailability,
  pushInvitationKey,
  pushPermission,
  refreshPushRegistration,
} from '../../core/device';
import { useAction, useExpiry } from '../../core/hooks';
import { isNative, isStaff, type SessionUser } from '../../core/session';
import { deviceStorage } from '../../core/storage';
import { Icon } from '../../ui';
import { text, translate } from '../../ui/translation';
import { InviteCard } from './InviteCard';
import { useAnnouncePushCard } from './push-card-visible';

const thanksTime = 2600;
const dismissalKey = ({ id, tenant_id }: SessionUser) => pushInvitationKey({ user_id: id, tenant_id });

const staffText = text('Powiadomimy Cię od razu o zmianach w grafiku, nowych wiadomościach i zadaniach.');
const familyMessages = { icon: 'MessageCircle', label: text('Wiadomości od rodziców i zespołu') } as const;
const tasks = { icon: 'ClipboardCheck', label: text('Zadania i zgłoszenia') } as const;

const invitations = {
  parent: {
    text: text(
      'Powiadomimy Cię od razu, gdy zmieni się godzina lub miejsce zajęć, przyjdzie wiadomość albo zbliży się termin płatności.',
    ),
    topics: [
      { icon: 'CalendarClock', label: text('Zmiany terminu i miejsca') },
      { icon: 'MessageCircle', label: text('Wiadomości od prowadzących') },
      { icon: 'Wallet', label: text('Płatności i terminy') },
    ],
  },
  staff: {
    text: staffText,
    topics: [{ icon: 'CalendarX', label: text('Zgłoszone nieobecności') }, familyMessages, tasks],
  },
  instructor: {
    text: staffText,
    topics: [{ icon: 'CalendarClock', label: text('Zmiany w grafiku') }, familyMessages, tasks],
  },
} as const;

/** What was found at the last visit, so that the home stands as it was left until there is a new answer. */
const known = new Map<string, boolean>();

/** Invites to switch on pushes on this phone, until they are on or the person does not want them. */
export function PushOnboardingCard({ user }: { user: SessionUser }) {
  /** Undefined until it is known whether there is something to invite to. */
  const [shown, setShown] = useState(() => known.get(dismissalKey(user)));
  const action = useAction();
  // The other card waits for the answer too, so that it does not come and go.
  useAnnouncePushCard(shown !== false);

  useEffect(() => {
    let open = true;
    const answer = (invite: boolean) => {
      known.set(dismissalKey(user), invite);
      if (open) setShown(invite);
    };
    setShown(known.get(dismissalKey(user)));
    shouldInvite(user).then(answer, () => answer(false));
    return () => {
      open = false;
    };
  }, [user.id, user.tenant_id]);

  useExpiry(action.notice, thanksTime, () => setShown(false));

  if (!shown) return null;

  const dismiss = () => {
    deviceStorage.set(dismissalKey(user), '1');
    known.set(dismissalKey(user), false);
  };
  const enable = async () => {
    const notice = translate('Gotowe. Powiadomienia na tym telefonie są włączone.');
    if (!(await action.run(() => enablePushNotifications(user), { notice }))) return;
    hapticFeedback('success');
    dismiss();
  };
  const later = () => {
    dismiss();
    setShown(false);
  };
  const role = user.role === 'parent' ? 'parent' : isStaff(user.role) ? 'staff' : 'instructor';
  const invitation = invitations[role];
  return (
    <InviteCard
      icon={action.notice ? 'CheckCheck' : 'Bell'}
      title={translate('Bądź na bieżąco')}
      text={translate(invitation.text)}
      enableLabel={translate('Włącz powiadomienia')}
      onEnable={enable}
      onLater={later}
      action={action}
    >
      <ul class="device-topics">
        {invitation.topics.map(({ icon, label }) => (
          <li key={label}>
            <Icon name={icon} size={18} />
            {translate(label)}
          </li>
        ))}
      </ul>
      <p class="device-note">
        {translate('Na ekranie blokady pokazujemy tylko ogólną informację. Zmienisz to w sekcji Powiadomienia.')}
      </p>
    </InviteCard>
  );
}

async function shouldInvite(user: SessionUser): Promise<boolean> {
  if (!isNative || user.role === 'platform') return false;
  await refreshPushRegistration(user);
  if (deviceStorage.get(dismissalKey(user)) === '1') return false;
  if (await isPushRegistered(user)) {
    deviceStorage.set(dismissalKey(user), '1');
    return false;
  }
  return (await pushPermission()) !== 'denied' && (await pushAvailability()).available;
}
