import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const FADE_OPACITY = 0.24;

/** A surface under a line, which fades out from `top` to `bottom`. */
export function ChartFade({
  d,
  color,
  top = 0,
  bottom,
}: {
  d: string;
  color: string;
  top?: number;
  bottom: number;
}) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={top} x2={0} y2={bottom}>
          <Stop offset="0" stopColor={color} stopOpacity={FADE_OPACITY} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={d} fill={`url(#${id})`} />
    </>
  );
}
