import { type ComponentProps, createElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

// A browser knows these elements by itself.
export const Circle = 'circle';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const RadialGradient = 'radialGradient';
export const Rect = 'rect';
export const Stop = 'stop';

type SvgProps = Omit<ComponentProps<'svg'>, 'style'> & { style?: StyleProp<ViewStyle> };

export const Svg = ({ style, ...props }: SvgProps) =>
  createElement('svg', { ...props, style: StyleSheet.flatten(style) as object });
