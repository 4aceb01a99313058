import type { Tone } from '@frontend/design-system-core';
import type { FormattableValue } from '@frontend/formatting-core';
import type { BalanceReturn } from '@frontend/portfolio-sdk';
import { changeTrend } from '../../../markets/markets';

export const getValueChangeTone: (value: FormattableValue) => Tone = changeTrend;

/** Half of the least percentage that is shown: what rounds to "0.00%" is neither gain nor loss. */
const NEXT_TO_NOTHING = 0.000_05;

/** The amount by which a return shows as a gain or a loss. */
export const getTellingChange = (balanceReturn: BalanceReturn | undefined): number | undefined =>
  Math.abs(balanceReturn?.fraction ?? 1) < NEXT_TO_NOTHING ? 0 : balanceReturn?.amount;
