import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef, useState } from 'react';
import { useSharedValue, type WithSpringConfig, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { triggerHaptic } from '../haptics';
import { activationProps } from './activationProps';
import { completesSwipe, type SwipeRule } from './swipeRule';
import { useHorizontalDrag } from './useHorizontalDrag';

export interface ConfirmingSwipeOptions {
  thumbWidth: number;
  rule: SwipeRule;
  spring: WithSpringConfig;
  /** The owner is working on the confirmed action, or shows its result. */
  isTaken: boolean;
  disabled: boolean;
  /** A promise that it returns keeps the thumb at the end until it settles. */
  onComplete: () => unknown;
  /** A key or a screen reader confirms by one press: this can ask first, and then complete. */
  onActivate?: (complete: () => void) => void;
}

/** How long the owner has to take a swipe up, in milliseconds, before the thumb returns. */
const HANDOVER_TIME = 1000;

/** A thumb that confirms once when it is swiped to the end, and not again until it is back. */
export function useConfirmingSwipe({
  thumbWidth,
  rule,
  spring,
  isTaken,
  disabled,
  onComplete,
  onActivate,
}: ConfirmingSwipeOptions) {
  const offsetX = useSharedValue(0);
  const isDragging = useSharedValue(0);
  const interactionEnabled = useSharedValue(false);
  const [handover, setHandover] = useState<Promise<unknown>>();
  // State alone would let a second call through before the next render.
  const isLatched = useRef(false);
  const isIdle = !isTaken && !handover;

  const takesSwipe = () => !isLatched.current && isIdle && !disabled;

  const completeSwipe = useLatestCallback(() => {
    if (!takesSwipe()) return;
    isLatched.current = true;
    triggerHaptic(['impactMedium', 'confirm']);
    // A handler that throws must not leave the control latched for good.
    setHandover(new Promise((resolve) => resolve(onComplete())));
  });

  const activate = () => {
    if (!onActivate) completeSwipe();
    else if (takesSwipe()) onActivate(completeSwipe);
  };

  useEffect(() => {
    if (!handover) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = () => setHandover((current) => (current === handover ? undefined : current));
    void handover.finally(() => {
      timer = setTimeout(end, HANDOVER_TIME);
    });
    return () => clearTimeout(timer);
  }, [handover]);

  const drag = useHorizontalDrag({
    offset: offsetX,
    thumbWidth,
    isEnabled: interactionEnabled,
    onStart: () => {
      'worklet';
      isDragging.set(1);
    },
    onEnd: (release) => {
      'worklet';
      isDragging.set(0);
      const isComplete = completesSwipe(release, rule);
      offsetX.set(withSpring(isComplete ? release.maxOffset : 0, spring));
      if (!isComplete) return;
      interactionEnabled.set(false);
      scheduleOnRN(completeSwipe);
    },
    onCancel: () => {
      'worklet';
      isDragging.set(0);
      if (isIdle) offsetX.set(withSpring(0, spring));
    },
  });

  const { maxOffset } = drag;
  useEffect(() => {
    isLatched.current = !isIdle;
    interactionEnabled.set(isIdle && !disabled && maxOffset > 0);
    offsetX.set(withSpring(isIdle ? 0 : maxOffset, spring));
  }, [isIdle, disabled, maxOffset, spring, interactionEnabled, offsetX]);

  return {
    ...drag,
    offsetX,
    isDragging,
    isIdle,
    /** For the view that keyboards and screen readers use in place of the swipe. */
    controlProps: { ...activationProps(activate), 'aria-disabled': disabled },
    /** Brings the thumb back at once, unless the owner still holds the control. */
    reset: () => setHandover(undefined),
  };
}

export type ConfirmingSwipe = ReturnType<typeof useConfirmingSwipe>;
