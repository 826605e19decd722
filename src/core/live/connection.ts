import { buildAuthHeaders } from '../api/headers';
import { fetchFromServer } from '../api/server';
import { listen, raise } from '../events';
import { isPageVisible } from '../hooks';
import type { SessionUser } from '../session';
import { deliver, type LiveStatus } from './events';
import { eventStreamParser } from './wire';

const seconds = 1000;
const minutes = 60 * seconds;

const firstDelay = 1 * seconds;
const longestDelay = 1 * minutes;
const highestAttempt = 8;
const silenceLimit = 65 * seconds;
const silenceCheck = 15 * seconds;
const linger = 4 * seconds;
const replacedPause = 2 * minutes;
const deniedPause = 10 * minutes;
const leastPauseWhenBusy = 30 * seconds;

// One connection serves every screen of the page.
let status: LiveStatus = 'idle';
/** Whom the connection serves; see `liveStreamKey`. */
let key = '';
let consumers = 0;
let connection: AbortController | undefined;
let reconnectTimer: ReturnType<typeof setTimeout> | undefined;
let lingerTimer: ReturnType<typeof setTimeout> | undefined;
let attempt = 0;
/** No reconnection before this time. */
let holdUntil = 0;
let holdReason: '' | 'replaced' | 'denied' = '';
let quickRetry = false;
let wasReady = false;
let listensToWindow = false;

/** Names the person and organization whom a connection serves; "" for nobody, who never connects. */
export function liveStreamKey(user: Pick<SessionUser, 'id' | 'tenant_id'> | null | undefined): string {
  return user?.id && user.tenant_id ? `${user.id}|${user.tenant_id}` : '';
}

export function getLiveStatus(): LiveStatus {
  return status;
}

/** Keeps the connection open for one more screen; gives the call that lets go of it. */
export function subscribeLiveStream(forKey: string): () => void {
  installLiveStreamListeners();
  clearTimeout(lingerTimer);
  if (forKey !== key) {
    key = forKey;
    resetLiveStream();
    hold('', 0);
    wasReady = false;
  }
  consumers++;
  if (!connection && !reconnectTimer) void connectLiveStream();

  let released = false;
  return () => {
    if (released) return;
    released = true;
    consumers--;
    if (consumers > 0) return;
    // The next screen usually subscribes at once.
    lingerTimer = setTimeout(() => {
      if (!consumers) resetLiveStream();
    }, linger);
  };
}

async function connectLiveStream(): Promise<void> {
  cancelReconnection();
  if (!consumers || !key) return;
  if (typeof ReadableStream === 'undefined' || typeof TextDecoder === 'undefined') return setStatus('fallback');
  dropConnection();
  if (navigator.onLine === false) return setStatus('fallback');

  const mine = new AbortController();
  connection = mine;
  if (status !== 'fallback') setStatus('connecting');
  try {
    const headers = { Accept: 'text/event-stream', ...(await buildAuthHeaders()) };
    if (connection !== mine) return;
    const response = await fetchFromServer('/events', { headers, signal: mine.signal });
    if (connection !== mine) return;
    if (!isEventStream(response)) {
      connection = undefined;
      response.body?.cancel().catch(() => {});
      afterRefusal(response);
      return;
    }
    await readEventStream(response.body, mine);
  } catch {
    // Lost connections and aborted ones are told apart below.
  }
  if (connection !== mine) return;
  connection = undefined;
  if (consumers) scheduleReconnect();
  else setStatus('idle');
}

function isEventStream(response: Response): response is Response & { body: ReadableStream<Uint8Array> } {
  const type = response.headers.get('Content-Type') ?? '';
  return response.ok && response.body !== null && /^text\/event-stream/i.test(type);
}

function afterRefusal(response: Response): void {
  const { status } = response;
  if (status === 401) {
    // Asking again is of no use before the person returns to the page or signs in anew.
    setStatus('fallback');
  } else if (status === 429 || status === 503) {
    const asked = Number(response.headers.get('Retry-After')) || 0;
    scheduleReconnect(Math.max(leastPauseWhenBusy, asked * seconds));
  } else {
    if (status === 403 || status === 404) hold('denied', deniedPause);
    scheduleReconnect();
  }
}

async function readEventStream(body: ReadableStream<Uint8Array>, mine: AbortController): Promise<void> {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  const feed = eventStreamParser((name, data) => {
    if (connection === mine) dispatchLiveEvent(name, data);
  });
  let lastActivity = Date.now();
  const watchdog = setInterval(() => {
    if (Date.now() - lastActivity > silenceLimit) mine.abort();
  }, silenceCheck);
  try {
    while (!mine.signal.aborted) {
      const { done, value } = await reader.read();
      if (done) return;
      lastActivity = Date.now();
      feed(decoder.decode(value, { stream: true }));
    }
  } finally {
    clearInterval(watchdog);
    reader.releaseLock();
  }
}

function dispatchLiveEvent(name: string, text: string): void {
  let data: { unread?: unknown; category?: unknown } | null | undefined;
  try {
    data = text === '' ? undefined : JSON.parse(text);
  } catch {
    return;
  }
  switch (name) {
    case 'ready': {
      const reason = wasReady ? 'reconnected' : 'connected';
      wasReady = true;
      attempt = 0;
      hold('', 0);
      setStatus('live');
      deliver('ready', data);
      if (data?.unread) deliver('unread', data.unread);
      deliver('resync', { reason });
      break;
    }
    case 'replaced':
      // Another page of the same person took over; it would be replaced in turn if this one came back at once.
      hold('replaced', replacedPause);
      break;
    case 'reconnect':
    case 'session':
      quickRetry = true;
      break;
    case 'ping':
      break;
    default:
      if (name === 'notification.changed' || (name === 'notification.new' && data?.category === 'announcement')) {
        raise('orva-announcements-changed');
      }
      deliver(name, data);
  }
}

function scheduleReconnect(delay = nextDelay()): void {
  if (!consumers || !key) return;
  cancelReconnection();
  quickRetry = false;
  attempt = Math.min(attempt + 1, highestAttempt);
  reconnectTimer = setTimeout(connectLiveStream, Math.max(delay, holdUntil - Date.now()));
  setStatus('fallback');
}

/** Grows with every failure, and is spread so that many clients do not come back in the same moment. */
function nextDelay(): number {
  if (quickRetry) return 400 + Math.random() * 600;
  return Math.min(longestDelay, firstDelay * 2 ** attempt) * (0.7 + Math.random() * 0.6);
}

function resumeLiveStream(): void {
  if (!consumers || !key || status === 'live') return;
  if (holdReason === 'replaced') hold('', 0);
  attempt = 0;
  if (holdUntil > Date.now()) scheduleReconnect();
  else if (!connection) void connectLiveStream();
}

/** Leaves the stream until there is a reason to resume it; screens ask for news themselves meanwhile. */
export function pauseLiveStream(): void {
  dropConnection();
  cancelReconnection();
  if (consumers) setStatus('fallback');
}

function resetLiveStream(): void {
  dropConnection();
  cancelReconnection();
  attempt = 0;
  quickRetry = false;
  setStatus('idle');
}

function installLiveStreamListeners(): void {
  if (listensToWindow) return;
  listensToWindow = true;
  document.addEventListener('visibilitychange', () => {
    if (isPageVisible()) resumeLiveStream();
  });
  window.addEventListener('online', resumeLiveStream);
  window.addEventListener('offline', pauseLiveStream);
  window.addEventListener('beforeprint', resumeLiveStream);
  listen('orva-notification', () => {
    deliver('resync', { reason: 'push' });
    resumeLiveStream();
  });
  listen('orva-session-expired', () => {
    key = '';
    resetLiveStream();
  });
}

function hold(reason: typeof holdReason, pause: number): void {
  holdReason = reason;
  holdUntil = reason ? Date.now() + pause : 0;
}

function cancelReconnection(): void {
  clearTimeout(reconnectTimer);
  reconnectTimer = undefined;
}

/** Whoever works for the dropped connection notices that it is no longer the current one, and stops. */
function dropConnection(): void {
  const dropped = connection;
  connection = undefined;
  dropped?.abort();
}

function setStatus(next: LiveStatus): void {
  if (next === status) return;
  status = next;
  deliver('realtime.status', { status });
}
