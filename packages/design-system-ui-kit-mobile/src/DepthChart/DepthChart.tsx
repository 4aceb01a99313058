import { Foundation, readColor, useIsDarkTheme, useTheme } from '@frontend/design-system-core';
import { View } from 'react-native';
import { nativeViews } from '../nativeViews';
import { fillBox } from '../SvgChart/fillBox';
import type { DepthChartColors, DepthChartNativeProps } from './DepthChartNativeComponent';

/** `style` sizes and places the chart; a colour is the theme's unless given. */
export type DepthChartProps = Omit<DepthChartNativeProps, keyof DepthChartColors> & {
  [Color in keyof DepthChartColors]?: string | null;
};

const { DepthChart: DepthChartNative } = nativeViews;

/** An order book as two stairs that climb away from the middle price. */
export function DepthChart({ style, ...props }: DepthChartProps) {
  const theme = useTheme();
  const green = useIsDarkTheme()
    ? readColor('TYPE&ICONS', theme, 'positive')
    : Foundation.color.green[300];
  return (
    <View style={style}>
      <DepthChartNative
        {...props}
        bidColor={props.bidColor ?? green}
        askColor={props.askColor ?? Foundation.color.red[400]}
        midPriceLineColor={props.midPriceLineColor ?? readColor('TYPE&ICONS', theme, 'dimmed')}
        midPriceLabelColor={props.midPriceLabelColor ?? readColor('TYPE&ICONS', theme, 'neutral')}
        spreadLabelColor={props.spreadLabelColor ?? readColor('TYPE&ICONS', theme, 'primary')}
        style={fillBox}
      />
    </View>
  );
}
