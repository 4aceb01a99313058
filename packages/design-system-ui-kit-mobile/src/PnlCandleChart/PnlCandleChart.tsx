/*
 * Places the chart from `nativeViews` in a box that the caller sizes, and passes it the points and
 * the resolved gain colours.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { nativeViews } from '../nativeViews';
import { fillBox } from '../SvgChart/fillBox';
import { type GainColors, useGainColors } from '../SvgChart/useGainColors';
import type { PnlCandleChartNativeProps } from './PnlCandleChartNativeComponent';

export interface PnlCandleChartProps
  extends GainColors,
    Pick<PnlCandleChartNativeProps, 'dataPoints'> {
  /** Sizes and places the chart. */
  style?: StyleProp<ViewStyle>;
}

const { PnlCandleChart: PnlCandleChartNative } = nativeViews;

/** Profit and loss by day, week or month. */
export function PnlCandleChart({ dataPoints, style, ...colors }: PnlCandleChartProps) {
  // The caller's style goes to the outer view, as the chart's own style is taken by `fillBox`,
  // which makes it follow that view.
  return (
    <View style={style}>
      <PnlCandleChartNative dataPoints={dataPoints} {...useGainColors(colors)} style={fillBox} />
    </View>
  );
}
