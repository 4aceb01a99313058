import { decimalPercentTrend, type FormattableValue } from '@frontend/formatting-core';

/** The direction of a value. Each carries the name of its tone. */
export const PriceChangeTrend = {
  POSITIVE: 'positive',
  NEGATIVE: 'negative',
  NEUTRAL: 'neutral',
} as const;

export type PriceChangeTrend = (typeof PriceChangeTrend)[keyof typeof PriceChangeTrend];

export const changeTrendEnum: (value: FormattableValue) => PriceChangeTrend = decimalPercentTrend;
export const changeTrend = changeTrendEnum;
