/** For text that shimmers while something is on its way. */
export const defaultShimmerColors = {
  light: { text: '#cccccc', shimmer: { start: '#cccccc', middle: '#ffffff', end: '#cccccc' } },
  dark: { text: '#cccccc', shimmer: { start: 'gray', middle: '#ffffff', end: 'gray' } },
};

/** Font size and the height of a line's box, in points. */
export const textSizes = {
  xs: { fontSize: 12, height: 16 },
  sm: { fontSize: 14, height: 20 },
  md: { fontSize: 16, height: 24 },
  lg: { fontSize: 18, height: 28 },
  xl: { fontSize: 20, height: 32 },
  '2xl': { fontSize: 24, height: 36 },
  '3xl': { fontSize: 30, height: 42 },
  '4xl': { fontSize: 36, height: 50 },
  '5xl': { fontSize: 48, height: 64 },
  '7xl': { fontSize: 72, height: 90 },
  '9xl': { fontSize: 128, height: 150 },
};
