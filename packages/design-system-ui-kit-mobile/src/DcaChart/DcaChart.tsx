import { readColor, useTheme } from '@frontend/design-system-core';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { nativeViews } from '../nativeViews';
import { fillBox } from '../SvgChart/fillBox';
import type { DcaChartNativeProps } from './DcaChartNativeComponent';

export interface DcaChartProps extends Pick<DcaChartNativeProps, 'dataPoints'> {
  /** The brand's unless given. */
  valueColor?: string | null;
  /** The neutral text colour unless given. */
  investedColor?: string | null;
  /** Sizes and places the chart. */
  style?: StyleProp<ViewStyle>;
}

const { DcaChart: DcaChartNative } = nativeViews;

/** What buying for the same amount again and again came to. */
export function DcaChart({ dataPoints, valueColor, investedColor, style }: DcaChartProps) {
  const theme = useTheme();
  return (
    <View style={style}>
      <DcaChartNative
        dataPoints={dataPoints}
        valueColor={valueColor ?? readColor('TYPE&ICONS', theme, 'brand')}
        investedColor={investedColor ?? readColor('TYPE&ICONS', theme, 'neutral')}
        style={fillBox}
      />
    </View>
  );
}
