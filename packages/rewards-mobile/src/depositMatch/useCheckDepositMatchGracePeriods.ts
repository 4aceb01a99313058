import { quoteSelector } from '@frontend/app-core';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  BASE_PLAN_ASSET,
  useAssetConversion,
  useDepositMatchPlanNameMapping,
  useGetDepositMatchGracePeriods,
} from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { REWARDS_MOBILE_INITIATOR } from '../referrals/data/initiator';

interface PlannedWithdrawal {
  withdrawalAmount: number | string | undefined;
  withdrawalAsset?: string;
}

export interface AffectedPlan {
  planName: string;
  /** As the customer knows it. */
  displayName: string;
  /** By how much the withdrawal is too large, in the customer's currency. */
  deficitAmount: string;
}

/** The deposit matches that a withdrawal would harm. */
export function useCheckDepositMatchGracePeriods({
  withdrawalAmount,
  withdrawalAsset = BASE_PLAN_ASSET,
}: PlannedWithdrawal) {
  const chosenCurrency = useSelector(quoteSelector) || BASE_PLAN_ASSET;
  const withdrawal = useAssetConversion({
    amount: withdrawalAmount,
    base: withdrawalAsset,
    quote: BASE_PLAN_ASSET,
  });
  const matches = useGetDepositMatchGracePeriods({
    withdrawalAmountUSD: withdrawal.convertedAmount,
    xInitiatedThrough: REWARDS_MOBILE_INITIATOR,
  });
  const titles = useDepositMatchPlanNameMapping();
  const { convertAmount } = useAssetConversion({
    amount: undefined,
    base: BASE_PLAN_ASSET,
    quote: chosenCurrency,
  });
  // Without a rate, the amount is shown in the asset that it is really in.
  const displayCurrency = convertAmount(1) === undefined ? BASE_PLAN_ASSET : chosenCurrency;
  const format = useAssetFormatter(displayCurrency, { decimals: 'exact' });

  const isUnpriced = Boolean(withdrawalAmount) && withdrawal.convertedAmount === undefined;
  return {
    affectedPlans: matches.affectedPlans.map(
      ({ planName, deficitAmountUSD }): AffectedPlan => ({
        planName,
        displayName: titles[planName] ?? planName,
        deficitAmount: format(convertAmount(deficitAmountUSD) ?? deficitAmountUSD),
      }),
    ),
    isLoading: matches.isLoading || withdrawal.isLoading,
    /** It isn't known whether the withdrawal does harm. */
    isError: matches.isError || (matches.hasActivePlans && isUnpriced && !withdrawal.isLoading),
  };
}
