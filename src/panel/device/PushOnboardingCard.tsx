/*
 * Decides whether to invite this person to pushes and draws the invitation with topics that suit
 * the role. The first drawing uses the answer remembered for this user and tenant; after mounting,
 * `findInvitation` checks the phone again and corrects both the memory and the screen. Until the
 * result is known the card draws nothing but counts as visible for the reminder prompt. Declining
 * is stored at once, and a successful switch-on shows its thanks before the card goes.
 */
import { useEffect, useState } from 'preact/hooks';
import {
  enablePushNotifications,
  hapticFeedback,
  isPushRegistered,
  keepPushInvitation,
  lastPushInvitation,
  type PushInvitation,
  pushAvailability,
  pushPermission,
  refreshPushRegistration,
} from '../../core/device';
import { useAction, useExpiry } from '../../core/hooks';
import { isStaff, type SessionUser } from '../../core/session';
import { Icon } from '../../ui';
import { text, translate } from '../../ui/translation';
import { InviteCard } from './InviteCard';
import { useAnnouncePushCard } from './push-card-visible';

const thanksTime = 2600;
/**
 * The memory belongs to a user within a tenant, so another account on the same phone gets its own
 * invitation.
 */
const ownerOf = ({ id, tenant_id }: SessionUser) => ({ user_id: id, tenant_id });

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

/** Invites to switch on pushes on this phone, until they are on or the person does not want them. */
export function PushOnboardingCard({ user }: { user: SessionUser }) {
  const owner = ownerOf(user);
  /** Undefined until it is known whether there is something to invite to. */
  const [shown, setShown] = useState(() => {
    // A remembered 'open' draws the card at once, 'none' or '1' keeps it hidden, and no memory
    // leaves the state undefined.
    const last = lastPushInvitation(owner);
    return last ? last === 'open' : undefined;
  });
  const action = useAction();
  // The other card waits for the answer too, so that it does not come and go.
  useAnnouncePushCard(shown !== false);

  // Runs once for each mounting, after the first drawing, so a remembered invitation does not wait
  // for the checks.
  useEffect(() => {
    void findInvitation(user).then((found) => {
      // The person may have answered meanwhile.
      if (lastPushInvitation(owner) === '1') return;
      // An unknown result is not stored, so the last known answer survives being offline.
      if (found) keepPushInvitation(owner, found);
      // Without a result a card already drawn stays, and undefined becomes false, which lets the
      // reminder prompt stop waiting.
      setShown((now) => (found ? found === 'open' : !!now));
    });
  }, []);

  // The card must outlive the success for a while, because the thanks are drawn inside it.
  useExpiry(action.notice, thanksTime, () => setShown(false));

  if (!shown) return null;

  const enable = async () => {
    const notice = translate('Gotowe. Powiadomienia na tym telefonie są włączone.');
    if (await action.run(() => enablePushNotifications(user), { notice })) hapticFeedback('success');
  };
  const later = () => {
    keepPushInvitation(owner, '1');
    setShown(false);
  };
  // The order matters: parents first, then staff roles, and whatever role remains gets the
  // instructor's words.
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
      <p class="footnote">
        {translate('Na ekranie blokady pokazujemy tylko ogólną informację. Zmienisz to w sekcji Powiadomienia.')}
      </p>
    </InviteCard>
  );
}

/** Undefined without a connection: then nobody can tell. */
async function findInvitation(user: SessionUser): Promise<PushInvitation | undefined> {
  // Awaited before the memory is read, so that an answer given in the meantime counts below.
  await refreshPushRegistration(user);
  // '1' stands both for a person who declined and for a phone already registered; either way there
  // is nothing to invite to.
  if (lastPushInvitation(ownerOf(user)) === '1' || (await isPushRegistered(user))) return '1';
  if ((await pushPermission()) === 'denied') return 'none';
  const { available, reason } = await pushAvailability();
  // Has to come before the last line, which would otherwise turn a lost connection into 'none' and
  // have it remembered.
  if (reason === 'offline') return undefined;
  return available ? 'open' : 'none';
}
