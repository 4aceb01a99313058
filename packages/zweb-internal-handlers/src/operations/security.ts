import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import type { IdentityProof, IdentityProvider } from './identityProviders';

type UserVerification = 'required' | 'preferred' | 'discouraged';

const passkeyDescriptor = shape.record({ id: shape.text, type: shape.oneOf<'public-key'>() });

/** WebAuthn's request options; bytes are base64url text. */
export const passkeyRequest = shape.record({
  challenge: shape.text,
  rpId: shape.optional(shape.text, 'none'),
  userVerification: shape.optional(shape.oneOf<UserVerification>(), 'none'),
  allowCredentials: shape.optional(shape.completeList(passkeyDescriptor), 'none'),
});
export type PasskeyRequest = TypeOf<typeof passkeyRequest>;

/** WebAuthn's creation options. */
const passkeyCreation = shape.record({
  challenge: shape.text,
  rp: shape.record({ id: shape.optional(shape.text, 'none'), name: shape.text }),
  user: shape.record({ id: shape.text, name: shape.text, displayName: shape.text }),
  pubKeyCredParams: shape.completeList(
    shape.record({ alg: shape.number, type: shape.oneOf<'public-key'>() }),
  ),
  authenticatorSelection: shape.optional(
    shape.record({
      residentKey: shape.optional(shape.oneOf<UserVerification>(), 'none'),
      userVerification: shape.optional(shape.oneOf<UserVerification>(), 'none'),
    }),
    'none',
  ),
  excludeCredentials: shape.optional(shape.completeList(passkeyDescriptor), 'none'),
});
export type PasskeyCreation = TypeOf<typeof passkeyCreation>;

const createTfaResult = {
  /** The shared secret. */
  data: shape.text,
  /** `interval` is in seconds. */
  params: shape.record({
    algo: shape.text,
    otplen: shape.number,
    interval: shape.optional(shape.number, 'none'),
  }),
};
export type CreateTfaResult = {
  [Name in keyof typeof createTfaResult]: TypeOf<(typeof createTfaResult)[Name]>;
};

/** What stands behind a step-up: a method's code, or the password of an account without methods. */
export interface StepUpProof {
  otp?: string;
  otp_id?: string;
  password?: string;
  /** For an account that has no password either. */
  identity?: IdentityProof;
}

export interface TfaConfirmation {
  step_up: string;
  /** The first code of an authenticator, a passkey's attestation as JSON, or the master key. */
  code: string;
  /** Of a passkey: the device that made it. */
  name?: string;
  /** The id of a method that goes as this one comes. */
  replaces?: string;
}

export interface PasswordChange {
  password?: string;
  new_password: string;
  step_up?: string;
}

const stepUpToken = shape.record({
  token: shape.text,
  expires: shape.optional(shape.unixSeconds, 'none'),
});
export type StepUpToken = TypeOf<typeof stepUpToken>;

const identityProviderLink = shape.record({
  provider: shape.oneOf<IdentityProvider>(),
  email: shape.optional(shape.text, 'none'),
});
export type IdentityProviderLink = TypeOf<typeof identityProviderLink>;

const change = { module: 'account', method: 'POST' } as const;

/** A token serves one change of its scope, in the session that asked for it. */
export const { createStepUpToken } = operation('createStepUpToken', {
  ...change,
  route: '/account/step-up/{scope}',
  body: payload<StepUpProof>(),
  select: resultOf(stepUpToken),
});

/** Begins a method in the slot `id`. It counts only once it is confirmed. */
export const { createAccountTfa } = operation('createAccountTfa', {
  ...change,
  route: '/account/settings/mfa/{id}',
  body: payload<{ step_up: string; type: 'google_auth_totp' | 'webauthn' | 'password' }>(),
  select: resultOf(
    shape.optional(
      shape.record({
        data: shape.optional(createTfaResult.data, 'none'),
        params: shape.optional(createTfaResult.params, 'none'),
        challenge: shape.optional(passkeyCreation, 'none'),
      }),
      'none',
      {},
    ),
  ),
});

export const { confirmAccountTfa } = operation('confirmAccountTfa', {
  ...change,
  route: '/account/settings/mfa/{id}/confirm',
  body: payload<TfaConfirmation>(),
  select: withoutContent,
});

/** `variant` is the method's type. */
export const { updateTwoFactorConfiguration } = operation('updateTwoFactorConfiguration', {
  module: 'account',
  method: 'PUT',
  route: '/account/settings/mfa/{id}/{variant}',
  body: payload<{ description?: string }>(),
  select: withoutContent,
});

/** An account with a password gives `password`; one with a second factor, or with neither, `step_up`. */
export const { changePassword } = operation('changePassword', {
  ...change,
  route: '/account/password',
  body: payload<PasswordChange>(),
  select: withoutContent,
});

/** Sends a code to the new address. The same address may ask again without another step-up. */
export const { requestEmailChange } = operation('requestEmailChange', {
  ...change,
  route: '/account/email',
  body: payload<{ email: string; step_up?: string }>(),
  select: withoutContent,
});

export const { confirmEmailChange } = operation('confirmEmailChange', {
  ...change,
  route: '/account/email/confirm',
  body: payload<{ verification_code: string }>(),
  select: withoutContent,
});

/** For a sign-in: it names no account, so any of the device's passkeys may answer. */
export const { getPasskeyChallenge } = operation('getPasskeyChallenge', {
  module: 'sessions',
  method: 'POST',
  route: '/session/passkey',
  security: false,
  select: resultOf(passkeyRequest),
});

export const {
  listIdentityProviderLinks,
  listIdentityProviderLinksCacheKeys,
  createListIdentityProviderLinksQueryOptions,
  useListIdentityProviderLinks,
} = query(
  'listIdentityProviderLinks',
  {
    module: 'identityProviders',
    method: 'GET',
    route: '/account/idp',
    select: resultOf(shape.list(identityProviderLink)),
  },
  'early',
);
