export { apiChange } from './change';
export { apiCreation } from './creation';
export {
  ApiError,
  errorCode,
  errorStatus,
  errorText,
  failureText,
  isAnswerLost,
  isConflict,
  isGone,
  isOutdated,
  isRetryable,
  offlineError,
} from './error';
export { fieldErrors } from './field-errors';
export { isHeld } from './held';
export { apiPath, withQuery } from './paths';
export { apiQuestion, apiRequest, type Method } from './request';
export { loadShared } from './shared';
