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
export { apiRequest, type Method, takeOutdated } from './request';
