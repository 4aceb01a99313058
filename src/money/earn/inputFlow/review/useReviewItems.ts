/*
 * Builds the rows of the review table for a move into or out of an Earn strategy. The flow's
 * context supplies mode, asset, strategy and allocation, and the caller the amount. Taking money
 * out returns early with three rows: what one gets, the wait, and what stays. Otherwise the rows
 * tell of rates, rewards, payout and cap, leaving out what the strategy doesn't tell. Both share
 * the wait row, and rows with more to explain open a sheet or panel when pressed.
 */
import {
  EarnMode,
  getMaximumDeallocationAmount,
  isBondedStrategy,
  isHybridStrategy,
  isOnChainStrategy,
  isTimedStrategy,
} from '@frontend/earn-sdk';
import { parseDecimal, useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import {
  getStrategyLockPeriod,
  LEARN_MORE_ON_CHAIN_URL,
  LEARN_MORE_OPT_IN_REWARDS_URL,
  useFormatTimePeriod,
} from '../../../../markets/earnRates';

import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import type { EarnInfoItem } from './EarnInfoTable';
import { getUnstakingLabel } from './getUnstakingLabel';
import { useFormatPayoutFrequency } from './useFormatPayoutFrequency';
import { useStrategyRates } from './useStrategyRates';

const PREFIX = 'EARN_INPUT_FLOW.REVIEW.INFO';

/** The facts of the move, each with what explains it. There is no amount before its price is known. */
export function useReviewItems(nativeAmount: string | undefined): EarnInfoItem[] {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { mode, asset, strategy, allocation } = useEarnFlow();
  // The move changes it while it is still being sent, and would be subtracted twice.
  const [reviewed, setReviewed] = useState(allocation);
  // The first render may come before the allocation is there, so the first one that arrives is
  // taken then. Setting state while rendering makes React render again at once; it can't loop, as
  // `reviewed` is set by then. Later allocations are ignored.
  if (allocation && !reviewed) setReviewed(allocation);
  const { formatTimePeriod } = useFormatTimePeriod();
  const { formatPayoutFrequency } = useFormatPayoutFrequency();
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  const formatAmount = useAssetFormatter(asset);
  const formatExactly = useAssetFormatter(asset, { decimals: 'asset' });
  const isHybrid = isHybridStrategy(strategy);
  const isOnChain = isOnChainStrategy(strategy);
  const { usual, promoted, yearly: yearlyRate } = useStrategyRates(strategy);
  // Without an exit queue this is 0, and the sheet for the wait gets no breakdown.
  const { exit_queue_period: queue = 0, payout_frequency: payout } = strategy.lock_type;
  const period = getStrategyLockPeriod(strategy);
  const isTimed = isTimedStrategy(strategy);
  const isTermAhead = isTimed && mode === EarnMode.allocate;
  const waitLabel = isTermAhead ? t(`${PREFIX}.TERM`) : getUnstakingLabel(strategy, t);
  // What comes out of a fixed term has waited already.
  const isWaitOver = isTimed && !isTermAhead;
  const waitTime =
    // A term may not tell how long it is.
    isTermAhead && period === 0
      ? t(`${PREFIX}.TERM_OVER`)
      : formatTimePeriod(isWaitOver ? 0 : period, isHybrid);
  const wait: EarnInfoItem = {
    label: waitLabel,
    value: waitTime,
    // The period includes the queue, so unbonding is the rest: with a queue of 2 days in a period
    // of 5, the sheet splits them into 2 and 3.
    onPressTitle: () =>
      navigation.navigate('EarnInfoSheet', {
        title: waitLabel,
        subtitle: waitTime,
        description: [
          t(`${PREFIX}.${isTimed ? 'TERM_DESCRIPTION' : 'WAIT_DESCRIPTION'}`, { asset }),
          ...(mode === EarnMode.allocate && isBondedStrategy(strategy)
            ? [t(`${PREFIX}.BONDING_DESCRIPTION`)]
            : []),
        ].join(' '),
        breakdowns: queue
          ? [
              { left: t(`${PREFIX}.EXIT_QUEUE`), right: formatTimePeriod(queue) },
              { left: t(`${PREFIX}.UNBONDING`), right: formatTimePeriod(period - queue) },
            ]
          : [],
      }),
  };
  // A missing amount counts as zero in the sums below; the row of what one gets shows
  // `nativeAmount` itself.
  const amount = parseDecimal(nativeAmount) ?? new Decimal(0);

  if (mode === EarnMode.deallocate) {
    const { bonding, pending } = reviewed?.amount_allocated ?? {};
    // Bonding and pending money is still in the strategy, so it is added to what can be taken out.
    // With 10 to take out, 2 bonding and 1 pending, a move of 4 leaves 9. Until an allocation is
    // known the sum is 0, and the floor of zero below keeps the row from turning negative.
    const held = Decimal.sum(
      reviewed ? getMaximumDeallocationAmount(reviewed) : 0,
      bonding?.native ?? 0,
      pending?.native ?? 0,
    );
    return [
      { label: t(`${PREFIX}.YOU_GET`), value: formatExactly(nativeAmount) },
      wait,
      {
        label: t(`${PREFIX}.STAYS`),
        value: formatExactly(Decimal.max(0, held.sub(amount))),
      },
    ];
  }

  // The rate is in percent: an amount of 2 at 5 gives 0.1 a year. Without an amount this stays
  // empty rather than becoming 0.
  const yearly = nativeAmount && amount.mul(yearlyRate).div(100);
  const rateLabel = t(`${PREFIX}.RATE`);
  const explainRate = (title: string, subtitle: string) => () =>
    navigation.navigate('EarnAPRInfoSheet', {
      title,
      subtitle,
      description: t(`${PREFIX}.RATE_DESCRIPTION${isTimed ? '.TIMED' : ''}`),
      isOnChain,
    });
  const rewardAssets = Object.keys(strategy.reward_assets ?? {});
  const rewards = `${t(`${PREFIX}.UP_TO`)} ${formatAmount(yearly)}`;
  // Each optional row is spread from an array that is empty where the fact is missing, so the
  // order here is the order of the list. During a promotion the usual rate is struck through in a
  // neutral tone, and the promoted one takes over the positive tone.
  return [
    ...(usual
      ? [
          {
            label: rateLabel,
            value: usual,
            tone: promoted ? ('neutral' as const) : ('positive' as const),
            strikethrough: Boolean(promoted),
            onPress: explainRate(rateLabel, usual),
          },
        ]
      : []),
    ...(promoted
      ? [
          {
            label: t(`${PREFIX}.PROMOTION`),
            value: promoted.endsAt
              ? t(`${PREFIX}.PROMOTION_UNTIL`, {
                  rate: promoted.rate,
                  date: formatDay(promoted.endsAt),
                })
              : promoted.rate,
            tone: 'positive' as const,
          },
        ]
      : []),
    ...(yearlyRate > 0
      ? [
          {
            label: t(`${PREFIX}.YEARLY_REWARDS`),
            value: rewards,
            onPress: () =>
              navigation.navigate('EarnInfoRewardsPanel', {
                title: t(`${PREFIX}.YEARLY_REWARDS`),
                subtitle: rewards,
                description: t(`${PREFIX}.YEARLY_REWARDS_DESCRIPTION`),
              }),
          },
        ]
      : []),
    ...(rewardAssets.length > 0
      ? [{ label: t(`${PREFIX}.PAID_IN`), value: rewardAssets.join(', ') }]
      : []),
    ...(payout
      ? [
          {
            label: t(`${PREFIX}.PAYOUT`),
            value: formatPayoutFrequency(payout),
            onPressTitle: () =>
              navigation.navigate('EarnInfoSheetWithLink', {
                title: t(`${PREFIX}.PAYOUT`),
                subtitle: formatPayoutFrequency(payout),
                description: t(`${PREFIX}.PAYOUT_DESCRIPTION`),
                url: isOnChain ? LEARN_MORE_ON_CHAIN_URL : LEARN_MORE_OPT_IN_REWARDS_URL,
              }),
          },
        ]
      : []),
    wait,
    ...(strategy.user_cap
      ? [{ label: t(`${PREFIX}.CAP`), value: formatAmount(strategy.user_cap) }]
      : []),
  ];
}
