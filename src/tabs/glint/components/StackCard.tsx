import { Foundation, readPoints, useTextColor } from '@frontend/design-system-core';
import { useContainerStyle } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

const EDGE = Foundation.spacing[3];
const TINT_BY_DEPTH = [0.2, 0.1];

/** The visible edge of a card that lies `depth` places behind the top one. */
export function StackCard({ depth }: { depth: number }) {
  const { containerStyle } = useContainerStyle({ paddingSize: 'none' });
  const tint = useTextColor({ tone: 'neutral' });
  const borderRadius = Math.trunc(readPoints('card', 'shape', 'default'));
  return (
    <Animated.View
      entering={FadeInUp.delay(100 + 50 * depth)}
      exiting={FadeOutUp}
      style={{ height: EDGE, marginHorizontal: depth * EDGE, zIndex: -depth, overflow: 'hidden' }}
    >
      <View
        style={[
          containerStyle,
          // A whole card with round corners, of which only the lower edge shows.
          { borderRadius, height: 2 * borderRadius, marginTop: EDGE - 2 * borderRadius },
          { backgroundColor: tint, opacity: TINT_BY_DEPTH[depth - 1] ?? TINT_BY_DEPTH.at(-1) },
        ]}
      />
    </Animated.View>
  );
}
