/*
 * Places the line chart from `nativeViews` in a box that the caller sizes, and passes it the
 * points and the resolved gain colours.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { nativeViews } from '../nativeViews';
import { fillBox } from '../SvgChart/fillBox';
import { type GainColors, useGainColors } from '../SvgChart/useGainColors';
import type { PnlChartNativeProps } from './PnlChartNativeComponent';

export interface PnlChartProps extends GainColors, Pick<PnlChartNativeProps, 'dataPoints'> {
  /** Sizes and places the chart. */
  style?: StyleProp<ViewStyle>;
}

const { PnlChart: PnlChartNative } = nativeViews;

/** Profit and loss over time. */
export function PnlChart({ dataPoints, style, ...colors }: PnlChartProps) {
  // Sizes and margins belong on the outer view; the chart inside just fills it.
  return (
    <View style={style}>
      <PnlChartNative dataPoints={dataPoints} {...useGainColors(colors)} style={fillBox} />
    </View>
  );
}
