import { usePercentFormatter } from '@frontend/formatting-core';
import { ORIGINATION_FEE_DISPLAY } from './borrowTypes';

/** The fee of a loan as the customer writes numbers: "0,5 %" in Spanish. */
export const useOriginationFeeText = (): string =>
  usePercentFormatter()(Number.parseFloat(ORIGINATION_FEE_DISPLAY) / 100);
