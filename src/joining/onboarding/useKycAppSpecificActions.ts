/*
 * Collects, in one object, the app's own actions and balance state for the KYC screens: funding,
 * buying, changing country and refreshing preferences.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { openRoute } from '../../base/navigation';
import { useHasAnyBalance } from '../../markets/balances';
import { useUserLifecyclePreferences } from '../../markets/markets';
import { useLocalizedFunding } from '../../money/funding';
import { useActionButtons } from '../../tabs/actionPanel';

export function useKycAppSpecificActions() {
  const enabled = useSelector(isAuthenticatedSelector);
  const { buy, deposit } = useActionButtons('kyc-banner-cta-');
  const { refetch } = useUserLifecyclePreferences({ enabled, refetchInterval: false });
  // An unknown balance counts as having one. The fundingActions value is falsy when there is no
  // deposit action, so check it before use.
  return {
    hasBalance: useHasAnyBalance() ?? true,
    fundingActions: deposit && { onCtaPress: () => deposit() },
    changeCountry: () => openRoute('AccountCreation', { screen: 'OnboardingCountry' }),
    buyCryptoActions: { onCtaPress: () => void buy() },
    navigateToPlaidFunding: useLocalizedFunding().startLocalizedFunding,
    // When signed out this returns undefined and never calls refetch.
    refetchUserLifecyclePreferences: () => (enabled ? refetch() : undefined),
  };
}
