/*
 * Pairs each funding sheet's route with its component. The names mostly agree, but
 * FundingSDKInfoDescriptionPanel is served by FundingSDKInfoItemDescriptionPanel, so renaming one
 * side doesn't rename the other.
 */
import { RecurringDepositFakeDoorBottomSheet } from '@frontend/funding-mobile/panels';
import { CryptoFullAddressView } from './CryptoFullAddressView';
import { FundingSupportPanelView } from './FundingSupportPanelView';
import {
  FundingSDKGroupedInfoItemsPanel,
  FundingSDKInfoItemDescriptionPanel,
  InfoPopoverPanel,
} from './infoPanels';

export const screens = {
  CryptoFullAddressPanel: CryptoFullAddressView,
  FundingSDKGroupedInfoItemsPanel,
  FundingSDKInfoDescriptionPanel: FundingSDKInfoItemDescriptionPanel,
  FundingSupportPanel: FundingSupportPanelView,
  InfoPopoverPanel,
  _RecurringDepositFakeDoorBottomSheet: RecurringDepositFakeDoorBottomSheet,
};
