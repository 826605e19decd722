/*
 * Shows when this phone reminds of classes and lets the person change it. The device keeps the
 * choice and the planned reminders, and the state here is only a copy, so `readAgain` fetches both
 * after a change, on the settings event and when the window gets the focus. A change loads the
 * panel's data first and then plans the reminders from them.
 */
import { useEffect, useState } from 'preact/hooks';
import { apiRequest, errorText } from '../../core/api';
import {
  getReminderLeadTime,
  hapticFeedback,
  type LeadTime,
  listScheduledReminders,
  setReminderLeadTime,
} from '../../core/device';
import { useWindowEvent } from '../../core/events';
import { useAction, useLoad } from '../../core/hooks';
import { optionsOf } from '../../core/labels';
import type { BootstrapData } from '../../core/records';
import { isNative, type SessionUser } from '../../core/session';
import { formatDate } from '../../core/time';
import { ErrorNote, Icon, LinkButton, Notice, SelectField } from '../../ui';
import { text, translate } from '../../ui/translation';
import './device.css';

/**
 * `satisfies` makes a lead time without a label a type error. The keys are minutes, and 0 turns
 * the reminders off.
 */
const leadTimeLabels = {
  0: text('Wyłączone'),
  15: text('15 minut przed'),
  60: text('Godzinę przed'),
  1440: text('Dzień wcześniej'),
} satisfies Record<LeadTime, string>;

/** When this phone reminds of classes, and what it has planned. */
export function DeviceReminderSettings({ user }: { user: SessionUser }) {
  // `Settings` is drawn only in the native app, so its loading and its listeners do not start in a
  // browser.
  return (
    <section class="card pad device-reminders">
      <h2>
        <Icon name="AlarmClock" size={20} />
        {translate('Przypomnienia o zajęciach')}
      </h2>
      {isNative ? (
        <Settings user={user} />
      ) : (
        <p>{translate("Przypomnienia na telefonie działają w aplikacji Orvano na Androida i iPhone'a.")}</p>
      )}
    </section>
  );
}

function Settings({ user }: { user: SessionUser }) {
  const [leadTime, setLeadTime] = useState(getReminderLeadTime);
  const action = useAction();
  const planned = useLoad(() => listScheduledReminders(user), {
    key: `${user.tenant_id}:${user.id}`,
  });

  const readAgain = () => {
    setLeadTime(getReminderLeadTime());
    void planned.reload({ silent: true });
  };
  useWindowEvent('orva-reminder-settings', readAgain);
  // The person may come back from the phone's settings, where the permission can have changed.
  useEffect(() => {
    window.addEventListener('focus', readAgain);
    return () => window.removeEventListener('focus', readAgain);
  }, [planned.reload]);

  const change = async (value: string) => {
    const next = Number(value) as LeadTime;
    // The request is part of the action: if it fails, `setReminderLeadTime` is not called, the old
    // choice stays and the error is shown below the field.
    const write = async () => setReminderLeadTime(next, await apiRequest<BootstrapData>('/bootstrap'));
    const notice = ({ scheduled }: { scheduled: number }) =>
      next ? translate('Zaplanowano przypomnienia: {0}', scheduled) : translate('Przypomnienia wyłączone.');
    if (await action.run(write, { notice })) hapticFeedback('success');
    // Runs after a failure too, so that the field shows what the device has really kept.
    readAgain();
  };

  // The plan is drawn only when its last load went well, so no old count stands there after an
  // error.
  return (
    <>
      <p>
        {translate(
          'Telefon przypomni o zajęciach Twoich i Twoich dzieci. Na ekranie blokady widać tylko nazwę zajęć i godzinę. System telefonu może dostosować czas przypomnienia do oszczędzania baterii.',
        )}
      </p>
      <SelectField
        label={translate('Kiedy przypomnieć')}
        value={String(leadTime)}
        disabled={action.busy !== ''}
        onValue={change}
        options={optionsOf(leadTimeLabels)}
      />
      <p class="device-status" role="status">
        {action.notice}
      </p>
      {action.error !== undefined && <ErrorNote>{errorText(action.error)}</ErrorNote>}
      {planned.data && !planned.error && <Planned {...planned.data} />}
    </>
  );
}

function Planned({ permission, items }: Awaited<ReturnType<typeof listScheduledReminders>>) {
  // The heading counts all the reminders, but the list stops at three: with 5 planned it says 5
  // above three rows.
  return (
    <>
      <h3>{translate('Zaplanowane przypomnienia: {0}', items.length)}</h3>
      {permission !== 'granted' && (
        <Notice tone="amber">
          {translate('Zgoda systemu na powiadomienia jest wyłączona. Włącz ją w ustawieniach telefonu.')}
        </Notice>
      )}
      {items.length > 0 && (
        <ul class="rows">
          {items.slice(0, 3).map(({ id, title, at }) => (
            <li key={id}>
              <b>{title}</b>
              <time>{formatDate(at, { day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit' })}</time>
            </li>
          ))}
        </ul>
      )}
      <LinkButton href="/panel/kalendarz">
        {translate('Przejdź do kalendarza')}
        <Icon name="ArrowRight" size={16} className="go" />
      </LinkButton>
    </>
  );
}
