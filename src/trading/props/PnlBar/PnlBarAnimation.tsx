/*
 * Illustrates a props challenge with an invented account, whose loss first hits the limit and
 * whose profit then reaches the target. One shared value, `currentPnl`, drives the balance, the
 * bar and the call to `onTargetReached`. The moves are chained through their end callbacks on the
 * UI thread, and the badge and caption change at those points. Unmounting breaks the chain.
 */
import { ColorThemeProvider, Foundation } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { PropAccountState } from '@frontend/props-trading';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedReaction,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  type WithTimingConfig,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSharedValueState } from '../../../components/useSharedValueState';
import { introTexts } from '../screens/introTexts';
import { TITLE_ENTERING, TITLE_EXITING } from '../screens/titleMotion';
import { AnimatedBadge } from './AnimatedBadge';
import { AnimatedBalanceText } from './AnimatedBalanceText';
import { PropChallengePnlBar } from './PropChallengePnlBar';

const BALANCE = 10_000;
const MAX_LOSS = 600;
const PROFIT_TARGET = 800;
/** So near to its end that the next words may already come. */
const NEARLY_REACHED = PROFIT_TARGET * 0.95;

const SLIDE = { duration: 1800, easing: Easing.inOut(Easing.quad) };
const RESET = { duration: 300 };
/**
 * The duration is required here because `moveTo` calculates with it.
 */
type Motion = WithTimingConfig & { duration: number };

const START_DELAY = 900;
const PAUSE = 1500;

/** First what ends a challenge, then how it is passed. */
type Step = 'floor' | 'grow';

const { useTranslation } = introTexts;

interface PnlBarAnimationProps {
  /** The illustrated profit is about to reach the target. */
  onTargetReached?: () => void;
}

/** Plays a challenge down to its floor, and then up to a funded account. */
export function PnlBarAnimation({ onTargetReached }: PnlBarAnimationProps) {
  const { t } = useTranslation();
  const currentPnl = useSharedValue(0);
  const activeStep = useSharedValue<Step>('floor');
  const animatedAccountState = useSharedValue<PropAccountState>('in_evaluation');
  const confettiFired = useSharedValue(false);
  // Runs from 10,000 down to 9,400, back, and up to 10,800.
  const balance = useDerivedValue(() => BALANCE + currentPnl.get());
  const state = useSharedValueState(animatedAccountState);
  const step = useSharedValueState(activeStep);
  const isStill = useReducedMotion();

  // Each move starts the next one: a sequence would show its last value before it begins.
  useEffect(() => {
    // Sets off one move and calls `then` once it has arrived. The functions handed over must be
    // worklets too, as they run where the animation ends.
    const moveTo = (value: number, delay: number, motion: Motion, then: () => void) => {
      'worklet';
      const onEnd = (isFinished?: boolean) => {
        'worklet';
        // A cancelled move reports false, so nothing follows it.
        if (isFinished) then();
      };
      // Without motion, the words that go with each step need as long to be read.
      const wait = isStill ? delay + motion.duration : delay;
      // With reduced motion the value jumps to its end. The wait before it is then longer, 900 +
      // 1800 = 2700 ms for a slide, and `ReduceMotion.Never` below keeps that delay from being
      // skipped.
      const move = withTiming(value, { ...motion, reduceMotion: ReduceMotion.System }, onEnd);
      currentPnl.set(withDelay(wait, move, ReduceMotion.Never));
    };
    // Reads the step when the move ends, so `activeStep` has to be set before a move starts.
    const endStep = () => {
      'worklet';
      animatedAccountState.set(activeStep.get() === 'floor' ? 'challenge_failed' : 'funded');
    };
    const grow = () => {
      'worklet';
      activeStep.set('grow');
      animatedAccountState.set('in_evaluation');
      moveTo(PROFIT_TARGET, START_DELAY, SLIDE, endStep);
    };
    // Down to the floor, a pause with the failed badge, a quick return to zero, and only then the
    // second step.
    moveTo(-MAX_LOSS, START_DELAY, SLIDE, () => {
      'worklet';
      endStep();
      moveTo(0, PAUSE, RESET, grow);
    });
    // Also keeps a running chain from writing on after the effect has ended.
    return () => cancelAnimation(currentPnl);
  }, [currentPnl, activeStep, animatedAccountState, isStill]);

  useAnimatedReaction(
    () => currentPnl.get() >= NEARLY_REACHED,
    (isReached) => {
      // From 760 on the condition holds, but the target is announced only once for each mount.
      if (!isReached || confettiFired.get()) return;
      confettiFired.set(true);
      // The reaction runs on the UI thread, while the callback belongs to the JavaScript one.
      if (onTargetReached) scheduleOnRN(onTargetReached);
    },
  );

  // Hidden from screen readers as a mere illustration. The caption is keyed by the step, so each
  // one enters and leaves as a view of its own.
  return (
    <ColorThemeProvider theme="trade-dark">
      <View aria-hidden style={styles.card}>
        <Layout align="center" horizontal justify="between">
          <AnimatedBalanceText value={balance} />
          <AnimatedBadge state={state} />
        </Layout>
        <PropChallengePnlBar
          currentSharedValue={currentPnl}
          maxLoss={MAX_LOSS}
          profitTarget={PROFIT_TARGET}
        />
        <Animated.View entering={TITLE_ENTERING} exiting={TITLE_EXITING} key={step}>
          <Text tone="neutral" type="body3">
            {t(`PROPS.INTRO.ILLUSTRATION.${step}`)}
          </Text>
        </Animated.View>
      </View>
    </ColorThemeProvider>
  );
}

const { borderRadius, color, spacing } = Foundation;

const styles = StyleSheet.create({
  card: {
    gap: spacing[5],
    padding: spacing[5],
    borderRadius: borderRadius[4],
    backgroundColor: color.black.pure,
  },
});
