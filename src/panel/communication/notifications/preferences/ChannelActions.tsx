/*
 * Lets a person register this phone for push and send test messages to themselves. Every button
 * goes through the shared `operations`, whose `running` holds the name of the current operation or
 * an empty string. A press therefore shows progress on its own button and disables the others, and
 * the resulting text is displayed by the owner of `operations`.
 */
import { enablePushNotifications, isPushRegistered, unregisterPush } from '../../../../core/device';
import { useLoad } from '../../../../core/hooks';
import { isNative } from '../../../../core/session';
import { Button, LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { isPushAvailable } from '../channels';
import { type NotificationPreferences, sendTest } from './api';
import type { Operations } from './operations';
import { testSendResult } from './preferences';

interface Props {
  pref: NotificationPreferences;
  operations: Operations;
  reload: () => Promise<unknown>;
}

/** Push on this very phone, and a test message by each channel that can carry one. */
export function ChannelActions(props: Props) {
  const { pref, operations } = props;
  // The channel is part of the operation's name, so sending a test e-mail shows as busy on that
  // button alone.
  const test = (channel: 'push' | 'email') => ({
    busy: operations.running === `test-${channel}`,
    disabled: operations.running !== '',
    onClick: () => operations.run(`test-${channel}`, () => sendTest(channel).then(testSendResult)),
  });
  // The push test depends on registered devices, not on this one, so it is also offered in a
  // browser. The e-mail test needs that channel to be available.
  return (
    <div class="nc-channel-actions">
      {isNative ? (
        <DeviceButton {...props} />
      ) : (
        <p class="footnote">{translate('Powiadomienia push włączysz w aplikacji Orvano na Androidzie lub iPhonie.')}</p>
      )}
      {!!pref.devices && (
        <LinkButton icon="Send" {...test('push')}>
          {translate('Wyślij próbne powiadomienie do mnie')}
        </LinkButton>
      )}
      {pref.available?.email && (
        <LinkButton icon="Mail" {...test('email')}>
          {translate('Wyślij próbny e-mail do mnie')}
        </LinkButton>
      )}
    </div>
  );
}

function DeviceButton({ pref, operations: { run, running }, reload }: Props) {
  // Until the answer is there, `data` is empty and the button for enabling is shown.
  const registered = useLoad(() => isPushRegistered(), { key: 'device' });
  // A failure in the first step skips the rest, so the button keeps its state. After success,
  // replace(true) switches it without asking the device again, and the reload fetches preferences
  // that reflect the registration.
  const enable = async () => {
    await enablePushNotifications();
    registered.replace(true);
    await reload();
    return translate('Powiadomienia push są włączone na tym urządzeniu.');
  };
  const disable = async () => {
    await unregisterPush();
    registered.replace(false);
    await reload();
    return translate('Urządzenie zostało wyrejestrowane.');
  };
  // Availability limits only enabling; a registered device can be removed even when push is not
  // available.
  return registered.data ? (
    <LinkButton danger busy={running === 'disable'} disabled={running !== ''} onClick={() => run('disable', disable)}>
      {translate('Wyrejestruj urządzenie')}
    </LinkButton>
  ) : (
    <Button
      type="button"
      lead
      icon="Smartphone"
      busy={running === 'enable'}
      disabled={running !== '' || !isPushAvailable(pref.available)}
      onClick={() => run('enable', enable)}
    >
      {translate('Włącz push na tym urządzeniu')}
    </Button>
  );
}
