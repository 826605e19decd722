export { type Action, useAction } from './action';
export { type LoadOptions, useLoad } from './load';
export {
  isPageVisible,
  useDebounced,
  useExpiry,
  useInView,
  useMedia,
  usePageVisible,
  useReducedMotion,
  useVisibleInterval,
} from './page';
export { type Preview, usePreview } from './preview';
export { useQueryParam } from './query-param';
export { newClientId, useRequestKey } from './request-key';
