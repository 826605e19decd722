export { pauseLiveStream, subscribeLiveStream } from './connection';
export { onLiveEvent } from './events';
export { useLiveRefresh, usePollingFallback, useRealtime, useUnreadMessageCount } from './hooks';
