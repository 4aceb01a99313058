import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';
import { type SeriesBounds, seriesBounds } from '../primitives';
import { ChartCanvas, type ChartCanvasProps, type ChartDrawing } from './ChartCanvas';
import { type ChartEntry, hasValue } from './ChartEntry';
import { ChartFade, type ChartFadeLook } from './ChartFade';
import { ChartStroke } from './ChartStroke';
import { useChartComponentColor } from './useChartComponentColor';

export interface ChartPaths {
  /** The chart's body: filled, or stroked if it is the line itself. */
  path: string;
  /** The upper edge alone. */
  line?: string;
  area?: string;
}

export type CreateChartPaths = (
  drawing: ChartDrawing & { data: readonly ChartEntry[] },
) => ChartPaths;

export interface SvgChartProps extends ChartCanvasProps {
  data: readonly ChartEntry[];
  color?: string;
  /** Of the line alone. */
  strokeColor?: string;
  strokeWidth?: number;
  /** Of an area. */
  fade?: ChartFadeLook;
  /** Values that the drawing shows at its lower and upper edge in place of the series' own. */
  yBounds?: SeriesBounds;
  /** Axes. */
  children?: ReactNode;
}

const DEFAULT_STROKE_WIDTH = 1.5;

/** Draws a series by its `x` values. */
export function SvgChart({
  data,
  createPaths,
  color: givenColor,
  strokeColor,
  strokeWidth = DEFAULT_STROKE_WIDTH,
  fade,
  insets,
  yBounds,
  ...canvasProps
}: SvgChartProps & { createPaths: CreateChartPaths }) {
  const color = useChartComponentColor({ color: givenColor });
  const valid = data.filter(hasValue);
  const edge = strokeWidth / 2;

  const draw = (drawing: ChartDrawing) => {
    const { path, line, area } = createPaths({ ...drawing, data });
    const { top, height } = drawing.frame;
    if (!line) return <Path d={path} fill={color} />;
    return (
      <>
        {area && <ChartFade {...fade} d={area} color={color} top={top} bottom={top + height} />}
        <ChartStroke d={line} stroke={strokeColor ?? color} strokeWidth={strokeWidth} />
      </>
    );
  };
  return (
    <ChartCanvas
      {...canvasProps}
      insets={{ top: edge, bottom: edge, start: edge, end: edge, ...insets }}
      xBounds={seriesBounds(valid.map((entry) => entry.x))}
      yBounds={yBounds ?? seriesBounds(valid.map((entry) => entry.y))}
      isEmpty={valid.length === 0}
      draw={draw}
    />
  );
}
