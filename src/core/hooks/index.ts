export { type Action, useAction } from './action';
export { catchUp, outdateEverything, useCatchUp } from './catch-up';
export { useCreation } from './creation';
export { useDocumentTitle } from './document-title';
export { useDraft } from './draft';
export { useForm } from './form';
export { useFragmentToken } from './fragment-token';
export { useLatest, useStableCall } from './latest';
export { useLeaveGuard } from './leave-guard';
export { type Loaded, type LoadOptions, useLoad } from './load';
export { useMountedRef } from './mounted';
export { useObjectUrl } from './object-url';
export { useOpened } from './opened';
export { isHeld, useOwnChanges } from './own-changes';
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
export { type CursorPage, usePaging } from './paging';
export { type Preview, usePreview } from './preview';
export { useQueryParam } from './query-param';
export { newClientId, useReference, useRequestKey } from './request-key';
export { type ScreenRecords, useScreenRecords } from './screen-records';
