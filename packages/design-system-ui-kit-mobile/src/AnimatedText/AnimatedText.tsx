import {
  createComponentWithFoundation,
  type TextType,
  type Tone,
  useTextStyle,
} from '@frontend/design-system-core';
import { AnimatableText } from './AnimatableText';
import {
  createFoundationTextComponent,
  type FoundationAnimatedTextProps,
} from './createFoundationTextComponent';

/** The most that the phone's text size setting may enlarge a text that changes in place. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.5;

export const FoundationAnimatedText = createFoundationTextComponent((props) => (
  <AnimatableText maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER} {...props} />
));

export interface AnimatedTextProps
  extends Omit<FoundationAnimatedTextProps, 'color' | 'foundationType'> {
  type?: TextType;
  tone?: Tone;
}

function ThemedAnimatedText({ tone = 'primary', type = 'body1', ...props }: AnimatedTextProps) {
  const { color } = useTextStyle({ tone, type });
  return <FoundationAnimatedText color={color} type={type} {...props} />;
}

/** Text that may change on every frame, such as a chart's label under the finger. */
export const AnimatedText = createComponentWithFoundation(
  ThemedAnimatedText,
  FoundationAnimatedText,
);
