/*
 * Draws a plus from two rounded strokes of 14 units that cross at the centre of a 24-unit box,
 * scaled and coloured by its props.
 */
import type { FoundationIconProps } from '@frontend/design-system-core';
import { Path, Svg } from 'react-native-svg';

export const PlusIcon = ({ color, size }: FoundationIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M12 5v14M5 12h14" stroke={color} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);
