/*
 * Describes a funding method as the SDK hands it to screens: the backend's record under `models`,
 * ready-made texts and icon, fees, and facts that matter to one flow only. Common fields are
 * present on any method, while figures that depend on the selection or the entered amount are
 * optional and mostly wrapped in `AsyncValue`. Readers thus have to tell apart a member that is
 * absent, one that is still loading and one that has data.
 */
import type { AccountSettings } from '@frontend/zweb-internal-handlers';
import type { FundingAmountType } from '../constants/feeModes';
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import type { FundingSDKIcon } from '../constants/icon';
import type {
  FiatTransferGeoGroup,
  FiatTransferType,
  FundingMethodCategory,
  PlaidSchema,
} from '../constants/methodKinds';
import type { FundingAssetInfo } from './asset';
import type { FundingCalculatedFees, FundingMethodFees } from './fees';
import type { FundingCalculatedLimits, WithdrawalSpecificInfo } from './limits';
import type { FundingMethodModel, PayPalAccount, PlaidBankAccount, PlaidBankInfo } from './records';
import type { AsyncValue } from './results';

/**
 * The minimum tag, the fee equation and the tag list are required, so a method without fees still
 * needs some text for `feeEquation`. The other tags may be missing and need a check before they
 * are shown.
 */
export interface FundingMethodTexts {
  readonly displayName: string;
  readonly description?: string;
  readonly feeEquationTag?: string;
  readonly minAmountTag: string;
  readonly maxAmountTag?: string;
  readonly maxRollingTag?: string;
  readonly remainingRollingTag?: string;
  readonly tagsArr: string[];
  readonly processingTime?: string;
  readonly firstDepositFreeTag?: string;
  readonly feeEquation: string;
}

export type FundingComponentStatus =
  'operational' | 'degraded_performance' | 'partial_outage' | 'major_outage' | 'under_maintenance';

export interface PlaidAccountFullInfo extends PlaidBankAccount {
  /** Absent until it has arrived. */
  balance?: number;
  refreshAfterMs?: number;
}

export interface PlaidBankFullInfo extends PlaidBankInfo {
  accounts: PlaidAccountFullInfo[];
}

export interface BankTransferInfo {
  isReferenceRequired: boolean;
  supportsVirtualAccounts: boolean;
}

export interface VirtualAccountInfo extends BankTransferInfo {
  isOpenPaydMethod: boolean;
  isSepa?: boolean;
  isFps?: boolean;
}

/** What a flow knows of a method beyond the common fields. */
export interface FundingFlowSpecificInfo {
  StandardCryptoDeposit?: { addressesLimit?: number; canGenerateNewAddress: boolean };
  StandardFiatDeposit?: VirtualAccountInfo;
  BillPayApayloDeposit?: BankTransferInfo;
  EtanaConnectDeposit?: BankTransferInfo;
  PayPalDeposit?: { accounts?: PayPalAccount[]; isMaxAccountLimitsReached?: boolean };
  PlaidEUDeposit?: {
    institutions?: unknown[];
    /**
     * All schemas must be present as keys, but a value may be undefined, so look at the value and
     * not at whether the key exists.
     */
    maxPerSchema?: Record<PlaidSchema, number | undefined>;
    isFps: boolean;
  };
  PlaidUSDeposit?: {
    isMaxAccountLimitsReached?: boolean;
    /**
     * Wrapped separately so that a method can be listed while its banks are still loading.
     */
    banksFullInfo?: AsyncValue<PlaidBankFullInfo[]>;
    effectiveDateEstimate?: string;
    dynamicWithdrawalHoldDays?: number;
  };
  PlaidUSWithdrawalRTP?: { banksFullInfo?: AsyncValue<PlaidBankFullInfo[]> };
  EtanaCustodyDeposit?: { goToEtanaURL: string; goToEtanaReflinkURL: string };
}

/** One way to move one asset in one direction. */
export interface FundingSDKMethod {
  mode: FundingMode;
  asset: string;
  assetClass: string;
  name: string;
  flowKey: FundingFlowKey;
  category?: FundingMethodCategory;
  /**
   * The types let both `fiat` and `crypto` be absent, and do not forbid having both, so neither
   * can be inferred from the lack of the other.
   */
  fiat?: { transferType?: FiatTransferType; transferGeoGroup?: FiatTransferGeoGroup };
  /** The icon of `networkAsset` stands for the network; without one, that of `asset` does. */
  crypto?: { networkName?: string; networkAsset?: string };
  models: {
    method: FundingMethodModel;
    assetInfo: FundingAssetInfo;
    readSettings?: AccountSettings;
  };
  texts: FundingMethodTexts;
  icon: FundingSDKIcon;
  supportArticleURL?: string;
  /**
   * Tells how to read the entered amount. With a flat fee of 1 on a withdrawal, 100 as `Net` means
   * 101 leaves, while 100 as `Total` means 99 arrives.
   */
  inputAmountType: FundingAmountType;
  fees: FundingMethodFees;
  /**
   * Can be null as well as undefined, so a check against undefined alone lets null through.
   */
  consolidatedComponentStatus?: FundingComponentStatus | null;
  /** The editors' warnings that apply to it, the most important first. */
  networkWarnings?: string[];
  /**
   * Required, yet its members are all optional: a flow with nothing to add supplies an empty
   * object.
   */
  flowSpecificInfo: FundingFlowSpecificInfo;

  // Only the selected method has these.
  calculatedLimits?: AsyncValue<FundingCalculatedLimits>;
  calculatedFees?: AsyncValue<FundingCalculatedFees>;
  calculatedFeesFx?: AsyncValue<FundingCalculatedFees>;
  withdrawal?: WithdrawalSpecificInfo;
}
