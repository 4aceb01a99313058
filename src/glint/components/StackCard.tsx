import { Foundation, readPoints } from '@frontend/design-system-core';
import { useContainerStyle } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

const EDGE = Foundation.spacing[3];
const FADING_PER_DEPTH = 0.3;

/** The visible edge of a card that lies `depth` places behind the top one. */
export function StackCard({ depth }: { depth: number }) {
  const { containerStyle } = useContainerStyle({ paddingSize: 'none' });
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
          { opacity: 1 - depth * FADING_PER_DEPTH },
        ]}
      />
    </Animated.View>
  );
}
