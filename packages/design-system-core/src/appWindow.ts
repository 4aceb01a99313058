/** On a phone, the app has the whole window. */
export const MAX_APP_WIDTH = Number.POSITIVE_INFINITY;

/** Upright, however the phone is held as the app starts. */
export const toAppWindow = ({ width, height }: { width: number; height: number }) => ({
  width: Math.min(width, height),
  height: Math.max(width, height),
});
