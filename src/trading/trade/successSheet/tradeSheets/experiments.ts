/*
 * Decides for each offer whether a trade qualifies. Each hook joins a feature flag with facts
 * about the trade and returns a shouldShow boolean; those that wait for loading data add a pending
 * one, and those shown once add a function that marks them as seen. The router reads the booleans,
 * while the sheets call the mark functions, which feeds back into shouldShow through the store.
 */
import {
  useAutoEarnEligibility,
  useAutoEarnMetadata,
  useAutoEarnStrategies,
} from '@frontend/earn-sdk';
import { isCurrency } from '@frontend/formatting-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { paysAmount } from '@frontend/rewards-core';
import { useDispatch, useSelector } from 'react-redux';
import {
  hasSeenAutoEarnSuccessSheetSelector,
  hasSeenBuySuccessSheetSelector,
  hasSeenSellSuccessSheetSelector,
  setHasSeenAutoEarnSuccessSheet,
  setHasSeenBuySuccessSheet,
  setHasSeenSellSuccessSheet,
} from '../../../../base/preferences';
import { useAssetPnlSnapshot } from '../../../../markets/balances';

import { useShowSpinToWin } from '../../success/successOffers/spinToWin';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';

type Trade<Field extends keyof TradeSuccessParams> = Pick<TradeSuccessParams, Field | 'type'>;

/**
 * Sells and converts don't count, and neither does a first buy.
 */
const isRepeatBuy = ({ type, isFirstOrder }: Trade<'isFirstOrder'>) =>
  type === 'buy' && !isFirstOrder;

/**
 * Without a reward or a referrer plan, paysAmount is given undefined.
 */
const paysPerFriend = ({ reward }: Trade<'reward'>) =>
  paysAmount(reward?.referrerPlan?.rewardPerUser);

export function useStwSuccessSheetExperimentEnabled(
  trade: Trade<'isFirstOrder' | 'isLossProtectionTrade' | 'wasEdited'>,
) {
  // The flag hook stands first in the chain so that && can't skip it; placed after a condition, it
  // would break the fixed order React needs for hooks. Converts pass as well, since only sells are
  // shut out.
  const qualifies =
    useBooleanFlag('iaStwSuccessSheet') && trade.type !== 'sell' && trade.isFirstOrder;
  const { shouldShowSpinToWinCard, spinToWinLoading } = useShowSpinToWin(trade);
  // These two can't both be true, as showing requires that loading has ended. A trade that doesn't
  // qualify is never pending, so it doesn't wait for a check it has no use for.
  return {
    shouldShowStwSuccessSheetExperiment: qualifies && shouldShowSpinToWinCard && !spinToWinLoading,
    isStwCheckPending: qualifies && spinToWinLoading,
  };
}

export function useAutoEarnSuccessSheetExperimentEnabled(trade: Trade<'amounts' | 'isFirstOrder'>) {
  const dispatch = useDispatch();
  const hasSeen = useSelector(hasSeenAutoEarnSuccessSheetSelector);
  // As above, the flag hook has to stay ahead of the conditions.
  const qualifies = useBooleanFlag('iaAutoEarnUpsellSheet') && isRepeatBuy(trade) && !hasSeen;
  // Pending, not loading: it also waits for the account.
  const { strategies, isPending } = useAutoEarnStrategies();
  const eligibility = useAutoEarnEligibility();
  // Tied to eligibility, so metadata isn't enabled for a user who can't have auto-earn.
  const metadata = useAutoEarnMetadata({ enabled: eligibility.isAutoEarnAvailableToUser });
  const { receive } = trade.amounts;
  // The asset received must itself have a strategy; others being available isn't enough.
  const canEarn = isCurrency(receive) && strategies.some(({ asset }) => asset === receive.asset);
  // Both booleans may be true at once, for example when a strategy matches while metadata is still
  // loading. chooseTradeSheet tests pending first, so the sheet waits for the final answer.
  return {
    shouldShowAutoEarnSuccessSheetExperiment: qualifies && canEarn && !metadata.isAutoEarnActive,
    isAutoEarnCheckPending: qualifies && (isPending || eligibility.isLoading || metadata.isLoading),
    markAutoEarnSuccessSheetSeen: () => void dispatch(setHasSeenAutoEarnSuccessSheet()),
  };
}

export function useBuySuccessSheetExperimentEnabled(trade: Trade<'isFirstOrder' | 'reward'>) {
  const dispatch = useDispatch();
  const isOn = useBooleanFlag('iaBuyUpsellSheet');
  const hasSeen = useSelector(hasSeenBuySuccessSheetSelector);
  return {
    shouldShowBuySuccessSheetExperiment:
      isOn && isRepeatBuy(trade) && paysPerFriend(trade) && !hasSeen,
    markBuySuccessSheetSeen: () => void dispatch(setHasSeenBuySuccessSheet()),
  };
}

export function useSellSuccessSheetExperimentEnabled(trade: Trade<'amounts' | 'reward'>) {
  const dispatch = useDispatch();
  const isOn = useBooleanFlag('iaSellUpsellSheet');
  const hasSeen = useSelector(hasSeenSellSuccessSheetSelector);
  // On a sell the spend side is the asset sold, so its snapshot has to be positive for the invite
  // to show.
  const { isPositive } = useAssetPnlSnapshot(trade.amounts.spend);
  return {
    shouldShowSellSuccessSheetExperiment:
      isOn && trade.type === 'sell' && isPositive && paysPerFriend(trade) && !hasSeen,
    markSellSuccessSheetSeen: () => void dispatch(setHasSeenSellSuccessSheet()),
  };
}
