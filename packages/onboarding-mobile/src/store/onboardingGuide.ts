import { getOnboardingUIState, type OnboardingGuideFacts } from '@frontend/kyc-flows';
import { useSelector } from 'react-redux';
import { useAppSpecificActions } from '../config';
import {
  canAccountTradeSelector,
  hasDepositMethodsSelector,
  type OnboardingStoreState,
  offeredVerificationStateSelector,
} from './selectors';

/** What the app last told of itself, for readers outside a screen. */
export const OnboardingGuideFlags: OnboardingGuideFacts = {
  hasBalances: true,
  canDeposit: false,
  canTrade: false,
};

export const onboardingGuideSelector = (state: OnboardingStoreState) =>
  getOnboardingUIState(offeredVerificationStateSelector(state), OnboardingGuideFlags);

export function useOnboardingGuideSelector() {
  'use no memo'; // It writes the shared flags on every call.
  const { hasBalance, fundingActions, buyCryptoActions } = useAppSpecificActions();
  const hasDepositMethods = useSelector(hasDepositMethodsSelector);
  const canAccountTrade = useSelector(canAccountTradeSelector);
  Object.assign(OnboardingGuideFlags, {
    hasBalances: Boolean(hasBalance),
    canDeposit: hasDepositMethods && Boolean(fundingActions),
    canTrade: canAccountTrade && Boolean(buyCryptoActions),
  });
  // A new function each time, since the flags are no part of the store's state.
  return useSelector((state: OnboardingStoreState) => onboardingGuideSelector(state));
}
