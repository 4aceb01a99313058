/*
 * Defines sign-in at POST /session with its result typed unknown, so callers must narrow it.
 */
import { operation } from '../operation';
import { selectResult } from '../selectors';

export const { loginV2, loginV2CacheKeys } = operation('loginV2', {
  module: 'sessions',
  method: 'POST',
  route: '/session',
  security: false,
  headerParams: true,
  body: true,
  select: selectResult<unknown>,
});
