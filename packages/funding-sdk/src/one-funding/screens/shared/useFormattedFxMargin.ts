import { useFormattedPercent } from '@frontend/formatting-core';
import type { FundingFxRate } from '../../../core/types';
import { getFxMargin } from '../../../core/utils';

/** What an exchange costs beside any fee; nothing where that isn't known. */
export function useFormattedFxMargin(rate: FundingFxRate | undefined): string | undefined {
  const share = getFxMargin(rate);
  const margin = useFormattedPercent(share);
  return share === undefined ? undefined : margin;
}
