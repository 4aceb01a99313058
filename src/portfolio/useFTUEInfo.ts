/*
 * Combines the session, the account profile and the portfolio holdings into four flags about a
 * customer's progress. The selectors and the holdings hook run on every render, so the flags
 * follow the store and the balances without state of their own.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  accountProfileSelector,
  hasIncompleteVerifySelector,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { usePortfolioHoldings } from './balances/usePortfolioHoldings';

/** How far a customer has come with the first steps: signing in, verifying, owning something. */
export function useFTUEInfo() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // Until a profile is there, a signed-in customer counts as loading, and isVerified stays false.
  const hasProfile = Boolean(useSelector(accountProfileSelector));
  const hasIncompleteVerify = useSelector(hasIncompleteVerifySelector);
  const { holdings, isLoading } = usePortfolioHoldings();
  return {
    isAuthenticated,
    isLoading: isAuthenticated && (isLoading || !hasProfile),
    isVerified: hasProfile && !hasIncompleteVerify,
    hasBalance: holdings?.some(({ reported }) => Number(reported.value) > 0) ?? false,
  };
}
