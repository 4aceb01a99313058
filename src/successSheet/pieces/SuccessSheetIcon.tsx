/*
 * Draws a sheet's top icon: a spinner while pending, otherwise a check that springs into place.
 * The check mounts when the pending state ends, so its animation starts at that moment.
 */
import { Check } from '@frontend/design-system-icons';
import { CircleIcon, Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** The spinner takes the room of the check, so that nothing below it jumps. */
const ROOM = { height: 96 };

function Checkmark() {
  const scale = useSharedValue(0.5);
  // A damping ratio below 1 lets the scale run a little past 1 before it settles.
  useEffect(() => scale.set(withSpring(1, { duration: 450, dampingRatio: 0.6 })), [scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={style}>
      <CircleIcon emphasis="low" icon={Check} size="xxl" tone="positive" />
    </Animated.View>
  );
}

export const SuccessSheetIcon = ({ isPending }: { isPending?: boolean }) => (
  <Layout align="center" justify="center" style={ROOM}>
    {isPending ? <LoadingSpinner /> : <Checkmark />}
  </Layout>
);
