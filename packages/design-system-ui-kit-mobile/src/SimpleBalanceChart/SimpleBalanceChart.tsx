/*
 * Draws a balance line inside a plain View that takes the caller's style, while the chart itself
 * gets only fillBox. Size and place are therefore set on the wrapper, and the chart follows it.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { nativeViews } from '../nativeViews';
import { fillBox } from '../SvgChart/fillBox';
import type { SimpleBalanceChartNativeProps } from './SimpleBalanceChartNativeComponent';

export interface SimpleBalanceChartProps extends Pick<SimpleBalanceChartNativeProps, 'dataPoints'> {
  /** The brand's colour unless given. */
  lineColor?: string | null;
  /** Sizes and places the chart. */
  style?: StyleProp<ViewStyle>;
}

const { SimpleBalanceChart: SimpleBalanceChartNative } = nativeViews;

/** A balance over time as one calm line. */
export function SimpleBalanceChart({ dataPoints, lineColor, style }: SimpleBalanceChartProps) {
  // useTheme is a hook, so the brand's colour is read on every render, even when lineColor is
  // given. Null and undefined both fall back to it.
  const brand = readColor('TYPE&ICONS', useTheme(), 'brand');
  return (
    <View style={style}>
      <SimpleBalanceChartNative
        dataPoints={dataPoints}
        lineColor={lineColor ?? brand}
        style={fillBox}
      />
    </View>
  );
}
