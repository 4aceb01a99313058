import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, type Ref, useImperativeHandle } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { type ConfirmingSwipe, useConfirmingSwipe } from '../primitives';
import { SIZE, SPRING, SWIPE_RULE } from './constants';

export interface SwipeRef {
  /** Brings the handle back without the usual wait, as when the action was called off. */
  reset: () => void;
}

interface SwipeContextValue extends Pick<ConfirmingSwipe, 'controlProps' | 'gesture'> {
  /** 0 until it is measured. */
  swiperWidth: number;
  onLayout: (event: LayoutChangeEvent) => void;
  isComplete: boolean;
  disabled: boolean;
  /** From 0 at rest to 1 at the end of the track. */
  progress: Readonly<SharedValue<number>>;
}

const SwipeContext = createContext<SwipeContextValue | undefined>(undefined);

export function useSwipeContext(): SwipeContextValue {
  return useRequiredContext(
    SwipeContext,
    'The pieces of a swipe control need a SwipeProvider around them',
  );
}

export interface SwipeProviderProps {
  isComplete?: boolean;
  /** Once for each swipe. While a promise that it returns is pending, the handle stays away. */
  onComplete: () => unknown;
  swipeRef?: Ref<SwipeRef>;
  disabled?: boolean;
  children: ReactNode;
}

export function SwipeProvider({
  isComplete = false,
  onComplete,
  swipeRef,
  disabled = false,
  children,
}: SwipeProviderProps) {
  const swipe = useConfirmingSwipe({
    disabled,
    isTaken: isComplete,
    onComplete,
    rule: SWIPE_RULE,
    spring: SPRING,
    thumbWidth: SIZE,
  });
  const { controlProps, gesture, maxOffset, offsetX, reset } = swipe;
  const progress = useDerivedValue(() => offsetX.get() / (maxOffset || 1));
  useImperativeHandle(swipeRef, () => ({ reset }));
  const measurement = { swiperWidth: swipe.trackWidth, onLayout: swipe.onTrackLayout };
  return (
    <SwipeContext value={{ ...measurement, controlProps, disabled, gesture, isComplete, progress }}>
      {children}
    </SwipeContext>
  );
}
