import { isRightToLeft } from '@frontend/design-system-core';
import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { type SeriesBounds, seriesBounds } from '../primitives';
import { type ChartEntry, hasValue } from './ChartEntry';
import { ChartFade } from './ChartFade';
import { ChartStroke } from './ChartStroke';
import { chartAccessibility } from './chartAccessibility';
import { type ChartFrame, type ChartInsets, type ChartSize, chartFrame } from './chartFrame';
import { type ChartScale, chartScale } from './chartScale';
import { useChartComponentColor } from './useChartComponentColor';
import { useChartSize } from './useChartSize';

export interface ChartPaths {
  /** The chart's body: filled, or stroked if it is the line itself. */
  path: string;
  /** The upper edge alone. */
  line?: string;
  area?: string;
}

/** The scales of a drawing, and the frame that the series fills. */
export interface SvgChartDrawing {
  frame: ChartFrame;
  x: ChartScale;
  y: ChartScale;
  xBounds: SeriesBounds;
  yBounds: SeriesBounds;
}

export type CreateChartPaths = (
  drawing: SvgChartDrawing & { data: readonly ChartEntry[] },
) => ChartPaths;

const DrawingContext = createContext<SvgChartDrawing | undefined>(undefined);

/** For the axes inside a chart. */
export function useSvgChartDrawing(): SvgChartDrawing {
  const drawing = use(DrawingContext);
  if (!drawing) throw new Error('A chart axis stands outside a chart');
  return drawing;
}

export interface SvgChartProps extends Partial<ChartSize> {
  data: readonly ChartEntry[];
  color?: string;
  strokeWidth?: number;
  /** Room for the axes; half the line's width unless given. */
  insets?: ChartInsets;
  /** Values that the drawing shows at its lower and upper edge in place of the series' own. */
  yBounds?: SeriesBounds;
  /** Without it the drawing is hidden from screen readers: the text beside it says it all. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** Axes. */
  children?: ReactNode;
}

const DEFAULT_STROKE_WIDTH = 1.5;

/**
 * Draws a series by its `x` values into the given size, else into the room that its style gives it.
 */
export function SvgChart({
  data,
  createPaths,
  color: givenColor,
  strokeWidth = DEFAULT_STROKE_WIDTH,
  insets,
  yBounds: givenBounds,
  accessibilityLabel,
  width,
  height,
  style,
  children,
}: SvgChartProps & { createPaths: CreateChartPaths }) {
  const color = useChartComponentColor({ color: givenColor });
  const { size, onLayout } = useChartSize({ width, height });
  const isRTL = isRightToLeft();
  const edge = strokeWidth / 2;
  const frame = chartFrame(
    size,
    { top: edge, bottom: edge, start: edge, end: edge, ...insets },
    isRTL,
  );

  const valid = data.filter(hasValue);
  const xBounds = seriesBounds(valid.map((entry) => entry.x));
  const yBounds = givenBounds ?? seriesBounds(valid.map((entry) => entry.y));
  const right = frame.left + frame.width;
  const drawing: SvgChartDrawing = {
    frame,
    xBounds,
    yBounds,
    x: isRTL ? chartScale(xBounds, right, frame.left) : chartScale(xBounds, frame.left, right),
    y: chartScale(yBounds, frame.top + frame.height, frame.top),
  };
  const isDrawn = frame.width > 0 && frame.height > 0;

  return (
    <View
      {...chartAccessibility(accessibilityLabel)}
      style={[{ width, height }, style]}
      onLayout={onLayout}
    >
      {isDrawn && (
        <Svg width={size.width} height={size.height}>
          <Drawing
            paths={createPaths({ ...drawing, data })}
            frame={frame}
            color={color}
            strokeWidth={strokeWidth}
          />
          <DrawingContext value={drawing}>{children}</DrawingContext>
        </Svg>
      )}
    </View>
  );
}

function Drawing({
  paths: { path, line, area },
  frame,
  color,
  strokeWidth,
}: {
  paths: ChartPaths;
  frame: ChartFrame;
  color: string;
  strokeWidth: number;
}) {
  if (!line) return <Path d={path} fill={color} />;
  return (
    <>
      {area && (
        <ChartFade d={area} color={color} top={frame.top} bottom={frame.top + frame.height} />
      )}
      <ChartStroke d={line} stroke={color} strokeWidth={strokeWidth} />
    </>
  );
}
