export { isNative } from '../platform';
export * from './roles';
export { secureStorage } from './secure-storage';
export {
  bumpSessionGeneration,
  getBearerToken,
  getSessionGeneration,
  isSignedIn,
  restoreSessionToken,
  setSignedIn,
} from './state';
export {
  type AccessArea,
  canRead,
  canWrite,
  type SessionUser,
} from './user';
