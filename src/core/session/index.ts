export { isNative } from '../platform';
export { sessionMemory } from './memory';
export * from './roles';
export { secureStorage } from './secure-storage';
export {
  bumpSessionGeneration,
  clearSession,
  expireSession,
  getBearerToken,
  getSessionGeneration,
  hasSessionExpired,
  isSignedIn,
  restoreSessionToken,
  sessionOwner,
  sessionStamp,
  setSignedIn,
} from './state';
export { isSignedOutElsewhere, startAnew, watchTabs } from './tabs';
export {
  type AccessArea,
  type AccessPolicy,
  canRead,
  canWrite,
  type SessionUser,
} from './user';
