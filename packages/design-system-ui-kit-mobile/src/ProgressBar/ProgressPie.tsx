import {
  createComponentWithFoundation,
  ICON_SIZE,
  useCoreColors,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { type ProgressProps, readProgress } from './progressProps';

export interface ProgressPieProps extends ProgressProps {
  /** In layout points. */
  size?: number;
  color?: string;
}

// The slice is a dash of a circle whose stroke is so wide that it reaches the centre.
const RADIUS = 4;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

function FoundationPie(props: ProgressPieProps & { color: string }) {
  const { size = ICON_SIZE.md, color } = props;
  const { spacingStyle } = useSpacingStyle(props);
  const { share, viewProps } = readProgress(props);
  const circle = { cx: 12, cy: 12, fill: 'none', stroke: color };
  return (
    <View {...viewProps} style={[{ width: size, height: size }, spacingStyle]}>
      <Svg height={size} viewBox="0 0 24 24" width={size}>
        <Circle {...circle} r={11} strokeWidth={2} />
        <Circle
          {...circle}
          r={RADIUS}
          strokeDasharray={[share * CIRCUMFERENCE, CIRCUMFERENCE]}
          strokeWidth={2 * RADIUS}
          transform="rotate(-90 12 12)"
        />
      </Svg>
    </View>
  );
}

const ThemedPie = (props: ProgressPieProps) => (
  <FoundationPie color={useCoreColors().grey[600]} {...props} />
);

/** Progress in the space of an icon. */
export const ProgressPie = createComponentWithFoundation(ThemedPie, FoundationPie);
