export { isNative } from '../platform';
export { sessionMemory } from './memory';
export * from './roles';
export { secureStorage } from './secure-storage';
export {
  bumpSessionGeneration,
  clearSession,
  getBearerToken,
  getSessionGeneration,
  isSignedIn,
  restoreSessionToken,
  sessionStamp,
  setSignedIn,
} from './state';
export {
  type AccessArea,
  type AccessPolicy,
  canRead,
  canWrite,
  type SessionUser,
} from './user';
