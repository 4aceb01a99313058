/*
 * Gathers the facts about the customer and has getHomeFtueState choose the step. The balance is
 * asked for first, and its answer decides whether the first deposit or the loss protection offer
 * is fetched next.
 */
import { useNow } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  offeredVerificationStateSelector,
  tradingAccessSelector,
} from '@frontend/onboarding-mobile';
import {
  canStartLossProtectionIncentive,
  useEnrolledLossProtectionIncentive,
} from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { useHasAnyBalance } from '../../../markets/balances';
import { useFirstDepositTransaction } from '../useFirstDepositTransaction';
import { getHomeFtueState, type HomeFtueState } from './homeFtueState';

/** Without `enabled` nothing is fetched, and the state is "none". */
export function useHomeFTUEState({ enabled = true } = {}): HomeFtueState {
  const isAsked = useSelector(isAuthenticatedSelector) && enabled;
  const verification = useSelector(offeredVerificationStateSelector);
  const hasBalance = useHasAnyBalance({ enabled: isAsked });
  // Compared with false, and with true below, so that a balance not yet known starts neither
  // request.
  const deposit = useFirstDepositTransaction({ enabled: isAsked && hasBalance === false });
  const offer = useEnrolledLossProtectionIncentive({ enabled: isAsked && hasBalance === true });
  const mayTrade = useSelector(tradingAccessSelector) === 'active';
  const now = useNow();
  // Comes after the hooks, which React needs in the same order on every render.
  if (!isAsked) return 'none';

  // Once loading ends without data this is false, giving 'none', whereas an unknown deposit stays
  // 'loading'.
  const canStart = offer.data !== undefined && canStartLossProtectionIncentive(offer.data, now);
  return getHomeFtueState({
    verification,
    hasBalance,
    isFirstDepositInProgress: deposit.isKnown ? deposit.isFirstDepositInProgress : undefined,
    isProtectedTradeWaiting: offer.isLoading ? undefined : canStart && mayTrade,
  });
}
