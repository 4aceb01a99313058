import type { Pair } from '@frontend/zweb-internal-handlers';
import { type AssetFormatterOptions, type FormattableValue, getCommonAssetName } from '../core';
import { useAssetFormatter } from './assetHooks';
import { useForexMarket } from './marketCache';
import { type FCMContract, usePairs } from './queries';

export interface FormattedPair {
  base: string;
  quote: string;
}

/** What a pair record says about its prices. */
export type PairPrecision = Pick<Pair, 'quote_asset' | 'pair_decimals'>;

/** A pair that the spot list lacks may be a forex market; only then is one asked for. */
export function usePairForFormatting(pair: FormattedPair | undefined): PairPrecision | undefined {
  const pairs = usePairs();
  const base = getCommonAssetName(pair?.base) ?? '';
  const quote = getCommonAssetName(pair?.quote) ?? '';
  const found = pairs?.[base]?.[quote];
  const market = useForexMarket(pair && pairs && !found ? `${base}/${quote}` : undefined);
  if (found || !market) return found;
  return { quote_asset: market.quote_asset_name, pair_decimals: market.display_decimals };
}

export function useFCMContractForFormatting(
  contract: { fcmSymbol: string } | undefined,
): FCMContract | undefined {
  const contracts = usePairs('fcm');
  return contract && contracts?.[contract.fcmSymbol];
}

/** Formats prices of a pair with the places that the pair trades in. */
export function useMarketFormatter(
  pair: FormattedPair | undefined,
  options?: Omit<AssetFormatterOptions, 'decimals'>,
) {
  const precision = usePairForFormatting(pair);
  return useAssetFormatter(precision?.quote_asset ?? pair?.quote ?? null, {
    ...options,
    decimals: precision?.pair_decimals,
  });
}

export const useFormattedMarket = (
  value: FormattableValue,
  pair: FormattedPair | undefined,
  options?: Omit<AssetFormatterOptions, 'decimals'>,
): string => useMarketFormatter(pair, options)(value);
