/** As wide as the largest phones: in a wider window, the app stands in a column of this width. */
export const MAX_APP_WIDTH = 440;

/** The column is as high as the window, also where that is low and wide. */
export const toAppWindow = ({ width, height }: { width: number; height: number }) => ({
  width: Math.min(width, MAX_APP_WIDTH),
  height,
});
