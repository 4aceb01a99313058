/*
 * Translates short layout props into a flex style and renders a single view with it. The spacing
 * props come off first, then the flex props, and whatever is left goes to the view untouched.
 * `layoutStyle` writes a key only for a prop that is set, apart from the direction, so the others
 * keep the platform's defaults.
 */
import {
  Foundation,
  type SpacingProps,
  type SpacingStep,
  useSpacingStyle,
} from '@frontend/design-system-core';
import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { HeardView, isHeard } from '../heard';

export const ALIGN_SELF_MAP = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  stretch: 'stretch',
} as const;

export type AlignSelf = keyof typeof ALIGN_SELF_MAP;

const ALIGN = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  baseline: 'baseline',
} as const;

const JUSTIFY = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  between: 'space-between',
} as const;

export interface LayoutProps extends SpacingProps, ViewProps {
  /** Children in a row; without it, in a column. */
  horizontal?: boolean;
  reverse?: boolean;
  align?: keyof typeof ALIGN;
  justify?: keyof typeof JUSTIFY;
  alignSelf?: AlignSelf;
  gap?: SpacingStep;
  flex?: boolean | number;
  grow?: boolean;
  shrink?: boolean;
  wrap?: boolean;
  backgroundColor?: string;
  ref?: Ref<View>;
}

/**
 * A flex prop added to `LayoutProps` joins this type by itself, but must also be named in both
 * destructurings and in the call between them. If `Layout` doesn't name it, it ends up in
 * `viewProps` and reaches the view as an unknown prop.
 */
type LayoutStyleProps = Omit<LayoutProps, keyof SpacingProps | keyof ViewProps | 'ref'>;

function layoutStyle({
  horizontal,
  reverse,
  align,
  justify,
  alignSelf,
  gap,
  flex,
  grow,
  shrink,
  wrap,
  backgroundColor,
}: LayoutStyleProps): ViewStyle {
  const direction = horizontal ? 'row' : 'column';
  // `Number` turns a `flex` of true into 1 and leaves 2 as 2, while false and 0 write no key at
  // all.
  return {
    flexDirection: reverse ? `${direction}-reverse` : direction,
    ...(align && { alignItems: ALIGN[align] }),
    ...(justify && { justifyContent: JUSTIFY[justify] }),
    ...(alignSelf && { alignSelf: ALIGN_SELF_MAP[alignSelf] }),
    ...(gap && { gap: Foundation.spacing[gap] }),
    // In browsers, a flex of 0 would shrink the layout to nothing; without one it fits its content.
    ...(flex && { flex: Number(flex) }),
    ...(grow && { flexGrow: 1 }),
    ...(shrink && { flexShrink: 1 }),
    ...(wrap && { flexWrap: 'wrap' }),
    ...(backgroundColor && { backgroundColor }),
  };
}

/** The flex box that every screen is composed of. */
export function Layout(props: LayoutProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    horizontal,
    reverse,
    align,
    justify,
    alignSelf,
    gap,
    flex,
    grow,
    shrink,
    wrap,
    backgroundColor,
    style,
    ...viewProps
  } = restProps;
  const ownStyle = layoutStyle({
    horizontal,
    reverse,
    align,
    justify,
    alignSelf,
    gap,
    flex,
    grow,
    shrink,
    wrap,
    backgroundColor,
  });
  // Later styles win: the caller's `style` overrides the spacing, which overrides the flex props.
  const allStyles = [ownStyle, spacingStyle, style];
  if (isHeard(viewProps)) return <HeardView {...viewProps} style={allStyles} />;
  return <View {...viewProps} style={allStyles} />;
}
