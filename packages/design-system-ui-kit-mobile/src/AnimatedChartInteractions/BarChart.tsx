import { useCoreColors } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { layOutBars } from '../SvgChart/bars';
import { chartFrame } from '../SvgChart/chartFrame';
import { SvgBarChart } from '../SvgChart/SvgBarChart';
import { useChartInteractions } from './chartInteractionsContext';

const DEFAULT_HEIGHT = 240;

/** The series as bars; the touched one stands on a light band. Needs `enableBarChartCorrection`. */
export function BarChart({ color, height = DEFAULT_HEIGHT }: { color?: string; height?: number }) {
  const { data, chartInsets, isRTL, isLoading, areaSize, frame, animatedIndex, animatedEntryX } =
    useChartInteractions();
  const bandColor = useCoreColors().grey['opacity-12'];
  const { room } = layOutBars(data.length, chartFrame(areaSize, chartInsets, isRTL));
  const bandStyle = useAnimatedStyle(() => ({
    opacity: animatedIndex.get() === undefined ? 0 : 1,
    transform: [{ translateX: frame.left + animatedEntryX.get() - room / 2 }],
  }));
  return (
    <View style={isLoading && styles.loading}>
      <Animated.View
        style={[
          styles.band,
          { top: frame.top, height: frame.height, width: room, backgroundColor: bandColor },
          bandStyle,
        ]}
      />
      <SvgBarChart data={data} color={color} insets={chartInsets} height={height} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { opacity: 0.5 },
  band: { position: 'absolute', left: 0, borderRadius: 4 },
});
