/*
 * Chooses the account-creation screen on which an e-mail address is confirmed, and offers a hook
 * that goes there.
 */
import {
  hasCredentialsInMemorySelector,
  type StateWithAccountCreation,
} from '@frontend/onboarding-accounts-mobile';
import { useStore } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';

export const toConfirmEmailStep = (state: StateWithAccountCreation, key?: string) =>
  hasCredentialsInMemorySelector(state)
    ? { screen: 'OnboardingVerifyEmail' as const, params: { key } }
    : { screen: 'OnboardingActivationSignin' as const, params: { key } };

export function useConfirmEmailNavigation() {
  const navigation = useRootNavigation();
  const store = useStore<StateWithAccountCreation>();
  // Reads the store when called, not when rendered, so credentials dispatched just before already
  // count. An activation code, if given, reaches the screen as `key`.
  return ({ activationCode }: { activationCode?: string } = {}) =>
    navigation.navigate('AccountCreation', toConfirmEmailStep(store.getState(), activationCode), {
      pop: true,
    });
}
