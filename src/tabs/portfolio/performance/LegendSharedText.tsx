import type { Flow } from '@frontend/app-core';
import { useFlow, useTap } from '@frontend/app-core';
import { AnimatedText, type AnimatedTextProps } from '@frontend/design-system-ui-kit-mobile';
import type { FormattableValue } from '@frontend/formatting-core';
import { memo, useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { getValueChangeTone } from './trend';

interface LegendOptions {
  formatter: (value: FormattableValue) => string;
  /** Follows the text with a dot, where another one comes after it. */
  showDot?: boolean;
  avoidNegativeNumbers?: boolean;
  /** What stands for a missing value. */
  showNoValue?: 'dash' | 'nothing';
}

export function getLegendText(
  value: FormattableValue,
  { formatter, showDot = false, avoidNegativeNumbers = false, showNoValue = 'dash' }: LegendOptions,
): string {
  const isKnown =
    value !== undefined && value !== null && value !== '' && Number.isFinite(Number(value));
  const noValue = showNoValue === 'dash' ? '-' : '';
  const shown = avoidNegativeNumbers ? Math.abs(Number(value)) : value;
  return (isKnown ? formatter(shown) : noValue) + (showDot ? ' ·' : '');
}

interface LegendSharedTextProps extends LegendOptions, Omit<AnimatedTextProps, 'text'> {
  value$: Flow<FormattableValue>;
  /** Colours the text by the direction of its value. */
  useValueChangeTone?: boolean;
}

/** A text that follows a value, such as the one under a finger, without being rendered again. */
export const LegendSharedText = memo(function LegendSharedText({
  value$,
  formatter,
  showDot,
  avoidNegativeNumbers,
  showNoValue,
  useValueChangeTone: followsTrend = false,
  tone,
  type = 'label2',
  ...textProps
}: LegendSharedTextProps) {
  const options = { formatter, showDot, avoidNegativeNumbers, showNoValue };
  const text = useSharedValue(getLegendText(value$.peek(), options));
  const trend = useTap(useFlow(() => getValueChangeTone(value$.get()), [value$]));

  useEffect(() => {
    const write = (value: FormattableValue) => text.set(getLegendText(value, options));
    write(value$.peek());
    return value$.subscribe(write);
  });
  return <AnimatedText {...textProps} type={type} tone={followsTrend ? trend : tone} text={text} />;
});
