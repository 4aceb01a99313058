/*
 * Turns a container's options and the current theme into plain style objects. One hook gives the
 * surface its fill, corners and padding together with the flex values for its wrapper; another
 * gives the shadow as a string, which getBoxShadowStyle makes into a style entry. Options that
 * aren't given leave no padding or flex keys behind, so they override nothing in a list of styles.
 */
import {
  Foundation,
  foundationElevationToBoxShadow,
  readColor,
  readPoints,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import type { ViewStyle } from 'react-native';

export type ContainerPadding = 'none' | 'sm' | 'md' | 'lg';
export type ContainerVariant = 'outlined' | 'glass' | 'gradient';
export type Elevation = 'none' | '1' | '2' | '3' | '4' | '5' | '6' | '7';

export const useContainerBackgroundColor = (): string =>
  readColor('container', useTheme(), 'DEFAULT');

const shadowColor = (opacity: number) => `rgba(16, 24, 40, ${opacity})`;

/**
 * An elevation without a dark colour uses its light one in both themes.
 */
const SHADOW_COLORS: Record<Exclude<Elevation, 'none'>, { light: string; dark?: string }> = {
  1: { light: shadowColor(0.04) },
  2: { light: shadowColor(0.04), dark: 'rgba(0, 0, 0, 0.15)' },
  3: { light: shadowColor(0.07) },
  4: { light: shadowColor(0.06) },
  5: { light: shadowColor(0.06) },
  6: { light: shadowColor(0.18) },
  7: { light: shadowColor(0.14) },
};

/** The box shadow of an elevation, for `getBoxShadowStyle`. */
export function useContainerShadow({ elevation = '2' }: { elevation?: Elevation }) {
  const isDark = useIsDarkTheme();
  // Returns after the theme hook has run, so the order of hooks stays the same when the elevation
  // changes to or from 'none'.
  if (elevation === 'none') return undefined;
  const { light, dark = light } = SHADOW_COLORS[elevation];
  return foundationElevationToBoxShadow(Foundation.elevation[elevation], isDark ? dark : light);
}

/** The last entry of a surface's list of styles. */
export const getBoxShadowStyle = (shadow: string | undefined): ViewStyle | undefined =>
  shadow ? { boxShadow: shadow } : undefined;

export interface ContainerStyleOptions {
  paddingSize?: ContainerPadding;
  horizontalPaddingSize?: ContainerPadding;
  verticalPaddingSize?: ContainerPadding;
  variant?: ContainerVariant;
  flex?: boolean;
  grow?: boolean;
  shrink?: boolean;
}

/**
 * 'none' passes through here too: as a string that isn't empty it counts as given, and it yields
 * an explicit 0.
 */
const paddingOf = (size: ContainerPadding) => readPoints('container', 'spacing', size);

export function useContainerStyle({
  paddingSize,
  horizontalPaddingSize,
  verticalPaddingSize,
  variant,
  flex,
  grow,
  shrink,
}: ContainerStyleOptions): { containerStyle: ViewStyle; wrapperStyle: ViewStyle } {
  const theme = useTheme();
  const plainColor = useContainerBackgroundColor();
  // The gradient variant keeps the plain fill, and Container draws its gradient over that.
  const backgroundColors = {
    outlined: 'transparent',
    glass: readColor('container', theme, 'glass'),
    gradient: plainColor,
  };
  // Spreading false or undefined adds no key, so { flex: true, grow: false } gives just { flex: 1
  // }.
  const wrapperStyle: ViewStyle = {
    ...(flex && { flex: 1 }),
    ...(grow && { flexGrow: 1 }),
    ...(shrink && { flexShrink: 1 }),
  };
  // The flex values go to both views, so that the inner surface grows or shrinks along with its
  // wrapper. The paddings for one direction win over the general one: 'md' with a horizontal
  // 'none' leaves padding at the top and bottom alone.
  return {
    wrapperStyle,
    containerStyle: {
      backgroundColor: variant ? backgroundColors[variant] : plainColor,
      borderRadius:
        variant === 'glass'
          ? Foundation.borderRadius[5]
          : readPoints('container', 'shape', 'default'),
      borderColor: 'transparent',
      borderCurve: 'continuous',
      ...(paddingSize && { padding: paddingOf(paddingSize) }),
      ...(horizontalPaddingSize && { paddingHorizontal: paddingOf(horizontalPaddingSize) }),
      ...(verticalPaddingSize && { paddingVertical: paddingOf(verticalPaddingSize) }),
      ...wrapperStyle,
    },
  };
}
