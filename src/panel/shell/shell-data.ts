import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest, errorStatus, errorText, takeOutdated } from '../../core/api';
import {
  dropRefusedAttendance,
  dropSettledAttendance,
  hideSplash,
  queueOfflineAttendance,
  saveOfflineSnapshot,
  scheduleClassReminders,
  useAppResume,
} from '../../core/device';
import { useWindowEvent } from '../../core/events';
import { useExpiry } from '../../core/hooks';
import { useLiveRefresh, useUnreadMessageCount } from '../../core/live';
import { readEnabledModules, useEnabledModules } from '../../core/modules';
import type { AttendanceWrite, BootstrapData } from '../../core/records';
import type { Act, Reload } from '../../core/screen-props';
import { canRead, isNative, isStaff, type SessionUser } from '../../core/session';
import { useUnreadAnnouncementsCount } from '../../core/unread-announcements';
import { useDialogClosed } from '../../ui';
import { getLanguage, translate, translateServerMessage } from '../../ui/translation';

interface ShellData {
  data: BootstrapData;
  /** The server's figures for the organizer's dashboard. */
  stats: Record<string, unknown>;
  /** There is data to show, if only of an earlier load. */
  loaded: boolean;
  /** Why the last load failed; undefined after a good one. */
  error: unknown;
  reload: Reload;
  act: Act;
  toast: string;
  setToast: (text: string) => void;
  unreadNotifications: number;
  unreadMessages: number;
  setUnreadMessages: (count: number) => void;
  unreadAnnouncements: number;
  modules: ReadonlySet<string> | undefined;
}

const toastTime = 5000;

/** Stands in the place of the data until the first load. */
const noData: BootstrapData = {};

/** The panel's shared data, its one way to write, and the counts of its badges. */
export function useShellData(user: SessionUser): ShellData {
  const [data, setData] = useState(noData);
  const [stats, setStats] = useState<Record<string, unknown>>({});
  const [error, setError] = useState<unknown>();
  const [toast, setToast] = useState('');
  useExpiry(toast, toastTime, () => setToast(''));
  const [unreadNotifications, setUnreadNotifications] = useState(0);
  const [unreadMessages, setUnreadMessages] = useState(0);
  const unreadAnnouncements = useUnreadAnnouncementsCount(user.role !== 'platform');
  const { enabled: modules } = useEnabledModules();
  /** Shared by full loads and notification counts: the count that was asked for last wins. */
  const loadSequence = useRef(0);
  const hadConflict = useRef(false);

  const reload = useCallback(async () => {
    const sequence = ++loadSequence.current;
    takeOutdated();
    void readEnabledModules();
    try {
      const [bootstrap, dashboard, notifications] = await Promise.all([
        apiRequest<BootstrapData>('/bootstrap'),
        apiRequest<Record<string, unknown>>('/dashboard'),
        apiRequest<{ unread?: number }>('/notifications'),
      ]);
      setData(bootstrap);
      setStats(dashboard);
      if (sequence === loadSequence.current) setUnreadNotifications(notifications.unread ?? 0);
      setError(undefined);
      scheduleClassReminders(bootstrap.occurrences ?? []).catch(ignore);
      if (hadConflict.current) {
        hadConflict.current = false;
        dropSettledAttendance(bootstrap.attendance ?? [], user).catch(ignore);
      }
    } catch (problem) {
      setError(problem);
    }
    hideSplash();
  }, [user]);

  const refreshNotifications = useCallback(async () => {
    const sequence = ++loadSequence.current;
    try {
      const { unread } = await apiRequest<{ unread?: number }>('/notifications');
      if (sequence === loadSequence.current) setUnreadNotifications(unread ?? 0);
    } catch {
      // The last count stays.
    }
  }, []);

  const act: Act = useCallback(
    async <T>(...[path, body, method]: Parameters<Act>) => {
      let answer: T;
      try {
        answer = await apiRequest<T>(path, body, method);
      } catch (problem) {
        if (isNative && path === '/attendance' && errorStatus(problem) === 0) {
          const kept = await queueOfflineAttendance(body as AttendanceWrite, user);
          setToast(kept.message);
          return kept as T;
        }
        setToast(errorText(problem));
        throw problem;
      }
      const { message } = answer as { message?: unknown };
      setToast(message ? translateServerMessage(String(message)) : translate('Zmiany zostały zapisane'));
      if (path === '/attendance') {
        dropRefusedAttendance((body as AttendanceWrite).occurrence_id, user).catch(ignore);
      }
      await reload();
      return answer;
    },
    [reload, user],
  );

  useEffect(() => {
    void reload();
  }, [reload]);

  useEffect(() => {
    if (!data.occurrences) return;
    const coaches = isStaff(user.role) || user.role === 'instructor';
    const coaching = coaches && canRead(user, 'learning') && !!modules?.has('learning');
    saveOfflineSnapshot(user, data, coaching).catch(ignore);
  }, [data, modules, user]);

  useNotificationLanguage(user);
  useLiveRefresh(user, ['notification.new', 'notification.read'], refreshNotifications);
  useUnreadMessageCount(user, setUnreadMessages);
  useAppResume(reload);
  // The dialog that met a conflict keeps what was typed; the next one must not begin with the same old record.
  useDialogClosed(() => {
    if (takeOutdated()) void reload();
  });

  useWindowEvent('orva-sync', ({ sent, conflicts }) => {
    if (conflicts) {
      setToast(translate('Synchronizacja wykryła konflikt. Odśwież listę obecności i zatwierdź aktualne dane.'));
    } else if (sent > 0) {
      setToast(translate('Zsynchronizowano obecności: {0}', sent));
    }
    hadConflict.current ||= conflicts > 0;
    if (conflicts || sent > 0) void reload();
  });

  return {
    data,
    stats,
    loaded: data !== noData,
    error,
    reload,
    act,
    toast,
    setToast,
    unreadNotifications,
    unreadMessages,
    setUnreadMessages,
    unreadAnnouncements,
    modules,
  };
}

/** Tells the server once in which language to write notifications, unless the person has chosen one. */
function useNotificationLanguage({ id, role }: SessionUser) {
  useEffect(() => {
    if (role === 'platform') return;
    let open = true;
    const tell = async () => {
      const preferences = await apiRequest<{ language?: string; language_set?: boolean }>('/notifications/preferences');
      const language = getLanguage();
      if (open && preferences.language_set === false && preferences.language !== language) {
        await apiRequest('/notifications/language', { language });
      }
    };
    tell().catch(ignore);
    return () => {
      open = false;
    };
  }, [id, role]);
}

function ignore() {}
