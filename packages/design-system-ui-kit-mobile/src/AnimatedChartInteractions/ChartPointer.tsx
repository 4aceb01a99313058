import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ChartDot } from '../LineGraph/ChartDot';
import { useChartComponentColor } from '../SvgChart/useChartComponentColor';
import { useChartInteractions } from './chartInteractionsContext';
import { fractionFromTop, useValueBounds } from './entryCoordinates';

const SIZE = 20;

/** The dot on the line at the selected entry. */
export function ChartPointer({ color: givenColor }: { color?: string }) {
  const color = useChartComponentColor({ color: givenColor });
  const { frame, animatedEntryX, animatedEntryAtIndex } = useChartInteractions();
  const bounds = useValueBounds();
  const style = useAnimatedStyle(() => {
    const entry = animatedEntryAtIndex.get();
    if (!entry) return { opacity: 0 };
    const left = frame.left + animatedEntryX.get();
    const top = frame.top + fractionFromTop(entry.y, bounds) * frame.height;
    return {
      opacity: 1,
      transform: [{ translateX: left - SIZE / 2 }, { translateY: top - SIZE / 2 }],
    };
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.place, style]}>
      <ChartDot color={color} size={SIZE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 0, top: 0 } });
