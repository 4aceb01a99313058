/*
 * Reduces a value to its direction, which picks arrows, trend indicators and text tones.
 */
import type { Tone } from '@frontend/design-system-core';
import { type FormattableValue, getPercentSign } from '@frontend/formatting-core';

/** The direction of a value. */
export const PriceChangeTrend = {
  POSITIVE: 'positive',
  NEGATIVE: 'negative',
  NEUTRAL: 'neutral',
} as const;

/**
 * Shares its name with the constant, so one import serves as both value and type.
 */
export type PriceChangeTrend = (typeof PriceChangeTrend)[keyof typeof PriceChangeTrend];

/**
 * Exactly zero is neutral; 0.1 is positive and -0.1 negative.
 */
export function changeTrendEnum(value: FormattableValue): PriceChangeTrend {
  const sign = getPercentSign(value);
  if (sign === 0) return PriceChangeTrend.NEUTRAL;
  return sign > 0 ? PriceChangeTrend.POSITIVE : PriceChangeTrend.NEGATIVE;
}

/** Each trend carries the name of its tone. */
export const getValueChangeTone: (value: FormattableValue) => Tone = changeTrendEnum;
