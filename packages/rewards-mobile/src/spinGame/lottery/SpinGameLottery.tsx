import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SpinToWinPrize } from '../prize';
import { SpinGameItem, type SpinGameItemProps } from './SpinGameItem';

interface SpinGameLotteryProps
  extends Omit<SpinGameItemProps, 'index' | 'itemType' | 'totalItems'> {
  /** Fixed once the wheel is shown. */
  spinToWinPrizes: readonly SpinToWinPrize[];
}

/** The ring of prizes, which fades in once. */
export function SpinGameLottery({ spinToWinPrizes, ...item }: SpinGameLotteryProps) {
  const totalItems = useSharedValue(spinToWinPrizes.length);
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1, { duration: 700 })), [opacity]);
  const fadingIn = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fadingIn]}>
      {spinToWinPrizes.map((prize, index) => (
        <SpinGameItem
          {...item}
          index={index}
          itemType={prize}
          // biome-ignore lint/suspicious/noArrayIndexKey: a coin may stand on the wheel twice
          key={`${prize}-${index}`}
          totalItems={totalItems}
        />
      ))}
    </Animated.View>
  );
}
