/*
 * Shows a caption over its value, with an optional tick above or below. `RangeBar` leaves `line`
 * out and places its own ticks, since those must not move along with the texts.
 */
import { isPro, useCoreColors } from '@frontend/design-system-core';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { Text } from '../Text';

export interface RangeBarLabelProps extends Pick<ViewProps, 'onLayout'> {
  label: string;
  valueFormatted: string;
  alignItems?: ViewStyle['alignItems'];
  /** The side on which a tick points at the bar. */
  line?: 'top' | 'bottom';
}

/**
 * `RangeBar` reckons with these too: the width keeps its second tick within the stretch.
 */
export const TICK = { width: 1, height: 17, margin: 3 };
const textType = isPro ? 'caption2' : 'label3';

export function Tick({ style }: Pick<ViewProps, 'style'>) {
  const backgroundColor = useCoreColors().grey['opacity-32'];
  return <View style={[{ width: TICK.width, height: TICK.height, backgroundColor }, style]} />;
}

/**
 * `alignSelf` keeps the view as narrow as its content, so `onLayout` reports the label's own width
 * and not the parent's.
 */
export const RangeBarLabel = ({
  label,
  valueFormatted,
  alignItems,
  line,
  onLayout,
}: RangeBarLabelProps) => (
  <View
    accessible
    onLayout={onLayout}
    style={[
      { alignSelf: 'flex-start', alignItems },
      line === 'top' && { marginTop: TICK.margin },
      line === 'bottom' && { marginBottom: TICK.margin },
    ]}
  >
    {line === 'top' && <Tick />}
    <Text type={textType}>{label}</Text>
    <Text tone="neutral" type={textType}>
      {valueFormatted}
    </Text>
    {line === 'bottom' && <Tick />}
  </View>
);
