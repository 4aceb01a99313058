import type { WithdrawalRequest } from '@frontend/zweb-internal-handlers';
import { ZWEB_ERROR_TYPE } from '../../../core/constants';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../core/types';
import { getBig, getFirstZwebError, v1Helpers } from '../../../core/utils';

const PROBLEMS_BY_ERROR_TYPE = {
  'Account restricted': 'accountRestricted',
  'Fee changed': 'feeChanged',
  'Insufficient funds': 'outOfBounds',
  'Insufficient margin': 'outOfBounds',
  'Withdrawal limit exceeded': 'outOfBounds',
  'Amount too small': 'outOfBounds',
  'Address not approved': 'addressNotApproved',
  [ZWEB_ERROR_TYPE.ADDRESS_VERIFICATION_NEEDED]: 'addressNotVerified',
  'Quote expired': 'quoteExpired',
  'Request expired': 'requestExpired',
  'Request already paid': 'requestPaid',
  'Rate expired': 'rateExpired',
} as const;

export type WithdrawalProblem =
  (typeof PROBLEMS_BY_ERROR_TYPE)[keyof typeof PROBLEMS_BY_ERROR_TYPE] | 'notPermitted';

/** The refusals that the confirmation explains itself; one of its own is just the type. */
export function readWithdrawalProblem(error: unknown): WithdrawalProblem | undefined {
  const told = typeof error === 'string' ? error : getFirstZwebError(error)?.type;
  return Object.entries(PROBLEMS_BY_ERROR_TYPE).find(([type]) => type === told)?.[1];
}

interface WithdrawalFacts {
  sdkMethod: FundingSDKMethod | undefined;
  sdkAddress?: FundingSDKAddress;
  /** In place of a saved address. */
  recipient?: object;
  inputAmount: string | undefined;
  /** The most that may leave the balance, fee included. */
  maxTotal: string | number | undefined;
}

/** The request for exactly the figures that the overview shows; neither while they are loading. */
export function getWithdrawalOrder({
  sdkMethod,
  sdkAddress,
  recipient,
  inputAmount,
  maxTotal,
}: WithdrawalFacts): { order?: WithdrawalRequest; problem?: WithdrawalProblem } {
  const { data: fees, isLoading } = sdkMethod?.calculatedFees ?? {};
  if (!sdkMethod || !(sdkAddress ?? recipient) || !fees || isLoading) return {};
  if (!getBig(inputAmount)?.eq(fees.inputAmount)) return {};
  if (sdkAddress?.isVerified === false) return { problem: 'addressNotApproved' };

  // Only an amount within its bounds is quoted, and a quote may be above the method's usual fee.
  const isQuoted = fees.feeDetails.calculationMode === 'Dynamic';
  if (!isQuoted || getBig(maxTotal)?.lt(fees.totalAmount) || !getBig(fees.netAmount)?.gt(0))
    return { problem: 'outOfBounds' };
  return {
    order: {
      asset: sdkMethod.asset,
      asset_class: sdkMethod.assetClass,
      method: sdkMethod.name,
      amount: fees.totalAmount,
      fee_token: fees.feeToken,
      ...(sdkAddress
        ? { address: sdkAddress.name ?? v1Helpers.getAddressId(sdkAddress.models.address) }
        : { meta: { ...recipient } }),
    },
  };
}
