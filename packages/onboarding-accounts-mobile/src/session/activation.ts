import { getDeviceName, isSessionSharingEnabled } from '@frontend/security-mobile';
import type { Credentials, SessionValues } from '../store/account';
import { t } from '../texts';
import {
  ActivationError,
  handleRegularActivateAccount,
  handleRegularConfirmAccount,
  handleRegularLogin,
  type LoginRefusal,
} from './handlers';

export type Activation = Credentials & { code: string };

/** The other apps get a session that names its device, which only a sign-in opens. */
async function handleSessionSharingActivateAccount({
  code,
  ...login
}: Activation & { deviceName: string }): Promise<SessionValues> {
  await handleRegularActivateAccount({ email: login.email, code });
  const session = await handleRegularLogin(login);
  if (!session) throw new Error('The activated account could not be signed in to');
  return session;
}

export async function activateAccount({ email, password, code }: Activation) {
  const deviceName = getDeviceName();
  return (await isSessionSharingEnabled().catch(() => false))
    ? handleSessionSharingActivateAccount({ email, code, deviceName, password })
    : handleRegularActivateAccount({ email, code });
}

/** One way serves both settings: `useSessionSharing` offers the session, or keeps it back. */
export const confirmAccountV2 = (_: { disableSessionSharing: boolean }) =>
  handleRegularConfirmAccount();

export interface Entry {
  session: SessionValues;
  /** False when the account proved to be active already. */
  isActivation: boolean;
}

/** Refusals that only an active account gets, for a step that the sign-up doesn't have. */
const SIGN_IN_STEPS = ['Unapproved device', 'Mandatory device approval', 'Two-factor required'];

const login = (credentials: Credentials, onRefusal?: (reason: LoginRefusal) => void) =>
  handleRegularLogin({ ...credentials, deviceName: getDeviceName(), onRefusal }).catch((error) => {
    if (!SIGN_IN_STEPS.includes(error.message)) throw error;
    throw new ActivationError(t('ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_ACTIVE'));
  });

/** For the password that the account was just created with. */
export async function enterWithKnownPassword({ code, ...credentials }: Activation): Promise<Entry> {
  try {
    return { session: await activateAccount({ ...credentials, code }), isActivation: true };
  } catch (error) {
    // The code is spent if its answer was lost, or if the link was opened on another device.
    const session = await login(credentials).catch((refusal) => {
      if (refusal instanceof ActivationError) throw refusal;
    });
    if (!session) throw error;
    return { session, isActivation: false };
  }
}

/**
 * The activation takes no password. It is tried first, or the owner of an address could be led
 * into an account whose password someone else chose.
 */
export async function enterWithTypedPassword({ code, ...credentials }: Activation): Promise<Entry> {
  let isWrong = false;
  const session = await login(credentials, (reason) => {
    isWrong = reason === 'Invalid sign-in';
  });
  if (session) return { session, isActivation: false };
  if (isWrong) throw new ActivationError(t('ONBOARDING.ACTIVATION_SIGNIN.WRONG_CREDENTIALS'));
  return enterWithKnownPassword({ ...credentials, code });
}
