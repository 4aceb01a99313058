import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useHasAnyBalance } from '../../markets/balances';
import { useUserLifecyclePreferences } from '../../markets/markets';
import { useLocalizedFunding } from '../../money/funding';
import { useActionButtons } from '../../tabs/actionPanel';

export function useKycAppSpecificActions() {
  const enabled = useSelector(isAuthenticatedSelector);
  const { buy, deposit } = useActionButtons('kyc-banner-cta-');
  const { refetch } = useUserLifecyclePreferences({ enabled, refetchInterval: false });
  return {
    hasBalance: useHasAnyBalance() ?? true,
    fundingActions: deposit && { onCtaPress: () => deposit() },
    buyCryptoActions: { onCtaPress: () => void buy() },
    navigateToPlaidFunding: useLocalizedFunding().startLocalizedFunding,
    refetchUserLifecyclePreferences: () => (enabled ? refetch() : undefined),
  };
}
