import { clamp } from '@frontend/design-system-ui-kit-mobile';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAnimatedReaction, useDerivedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Precision, roundPrice } from '../precision';
import type { Direction, PriceScale } from './priceScale';
import type { TargetLine } from './useTargetLine';

interface PriceControlsOptions {
  line: TargetLine;
  /** Its identity changes only when the prices on the plot do. */
  scale: PriceScale;
  precision: Precision;
  price: number | undefined;
  animateCurrentPrice: boolean;
  afterTargetChange?: (targetPriceRounded: string, source: 'drag') => void;
}

export function usePriceControls(options: PriceControlsOptions) {
  const { line, scale, precision, price, animateCurrentPrice, afterTargetChange } = options;
  const { y, inputPriceValue, currentPrice, isPanning, isScrollingToTap, isSnapping } = line;
  const { landings } = line;
  const { position2Price, price2Position } = scale.scaleControls;

  const readPrice = () => {
    'worklet';
    if (inputPriceValue.get()) return Number(inputPriceValue.get());
    return currentPrice.position.get() === undefined ? 0 : position2Price(y.get());
  };
  // The values are named here, since a derived value follows only those that its own code reads.
  const targetPrice = useDerivedValue(() => {
    const typed = inputPriceValue.get();
    const atLine = currentPrice.position.get() === undefined ? 0 : position2Price(y.get());
    return typed ? Number(typed) : atLine;
  });
  const targetPriceRounded = useDerivedValue(() => roundPrice(targetPrice.get(), precision));

  useAnimatedReaction(
    () => ({
      isMoving: isPanning.get() || isScrollingToTap.get() || isSnapping.get(),
      landed: landings.get(),
    }),
    ({ isMoving, landed }, before) => {
      const wasMoving = before?.isMoving ?? false;
      const hasJumped = !isMoving && !wasMoving && before !== null && landed !== before.landed;
      if ((isMoving && !wasMoving) || hasJumped) inputPriceValue.set('');
      if (isMoving || !(wasMoving || hasJumped) || !afterTargetChange) return;
      const target = roundPrice(readPrice(), precision);
      if (target) scheduleOnRN(afterTargetChange, target, 'drag');
    },
  );

  /** The line goes as far towards a typed price as it may. */
  function setPrice(text: string) {
    inputPriceValue.set(text);
    y.set(clamp(price2Position(Number(text) || 0), scale.limits.top, scale.limits.bottom));
  }

  // A line that was never moved stays on the current price. Any other keeps its own price.
  const scaleBefore = useRef(scale);
  const place = useEffectEvent((amount: number, isFirst: boolean) => {
    const before = scaleBefore.current;
    scaleBefore.current = scale;
    const typed = inputPriceValue.get();
    const position = price2Position(amount);
    const isRescaled = isFirst || before !== scale;
    if (!typed && (isFirst || y.get() === currentPrice.position.get())) y.set(position);
    else if (isRescaled) {
      setPrice(typed || roundPrice(before.scaleControls.position2Price(y.get()), precision));
    }
    currentPrice.amount.set(amount);
    currentPrice.position.set(position);
    currentPrice.animatedPosition.set(
      animateCurrentPrice && !isRescaled ? withTiming(position) : position,
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new scale gives every price a new place
  useLayoutEffect(() => {
    if (price) place(price, currentPrice.position.get() === undefined);
  }, [price, scale, currentPrice]);

  return {
    targetPrice,
    targetPriceRounded,
    setPrice,
    readTarget: () => roundPrice(readPrice(), precision),
    /** The price some points of the grid away, or nothing where that is not above 0. */
    priceAfterSteps(direction: Direction, count: number): string {
      let next = readPrice();
      for (let done = 0; done < count; done += 1) {
        next = scale.grid.nextPrice(next, direction) ?? next;
      }
      return roundPrice(next, precision);
    },
  };
}
