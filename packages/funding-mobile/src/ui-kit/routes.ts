import type { FundingSDKGroupedInfoItems, InfoPanelContent } from '@frontend/funding-sdk';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** The routes that the kit opens, and the app declares on its root. */
export type FundingKitRoutes = {
  FundingSDKGroupedInfoItemsPanel: { items: FundingSDKGroupedInfoItems };
  FundingSDKInfoDescriptionPanel: { description: ReactNode };
  InfoPopoverPanel: InfoPanelContent;
  _RecurringDepositFakeDoorBottomSheet: undefined;
  VerifyDevice: undefined;
};

export const useKitNavigation = () => useNavigation<NavigationProp<FundingKitRoutes>>();
