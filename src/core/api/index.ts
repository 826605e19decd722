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
export { apiPath, type QueryValue, withQuery } from './paths';
export { apiRequest, type Method, takeOutdated } from './request';
