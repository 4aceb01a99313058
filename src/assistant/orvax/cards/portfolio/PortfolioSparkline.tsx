/*
 * Draws the balance over time as a line with a fading area below it. The paths come from
 * `createSparklinePaths` in a fixed space of their own, and the SVG stretches that space to the
 * card's width. The direction of the change picks the colour of both line and area.
 */
import { Foundation, isRightToLeft } from '@frontend/design-system-core';
import { LeftToRightView } from '@frontend/design-system-ui-kit-mobile';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import type { PortfolioDisplayArtifact } from '../../projection/types';
import { createSparklinePaths, SPARKLINE } from './sparkline';

const { green, red } = Foundation.color;

interface PortfolioSparklineProps {
  artifact: Pick<PortfolioDisplayArtifact, 'chartPoints' | 'changeDirection'>;
  neutralLineColor: string;
}

/** The course of the balance. What it shows, the labels beside it say in words. */
export function PortfolioSparkline({ artifact, neutralLineColor }: PortfolioSparklineProps) {
  const { changeDirection, chartPoints } = artifact;
  // For right-to-left readers the points are turned round, so time runs the way they read, and the
  // view is held left to right so that the order set here decides. The points are copied first,
  // because `reverse` would change the artifact's own array.
  const paths = createSparklinePaths({
    chartPoints: isRightToLeft() ? [...chartPoints].reverse() : chartPoints,
  });
  // Without points there is nothing to draw, not even an empty space of the chart's height.
  if (!paths) return null;
  // The agent may write anything, and the address of the gradient holds only a plain word.
  const direction =
    changeDirection === 'up' || changeDirection === 'down' ? changeDirection : 'flat';
  const color = { up: green[500], down: red[500], flat: neutralLineColor }[direction];
  const gradientId = `portfolioSparklineGradient-${direction}`;
  // The drawing is stretched in width only, with no regard for its proportions. The non-scaling
  // stroke keeps the line evenly thick in spite of that.
  return (
    <LeftToRightView aria-hidden>
      <Svg
        height={SPARKLINE.height}
        preserveAspectRatio="none"
        viewBox={`0 0 ${SPARKLINE.width} ${SPARKLINE.height}`}
        width="100%"
      >
        <Defs>
          <LinearGradient id={gradientId} x1="0" x2="0" y1="0" y2="1">
            <Stop offset="0" stopColor={color} stopOpacity={0.18} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path d={paths.fill} fill={`url(#${gradientId})`} />
        <Path
          d={paths.line}
          fill="none"
          stroke={color}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth={2.5}
          vectorEffect="non-scaling-stroke"
        />
      </Svg>
    </LeftToRightView>
  );
}
