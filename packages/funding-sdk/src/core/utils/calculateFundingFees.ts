import type { WithdrawalFee } from '@frontend/zweb-internal-handlers';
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
  sendFeeToken?: boolean;
  translateFn?: TranslateFn;
}

/**
 * A withdrawal that could be sent gets the backend's own quote, and fails without it: an estimate
 * must not reach a confirmation. Any other amount gets the fee of the method's record.
 */
export async function calculateFundingFees(
  inputs: FundingFeesInputs,
): Promise<FundingCalculatedFees> {
  const {
    mode,
    staticOnly,
    fetchWithdrawalFees,
    minAmount = 0,
    maxAmount = Number.POSITIVE_INFINITY,
  } = inputs;
  const estimate = calculateStaticFees(inputs.userInputs.inputAmount, inputs);
  const amount = new Exact(estimate.inputAmount);
  const canBeSent = amount.gt(0) && amount.gte(minAmount) && amount.lte(maxAmount);
  if (mode !== 'withdraw' || staticOnly || !fetchWithdrawalFees || !canBeSent) return estimate;

  const quote = await fetchWithdrawalFees({
    asset: inputs.asset,
    asset_class: inputs.assetClass,
    method: inputs.methodModel.name,
    amount: estimate.inputAmount,
    amount_type: inputs.inputAmountType === 'Net' ? 'net' : 'total',
    fee_token: inputs.sendFeeToken,
  });
  if (!quote) throw new Error('The withdrawal fee was not quoted');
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
