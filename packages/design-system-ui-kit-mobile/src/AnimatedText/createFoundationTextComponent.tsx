import {
  type FoundationType,
  foundationTypeStyle,
  type SpacingProps,
  type TextType,
  typeStyle,
  useSpacingStyle,
  useTextThemeRaw,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { alignLines } from '../Text/alignLines';

export interface FoundationAnimatedTextProps
  extends SpacingProps,
    Omit<TextProps, 'children' | 'role' | 'style'> {
  /** A text, or an animated value that holds one and is followed on the UI thread. */
  text: string | SharedValue<string>;
  color?: string;
  type?: TextType;
  foundationType?: FoundationType;
  style?: StyleProp<TextStyle>;
}

export type AnimatableTextProps = Omit<TextProps, 'children' | 'style'> &
  Pick<FoundationAnimatedTextProps, 'text'> & { style: StyleProp<TextStyle> };

type RenderText = (props: AnimatableTextProps) => ReactNode;

function StyledByFont({ render, ...props }: FoundationAnimatedTextProps & { render: RenderText }) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { color, type = 'body1', foundationType, style, ...platformProps } = restProps;
  const textTheme = useTextThemeRaw();
  const font = foundationType ? foundationTypeStyle(foundationType) : typeStyle(type, textTheme);
  return render({
    ...platformProps,
    style: [font, { color, textAlign: alignLines(undefined) }, spacingStyle, style],
  });
}

/** Turns a renderer of a platform text view into a text component that takes raw values. */
export const createFoundationTextComponent =
  (render: RenderText) => (props: FoundationAnimatedTextProps) => (
    <StyledByFont {...props} render={render} />
  );
