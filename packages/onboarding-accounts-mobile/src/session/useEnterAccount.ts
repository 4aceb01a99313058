import { useIsMounted } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useStore } from 'react-redux';
import { config } from '../config';
import { accountCreationSuccess, activateAccountSuccess } from '../store/account';
import { setRewardCode } from '../store/persistedOnboarding';
import type { StateWithAccountCreation } from '../store/reducer';
import { rewardCodeSelector } from '../store/selectors';
import { waitForState } from '../store/waitForState';
import type { Entry } from './activation';

type State = StateWithAccountCreation & Parameters<typeof isAuthenticatedSelector>[0];

/** Hands a new session to the store, and goes on as the app does after any sign-in. */
export function useEnterAccount() {
  const store = useStore<State>();
  const isMounted = useIsMounted();
  const { useHandleSignInSuccess } = config;
  const afterActivation = useHandleSignInSuccess({ viaSignUp: true });
  const afterLogin = useHandleSignInSuccess();

  return async ({ session, isActivation }: Entry): Promise<void> => {
    const rewardCode = rewardCodeSelector(store.getState());
    store.dispatch(
      isActivation
        ? activateAccountSuccess(session.csrfAuth, session.fdtId)
        : accountCreationSuccess(session),
    );
    await waitForState(store, isAuthenticatedSelector);
    // A login clears the code, which the country step has yet to send.
    if (!isActivation && rewardCode) store.dispatch(setRewardCode(rewardCode));
    if (isMounted()) await (isActivation ? afterActivation : afterLogin).handleSignInSuccess?.();
  };
}
