/*
 * Gathers a plan's dates, states, status and amounts into one flat object for the screen. It is
 * computed from the plan, the current time and the exchange rate, and is rebuilt when one of them
 * or the formatter changes.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  BASE_PLAN_ASSET,
  type DepositMatchChannelType,
  type DepositMatchDates,
  type DepositMatchStates,
  type DepositMatchStatus,
  getDepositMatchChannelType,
  getDepositMatchDates,
  getDepositMatchStates,
  getShownDepositMatchStatus,
  type IncentivePlan,
  useConvertToUserQuoteCurrency,
} from '@frontend/rewards-core';
import { useMemo } from 'react';
import { type DepositMatchRewardDetails, getDepositMatchRewardDetails } from './rewardDetails';

export interface DepositMatchViewState extends DepositMatchDates, DepositMatchRewardDetails {
  displayAssetIsNotPlanBaseAsset: boolean;
  status: DepositMatchStatus;
  states: DepositMatchStates;
  channelType: DepositMatchChannelType;
}

/** All that the screen shows of a match, in the customer's currency once its rate is known. */
export function useDepositMatchState(incentiveDetails: IncentivePlan): DepositMatchViewState {
  const { quoteAsset, isRateReady, convert } = useConvertToUserQuoteCurrency({
    baseAsset: BASE_PLAN_ASSET,
  });
  // Taking the price of one unit turns the conversion into a plain number, which the memo below
  // can compare by value.
  const rate = convert(1).amount;
  // Until the rate is ready, amounts carry the plan's own asset instead of a currency they haven't
  // been converted to.
  const format = useAssetFormatter(isRateReady ? quoteAsset : BASE_PLAN_ASSET, { isOwn: true });
  const now = useNow();
  return useMemo(() => {
    // The order matters: states are worked out from the dates, and the status from both, all at
    // the same moment.
    const dates = getDepositMatchDates({ incentiveDetails }, now);
    const states = getDepositMatchStates({ incentiveDetails, dates }, now);
    return {
      displayAssetIsNotPlanBaseAsset: quoteAsset !== BASE_PLAN_ASSET,
      status: getShownDepositMatchStatus({ incentiveDetails, dates, states }, now),
      states,
      channelType: getDepositMatchChannelType(incentiveDetails),
      ...dates,
      ...getDepositMatchRewardDetails({
        incentiveDetails,
        // At a rate of 0.9, a deposit of 200 becomes 180.
        convertFromBaseAsset: (amount) => amount * rate,
        format,
      }),
    };
  }, [incentiveDetails, now, quoteAsset, rate, format]);
}
