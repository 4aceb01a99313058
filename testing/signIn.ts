import {
  getChallengeSolution,
  initSession,
  sessionService,
  setAuthenticated,
  setCsrfAuthToken,
} from '@frontend/monorepo-auth-native-legacy';
import { loginV2 } from '@frontend/zweb-internal-handlers';
import type { Dispatch } from '@reduxjs/toolkit';
import { DEMO_CODE, DEMO_PASSWORD } from '../sandbox/seeds/customers';

/** Signs a demo customer in without the screens. */
export async function signIn(dispatch: Dispatch, email = 'demo@vorlan.test'): Promise<void> {
  const { data } = await initSession();
  if (!data.result.challenge2) throw new Error('The backend gave no challenge');
  const solution = await getChallengeSolution(data.result.challenge2);
  const { response } = await loginV2({
    headers: { 'x-pow': solution },
    payload: {
      credentials: { type: 'username_password', user_identifier: email, password: DEMO_PASSWORD },
      // Only the customer who has this authenticator is asked for it.
      tfa: { otp: DEMO_CODE, otp_id: 'totp-app' },
    },
  });
  await sessionService.saveSession();
  dispatch(setAuthenticated(true));
  dispatch(setCsrfAuthToken(response.headers.get('x-csrf-token') ?? ''));
}
