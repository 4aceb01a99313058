/*
 * Draws a surface as two nested views: the outer one carries spacing and shadow, the inner one
 * fills, pads and clips the content. Both take the same corners, which depend on the place in a
 * stack. The children are told through context that they stand in a container, which lets fields
 * inside choose another look. The border comes after them and so lies on top.
 */
import {
  isPro,
  readColor,
  type SpacingProps,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { createContext, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GradientView, groupedCorners } from '../primitives';
import { type ContainerPosition, GlassTopBorder, OutlinedBorder, ProBorder } from './borders';
import {
  type ContainerStyleOptions,
  type Elevation,
  getBoxShadowStyle,
  useContainerShadow,
  useContainerStyle,
} from './useContainerStyle';

export interface ContainerProps
  extends SpacingProps,
    ContainerStyleOptions,
    Omit<ViewProps, 'style'> {
  elevation?: Elevation;
  /** For a container whose place in the stack changes while it is shown; else `Container.Top` and so on. */
  position?: ContainerPosition;
}

/** True inside a container. */
export const ContainerContext = createContext(false);
export const useIsInContainer = (): boolean => useContext(ContainerContext);

const STACK_POSITIONS = { top: 'first', mid: 'middle', bottom: 'last' } as const;

function Surface({
  position,
  elevation = 'none',
  paddingSize,
  horizontalPaddingSize,
  verticalPaddingSize,
  variant,
  flex,
  grow,
  shrink,
  children,
  ...props
}: ContainerProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const theme = useTheme();
  // 'md' applies just when no padding is given at all. With horizontalPaddingSize 'lg' alone, the
  // top and bottom get no padding.
  const hasOwnSides = horizontalPaddingSize || verticalPaddingSize;
  const { containerStyle, wrapperStyle } = useContainerStyle({
    paddingSize: paddingSize ?? (hasOwnSides ? undefined : 'md'),
    horizontalPaddingSize,
    verticalPaddingSize,
    variant,
    flex,
    grow,
    shrink,
  });
  // The default of 'none' above matters here: the hook would take a missing elevation as '2' and
  // cast a shadow.
  const shadow = getBoxShadowStyle(useContainerShadow({ elevation }));
  // The style's type also allows values that aren't numbers, while the borders add to and subtract
  // from this one.
  const borderRadius = Number(containerStyle.borderRadius);
  const corners = groupedCorners({
    vertical: position && STACK_POSITIONS[position],
    outer: borderRadius,
    inner: 0,
  });

  // The surface's own borderRadius is unset before the corners are applied, so that it can't round
  // the edges where two parts of a stack meet.
  return (
    <View {...restProps} style={[wrapperStyle, spacingStyle, corners, shadow]}>
      <View style={[containerStyle, { borderRadius: undefined }, corners, styles.clip]}>
        {variant === 'gradient' && (
          <GradientView
            colors={[
              readColor('card', theme, 'selected'),
              readColor('container', theme, 'DEFAULT'),
            ]}
            style={StyleSheet.absoluteFill}
          />
        )}
        <ContainerContext value={true}>{children}</ContainerContext>
        <SurfaceBorder {...{ variant, position, borderRadius, corners }} />
      </View>
    </View>
  );
}

function SurfaceBorder({
  variant,
  position,
  borderRadius,
  corners,
}: Pick<ContainerProps, 'variant'> & {
  position: ContainerPosition | undefined;
  borderRadius: number;
  corners: ReturnType<typeof groupedCorners>;
}) {
  // Asked before isPro, so glass has this same edge in both flavours and at every place in a
  // stack.
  if (variant === 'glass') return <GlassTopBorder borderRadius={borderRadius} />;
  // In a stack the border's single radius gives way to the corners of its surface; a container
  // that stands alone keeps the radius it passes.
  const style = position && [{ borderRadius: undefined }, corners];
  if (isPro) return <ProBorder borderRadius={borderRadius} position={position} style={style} />;
  // OutlinedBorder reads places in its own way: 'mid' keeps all four edges, and none given drops
  // the top and bottom. A container standing alone therefore passes 'mid', and a middle one
  // undefined, which leaves it the two sides.
  const outlinedPosition = { top: 'top', mid: undefined, bottom: 'bottom', none: 'mid' } as const;
  return (
    <OutlinedBorder
      borderRadius={borderRadius}
      position={outlinedPosition[position ?? 'none']}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });

/** The surface that most of a screen's content stands on; its parts join into one stack. */
export const Container = Object.assign((props: ContainerProps) => <Surface {...props} />, {
  // The position stands after the spread, so one among the props can't override the part's own.
  Top: (props: ContainerProps) => <Surface {...props} position="top" />,
  Mid: (props: ContainerProps) => <Surface {...props} position="mid" />,
  Bottom: (props: ContainerProps) => <Surface {...props} position="bottom" />,
});
