import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import type { SecondFactorProof, TwoFactorConfiguration } from './account';

/** What a reset of the password takes besides its link. */
const secretKeyInfo = shape.record({
  /** Present when the account has a master key. */
  secret: shape.optional(
    shape.record({ id: shape.text, type: shape.oneOf<TwoFactorConfiguration['type']>() }),
    'none',
  ),
});
export type SecretKeyInfo = TypeOf<typeof secretKeyInfo>;

const recovery = { module: 'recovery', method: 'POST', security: false } as const;

/** Takes `email` and a proof of work. It answers alike whether or not the address has an account. */
export const { requestPasswordReset, requestPasswordResetCacheKeys } = operation(
  'requestPasswordReset',
  {
    ...recovery,
    route: '/recovery/password',
    body: payload<{ email: string }>(),
    headerParams: true,
    select: withoutContent,
  },
);

/** As `requestPasswordReset`, for an e-mail that names the username. */
export const { requestUsername, requestUsernameCacheKeys } = operation('requestUsername', {
  ...recovery,
  route: '/recovery/username',
  body: payload<{ email: string }>(),
  headerParams: true,
  select: withoutContent,
});

/** Takes the `code` of a reset link and a proof of work. */
export const { getAccountSecretKeyInfo, getAccountSecretKeyInfoCacheKeys } = operation(
  'getAccountSecretKeyInfo',
  {
    ...recovery,
    route: '/recovery/secret-key',
    body: payload<{ code: string }>(),
    headerParams: true,
    select: resultOf(secretKeyInfo),
  },
);

/** Takes the link's `key`, the new `password` and, for an account with a master key, `tfa`. */
export const { resetPassword, resetPasswordCacheKeys } = operation('resetPassword', {
  ...recovery,
  route: '/account/password/reset',
  body: payload<{ key: string; password: string | undefined; tfa?: SecondFactorProof }>(),
  select: resultOf(shape.boolean),
});
