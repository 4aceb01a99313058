import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

export interface ChartFadeLook {
  startOpacity?: number;
  endOpacity?: number;
  /** Where the fade ends, as a share of the surface's height. */
  endOffset?: number;
}

/** A surface under a line, which fades out from `top` to `bottom`. */
export function ChartFade({
  d,
  color,
  top = 0,
  bottom,
  startOpacity = 0.24,
  endOpacity = 0,
  endOffset = 1,
}: ChartFadeLook & {
  d: string;
  color: string;
  top?: number;
  bottom: number;
}) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={0}
          y1={top}
          x2={0}
          y2={top + endOffset * (bottom - top)}
        >
          <Stop offset="0" stopColor={color} stopOpacity={startOpacity} />
          <Stop offset="1" stopColor={color} stopOpacity={endOpacity} />
        </LinearGradient>
      </Defs>
      <Path d={d} fill={`url(#${id})`} />
    </>
  );
}
