/*
 * Draws a percentage as a pie in a box of 24 units: a ring, with a wedge for a share between 0 and
 * 100. From 100 on the circle itself is filled, since an arc that ends where it starts draws
 * nothing.
 */
import { ICON_SIZE } from '@frontend/design-system-core';
import { memo } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

const CENTRE = 12;
const RADIUS = 9;

/** From twelve o'clock, clockwise; none for an empty or a full pie. */
export function getWedgePath(percent: number): string | undefined {
  // Written as a negation so that NaN gives no wedge either.
  if (!(percent > 0 && percent < 100)) return undefined;
  // For 25 the angle is a quarter turn and the arc ends at (21, 12). For 75 it ends at (3, 12),
  // and the large-arc flag becomes 1 so that the longer way round is drawn.
  const angle = (percent / 100) * 2 * Math.PI;
  const end = [CENTRE + RADIUS * Math.sin(angle), CENTRE - RADIUS * Math.cos(angle)];
  const arc = `A ${RADIUS} ${RADIUS} 0 ${percent > 50 ? 1 : 0} 1 ${end.join(' ')}`;
  return `M ${CENTRE} ${CENTRE} L ${CENTRE} ${CENTRE - RADIUS} ${arc} Z`;
}

interface EarnPieIconProps {
  size?: keyof typeof ICON_SIZE;
  color: string;
  percent: number;
}

export const EarnPieIcon = memo(function EarnPieIcon({
  size = 'md',
  color,
  percent,
}: EarnPieIconProps) {
  const wedge = getWedgePath(percent);
  return (
    <Svg fill="none" height={ICON_SIZE[size]} viewBox="0 0 24 24" width={ICON_SIZE[size]}>
      <Circle
        cx={CENTRE}
        cy={CENTRE}
        fill={percent >= 100 ? color : 'none'}
        r={RADIUS}
        stroke={color}
        strokeWidth={1.5}
      />
      {wedge && <Path d={wedge} fill={color} />}
    </Svg>
  );
});
