/*
 * Declares the calls that open, check, extend and end a customer's session, and those that fetch
 * tokens or further sessions from it. Signing in starts with a proof-of-work challenge, from
 * initSession or getPowChallenge, whose solution goes into loginV2's header. Afterwards
 * sessionStatus, sessionExpiration and sessionActivity report on the session, and logout or
 * deleteAllSessions ends it. Calls marked security: false are those that a signed-out visitor may
 * need.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult, withoutContent } from '../selectors';
import * as shape from '../shape';
import type { SecondFactorProof } from './account';

/**
 * Shared by initSession and getPowChallenge, so one solver serves both. Each further bit of
 * difficulty doubles the expected work: 10 bits take about 1,024 tries on average, 11 about 2,048.
 */
const proofOfWorkChallenge = shape.record({
  /** Hexadecimal text. */
  data: shape.text,
  /** Number of leading zero bits that the solution must reach. */
  difficulty: shape.number,
  /** Number of bytes in the solution. */
  randomness: shape.number,
});

/**
 * A reply without challenge2 is valid, so callers must handle a session start that sets no
 * challenge.
 */
const sessionStart = shape.record({
  challenge2: shape.optional(proofOfWorkChallenge, 'none'),
});

/** Both in milliseconds since the epoch. */
const sessionExtension = shape.record({
  sessionLastExtended: shape.number,
  sessionExpirationTime: shape.number,
});

/**
 * Being signed out is an ordinary answer here, authenticated: false, rather than a failed call.
 */
const sessionState = shape.record({
  /** Whether the session that the call carried belongs to a signed-in customer. */
  authenticated: shape.boolean,
});

/**
 * The server gives this expiry in seconds, unlike sessionExtension's milliseconds: one instant is
 * 1700000000 here and 1700000000000 there.
 */
const webSocketToken = shape.record({
  token: shape.text,
  expires: shape.optional(shape.unixSeconds, 'none'),
});

/**
 * Only the credentials' type is required by the compiler; the caller must supply the fields that
 * go with it.
 */
export interface SignInPayload {
  credentials: { type: string; user_identifier?: string; password?: string; assertion?: string };
  tfa?: SecondFactorProof;
  device_name?: string;
}

export const { initSession, initSessionCacheKeys } = operation('initSession', {
  module: 'sessions',
  method: 'GET',
  route: '/session',
  security: false,
  select: resultOf(sessionStart),
});

/** Takes the proof-of-work solution in the request's "x-pow" header. */
export const { loginV2, loginV2CacheKeys } = operation('loginV2', {
  module: 'sessions',
  method: 'POST',
  route: '/session',
  security: false,
  body: payload<SignInPayload>(),
  headerParams: true,
  select: withoutContent,
});

export const { sessionStatus, sessionStatusCacheKeys } = operation(
  'sessionStatus',
  {
    module: 'meta',
    method: 'GET',
    route: '/session/status',
    security: false,
    select: resultOf(sessionState),
  },
  'early',
);

/**
 * Time left is sessionExpirationTime minus Date.now(), without conversion: 1700000600000 less
 * 1700000000000 leaves 600000, ten minutes.
 */
export const { sessionExpiration, sessionExpirationCacheKeys } = operation(
  'sessionExpiration',
  {
    module: 'sessions',
    method: 'GET',
    route: '/session/expiration',
    select: resultOf(sessionExtension),
  },
  'early',
);

/**
 * Returns the same record as sessionExpiration, so a caller can replace its stored times with this
 * reply and needn't ask again.
 */
export const { sessionActivity, sessionActivityCacheKeys } = operation(
  'sessionActivity',
  {
    module: 'sessions',
    method: 'POST',
    route: '/session/activity',
    csrf: 'SESSIONEXTEND',
    select: resultOf(sessionExtension),
  },
  'early',
);

export const { logout, logoutCacheKeys } = operation('logout', {
  module: 'sessions',
  method: 'DELETE',
  route: '/session',
  query: ['require_reauthentication', 'preferred_asset_name'],
  headerParams: true,
  select: withoutContent,
});

/**
 * Only the plural route sets this apart from logout's address, as both send DELETE.
 */
export const { deleteAllSessions, deleteAllSessionsCacheKeys } = operation(
  'deleteAllSessions',
  {
    module: 'sessions',
    method: 'DELETE',
    route: '/sessions',
    query: ['include_current', 'preferred_asset_name'],
    select: withoutContent,
  },
  'early',
);

/**
 * Here the challenge is the whole result, while initSession nests it under challenge2.
 */
export const { getPowChallenge, getPowChallengeCacheKeys } = operation('getPowChallenge', {
  module: 'proofOfWork',
  method: 'GET',
  route: '/pow',
  security: false,
  select: resultOf(proofOfWorkChallenge),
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

/**
 * The empty record names no fields, so TypeScript offers callers none to read.
 */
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
  select: resultOf(shape.record({})),
});

/**
 * Made with operation, so unlike getInternalWebSocketsToken it exports no hook or query options.
 */
export const { getTradeWebSocketsToken, getTradeWebSocketsTokenCacheKeys } = operation(
  'getTradeWebSocketsToken',
  {
    module: 'sessions',
    method: 'GET',
    route: '/session/trade-websocket',
    select: resultOf(webSocketToken),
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
