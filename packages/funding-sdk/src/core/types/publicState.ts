import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import type { FiatTransferType, PlaidSchema } from '../constants/methodKinds';
import type { BillingAddress } from './address';

export interface PlaidAccountSelection {
  itemId?: string;
  accountId?: string;
}

export interface CopFlowState {
  selectedBank?: { code: string; name: string };
  bankAccountDetails?: Record<string, string | undefined>;
}

/** A flow that keeps something adds its line here. */
interface KnownFlowStates {
  /** What the form held, while the device is being verified. */
  StandardCryptoWithdrawal: { newAddress?: Record<string, string | undefined> & { name: string } };
  PlaidUSDeposit: PlaidAccountSelection;
  PlaidUSWithdrawalRTP: PlaidAccountSelection;
  PlaidEUDeposit: {
    plaidSchema?: PlaidSchema;
    selectedBank?: { institution_id: string; name: string };
  };
  BitcoinLightningDeposit: { request?: string };
  PayPalDeposit: { accountId?: string };
  PayAmigoCopDeposit: CopFlowState;
  PayAmigoCopWithdrawal: CopFlowState;
  /** The address is that of the card which is being added. */
  CardPayDeposit: { selectedInstantMethodCardId?: string; billingAddress?: BillingAddress };
}

export type FundingFlowSpecificState = {
  [Key in FundingFlowKey]?: Key extends keyof KnownFlowStates
    ? KnownFlowStates[Key]
    : Record<string, unknown>;
};

/** What the customer has chosen in the running flow. */
export interface FundingSDKPublicState {
  mode?: FundingMode;
  asset?: string;
  network?: string;
  method?: string;
  /** The `uid` of a deposit or withdrawal address. */
  address?: string;
  fiatTransferType?: FiatTransferType;
  /** Decimal text, in the asset. */
  inputAmount?: string;
  inputFormValues?: Record<string, unknown>;
  travelRuleEligibilityId?: string;
  /** The asset into which a deposit is converted as it arrives, where its method can do that. */
  autoConvertTo?: string;
  flowSpecific?: FundingFlowSpecificState;
}

/** A member that is present and undefined deletes the selection. */
export type FundingSDKStatePatch = Partial<FundingSDKPublicState>;
