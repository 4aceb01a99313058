import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

export type IdentityProvider = 'apple' | 'google';

/** A provider's word for who someone is. It counts once. */
export interface IdentityProof {
  provider: IdentityProvider;
  id_token: string;
  /** The token holds only its digest, so that a token caught on its way is of no use. */
  nonce: string;
}

const identityProviderResult = shape.record({
  /** `unlinked`: the address has an account, whose owner has not connected this identity. */
  account: shape.oneOf<'linked' | 'unlinked' | 'none'>(),
  username: shape.optional(shape.text),
  tfa_options: shape.optional(shape.unchecked(), 'none'),
});
export type IdentityProviderResult = TypeOf<typeof identityProviderResult>;

const module = 'identityProviders';

/**
 * Takes "x-pow". Its own cookie, which outlasts the session, lets `loginV2` or `confirmAccountV2`
 * follow within some minutes.
 */
export const { authenticateWithIdentityProvider } = operation('authenticateWithIdentityProvider', {
  module,
  method: 'POST',
  route: '/session/idp',
  security: false,
  body: payload<IdentityProof>(),
  headerParams: true,
  select: resultOf(identityProviderResult),
});

export const { linkIdentityProvider } = operation('linkIdentityProvider', {
  module,
  method: 'POST',
  route: '/account/idp',
  body: payload<IdentityProof & { step_up: string }>(),
  select: withoutContent,
});

export const { unlinkIdentityProvider } = operation('unlinkIdentityProvider', {
  module,
  method: 'DELETE',
  route: '/account/idp/{provider}',
  body: payload<{ step_up: string }>(),
  select: withoutContent,
});
