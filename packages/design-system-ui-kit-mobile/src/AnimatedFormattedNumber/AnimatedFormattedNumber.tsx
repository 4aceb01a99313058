import {
  readColor,
  type TextType,
  type Tone,
  useTextColor,
  useTheme,
  useTypeStyle,
} from '@frontend/design-system-core';
import { memo, useState } from 'react';
import { AnimatedTextUpdate, type AnimatedTextUpdateProps } from './AnimatedTextUpdate';

export interface AnimatedFormattedNumberProps
  extends Pick<
    AnimatedTextUpdateProps,
    'accessibilityLabel' | 'accessible' | 'align' | 'animated' | 'testID'
  > {
  value: number;
  formatter: (value: number) => string;
  type?: TextType;
  tone?: Tone;
  /** Marks the number as approximate. */
  isApprox?: boolean;
  /** Without it, new digits arrive in the colour of a gain or a loss. */
  noFadeColor?: boolean;
}

const flashTone = (value: number) => {
  if (value === 0) return 'neutral';
  return value > 0 ? 'positive' : 'negative';
};

/** Whether the value rose, or stayed, when it last changed. */
function useIsRising(value: number): boolean {
  const [latest, setLatest] = useState({ value, isRising: true });
  if (latest.value === value) return latest.isRising;
  const isRising = value > latest.value;
  setLatest({ value, isRising });
  return isRising;
}

/** A number whose digits roll to its new value. */
export const AnimatedFormattedNumberVDS = memo(function AnimatedFormattedNumberVDS({
  value,
  formatter,
  type = 'body1',
  tone = 'primary',
  isApprox,
  noFadeColor,
  ...textProps
}: AnimatedFormattedNumberProps) {
  const theme = useTheme();
  const color = useTextColor({ tone });
  const typeStyle = useTypeStyle(type);
  const isRising = useIsRising(value);
  return (
    <AnimatedTextUpdate
      {...textProps}
      text={`${isApprox ? '≈ ' : ''}${formatter(value)}`}
      style={[typeStyle, { color }]}
      animateInColor={noFadeColor ? undefined : readColor('TYPE&ICONS', theme, flashTone(value))}
      textUpdateStrategy="ltr"
      animationVerticalDirection={isRising ? 'down' : 'up'}
      animationHorizontalDirection={isRising ? 'rtl' : 'ltr'}
    />
  );
});
