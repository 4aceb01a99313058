import { isConsumer, isPay, isPro } from '@frontend/design-system-core';
import { keychain } from '@frontend/keychain';
import { getApiErrors } from '@frontend/monorepo-api-legacy';
import { persistentStorage } from '@frontend/storage';
import type { SignInTfaData, TfaMethodOption } from './SignInTfaContext';
import type { CredentialsType } from './signInRequest';

export const REQUIRES_DEVICE_APPROVAL = 'Required device approval';
export const SESSION_SHARING_ENABLED_STORAGE_KEY = 'sessionSharingEnabled';

export function getAppType(): 'pro' | 'consumer' | 'pay' {
  if (isPro) return 'pro';
  if (isConsumer) return 'consumer';
  if (isPay) return 'pay';
  throw new Error('Unsupported app type. Only pro, consumer, and pay app types are supported.');
}

export const isSessionSharingSwitchedOn = (): boolean =>
  persistentStorage.getBoolean(SESSION_SHARING_ENABLED_STORAGE_KEY) === true;

/** Whether the maker's apps on this phone sign in together. */
export const isSessionSharingEnabled = async (): Promise<boolean> =>
  (await keychain.isDeviceSecure()) && isSessionSharingSwitchedOn();

/** What the customer signed in with, as analytics tell it: never the name itself. */
export function getSignInTrackingCredentialType({
  type,
  username,
  provider,
}: {
  type: CredentialsType;
  username?: string;
  provider?: string;
}): string {
  if (type === 'username_password' && username)
    return username.includes('@') ? 'email' : 'username';
  return type === 'identity_provider' && provider ? provider : 'email';
}

const APPROVAL_ERRORS = ['Unapproved device', 'Mandatory device approval'];

/** The token that stands for the device's pending approval; it travels as the error's message. */
export function getUnapprovedDeviceErrorCheckToken(error: unknown): string | null {
  const errors = getApiErrors(error) ?? [];
  const entries = APPROVAL_ERRORS.map((wanted) => errors.find(({ type }) => type === wanted));
  return entries.find((entry) => entry !== undefined)?.msg ?? null;
}

export const getPrimaryTfa = (tfaData: SignInTfaData | undefined): TfaMethodOption | undefined =>
  tfaData?.main?.options?.find(({ primary }) => primary);
