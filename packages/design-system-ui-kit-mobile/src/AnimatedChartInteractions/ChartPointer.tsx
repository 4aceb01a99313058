import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ChartDot } from '../LineGraph/ChartDot';
import { placeOf } from '../LineGraph/lineGraphGeometry';
import { useChartComponentColor } from '../SvgChart/useChartComponentColor';
import { useChartInteractions } from './chartInteractionsContext';
import { fractionFromTop, useValueBounds } from './entryCoordinates';

const SIZE = 20;

/** The dot on the line at the selected entry. */
export function ChartPointer({ color: givenColor }: { color?: string }) {
  const color = useChartComponentColor({ color: givenColor });
  const { data, frame, animatedIndex, animatedEntryAtIndex } = useChartInteractions();
  const bounds = useValueBounds();
  const count = data.length;
  const style = useAnimatedStyle(() => {
    const index = animatedIndex.get();
    const entry = animatedEntryAtIndex.get();
    if (index === undefined || !entry) return { opacity: 0 };
    const left = frame.left + placeOf(index, count) * frame.width;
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
