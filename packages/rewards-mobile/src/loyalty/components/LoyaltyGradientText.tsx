/*
 * Fills text with a gradient by using the text as a mask over it.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { GradientMaskedText } from '../../components';
import { LEVELS_LINEAR_GRADIENTS, readLinearGradient } from './linearGradient';

/**
 * The never fields make the two props exclusive: a caller passes a gradient or a level.
 */
type LoyaltyGradientTextProps = TextProps &
  ({ gradient: string | undefined; level?: never } | { gradient?: never; level: string });

/** Letters filled with a gradient, or with the one of a level. */
export function LoyaltyGradientText({ level, ...props }: LoyaltyGradientTextProps) {
  const { gradient, ...textProps } = props;
  if (!textProps.children) return null;
  // What counts is whether gradient was passed, even as undefined. An unknown level gives
  // undefined too, which readLinearGradient turns into an empty list of colours.
  const description = 'gradient' in props ? gradient : level && LEVELS_LINEAR_GRADIENTS[level];
  const text = <Text {...textProps} />;
  return <GradientMaskedText gradientProps={readLinearGradient(description)} maskElement={text} />;
}

const MOONLIGHT = 'linear-gradient(90deg, #FBFAFF 0%, #C9C3E6 50%, #C9C3E6 100%)';

/**
 * Only the dark theme gets the gradient.
 */
export const LoyaltyTitleText = (props: Omit<TextProps, 'tone'>) =>
  useIsDarkTheme() ? (
    <LoyaltyGradientText {...props} gradient={MOONLIGHT} tone="primary" />
  ) : (
    <Text {...props} tone="primary" />
  );
