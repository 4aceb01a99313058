/*
 * Bundles this app's own balance, funding, buying and refresh actions into one object for KYC
 * screens.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useActionButtons } from '../actionPanel/useActionButtons';
import { useLocalizedFunding } from '../funding/useLocalizedFunding';
import { useHasAnyBalance } from '../home/useHasAnyBalance';
import { useUserLifecyclePreferences } from '../markets/useUserLifecyclePreferences';

export function useKycAppSpecificActions() {
  const enabled = useSelector(isAuthenticatedSelector);
  const { buy, deposit } = useActionButtons('kyc-banner-cta-');
  const { refetch } = useUserLifecyclePreferences({ enabled, refetchInterval: false });
  // An unknown balance counts as having one, and `fundingActions` stays falsy when there is no
  // deposit action.
  return {
    hasBalance: useHasAnyBalance() ?? true,
    fundingActions: deposit && { onCtaPress: () => deposit() },
    buyCryptoActions: { onCtaPress: () => void buy() },
    navigateToPlaidFunding: useLocalizedFunding().startLocalizedFunding,
    // Checks the session itself, so a signed-out customer causes no refetch.
    refetchUserLifecyclePreferences: () => (enabled ? refetch() : undefined),
  };
}
