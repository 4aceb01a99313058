/*
 * Draws brand marks as components: two wrap logos of the design system, and two are drawn here as
 * SVG. In the drawn ones, width and height only scale the picture, because the view box fixes the
 * coordinates that the paths are written in. Of those two, only Pix reads the theme, for the disc
 * behind the mark.
 */
import {
  type ColorThemeName,
  type IconProps,
  isDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import { LogoApplePay, LogoGooglePay } from '@frontend/design-system-icons';
import { Circle, G, Path, Svg } from 'react-native-svg';

interface MarkProps {
  width?: number | string;
  height?: number | string;
}

/**
 * The props are spread after the size, so a caller can replace lg.
 */
export const ApplePay = (props: IconProps) => <LogoApplePay size="lg" {...props} />;
export const GooglePay = (props: IconProps) => <LogoGooglePay size="lg" {...props} />;

/** The dark one is color(srgb-linear .005 .006 .007), which phones can't read. */
const PIX_BACKDROP = { dark: '#101214', light: '#F7F7FA' };

export function Pix({
  width = '32',
  height = '32',
  color = '#32BCAD',
  theme,
}: MarkProps & { color?: string; theme?: ColorThemeName }) {
  // The hook runs even when a theme is passed, since hooks must be called in the same order on
  // each render. The passed theme then wins.
  const currentTheme = useTheme();
  const backdrop = PIX_BACKDROP[isDarkTheme(theme ?? currentTheme) ? 'dark' : 'light'];
  return (
    <Svg height={height} viewBox="0 0 32 32" width={width}>
      <Circle cx={16} cy={16} fill={backdrop} r={16} />
      <G fill={color}>
        <Path d="M10.3 10.9l3.8-3.8a2.7 2.7 0 0 1 3.8 0l3.8 3.8h-.5a2.6 2.6 0 0 0-1.8.8l-2.9 2.9a.7 .7 0 0 1-1 0l-2.9-2.9a2.6 2.6 0 0 0-1.8-.8zm0 10.2h.5a2.6 2.6 0 0 0 1.8-.8l2.9-2.9a.7 .7 0 0 1 1 0l2.9 2.9a2.6 2.6 0 0 0 1.8.8h.5l-3.8 3.8a2.7 2.7 0 0 1-3.8 0z" />
        <Path d="M7.1 14.1l2.2-2.2h1.5c.4 0 .8.2 1.1.5l2.9 2.9a1.7 1.7 0 0 0 2.4 0l2.9-2.9c.3-.3.7-.5 1.1-.5h1.5l2.2 2.2a2.7 2.7 0 0 1 0 3.8l-2.2 2.2h-1.5c-.4 0-.8-.2-1.1-.5l-2.9-2.9a1.7 1.7 0 0 0-2.4 0l-2.9 2.9c-.3.3-.7.5-1.1.5H9.3l-2.2-2.2a2.7 2.7 0 0 1 0-3.8z" />
      </G>
    </Svg>
  );
}

/**
 * Each stroke colour has its own open arc, painted in this order, so a later one covers the end of
 * the one before it. The last arc also draws the bar, inwards to x = 10.5, the middle of the box.
 */
const GOOGLE_STROKES = {
  '#E94235': 'M16.2 4.5A8.3 8.3 0 0 0 3.1 6.7',
  '#FBBC04': 'M3.1 6.7a8.3 8.3 0 0 0 0 7.6',
  '#34A853': 'M3.1 14.3a8.3 8.3 0 0 0 12.8 2.5',
  '#4285F4': 'M15.9 16.8a8.3 8.3 0 0 0 2.9-6.3H10.5',
};

/**
 * Half of the stroke lies outside the arcs: 8.3 + 1.9 = 10.2, which still fits in the 10.5 from
 * the middle to the edge. A wider stroke would soon be clipped.
 */
export const Google = ({ width = '32', height = '32' }: MarkProps) => (
  <Svg height={height} viewBox="0 0 21 21" width={width}>
    {Object.entries(GOOGLE_STROKES).map(([color, outline]) => (
      <Path key={color} d={outline} fill="none" stroke={color} strokeWidth={3.8} />
    ))}
  </Svg>
);
