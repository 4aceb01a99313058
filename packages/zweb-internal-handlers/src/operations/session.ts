import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface ProofOfWorkChallenge {
  /** Hexadecimal text. */
  data: string;
  /** Number of leading zero bits that the solution must reach. */
  difficulty: number;
  /** Number of bytes in the solution. */
  randomness: number;
}

export interface SessionStart {
  challenge2?: ProofOfWorkChallenge;
}

/** Both in milliseconds since the epoch. */
export interface SessionExtension {
  sessionLastExtended: number;
  sessionExpirationTime: number;
}

export interface SessionStatus {
  /** Whether the session that the call carried belongs to a signed-in customer. */
  authenticated: boolean;
}

export interface WebSocketToken {
  token: string;
  /** In seconds since the epoch. */
  expires?: number;
}

export const { initSession, initSessionCacheKeys } = operation('initSession', {
  module: 'sessions',
  method: 'GET',
  route: '/session',
  security: false,
  select: selectResult<SessionStart>,
});

/** Takes the proof-of-work solution in the request's "x-pow" header. */
export const { loginV2, loginV2CacheKeys } = operation('loginV2', {
  module: 'sessions',
  method: 'POST',
  route: '/session',
  security: false,
  body: true,
  headerParams: true,
  select: selectResult<unknown>,
});

export const { sessionStatus, sessionStatusCacheKeys } = operation(
  'sessionStatus',
  {
    module: 'meta',
    method: 'GET',
    route: '/session/status',
    security: false,
    select: selectResult<SessionStatus>,
  },
  'early',
);

export const { sessionExpiration, sessionExpirationCacheKeys } = operation(
  'sessionExpiration',
  {
    module: 'sessions',
    method: 'GET',
    route: '/session/expiration',
    select: selectResult<SessionExtension>,
  },
  'early',
);

export const { sessionActivity, sessionActivityCacheKeys } = operation(
  'sessionActivity',
  {
    module: 'sessions',
    method: 'POST',
    route: '/session/activity',
    csrf: 'SESSIONEXTEND',
    select: selectResult<SessionExtension>,
  },
  'early',
);

export const { logout, logoutCacheKeys } = operation('logout', {
  module: 'sessions',
  method: 'DELETE',
  route: '/session',
  query: ['require_reauthentication', 'preferred_asset_name'],
  headerParams: true,
  select: selectResult<unknown>,
});

export const { deleteAllSessions, deleteAllSessionsCacheKeys } = operation(
  'deleteAllSessions',
  {
    module: 'sessions',
    method: 'DELETE',
    route: '/sessions',
    query: ['include_current', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'early',
);

export const { getPowChallenge, getPowChallengeCacheKeys } = operation('getPowChallenge', {
  module: 'proofOfWork',
  method: 'GET',
  route: '/pow',
  security: false,
  select: selectResult<ProofOfWorkChallenge>,
});

export const {
  createChildSessionGrant,
  createChildSessionGrantCacheKeys,
  createCreateChildSessionGrantQueryOptions,
  useCreateChildSessionGrant,
} = query(
  'createChildSessionGrant',
  {
    module: 'session',
    method: 'GET',
    route: '/session/child',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getFuturesApiSession,
  getFuturesApiSessionCacheKeys,
  createGetFuturesApiSessionQueryOptions,
  useGetFuturesApiSession,
} = query('getFuturesApiSession', {
  module: 'sessions',
  method: 'GET',
  route: '/session/futures',
  query: ['child', 'preferred_asset_name'],
  select: selectResult<object>,
});

export const { getTradeWebSocketsToken, getTradeWebSocketsTokenCacheKeys } = operation(
  'getTradeWebSocketsToken',
  {
    module: 'sessions',
    method: 'GET',
    route: '/session/trade-websocket',
    select: selectResult<WebSocketToken>,
  },
  'early',
);

export const {
  getInternalWebSocketsToken,
  getInternalWebSocketsTokenCacheKeys,
  createGetInternalWebSocketsTokenQueryOptions,
  useGetInternalWebSocketsToken,
} = query('getInternalWebSocketsToken', {
  module: 'sessions',
  method: 'GET',
  route: '/session/internal-websocket',
  select: selectResult<unknown>,
});
