import type { FundingSDKGroupedInfoItems } from '@frontend/funding-sdk';
import type { ReactNode } from 'react';
import { useKitNavigation } from '../ui-kit/routes';

export function useNavigateToFundingSDKInfoPanels() {
  const navigation = useKitNavigation();
  return {
    navigateToGroupedInfoItemsPanel: (items: FundingSDKGroupedInfoItems) =>
      navigation.navigate('FundingSDKGroupedInfoItemsPanel', { items }),
    navigateToInfoItemDescriptionPanel: (description: ReactNode) =>
      navigation.navigate('FundingSDKInfoDescriptionPanel', { description }),
  };
}
