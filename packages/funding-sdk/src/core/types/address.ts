/*
 * Shapes that screens read for where money goes or comes from: a saved address, the state of a
 * travel rule check, and an instant payment method with its cards. These three keep the backend's
 * record under `models`, so display code can use the flat fields while other code still reaches
 * the raw data. `BillingAddress` stands apart as plain form data with no record behind it.
 */
import type {
  InstantPayAccount,
  InstantPayAsset,
  InstantPayMethod as InstantPaymentMethod,
  TravelRuleEligibilityResult,
} from '@frontend/zweb-internal-handlers';
import type { FundingMode } from '../constants/fundingMode';
import type { FundingAddressModel, SatoshiTestInfo, TravelRuleVerificationMethod } from './records';

export interface FundingSDKAddress {
  /** Compared without regard to case. */
  uid: string;
  mode: FundingMode;
  asset: string;
  methodName?: string;
  /** What the customer called it. */
  name?: string;
  /** The address or account number itself. */
  copyValue: string;
  /** False while it waits for approval by e-mail. */
  isVerified?: boolean;
  models: { address: FundingAddressModel };
}

export interface FundingSDKTravelRuleEligibility {
  eligibilityId?: string;
  addressToVerify?: string;
  satoshiTest?: TravelRuleVerificationMethod;
  selfAttestation?: TravelRuleVerificationMethod;
  digitalSignature?: TravelRuleVerificationMethod;
  isVerified: boolean;
  notificationNeeded: boolean;
  readonly isExpired?: boolean;
  models: {
    getEligibility: TravelRuleEligibilityResult;
    satoshiTestInfo?: SatoshiTestInfo;
  };
}

export interface SelectedSDKPaymentMethod {
  asset: string;
  paymentMethodForAsset: InstantPayAsset;
  cards: InstantPayAccount[];
  /**
   * May be absent even when `cards` has entries, so having cards does not imply that one is
   * chosen.
   */
  selectedCard?: InstantPayAccount;
  models: { paymentMethod: InstantPaymentMethod };
}

export interface BillingAddress {
  address1?: string;
  city?: string;
  postal_code?: string;
  country?: string;
}
