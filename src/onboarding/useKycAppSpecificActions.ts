import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { setOnboardingConfig } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useActionButtons } from '../actionPanel/useActionButtons';
import { useLocalizedFunding } from '../funding/useLocalizedFunding';
import { useHasAnyBalance } from '../home/useHasAnyBalance';
import { useUserLifecyclePreferences } from '../markets/useUserLifecyclePreferences';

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

// Trading and funding are too heavy for the start. So the screens that draw a verification or its
// guide import this file without a name, and it runs before any of them is mounted.
setOnboardingConfig({ useKycAppSpecificActions });
