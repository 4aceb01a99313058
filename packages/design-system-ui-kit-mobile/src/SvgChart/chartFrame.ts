export interface ChartSize {
  width: number;
  height: number;
}

/** Room around a drawing in points. Time runs from the start to the end of a line. */
export interface ChartInsets {
  top?: number;
  bottom?: number;
  start?: number;
  end?: number;
}

/** The part of a chart's view in which the series is drawn, measured from the view's left top. */
export interface ChartFrame extends ChartSize {
  left: number;
  top: number;
}

export function chartFrame(
  { width, height }: ChartSize,
  { top = 0, bottom = 0, start = 0, end = 0 }: ChartInsets,
  isRTL: boolean,
): ChartFrame {
  return {
    left: isRTL ? end : start,
    top,
    width: Math.max(0, width - start - end),
    height: Math.max(0, height - top - bottom),
  };
}
