/*
 * Draws one corner of a scan frame on a 55 by 70 canvas. A coloured outline, a shaded triangle and
 * a white bracket share one group, so a single transform turns the upper left corner into any of
 * the four.
 */
import { G, Path, Rect, Svg } from 'react-native-svg';

export interface ScanAreaCornerProps {
  borderColor: string;
  flipHorizontal?: boolean;
  flipVertical?: boolean;
}

const WIDTH = 55;
const HEIGHT = 70;
/**
 * Four points thick: the outer arc has radius 12, the inner one 8.
 */
const BRACKET = 'M0 12A12 12 0 0 1 12 0H50A2 2 0 0 1 50 4H12A8 8 0 0 0 4 12V66A2 2 0 0 1 0 66Z';

/** The bracket of the upper left corner, unless it is flipped. */
export function ScanAreaCorner({ borderColor, flipHorizontal, flipVertical }: ScanAreaCornerProps) {
  // Mirroring alone would put the drawing at negative x, outside the canvas. The shift brings it
  // back: x = 0 lands on 55, and x = 55 on 0.
  const [shiftX, scaleX] = flipHorizontal ? [WIDTH, -1] : [0, 1];
  const [shiftY, scaleY] = flipVertical ? [HEIGHT, -1] : [0, 1];
  return (
    <Svg aria-hidden fill="none" height={HEIGHT} width={WIDTH}>
      <G transform={`translate(${shiftX} ${shiftY}) scale(${scaleX} ${scaleY})`}>
        <Rect height={80} rx={10} stroke={borderColor} strokeWidth={4} width={80} x={2} y={2} />
        <Path d="M0 0H10L0 10Z" fill="#000000" fillOpacity={0.6} />
        <Path d={BRACKET} fill="#ffffff" fillRule="evenodd" />
      </G>
    </Svg>
  );
}
