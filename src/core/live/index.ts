export { liveStreamKey, subscribeLiveStream } from './connection';
export { type LiveStatus, onLiveEvent } from './events';
export {
  useLiveRefresh,
  usePollingFallback,
  useRealtime,
  useRealtimeStatus,
  useUnreadMessageCount,
} from './hooks';
