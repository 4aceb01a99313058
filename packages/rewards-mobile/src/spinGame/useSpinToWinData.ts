import { triggerHaptic } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { useMoneyAction, type Verdict } from '@frontend/money-action';
import { getSpinHistory } from '@frontend/rewards-core';
import { watchCustomer } from '@frontend/storage';
import { type SpinRecord, selectResult } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { Dimensions } from 'react-native';
import {
  Easing,
  useAnimatedReaction,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { requestOptions } from '../referrals/data/initiator';
import { countItemSteps, getDecimalPart } from './lottery/wheelMotion';
import { composeWheel, getSpinToWinPrizeType, type SpinToWinPrize } from './prize';
import { LAUNCH_DURATION } from './RocketSwiper/sizes';
import { type OnSpinSuccess, reportSpin, useSpinToWin } from './useSpinToWin';

const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');

const WHOLE_TURNS = 3;
const TURNING = { duration: 5600, easing: Easing.bezier(0.16, 0.68, 0.12, 1) };

const triggerItemCenterPositionHapticFeedback = () =>
  triggerHaptic(['impactMedium', 'clockTick'], 1);

/** The answer to a spin is not checked on its way, unlike the history. */
type PartialPrize = Partial<NonNullable<SpinRecord['prize']>>;

export function judgeSpin(spin: SpinRecord | undefined): Verdict<SpinRecord, number> {
  const prize: PartialPrize | null | undefined = spin?.prize;
  // The spin counts, but can't be shown: the history tells what was won.
  if (prize && !(prize.denominated_reward?.amount && prize.payed_reward?.asset)) {
    return { status: 'pending' };
  }
  if (spin?.spin_result === 'winner' || spin?.spin_result === 'loser') {
    return { status: 'succeeded', result: spin };
  }
  return spin?.spin_result === 'not_eligible'
    ? { status: 'failed', error: new Error('The spin was refused') }
    : // Played already, perhaps by a request whose answer was lost: the history knows what it was.
      { status: 'pending' };
}

/** One game: the day’s spin, and the wheel that stops at what the backend drew. */
export function useSpinToWinData(onSuccess: OnSpinSuccess) {
  const { spin } = useSpinToWin(onSuccess);
  const isStill = useReducedMotion();
  const [hasLaunched, setHasLaunched] = useState(false);
  const [wheel, setWheel] = useState<{ won: SpinToWinPrize; prizes: readonly SpinToWinPrize[] }>();
  const [isFinished, setIsFinished] = useState(false);
  const canvasWidth = useSharedValue(screenWidth);
  const canvasHeight = useSharedValue(screenHeight / 2);
  const fullRotationProgress = useSharedValue(0);
  const lastCenteredItemPosition = useSharedValue(0);
  const totalItems = wheel?.prizes.length ?? 1;

  const { state, submit } = useMoneyAction<number, SpinRecord, number>({
    referenceOf: (day) => day,
    submit: async () => judgeSpin(selectResult(await spin())?.spin),
    async readStatus(day) {
      const hasCustomerLeft = watchCustomer();
      const { spins, today } = selectResult(await getSpinHistory({ options: requestOptions }));
      // Sent at midnight, it may count for either day. An app left open may not know of yesterday’s spin.
      const record = spins[today] ?? spins[day];
      if (record) {
        if (!hasCustomerLeft()) reportSpin(onSuccess, () => record);
        return { status: 'succeeded', result: record };
      }
      return { status: 'notMade', error: new Error('The spin did not arrive') };
    },
  });

  useAnimatedReaction(
    () => fullRotationProgress.get(),
    (current, previous) => {
      const position = countItemSteps(current, totalItems);
      if (current <= 0 || position <= countItemSteps(previous ?? 0, totalItems)) return;
      lastCenteredItemPosition.set(position);
      scheduleOnRN(triggerItemCenterPositionHapticFeedback);
    },
  );

  const onLotteryAnimationFinished = useLatestCallback(() => setIsFinished(true));

  function turnTo(won: SpinToWinPrize) {
    const prizes = composeWheel(won);
    const end = WHOLE_TURNS + prizes.indexOf(won) / prizes.length;
    setWheel({ won, prizes });
    fullRotationProgress.set(
      withTiming(end, TURNING, (hasEnded) => {
        if (hasEnded) scheduleOnRN(onLotteryAnimationFinished);
      }),
    );
  }

  /** Once, whatever is tapped. `day` is that of the game. */
  async function launch(day: number) {
    if (hasLaunched) return;
    setHasLaunched(true);
    const flight = new Promise((resolve) => setTimeout(resolve, isStill ? 0 : LAUNCH_DURATION));
    const [outcome] = await Promise.all([submit(day), flight]);
    const won = outcome?.status === 'succeeded' && getSpinToWinPrizeType(outcome.result);
    if (won) turnTo(won);
  }

  return {
    launch,
    hasLaunched,
    /** Of the spin itself. Its success is shown once the wheel has stopped. */
    state,
    wheel,
    isFinished,
    spinToWinPrizes: wheel?.prizes ?? [],
    canvasWidth,
    canvasHeight,
    fullRotationProgress,
    lastCenteredItemPosition,
    onLotteryAnimationFinished,
    getDecimalPart,
  };
}
