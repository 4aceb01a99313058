import { ColorThemeProvider } from '@frontend/design-system-core';
import {
  AnimatedChartInteractions,
  DesignSystemProvider,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { prices } from '../src/shell/catalogue/sampleSeries';

const WIDTH = 390;
const HEIGHT = 240;
const data = prices(5000);

export const KitChart = () => (
  <ColorThemeProvider theme="trade-light">
    <DesignSystemProvider>
      <AnimatedChartInteractions data={data}>
        <AnimatedChartInteractions.ScrubberChartV2 height={HEIGHT} />
        <AnimatedChartInteractions.Label timeStyle="long" />
      </AnimatedChartInteractions>
    </DesignSystemProvider>
  </ColorThemeProvider>
);

const values = data.map(({ y }) => y);
const [least, greatest] = [Math.min(...values), Math.max(...values)];
const topOf = (value: number) => (HEIGHT * (greatest - value)) / (greatest - least);
const line = `M${values.map((value, index) => `${(WIDTH * index) / (values.length - 1)},${topOf(value)}`).join('L')}`;
const timeFormat = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium', timeStyle: 'short' });

const area = { width: WIDTH, touchAction: 'pan-y' };

/** The line is handed in, so that a move renders only what follows the pointer. */
function PlainScrubber({ children }: { children: ReactNode }) {
  const [x, setX] = useState(0);
  const entry = data[Math.round((x / WIDTH) * (data.length - 1))];
  return (
    <View role="slider" style={area} onPointerMove={({ nativeEvent }) => setX(nativeEvent.pageX)}>
      {children}
      <View style={[styles.hairline, { transform: [{ translateX: x }] }]} />
      <View
        style={[
          styles.dot,
          { transform: [{ translateX: x }, { translateY: topOf(entry?.y ?? 0) }] },
        ]}
      />
      <Text style={[styles.label, { transform: [{ translateX: Math.min(x, WIDTH - 140) }] }]}>
        {entry && timeFormat.format(entry.x * 1000)}
      </Text>
    </View>
  );
}

/** The same line, dot, hairline and time, without the kit. */
export const PlainChart = () => (
  <PlainScrubber>
    <Svg width={WIDTH} height={HEIGHT}>
      <Path d={line} fill="none" stroke="blue" strokeWidth={2} />
    </Svg>
  </PlainScrubber>
);

const styles = StyleSheet.create({
  hairline: { position: 'absolute', width: 1, height: HEIGHT, backgroundColor: 'grey' },
  dot: { position: 'absolute', width: 12, height: 12, borderRadius: 6, backgroundColor: 'blue' },
  label: { position: 'absolute', fontSize: 11 },
});
