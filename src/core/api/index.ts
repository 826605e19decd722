export {
  ApiError,
  errorCode,
  errorStatus,
  errorText,
  failureText,
  fieldErrors,
  isAnswerLost,
  isConflict,
  isOutdated,
  isRetryable,
  offlineError,
} from './error';
export { apiPath, withQuery } from './paths';
export { apiQuestion, apiRequest, type Method } from './request';
