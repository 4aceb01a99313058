/*
 * Takes a new customer from creating an account to activating it and filling in the profile. An
 * e-mail sign-up runs createAccount, then activateAccount with the code, with resendActivation in
 * between if needed; confirmAccountV2 takes the place of activation for identity providers. Every
 * call selects withoutContent, so callers get no account data back.
 */
import { operation } from '../operation';
import { payload } from '../row';
import { withoutContent } from '../selectors';

export const { createAccount } = operation('createAccount', {
  module: 'account',
  method: 'POST',
  route: '/account',
  security: false,
  body: payload<{ email: string; password: string }>(),
  select: withoutContent,
});

/**
 * Needs the address alone, so the password needn't be kept for a resend.
 */
export const { resendActivation } = operation('resendActivation', {
  module: 'account',
  method: 'POST',
  route: '/account/activate/resend',
  security: false,
  body: payload<{ email: string }>(),
  select: withoutContent,
});

/** Takes "x-pow", and signs in as `loginV2` does. */
export const { activateAccount } = operation('activateAccount', {
  module: 'account',
  method: 'POST',
  route: '/account/activate',
  security: false,
  body: payload<{ email: string; code: string; preconfirmed: boolean; session_type: 'extended' }>(),
  headerParams: true,
  select: withoutContent,
});

/** The same for someone whom an identity provider has vouched for. */
export const { confirmAccountV2 } = operation('confirmAccountV2', {
  module: 'account',
  method: 'POST',
  route: '/account/confirm',
  security: false,
  body: payload<{
    confirmation_method: { type: 'identity_provider' };
    /**
     * A literal type: the compiler accepts no other mode.
     */
    post_confirmation_mode: { type: 'login' };
  }>(),
  headerParams: true,
  select: withoutContent,
});

/**
 * The one call here without security: false, so it comes after signing in.
 */
export const { updateProfile } = operation('updateProfile', {
  module: 'account',
  method: 'PUT',
  route: '/account/profile',
  /** `province` is an id of the country's `provinces`. */
  body: payload<{ country: string; province?: number; reward_code?: string }>(),
  select: withoutContent,
});
