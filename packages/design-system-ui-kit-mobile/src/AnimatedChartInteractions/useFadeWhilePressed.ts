import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useChartInteractions } from './chartInteractionsContext';

const FADE = { duration: 150 };

/** For texts on a chart that make way for the label at the finger. */
export function useFadeWhilePressed() {
  const { isPressedDown } = useChartInteractions();
  return useAnimatedStyle(() => ({ opacity: withTiming(1 - isPressedDown.get(), FADE) }));
}
