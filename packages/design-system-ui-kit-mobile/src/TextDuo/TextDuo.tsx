import { getFoundationalComponent, type TextType, type Tone } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { Text as PlatformText } from 'react-native';
import { type FoundationTextProps, Text } from '../Text';
import { useTextDuoTextStyle } from './useTextDuoTextStyle';

export interface TextDuoProps
  extends Omit<FoundationTextProps, 'children' | 'color' | 'foundationType'> {
  /** The part that is shown first. */
  primaryText: ReactNode;
  secondaryText: ReactNode;
  tone?: Tone;
  secondaryType?: TextType;
  useSameColor?: boolean;
  /** The second part stands out in place of the first: for a currency before its amount. */
  inverted?: boolean;
}

const FoundationText = getFoundationalComponent(Text);

const NO_BREAK_SPACE = '\u00A0';

/** An amount and its currency in one line, in two shades of one colour. */
export function TextDuo({
  primaryText,
  secondaryText,
  tone = 'primary',
  type = 'body1',
  secondaryType,
  useSameColor = false,
  inverted = false,
  ...textProps
}: TextDuoProps) {
  const { letterSpacing, primaryTextColor, secondaryTextColor } = useTextDuoTextStyle({
    tone,
    type,
    secondaryType,
  });
  const firstColor = inverted ? secondaryTextColor : primaryTextColor;
  const otherColor = inverted ? primaryTextColor : secondaryTextColor;
  // Types and not their font tokens, which know nothing of the even figures of amounts.
  const secondType = secondaryType ?? type;
  return (
    <FoundationText {...textProps} color={firstColor} type={textProps.skeleton ? type : secondType}>
      <FoundationText color={firstColor} type={type}>
        {primaryText}
      </FoundationText>
      <PlatformText style={{ letterSpacing }}>{NO_BREAK_SPACE}</PlatformText>
      <FoundationText color={useSameColor ? firstColor : otherColor} type={secondType}>
        {secondaryText}
      </FoundationText>
    </FoundationText>
  );
}
