import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useInsets } from './safeArea';

/** The keyboard as a screen follows it; `KeyboardAwareScreen` brings these values. */
export interface ScreenKeyboard {
  keyboardAware?: boolean;
  animatedKeyboardHeight?: SharedValue<number>;
  /** From 0, closed, to 1, open. */
  animatedKeyboardProgress?: SharedValue<number>;
  keyboardHeight?: number;
}

/** How far the keyboard reaches above the lower safe area, which it covers too. */
function useKeyboardRoom({ animatedKeyboardHeight, animatedKeyboardProgress }: ScreenKeyboard) {
  const { bottom } = useInsets();
  return useDerivedValue(() => {
    const height = animatedKeyboardHeight?.get() ?? 0;
    const progress = animatedKeyboardProgress?.get() ?? 0;
    return Math.max(0, height - bottom * progress);
  });
}

/** Takes away from a body that does not scroll what the keyboard covers of it. */
export function KeyboardSpace({ keyboard }: { keyboard: ScreenKeyboard }) {
  const room = useKeyboardRoom(keyboard);
  return <Animated.View style={useAnimatedStyle(() => ({ height: room.get() }))} />;
}

export function AboveKeyboard({
  keyboard,
  onLayout,
  children,
}: {
  keyboard: ScreenKeyboard;
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}) {
  const room = useKeyboardRoom(keyboard);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: -room.get() }] }));
  return (
    <Animated.View onLayout={onLayout} style={style}>
      {children}
    </Animated.View>
  );
}
