export { isNative } from '../platform';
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
  isStaff,
  type SessionUser,
  type UserRole,
} from './user';
