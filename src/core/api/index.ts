export {
  ApiError,
  errorCode,
  errorStatus,
  errorText,
  fieldErrors,
  isConflict,
  isRetryable,
  offlineError,
} from './error';
export { apiPath, withQuery } from './paths';
export { apiRequest, type Method, takeOutdated } from './request';
