/*
 * Passes the shared session operations on unchanged, except `getPowChallenge` and `logout`: these
 * two are bound again from their declarations with `'early'`, together with their cache keys.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  approveDevice,
  approveDeviceCacheKeys,
  deleteAllSessions,
  deleteAllSessionsCacheKeys,
  initSession,
  initSessionCacheKeys,
  sessionActivity,
  sessionActivityCacheKeys,
  sessionExpiration,
  sessionExpirationCacheKeys,
  sessionStatus,
  sessionStatusCacheKeys,
} from '@frontend/zweb-internal-handlers';

export const { getPowChallenge, getPowChallengeCacheKeys } = shared.bindOperation(
  shared.getPowChallenge.declaration,
  'early',
);

export const { logout, logoutCacheKeys } = shared.bindOperation(shared.logout.declaration, 'early');
