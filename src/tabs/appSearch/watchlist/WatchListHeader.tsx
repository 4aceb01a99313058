/*
 * Draws a collapsible block above the watchlist search, with the promo on top and the search block
 * below. Each onLayout writes a height to a shared value, and getHeaderHeight picks the height of
 * the clipping frame from the two. When scrolled turns true, the frame shrinks to the search block
 * while the promo fades, and only then is the promo unmounted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ANIMATION_DURATION, getHeaderHeight } from './animations';

const TIMING = { duration: ANIMATION_DURATION };

interface WatchListHeaderProps {
  promo: ReactNode;
  /** The search block, which stays. */
  children: ReactNode;
  scrolled: boolean;
}

/** Its words give way to the list, for good, once the customer has begun to look through it. */
export function WatchListHeader({ promo, children, scrolled }: WatchListHeaderProps) {
  const [showPromoHeader, setShowPromoHeader] = useState(true);
  const promoHeight = useSharedValue(0);
  const searchHeight = useSharedValue(0);

  const frameStyle = useAnimatedStyle(() => {
    const height = getHeaderHeight(promoHeight.get(), searchHeight.get(), scrolled);
    // Until something is measured the header stays unseen, instead of flashing at a wrong size.
    if (height === 0) return { height, opacity: 0 };
    if (!scrolled) return { height, opacity: 1 };
    const dropPromo = () => scheduleOnRN(setShowPromoHeader, false);
    // With 180 for the whole content and 60 for the search block, the frame goes from 180 to 60 in
    // 200 ms.
    return { height: withTiming(height, TIMING, dropPromo), opacity: 1 };
  });
  const promoStyle = useAnimatedStyle(() => ({ opacity: scrolled ? withTiming(0, TIMING) : 1 }));

  return (
    <Animated.View style={[styles.frame, frameStyle]}>
      <View
        onLayout={({ nativeEvent }) => promoHeight.set(nativeEvent.layout.height)}
        style={styles.content}
      >
        {showPromoHeader && <Animated.View style={promoStyle}>{promo}</Animated.View>}
        <View onLayout={({ nativeEvent }) => searchHeight.set(nativeEvent.layout.height)}>
          {children}
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * Absolute content gives the frame no height of its own, hence the measuring. Pinned to the
 * bottom, it loses its top, the promo, first.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
