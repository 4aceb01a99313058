/*
 * Gives the SDK one place to import backend record types from, and joins the API generations into
 * unions. The import repeats some re-exported names because `export type ... from` creates no
 * local names for the unions to use.
 */
import type {
  DepositAddress,
  FundingAddressV1,
  FundingMethodV0,
  FundingMethodV1,
  WithdrawalAddress,
} from '@frontend/zweb-internal-handlers';

export type {
  DepositAddress,
  FundingAccountLimits,
  FundingAddressV1,
  FundingBankDetails,
  FundingLimitsRecord,
  FundingMethodField,
  FundingMethodInformation,
  FundingMethodMiscellaneous,
  FundingMethodV0,
  FundingMethodV1,
  FundingNetworkInfo,
  PayPalAccount,
  PlaidBankAccount,
  PlaidBankInfo,
  SatoshiTestInfo,
  TravelRuleVerificationMethod,
  WithdrawalAddress,
} from '@frontend/zweb-internal-handlers';

/** The backend's record of a method, of either generation of its API. `v1Helpers` reads both. */
export type FundingMethodModel = FundingMethodV0 | FundingMethodV1;

/**
 * Only fields common to all three can be read before narrowing.
 */
export type FundingAddressModel = DepositAddress | WithdrawalAddress | FundingAddressV1;
