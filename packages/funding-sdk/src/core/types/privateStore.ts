import type {
  FundingSDKInfoItemGroupingMode,
  FundingSDKListItemGroupingMode,
} from '../constants/listKinds';
import type {
  FundingSDKAddress,
  FundingSDKTravelRuleEligibility,
  SelectedSDKPaymentMethod,
} from './address';
import type { FundingSDKAsset, FundingSDKAssetsMap } from './asset';
import type { FormatAmountFn } from './config';
import type { FundingSDKGroupedInfoItems } from './infoItem';
import type { PortfolioWideHolds } from './limits';
import type { FundingSDKGroupedListItems } from './listItem';
import type { FundingSDKMethod } from './method';
import type { FundingSDKPublicState } from './publicState';
import type { QueryResultCombined } from './results';

export interface FundingApiMigrationGates {
  isV1Shadow: boolean;
  isV1Switchover: boolean;
  isV0Kill: boolean;
}

export interface InfoItemsOptions {
  /** Amounts are shown in this asset once its rate is known. */
  assetToShow?: string;
  rateInAssetToShow?: number;
  holds?: PortfolioWideHolds;
  isFreeFeeEnabled?: boolean;
  /** For what the customer has, and may hide. */
  formatOwnAmountFn?: FormatAmountFn;
  shouldUseDedicatedFieldsOrderForVirtualAccounts?: boolean;
}

/** What screens read: the selections, and all that follows from them and the SDK's queries. */
export interface FundingSDKPrivateStore {
  basePublicStore: FundingSDKPublicState;
  selectedSDKAsset?: FundingSDKAsset;
  selectedSDKMethod?: FundingSDKMethod;
  selectedSDKAddress?: FundingSDKAddress;
  sdkAssetsMap?: FundingSDKAssetsMap;
  sdkAssetsMapV0?: FundingSDKAssetsMap;
  sdkMethods?: FundingSDKMethod[];
  sdkAddressesOfMethod?: FundingSDKAddress[];
  sdkPaymentMethodForAsset?: SelectedSDKPaymentMethod;
  sdkTravelRuleEligibility?: FundingSDKTravelRuleEligibility;
  lastUsedSDKMethodName?: string;
  /**
   * Among its names: `readSettings`, `methods`, `assetInfoMap`, `getMarketCap`, `limits`,
   * `travelRuleEligibility`, `instantMethods` and `readProfile`.
   */
  sdkQueries: QueryResultCombined<unknown>;
  getSDKGroupedListItems: (mode: FundingSDKListItemGroupingMode) => FundingSDKGroupedListItems;
  getSDKGroupedInfoItems: (
    mode: FundingSDKInfoItemGroupingMode,
    options?: InfoItemsOptions,
  ) => FundingSDKGroupedInfoItems;
  formatAmountFn: FormatAmountFn;
  apiMigrationGates: FundingApiMigrationGates;
}
