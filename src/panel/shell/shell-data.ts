import { useCallback, useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { ApiError, apiQuestion, apiRequest, errorText, isGone, type Method } from '../../core/api';
import { inTime, questionPatience } from '../../core/api/in-time';
import { hideSplash, saveOfflineSnapshot, scheduleClassReminders, useAppResume } from '../../core/device';
import { raise, useWindowEvent } from '../../core/events';
import { noticeAnswer, useCatchUp, useExpiry } from '../../core/hooks';
import { useLiveRefresh, useUnreadMessageCount } from '../../core/live';
import { readEnabledModules, useEnabledModules } from '../../core/modules';
import type { BootstrapData } from '../../core/records';
import type { Act, Reload, WriteAttendance } from '../../core/screen-props';
import { canRead, isStaff, type SessionUser } from '../../core/session';
import { useUnreadAnnouncementsCount } from '../../core/unread-announcements';
import { getLanguage, translate, translateServerMessage } from '../../ui/translation';
import { useOutdatedCaughtUp } from './outdated';

interface ShellData {
  data: BootstrapData;
  /** The server's figures for the organizer's dashboard. */
  stats: Record<string, unknown>;
  /** There is data to show, if only of an earlier load. */
  loaded: boolean;
  /** Why the last load failed; undefined after a good one. */
  error: unknown;
  behind: Behind;
  reload: Reload;
  act: Act;
  writeAttendance: WriteAttendance;
  /** Every message is an object of its own: the same words have their time once more, and are read out once more. */
  toast: { text: string };
  setToast: (text: string) => void;
  unreadNotifications: number;
  unreadMessages: number;
  setUnreadMessages: (count: number) => void;
  unreadAnnouncements: number;
  modules: ReadonlySet<string> | undefined;
}

/** The server is known to hold newer shared data than these: they are "loading", or "missing" while no answer comes. */
export type Behind = '' | 'loading' | 'missing';

interface Notifications {
  unread?: number;
  items?: { category?: string; created_at?: string }[] | null;
}

/** Five seconds, or as long as it takes to read. */
const toastTime = (text: string) => Math.max(5000, text.length * 80);

/** Stands in the place of the data until the first load. */
const noData: BootstrapData = {};

/** The panel's shared data, its one way to write, and the counts of its badges. */
export function useShellData(user: SessionUser): ShellData {
  const [data, setData] = useState(noData);
  const [withMarks, setWithMarks] = useState<(data: BootstrapData) => BootstrapData>();
  useWindowEvent('orva-attendance', (layOver) => setWithMarks(() => layOver));
  const shown = useMemo(() => withMarks?.(data) ?? data, [data, withMarks]);
  const [stats, setStats] = useState<Record<string, unknown>>({});
  const [error, setError] = useState<unknown>();
  const [behind, setBehind] = useState<Behind>('');
  const [toast, showToast] = useState({ text: '' });
  const setToast = useCallback((text: string) => showToast({ text }), []);
  useExpiry(toast.text && toast, toastTime(toast.text), () => setToast(''));
  const [unreadNotifications, setUnreadNotifications] = useState(0);
  const [unreadMessages, setUnreadMessages] = useState(0);
  const unreadAnnouncements = useUnreadAnnouncementsCount(user.role !== 'platform');
  const { enabled: modules } = useEnabledModules();
  const noticeNews = useNewsFollowed();
  /** Shared by full loads and notification counts: the count that was asked for last wins. */
  const loadSequence = useRef(0);
  /** The latest full load that has brought data, and the latest that has ended in any way. Answers overtake each other. */
  const latestLoad = useRef({ applied: 0, ended: 0 });
  /** The first load that was asked for since the server is known to hold newer data: its answer has them. */
  const awaitedLoad = useRef(0);
  const fallBehind = useCallback(() => {
    awaitedLoad.current = loadSequence.current + 1;
    setBehind((now) => now || 'loading');
  }, []);
  useWindowEvent('orva-outdated', fallBehind);

  /** Gives the failure, if any. A quiet load that gets no answer leaves the panel as it was. */
  const load = useCallback(
    async ({ quiet = false } = {}): Promise<unknown> => {
      const sequence = ++loadSequence.current;
      void readEnabledModules(quiet);
      const latest = latestLoad.current;
      const newest = apiRequest<BootstrapData>('/bootstrap');
      const figures = Promise.all([
        apiRequest<Record<string, unknown>>('/dashboard'),
        apiRequest<Notifications>('/notifications'),
      ]);
      inTime(newest, questionPatience).catch(() => setBehind((now) => now && 'missing'));
      figures.catch(ignore);
      let failure: unknown;
      try {
        // The first data come together with their figures. Newer ones do not wait for these, which may never come.
        if (!latest.applied) setStats((await figures)[0]);
        const whole = complete(await newest);
        if (sequence < latest.applied) return;
        latest.applied = sequence;
        if (sequence >= awaitedLoad.current) setBehind('');
        setData(whole);
        scheduleClassReminders(whole).catch(ignore);
        const [dashboard, notifications] = await figures;
        if (sequence < latest.applied) return;
        setStats(dashboard);
        if (sequence === loadSequence.current) setUnreadNotifications(notifications.unread ?? 0);
        noticeNews(notifications);
      } catch (problem) {
        failure = problem;
      }
      if (quiet && failure !== undefined && !isGone(failure)) return failure;
      if (sequence > latest.ended) {
        latest.ended = sequence;
        setError(failure);
        hideSplash();
      }
      return failure;
    },
    [user],
  );
  const loadQuietly = async () => {
    const failure = await load({ quiet: true });
    if (failure) throw failure;
  };
  const askAgain = useCatchUp(loadQuietly, null, true);
  /** Whoever waits for it goes on after a while: a line that hangs must not keep a dialog open that has done its work. */
  const reload = useCallback(async () => {
    fallBehind();
    const loading = load();
    const settle = (failure: unknown) => (failure === undefined ? noticeAnswer() : askAgain(failure));
    inTime(loading, questionPatience).then(settle, settle);
    // Until the first answer there is nothing to show instead.
    await inTime(loading).catch((silence) => latestLoad.current.applied || setError(silence));
  }, [load]);

  const refreshNotifications = useCallback(async () => {
    const sequence = ++loadSequence.current;
    try {
      const notifications = await apiRequest<Notifications>('/notifications');
      if (sequence !== loadSequence.current) return;
      setUnreadNotifications(notifications.unread ?? 0);
      noticeNews(notifications);
    } catch {
      // The last count stays.
    }
  }, []);

  /** Tells in the toast what became of a write. */
  const tell = useCallback(async <T>(write: Promise<T>) => {
    try {
      const answer = await write;
      const { message } = answer as { message?: unknown };
      setToast(message ? translateServerMessage(String(message)) : translate('Zmiany zostały zapisane'));
      return answer;
    } catch (problem) {
      if (problem instanceof ApiError) setToast(errorText(problem));
      throw problem;
    }
  }, []);

  const act: Act = useCallback(
    async <T>(path: string, body?: unknown, method?: Method, send = () => apiRequest<T>(path, body, method)) => {
      const answer = await tell(send());
      await reload();
      return answer;
    },
    [reload, tell],
  );

  const writeAttendance: WriteAttendance = useCallback(
    async (saving) => {
      const answer = await saving;
      // The list shows what was saved already: the data may be long in coming.
      if (answer.status !== 'queued_offline') void reload();
      return answer;
    },
    [reload],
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
  useOutdatedCaughtUp();
  // A line that breaks ends several writes at once, and each is to be read.
  const lateNews = useRef<string[]>([]);
  useWindowEvent('orva-toast', ({ text }) =>
    showToast((shown) => {
      const told = shown.text === lateNews.current.join('\n') ? lateNews.current : [];
      lateNews.current = [...new Set([...told, text])];
      return { text: lateNews.current.join('\n') };
    }),
  );

  // The phone raises this whenever it finds the network again, also with nothing to send.
  useWindowEvent('orva-sync', ({ sent, conflicts, refusal }) => {
    if (refusal) {
      setToast(translate('Obecność nie została zapisana. {0}', refusal));
    } else if (conflicts) {
      setToast(translate('Synchronizacja wykryła konflikt. Odśwież listę obecności i zatwierdź aktualne dane.'));
    } else if (sent > 0) {
      setToast(translate('Zsynchronizowano obecności: {0}', sent));
    }
    if (refusal || conflicts || sent > 0 || error !== undefined) void reload();
  });

  return {
    data: shown,
    stats,
    loaded: data !== noData,
    error,
    behind,
    reload,
    act,
    writeAttendance,
    toast,
    setToast,
    unreadNotifications,
    unreadMessages,
    setUnreadMessages,
    unreadAnnouncements,
    modules,
  };
}

/** The server may write an empty list as null, and the status of a planned class as an empty one. */
function complete({ appointments, occurrences, ...lists }: BootstrapData): BootstrapData {
  return {
    ...Object.fromEntries(Object.entries(lists).map(([name, list]) => [name, list ?? []])),
    occurrences: (occurrences ?? []).map((one) => (one.status ? one : { ...one, status: 'scheduled' })),
    appointments: { ...appointments, slots: appointments?.slots ?? [], bookings: appointments?.bookings ?? [] },
  };
}

/**
 * What a notification tells of has changed, so what is shown follows: once a minute at most, and not in all open pages at
 * the same moment. A message has a live event of its own.
 */
function useNewsFollowed() {
  /** When the last news was made, once that is known. */
  const newsAt = useRef<string>(undefined);
  const followedAt = useRef(0);
  const [delay, setDelay] = useState(0);
  useExpiry(delay, delay, () => {
    followedAt.current = Date.now();
    setDelay(0);
    raise('orva-outdated');
  });
  return useCallback(({ items }: Notifications) => {
    const times = items?.map(({ category, created_at }) => (category !== 'message' && created_at) || '');
    const newest = times?.sort().at(-1) ?? '';
    const before = newsAt.current;
    if (before !== undefined && newest <= before) return;
    newsAt.current = newest;
    if (before === undefined) return;
    const rest = Math.max(0, followedAt.current + 60_000 - Date.now());
    setDelay((old) => old || rest + Math.random() * 15_000);
  }, []);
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
        await apiQuestion('/notifications/language', { language });
      }
    };
    tell().catch(ignore);
    return () => {
      open = false;
    };
  }, [id, role]);
}

function ignore() {}
