import type { FundingFlowKey } from '@frontend/funding-sdk/constants';
import { isPayPalAvailable } from '@frontend/paypal';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { isIdealAvailable } from '../ideal/idealSdkClient';

const PROVIDERS: readonly [isAvailable: boolean, flows: readonly FundingFlowKey[]][] = [
  [isPlaidLinkAvailable, ['PlaidUSDeposit', 'PlaidUSWithdrawalRTP', 'PlaidEUDeposit']],
  [isPayPalAvailable, ['PayPalDeposit']],
  [isIdealAvailable, ['IdealDeposit']],
];

/** Whose provider's library this build lacks. */
export const unreachableFlows = PROVIDERS.flatMap(([isAvailable, flows]) =>
  isAvailable ? [] : flows,
);
