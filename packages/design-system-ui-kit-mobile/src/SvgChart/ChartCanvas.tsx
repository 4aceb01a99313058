import { isRightToLeft } from '@frontend/design-system-core';
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import type { SeriesBounds } from '../primitives';
import { chartAccessibility } from './chartAccessibility';
import { type ChartFrame, type ChartInsets, type ChartSize, chartFrame } from './chartFrame';
import { type ChartScale, chartScale } from './chartScale';
import { LeftToRightView } from './LeftToRightView';
import { LevelLine } from './LevelLine';
import { useChartSize } from './useChartSize';

/** The scales of a drawing, and the frame that the series fills. */
export interface ChartDrawing {
  frame: ChartFrame;
  x: ChartScale;
  y: ChartScale;
  xBounds: SeriesBounds;
  yBounds: SeriesBounds;
}

const DrawingContext = createContext<ChartDrawing | undefined>(undefined);

/** For the axes inside a chart. */
export function useChartDrawing(): ChartDrawing {
  return useRequiredContext(DrawingContext, 'A chart axis stands outside a chart');
}

export interface ChartCanvasProps extends Partial<ChartSize> {
  /** Room around the frame. */
  insets?: ChartInsets;
  /** Without it the drawing is hidden from screen readers: the text beside it says it all. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing in the given size, else in the room that its style gives it. */
export function ChartCanvas({
  xBounds,
  yBounds,
  insets = {},
  accessibilityLabel,
  width,
  height,
  style,
  isEmpty,
  draw,
  children,
}: ChartCanvasProps & {
  xBounds: SeriesBounds;
  yBounds: SeriesBounds;
  /** There is nothing to draw: a dotted line holds the chart's place. */
  isEmpty: boolean;
  draw: (drawing: ChartDrawing) => ReactNode;
  /** Axes. */
  children?: ReactNode;
}) {
  const { size, onLayout } = useChartSize({ width, height });
  const isRTL = isRightToLeft();
  const frame = chartFrame(size, insets, isRTL);
  const right = frame.left + frame.width;
  const drawing: ChartDrawing = {
    frame,
    xBounds,
    yBounds,
    x: isRTL ? chartScale(xBounds, right, frame.left) : chartScale(xBounds, frame.left, right),
    y: chartScale(yBounds, frame.top + frame.height, frame.top),
  };
  return (
    <LeftToRightView
      {...chartAccessibility(accessibilityLabel)}
      style={[{ width, height }, style]}
      onLayout={onLayout}
    >
      {frame.width > 0 && frame.height > 0 && (
        <Svg width={size.width} height={size.height}>
          {isEmpty ? (
            <LevelLine y={frame.top + frame.height / 2} width={size.width} />
          ) : (
            <DrawingContext value={drawing}>
              {draw(drawing)}
              {children}
            </DrawingContext>
          )}
        </Svg>
      )}
    </LeftToRightView>
  );
}
