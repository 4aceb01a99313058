/*
 * Draws the white outline of a picture in its frame; it is hidden from screen readers, so whatever
 * wraps it must carry the label.
 */
import { Foundation } from '@frontend/design-system-core';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

export const CameraRollIcon = () => (
  <Svg
    aria-hidden
    fill="none"
    height={33}
    stroke={Foundation.color.white.pure}
    strokeLinejoin="round"
    strokeWidth={2}
    viewBox="0 0 40 33"
    width={40}
  >
    <Rect height={27} rx={5} width={34} x={3} y={3} />
    <Circle cx={13} cy={12} r={2.5} />
    <Path d="M4 27l9-8 5 4 8-9 11 11" />
  </Svg>
);
