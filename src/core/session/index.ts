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
  type AccessPolicy,
  canRead,
  canWrite,
  isStaff,
  type Membership,
  type SessionUser,
  type UserRole,
} from './user';
