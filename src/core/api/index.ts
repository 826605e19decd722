export { apiChange, isHeld } from './change';
export {
  ApiError,
  errorCode,
  errorStatus,
  errorText,
  failureText,
  fieldErrors,
  isAnswerLost,
  isConflict,
  isGone,
  isOutdated,
  isRetryable,
  offlineError,
} from './error';
export { apiPath, withQuery } from './paths';
export { apiCreation, apiQuestion, apiRequest, type Method } from './request';
export { loadShared } from './shared';
