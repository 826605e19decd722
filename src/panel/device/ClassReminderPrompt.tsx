/*
 * Draws a card in the native app that offers class reminders until they are on or the person has
 * declined. Whether to offer them is read from the device's settings and storage, and read again
 * when the reminder settings change. Enabling and declining both end in `dismiss`, which keeps the
 * answer.
 */
import { useEffect, useState } from 'preact/hooks';
import { getReminderLeadTime, hapticFeedback, reminderOwnerKey, setReminderLeadTime } from '../../core/device';
import { useWindowEvent } from '../../core/events';
import { useAction, useExpiry } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import { isNative } from '../../core/session';
import { deviceStorage } from '../../core/storage';
import { translate } from '../../ui/translation';
import { InviteCard } from './InviteCard';
import { usePushCardVisible } from './push-card-visible';

const thanksTime = 2500;
/**
 * One answer for each owner, so that another account on the same phone is still asked.
 */
const dismissalKey = () => `orva_reminder_prompt_v2:${reminderOwnerKey()}`;

function isOffered(): boolean {
  return isNative && !!reminderOwnerKey() && !getReminderLeadTime() && deviceStorage.get(dismissalKey()) !== '1';
}

/** Offers reminders an hour before each class. */
export function ClassReminderPrompt({ data }: { data: BootstrapData }) {
  const [offered, setOffered] = useState(isOffered);
  const action = useAction();
  const pushCardVisible = usePushCardVisible();
  useWindowEvent('orva-reminder-settings', () => setOffered(isOffered()));
  // The owner may have become known between the first drawing and the listener above.
  useEffect(() => setOffered(isOffered()), []);

  useExpiry(action.notice, thanksTime, action.clear);

  // Once the choice is kept there is nothing to offer any more, but the person still reads how it went.
  const answering = action.busy !== '' || action.notice !== '';
  if (!(offered || answering) || pushCardVisible) return null;

  const dismiss = () => {
    // Without an owner the answer would belong to nobody, so the card goes away without keeping
    // it.
    if (reminderOwnerKey()) deviceStorage.set(dismissalKey(), '1');
    setOffered(false);
  };
  const enable = async () => {
    const notice = ({ scheduled }: { scheduled: number }) => translate('Zaplanowano przypomnienia: {0}', scheduled);
    // After a failure the offer stays, and the card gets the outcome through `action`.
    if (!(await action.run(() => setReminderLeadTime(60, data), { notice }))) return;
    hapticFeedback('success');
    // The answer is kept after a success too: reminders that are turned off later do not bring the
    // card back.
    dismiss();
  };
  return (
    <InviteCard
      icon="Bell"
      title={translate('Nie przegap zajęć')}
      text={translate('Włącz przypomnienia na telefonie — godzinę przed zajęciami. Zmienisz to w Moim koncie.')}
      enableLabel={translate('Włącz przypomnienia')}
      onEnable={enable}
      onLater={dismiss}
      action={action}
    />
  );
}
