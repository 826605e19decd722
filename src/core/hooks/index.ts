export { type Action, useAction } from './action';
export { useLatest, useStableCall } from './latest';
export { type Loaded, type LoadOptions, useLoad } from './load';
export { useObjectUrl } from './object-url';
export {
  isPageVisible,
  useDebounced,
  useExpiry,
  useInView,
  useMedia,
  useOutsidePress,
  usePageReturn,
  usePageVisible,
  useReducedMotion,
  useVisibleInterval,
} from './page';
export { type CursorPage, type Paging, usePaging } from './paging';
export { type Preview, usePreview } from './preview';
export { useQueryParam } from './query-param';
export { newClientId, useRequestKey } from './request-key';
export { type ScreenRecords, useScreenRecords } from './screen-records';
