import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ClipPath, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useScreenBackgroundColor } from '../Screen/useScreenBackgroundColor';
import type { ChartSize } from '../SvgChart/chartFrame';
import { useGridClipPath } from './useGridClipPath';

export interface DottedGridLook {
  /** The radius of a dot. */
  gridDotSize?: number;
  gridDotSpacing?: number;
  /** At the top; the line's colour unless given. */
  gridDotGradientStartColor?: string;
  /** At the bottom; the screen's background unless given, into which the dots fade. */
  gridDotGradientEndColor?: string;
  gridDotStartOpacity?: number;
  gridDotEndOpacity?: number;
}

export interface DottedGridProps extends DottedGridLook {
  size: ChartSize;
  color: string;
  /** The surface that the dots fill. */
  clipPath: string;
  reference: number;
  animateChange: boolean;
}

/** Rows of dots under a line. */
export function DottedGrid({
  size: { width, height },
  color,
  clipPath,
  reference,
  animateChange,
  gridDotSize = 1,
  gridDotSpacing = 5,
  gridDotGradientStartColor = color,
  gridDotGradientEndColor,
  gridDotStartOpacity = 1,
  gridDotEndOpacity = 1,
}: DottedGridProps) {
  const clipId = useId();
  const fadeId = useId();
  const backgroundColor = useScreenBackgroundColor();
  const { shownClipPath, gridOpacitySV } = useGridClipPath(clipPath, { reference, animateChange });
  const style = useAnimatedStyle(() => ({ opacity: gridOpacitySV.get() }));

  // A dashed line with round ends and no length to its dashes is a row of dots.
  const rows = Array.from(
    { length: Math.floor(height / gridDotSpacing) },
    (_, row) => `M${gridDotSpacing / 2},${(row + 0.5) * gridDotSpacing}H${width}`,
  );
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Svg width={width} height={height}>
        <Defs>
          <ClipPath id={clipId}>
            <Path d={shownClipPath} />
          </ClipPath>
          <LinearGradient
            id={fadeId}
            gradientUnits="userSpaceOnUse"
            x1={0}
            y1={0}
            x2={0}
            y2={height}
          >
            <Stop
              offset="0"
              stopColor={gridDotGradientStartColor}
              stopOpacity={gridDotStartOpacity}
            />
            <Stop
              offset="1"
              stopColor={gridDotGradientEndColor ?? backgroundColor}
              stopOpacity={gridDotEndOpacity}
            />
          </LinearGradient>
        </Defs>
        <Path
          d={rows.join('')}
          clipPath={`url(#${clipId})`}
          stroke={`url(#${fadeId})`}
          strokeWidth={2 * gridDotSize}
          strokeLinecap="round"
          strokeDasharray={[0.01, gridDotSpacing - 0.01]}
        />
      </Svg>
    </Animated.View>
  );
}
