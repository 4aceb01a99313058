import type { TransferFee, WithdrawalFee } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import type { FundingAmountType } from '../constants/feeModes';
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import type {
  FundingCalculatedFees,
  FundingMethodModel,
  FundingSDKPublicState,
  TranslateFn,
} from '../types';
import { chargeFee } from './chargeFee';
import { getMethodFees } from './methodFees';
import { v1Helpers } from './v1Helpers';
import { getBig } from './values';

/** Twenty digits are too few for a large amount of a coin with eighteen places. */
const Exact = Decimal.clone({ precision: 60 });

export const getDefaultInputAmountType = ({
  mode,
  isFiat,
  feeIncluded,
}: {
  mode: FundingMode;
  isFiat?: boolean;
  feeIncluded?: boolean;
}): FundingAmountType => (feeIncluded || mode === 'deposit' || isFiat ? 'Total' : 'Net');

export interface StaticFeeInputs {
  methodModel: FundingMethodModel;
  mode: FundingMode;
  inputAmountType: FundingAmountType;
  fundingDecimals: number;
}

/** The fee by the method's record alone. */
export function calculateStaticFees(
  inputAmount: string | number | undefined,
  { methodModel, mode, inputAmountType, fundingDecimals }: StaticFeeInputs,
): FundingCalculatedFees {
  const amount = getBig(inputAmount) ?? new Exact(0);
  const { feeFixed, feePercentage, feeMin, feeMax, feeHolidayDiscount } =
    getMethodFees(methodModel);
  const { usualFee, fee, net, total, cap } = chargeFee(amount, inputAmountType, {
    mode,
    fixed: feeFixed,
    percentage: feePercentage,
    min: feeMin,
    max: feeMax,
    discount: feeHolidayDiscount,
    decimals: fundingDecimals,
  });
  return {
    inputAmount: amount.toFixed(),
    feeAmount: fee.toFixed(),
    netAmount: net.toFixed(),
    totalAmount: total.toFixed(),
    feeDetails: { fee: usualFee.toFixed(), appliedFeeCapType: cap, calculationMode: 'Static' },
  };
}

export interface WithdrawalFeeQuery {
  asset: string;
  asset_class?: string;
  method: string;
  amount: string;
  amount_type: 'net' | 'total';
  /** Asks for a token that holds the backend to the fee. */
  fee_token?: boolean;
}

export interface DepositFeeQuery {
  asset: string;
  amount: string;
  method_id: string;
}

export interface FundingFeesInputs extends StaticFeeInputs {
  userInputs: FundingSDKPublicState;
  asset: string;
  assetClass?: string;
  flowKey?: FundingFlowKey;
  isFiat?: boolean;
  staticOnly?: boolean;
  maxAmount?: number;
  minAmount?: number;
  fetchWithdrawalFees?: (query: WithdrawalFeeQuery) => Promise<WithdrawalFee | undefined>;
  fetchDepositFees?: (query: DepositFeeQuery) => Promise<TransferFee | undefined>;
  sendFeeToken?: boolean;
  translateFn?: TranslateFn;
}

type Quote = () => Promise<WithdrawalFee | undefined>;

/** Nothing where the method's record tells the whole fee. */
function toQuote(inputs: FundingFeesInputs, amount: string): Quote | undefined {
  const { mode, asset, methodModel, isFiat, fetchWithdrawalFees, fetchDepositFees } = inputs;
  if (mode === 'withdraw') {
    return (
      fetchWithdrawalFees &&
      (() =>
        fetchWithdrawalFees({
          asset,
          asset_class: inputs.assetClass,
          method: methodModel.name,
          amount,
          amount_type: inputs.inputAmountType === 'Net' ? 'net' : 'total',
          fee_token: inputs.sendFeeToken,
        }))
    );
  }
  // A record of the newer API says nothing of a fee in per cent.
  const method_id = v1Helpers.getMethodId(methodModel);
  if (!method_id || !isFiat || !fetchDepositFees) return undefined;
  return () => fetchDepositFees({ asset, amount, method_id });
}

/**
 * An amount that could be moved gets the backend's own quote wherever there is one, and fails without
 * it: an estimate must not reach a confirmation. Any other gets the fee of the method's record.
 */
export async function calculateFundingFees(
  inputs: FundingFeesInputs,
): Promise<FundingCalculatedFees> {
  const { staticOnly, minAmount = 0, maxAmount = Number.POSITIVE_INFINITY } = inputs;
  const estimate = calculateStaticFees(inputs.userInputs.inputAmount, inputs);
  const amount = new Exact(estimate.inputAmount);
  const canBeSent = amount.gt(0) && amount.gte(minAmount) && amount.lte(maxAmount);
  const askForQuote = staticOnly || !canBeSent ? undefined : toQuote(inputs, estimate.inputAmount);
  if (!askForQuote) return estimate;

  const quote = await askForQuote();
  if (!quote) throw new Error('The fee was not quoted');
  const isAsEstimated = new Exact(quote.fee).eq(estimate.feeAmount);
  return {
    inputAmount: estimate.inputAmount,
    feeAmount: quote.fee,
    netAmount: quote.net,
    totalAmount: quote.total,
    feeToken: quote.fee_token,
    feeDetails: {
      fee: quote.fee,
      appliedFeeCapType: isAsEstimated ? estimate.feeDetails.appliedFeeCapType : 'Standard',
      calculationMode: 'Dynamic',
    },
  };
}
