import {
  AnimatedChartInteractionsProvider,
  type AnimatedChartInteractionsProviderProps,
} from './AnimatedChartInteractionsProvider';
import { BarChart } from './BarChart';
import { ChartGestureHandlers, type ChartGestureHandlersProps } from './ChartGestureHandlers';
import { ChartHighLow } from './ChartHighLow';
import { ChartLabel } from './ChartLabel';
import { ChartHorizontalLine, ChartLine } from './ChartLines';
import { ChartPointer } from './ChartPointer';
import { ScrubberChart, ScrubberChartV2 } from './ScrubberChart';

export interface AnimatedChartInteractionsProps
  extends AnimatedChartInteractionsProviderProps,
    ChartGestureHandlersProps {
  /** Off, only the pieces inside a `ChartGestureHandlers` of the caller's are touched. */
  enableGestureHandlers?: boolean;
}

function Interactions({
  enableGestureHandlers = true,
  onInteractionStart,
  onInteractionEnd,
  style,
  children,
  ...providerProps
}: AnimatedChartInteractionsProps) {
  return (
    <AnimatedChartInteractionsProvider {...providerProps}>
      {enableGestureHandlers ? (
        <ChartGestureHandlers
          onInteractionStart={onInteractionStart}
          onInteractionEnd={onInteractionEnd}
          style={style}
        >
          {children}
        </ChartGestureHandlers>
      ) : (
        children
      )}
    </AnimatedChartInteractionsProvider>
  );
}

/** A chart that is scrubbed: its pieces stand inside and share the series and the selection. */
export const AnimatedChartInteractions = Object.assign(Interactions, {
  Line: ChartLine,
  HorizontalLine: ChartHorizontalLine,
  Pointer: ChartPointer,
  Label: ChartLabel,
  HighLow: ChartHighLow,
  ScrubberChart,
  ScrubberChartV2,
  BarChart,
  ChartGestureHandlers,
});
