/*
 * Works out whether the target line still stands on the current price, and from that the opacity
 * of the hint and the position of the thumb.
 */
import { useDerivedValue, withTiming } from 'react-native-reanimated';
import type { TargetLine } from '../line/useTargetLine';
import { useMirrored } from '../useMirrored';
import type { PriceChartData } from './usePriceChartData';

export type PriceTargetChartData = ReturnType<typeof usePriceTargetChartData>;

export function usePriceTargetChartData(
  { y, currentPrice }: TargetLine,
  data: PriceChartData,
  hasInitialValue: boolean,
) {
  // Without a current price there is nothing to have moved away from, so the line counts as
  // unmoved.
  const isInitialPosition = useDerivedValue(() => {
    const position = currentPrice.position.get();
    return position === undefined || y.get() === position;
  });
  const hintOpacity = useDerivedValue(() =>
    withTiming(isInitialPosition.get() && !hasInitialValue ? 1 : 0),
  );
  // An unmoved thumb follows the animation of the current price. Once moved, or if there is no
  // animated position, it follows y.
  const thumbPosition = useDerivedValue(
    () => (isInitialPosition.get() ? currentPrice.animatedPosition.get() : undefined) ?? y.get(),
  );
  const isAtInitialPosition = useMirrored(isInitialPosition, true);
  return { data, isInitialPosition, isAtInitialPosition, hintOpacity, thumbPosition };
}
