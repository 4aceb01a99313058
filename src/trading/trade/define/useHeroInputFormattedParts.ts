import { type HeroParts, toHeroParts } from '@frontend/amount-input';
import type { FormattableAsset } from '@frontend/formatting-core';
import { useMemo } from 'react';
import { useAutoConvertFormatter } from '../../../markets/markets';

/** With decimals even for an asset that is shown without, so that the decimal mark can be read off. */
export const useHeroFormatter = (asset: FormattableAsset | undefined) =>
  useAutoConvertFormatter(asset ?? '', { decimals: 2 });

export function useHeroInputFormattedParts({
  amount,
  asset,
}: {
  amount: string | undefined;
  asset: FormattableAsset | undefined;
}): HeroParts {
  const format = useHeroFormatter(asset);
  return useMemo(() => toHeroParts(amount, format), [amount, format]);
}
