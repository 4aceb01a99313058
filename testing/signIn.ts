import {
  authenticatedSelector,
  getChallengeSolution,
  initSession,
  isLoggingOutSelector,
  logout,
  sessionService,
  setAuthenticated,
  setCsrfAuthToken,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { loginV2 } from '@frontend/zweb-internal-handlers';
import { filter, firstValueFrom, from } from 'rxjs';
import { DEMO_CODE, DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { store } from '../src/base/store/store';
import { askAsTest } from './browserFetch';

/** The store lasts as long as the test file, and with it the visit of the test before. */
export async function endVisit(): Promise<void> {
  if (authenticatedSelector(store.getState())) store.dispatch(logout());
  const isOver = (state: ReturnType<typeof store.getState>) =>
    signedOutSelector(state) && !isLoggingOutSelector(state);
  await firstValueFrom(from(store).pipe(filter(isOver)));
}

async function openSession(email: string) {
  const { data } = await initSession();
  if (!data.result.challenge2) throw new Error('The backend gave no challenge');
  const solution = await getChallengeSolution(data.result.challenge2);
  return loginV2({
    headers: { 'x-pow': solution },
    payload: {
      credentials: { type: 'username_password', user_identifier: email, password: DEMO_PASSWORD },
      // Only the customer who has this authenticator is asked for it.
      tfa: { otp: DEMO_CODE, otp_id: 'totp-app' },
    },
  });
}

/**
 * Signs a demo customer in without the screens. A visit that still ran would learn that the backend has
 * been reset, and take the new session's cookie away.
 */
export async function signIn(email = 'demo@vorlan.test'): Promise<void> {
  await endVisit();
  const { response } = await askAsTest(() => openSession(email));
  await sessionService.saveSession();
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken(response.headers.get('x-csrf-token') ?? ''));
}
