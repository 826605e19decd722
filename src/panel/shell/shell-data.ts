import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { ApiError, apiQuestion, apiRequest, errorText, isGone, type Method, offlineError } from '../../core/api';
import { inTime } from '../../core/api/in-time';
import { lineOf } from '../../core/api/server';
import { hideSplash, saveOfflineSnapshot, scheduleClassReminders, useAppResume } from '../../core/device';
import { raise, useWindowEvent } from '../../core/events';
import { useCatchUp, useExpiry, useLatest, useUnderWay, useVisibleInterval } from '../../core/hooks';
import { useLiveRefresh, useUnreadMessageCount } from '../../core/live';
import { useEnabledModules, useModulesRead } from '../../core/modules';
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
  const [isWriting, followWrite] = useUnderWay();
  const [isSettling, followReload] = useUnderWay();
  const [toast, showToast] = useState({ text: '' });
  const setToast = useCallback((text: string) => showToast({ text }), []);
  // A success is not gone before the dialog that it is about.
  useExpiry(!isSettling && toast.text && toast, toastTime(toast.text), () => setToast(''));
  const [unreadNotifications, setUnreadNotifications] = useState(0);
  const [unreadMessages, setUnreadMessages] = useState(0);
  const unreadAnnouncements = useUnreadAnnouncementsCount(user.role !== 'platform');
  useModulesRead();
  const { enabled: modules } = useEnabledModules();
  const noticeNews = useNewsFollowed();

  /** How often there was news of the shared data. An answer has it all when there was none since its question. */
  const news = useRef(0);
  const [isOutdated, setOutdated] = useState(false);
  const fallBehind = useCallback(() => {
    news.current++;
    setOutdated(true);
  }, []);
  useWindowEvent('orva-outdated', fallBehind);
  // Whoever gives up a write that is under way, and looks for what it has made, is not to take it for missing.
  const isBehind = isOutdated || isWriting;
  const [isMissing, setMissing] = useState(false);
  useLayoutEffect(() => () => setMissing(false), [isBehind]);
  const loaded = data !== noData;
  /** What is coming in is not missing, however long it takes. */
  const [line, setLine] = useState<ReturnType<typeof lineOf>>('');
  useVisibleInterval(() => setLine(lineOf('/bootstrap', loaded ? 20_000 : 10_000)), 1000);

  const shared = useShared(async () => {
    const { current: known } = news;
    try {
      const whole = complete(await apiRequest<BootstrapData>('/bootstrap'));
      if (known === news.current) setOutdated(false);
      setData(whole);
      scheduleClassReminders(whole).catch(ignore);
    } catch (failure) {
      setMissing(true);
      throw failure;
    }
  });
  const figures = useShared(async () => setStats(await apiRequest('/dashboard')));
  const notifications = useShared(async () => {
    const answer = await apiRequest<Notifications>('/notifications');
    setUnreadNotifications(answer.unread ?? 0);
    noticeNews(answer);
  });
  // The figures are told of beside the data, never in their place.
  const figuresError = [figures.error, notifications.error].find((one) => one && !isGone(one));
  const silence = !loaded && line === 'silent' ? offlineError() : undefined;
  const error =
    !loaded && line === 'coming' ? undefined : (shared.error ?? silence ?? (loaded ? figuresError : undefined));
  const isKeptOut = useLatest(!loaded && error !== undefined);
  useEffect(() => {
    if (loaded || line || error !== undefined) hideSplash();
  }, [loaded, line, error]);

  /** Whoever waits for it goes on after a while: a line that hangs must not keep a dialog open that has done its work. */
  const reload = useCallback(async () => {
    fallBehind();
    for (const { reload } of [figures, notifications]) void reload();
    // Whoever cannot get in asks beside a first question that hangs.
    if (isKeptOut.current && lineOf('/bootstrap') === 'silent') shared.load().catch(ignore);
    await inTime(shared.reload()).catch(ignore);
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
      const answer = await tell(followWrite(send));
      // A changed record must not open again as it was. After any other write nobody is to doubt for long that it is done.
      const isChange = ['version', 'expected_version'].some((name) => name in Object(body));
      await followReload(() => inTime(reload(), isChange ? 10_000 : 2000)).catch(ignore);
      return answer;
    },
    [],
  );

  const writeAttendance: WriteAttendance = useCallback(async (saving) => {
    const answer = await saving;
    // The list shows what was saved already: the data may be long in coming.
    if (answer.status !== 'queued_offline') void reload();
    return answer;
  }, []);

  useEffect(() => void reload(), []);

  useEffect(() => {
    if (!data.occurrences) return;
    const coaches = isStaff(user.role) || user.role === 'instructor';
    const coaching = coaches && canRead(user, 'learning') && !!modules?.has('learning');
    saveOfflineSnapshot(user, data, coaching).catch(ignore);
  }, [data, modules, user]);

  useNotificationLanguage(user);
  useLiveRefresh(user, ['notification.new', 'notification.read'], notifications.ask);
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
    loaded,
    error,
    behind: isBehind ? (line !== 'coming' && (isMissing || line) ? 'missing' : 'loading') : '',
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

/** A part of what all sections show. Why it could not be loaded is told to whoever has asked for it. */
function useShared(load: () => Promise<void>) {
  const [error, setError] = useState<unknown>();
  const loadAndTell = async () => {
    try {
      await load();
      setError(undefined);
    } catch (failure) {
      if (isGone(failure)) setError(failure);
      throw failure;
    }
  };
  const { ask } = useCatchUp(loadAndTell, null, true);
  return { error, setError, ask, load: loadAndTell, reload: () => ask().then(setError) };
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
