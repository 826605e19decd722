export { type Action, teller, useAction } from './action';
export { catchUp, noticeAnswer, outdateEverything, useCatchUp } from './catch-up';
export { useDocumentTitle } from './document-title';
export { useDraft } from './draft';
export { useForm } from './form';
export { useFragmentToken } from './fragment-token';
export { useLatest, useStableCall } from './latest';
export { type Loaded, type LoadOptions, type LoadState, useLoad } from './load';
export { useMountedRef } from './mounted';
export { useNewest, useNewestRecord } from './newest';
export { useObjectUrl } from './object-url';
export { useOpened } from './opened';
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
export { useRequestKey } from './request-key';
export { useReturned, useTodays } from './returned';
export { type ScreenRecords, useScreenRecords } from './screen-records';
export { useUnderWay } from './under-way';
