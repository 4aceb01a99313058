/*
 * Draws what is inside the handle as two layers, an arrow and a check mark, that lie on top of
 * each other and fade by the styles from `useSwiperAnimation`.
 */
import { ArrowDown, Check } from '@frontend/design-system-icons';
import { LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import Animated from 'react-native-reanimated';
import { swiperStyles } from './swiperStyles';
import type { SwiperAnimation } from './useSwiperAnimation';

export interface SwiperHandleContentProps
  extends Pick<SwiperAnimation, 'pullDownAnimatedStyle' | 'releaseAnimatedStyle'> {
  spinHistoryLoading: boolean;
}

/** An arrow that turns into a check mark at the bottom. */
export const SwiperHandleContent = memo(function SwiperHandleContent({
  pullDownAnimatedStyle,
  releaseAnimatedStyle,
  spinHistoryLoading,
}: SwiperHandleContentProps) {
  // Both layers stay mounted, so the change is a matter of style and needs no render. The spinner
  // takes the arrow's place within the same layer.
  return (
    <>
      <Animated.View style={[swiperStyles.layer, pullDownAnimatedStyle]}>
        {spinHistoryLoading ? <LoadingSpinner size="sm" /> : <ArrowDown size="lg" tone="primary" />}
      </Animated.View>
      <Animated.View style={[swiperStyles.layer, releaseAnimatedStyle]}>
        <Check size="lg" tone="primary" />
      </Animated.View>
    </>
  );
});
