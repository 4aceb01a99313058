import type { PtlQuoteV2 } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

type Sources = Readonly<Record<string, number>>;

/** Whether the sources hold anything else than the strategy's own asset. */
export const needsConversion = (asset: string, sources: Sources = {}): boolean =>
  Object.entries(sources).some(([source, amount]) => source !== asset && amount > 0);

/** What the conversion brings, with what is there of the asset itself. */
export const getConvertedAmount = (
  asset: string,
  sources: Sources,
  quote: Pick<PtlQuoteV2, 'receives'> | undefined,
): string => Decimal.add(quote?.receives?.[0]?.total ?? 0, sources[asset] ?? 0).toFixed();
