import { Defs, Path, RadialGradient, Rect, Stop, Svg } from '@frontend/design-system-core';
import type { ReactElement } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import type { Drawing } from './layers';
import { darkPalette, lightPalette, type Palette } from './palettes';

/** An image file, or a drawing that fills the view around it. */
export type IllustrationImage = ImageSourcePropType | ReactElement;

export interface IllustrationSource {
  light: IllustrationImage;
  dark: IllustrationImage;
  /** Width divided by height. */
  aspectRatio: number;
}

function DrawingView({ drawing, palette }: { drawing: Drawing; palette: Palette }) {
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
    >
      {drawing.layers.map(([color, path, lineWidth]) =>
        lineWidth ? (
          <Path
            key={path}
            d={path}
            fill="none"
            stroke={palette[color]}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : (
          <Path key={path} d={path} fill={palette[color]} />
        ),
      )}
    </Svg>
  );
}

export const createIllustration = (drawing: Drawing): IllustrationSource => ({
  light: <DrawingView drawing={drawing} palette={lightPalette} />,
  dark: <DrawingView drawing={drawing} palette={darkPalette} />,
  aspectRatio: drawing.width / drawing.height,
});

/** A drawing of `onDisc` without its disc. */
export const createFloating = ({ layers, ...size }: Drawing): IllustrationSource =>
  createIllustration({ ...size, layers: layers.slice(1) });

function Glow({ color }: { color: string }) {
  // One gradient a colour: all glows of a page share the page's identifiers.
  const id = `glow-${color.replace(/\W/g, '')}`;
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" viewBox="0 0 100 100">
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset={0} stopColor={color} stopOpacity={0.5} />
          <Stop offset={0.5} stopColor={color} stopOpacity={0.18} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width="100" height="100" fill={`url(#${id})`} />
    </Svg>
  );
}

/** The soft light behind a picture. */
export const createGlow = (color: keyof Palette): IllustrationSource => ({
  light: <Glow color={lightPalette[color]} />,
  dark: <Glow color={darkPalette[color]} />,
  aspectRatio: 1,
});
