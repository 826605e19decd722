/*
 * Shows a push that arrives while the app is open as a toast, which closes by itself after a
 * while. An event puts the push into the state of the outer component, which draws one toast at
 * most, so a later push takes the place of the one shown. The close button, Escape, the link and
 * the timer all go through the same `onClose`, which empties that state.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { openNotification } from '../../core/device';
import { type PushNotificationEvent, useWindowEvent } from '../../core/events';
import { useLatest } from '../../core/hooks';
import { entryOf } from '../../core/tables';
import { Icon, IconButton, type IconName, Layer, LinkButton } from '../../ui';
import { translate } from '../../ui/translation';
import './device.css';

const readingTime = 7000;

const categoryIcons: Record<string, IconName> = {
  schedule: 'CalendarClock',
  message: 'MessageCircle',
  announcement: 'Megaphone',
  payment: 'Wallet',
  digest: 'Receipt',
  class_reminder: 'AlarmClock',
  attendance: 'UserCheck',
  enrollment: 'UserPlus',
  absence: 'CalendarX',
  waitlist: 'Users',
  workflow: 'ClipboardCheck',
  system: 'Info',
};
/**
 * A category that is not in the table gets the ringing bell.
 */
const categoryIcon = (category: string) => entryOf(categoryIcons, category) ?? 'BellRing';

/** Shows a push that arrives while the app is open. */
export function ForegroundPushToast() {
  const [push, setPush] = useState<PushNotificationEvent | null>(null);
  useWindowEvent('orva-notification', (event) => {
    if (event.foreground) setPush(event);
  });
  const close = () => setPush(null);
  // The live region stays in the page while it is empty: a screen reader tells of changes in a
  // region that it already knows.
  return (
    <Layer>
      <div class="device-push-place" role="status" aria-live="polite" aria-atomic="true">
        {push && <PushToast push={push} onClose={close} />}
      </div>
    </Layer>
  );
}

function PushToast({ push, onClose }: { push: PushNotificationEvent; onClose: () => void }) {
  const [, navigate] = useLocation();
  const holdOpen = useReadingTime(push, onClose);

  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // A dialog below the toast stays open.
      event.preventDefault();
      onClose();
    };
    // Capture lets this run before the listeners of the elements below. The removal needs the same
    // flag, or the listener would stay.
    document.addEventListener('keydown', onKey, { capture: true });
    return () => document.removeEventListener('keydown', onKey, { capture: true });
  }, [onClose]);

  const open = () => {
    onClose();
    void openNotification(push.notification_id, navigate);
  };
  return (
    <div class="device-push" {...holdOpen}>
      <Icon name={categoryIcon(push.category)} size={20} />
      <div class="grow">
        <b>{push.title || translate('Nowe powiadomienie')}</b>
        {push.body && <p>{push.body}</p>}
        {push.path && (
          <LinkButton onClick={open}>
            {translate('Otwórz')}
            <Icon name="ArrowRight" size={16} className="go" />
          </LinkButton>
        )}
      </div>
      <IconButton icon="X" label={translate('Zamknij powiadomienie')} onClick={onClose} />
    </div>
  );
}

/**
 * Closes after the reading time, but not under the pointer or the focus: then the time starts anew once they leave.
 * Gives the handlers for the element.
 */
function useReadingTime(push: PushNotificationEvent, onClose: () => void) {
  // The timer calls the newest `onClose`, so a redraw need not start the time anew.
  const latest = useLatest(onClose);
  // A ref, since none of this is drawn. `overdue` means that the time ran out while the toast was
  // held open.
  const state = useRef({ pointer: false, focus: false, overdue: false, timer: 0 });

  const start = () => {
    const current = state.current;
    window.clearTimeout(current.timer);
    current.overdue = false;
    // With the pointer on it from second 5 to second 10, the toast is overdue at 7 and closes at
    // 17. If the pointer leaves at 6, it closes at 7.
    current.timer = window.setTimeout(() => {
      if (current.pointer || current.focus) current.overdue = true;
      else latest.current();
    }, readingTime);
  };
  // The same toast goes on with the next push, so the time has to start again here.
  useEffect(() => {
    start();
    return () => window.clearTimeout(state.current.timer);
  }, [push]);

  const set = (part: 'pointer' | 'focus', value: boolean) => () => {
    state.current[part] = value;
    if (!value && state.current.overdue) start();
  };
  return {
    onPointerEnter: set('pointer', true),
    onPointerLeave: set('pointer', false),
    onFocusIn: set('focus', true),
    onFocusOut: set('focus', false),
  };
}
