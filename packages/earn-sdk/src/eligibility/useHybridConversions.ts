/*
 * Joins strategies, portfolio and tradable assets into the conversions that are possible for each
 * vault asset. vaultAssetsOf picks the targets, getConvertingAssets the candidates for each, and
 * with limits enabled one more query per target feeds capConvertingAsset, before
 * toHybridConversion drops the targets that need no conversion. useStrategyConvertibleAssets runs
 * the same path for one strategy and picks out the entry of its asset.
 */
import { keepFailure } from '@frontend/hooks';
import { usePortfolioDetail } from '@frontend/portfolio-sdk';
import {
  type EarnStrategy,
  getPtlQuoteLimitsV2,
  getPtlQuoteLimitsV2CacheKeys,
  selectResult,
  useGetPtlAssets,
} from '@frontend/zweb-internal-handlers';
import { useQueries } from '@tanstack/react-query';
import { useIsAuthenticated } from '../EarnSDKProvider';
import { isHybridStrategy } from '../model/predicates';
import { useListStrategies } from '../queries/useListStrategies';
import { requestOptions } from '../requestOptions';
import {
  type ConvertingAsset,
  capConvertingAsset,
  getConvertingAssets,
  toHybridConversion,
  vaultAssetsOf,
} from './hybridConversions';

interface Candidates {
  asset: string;
  candidates: ConvertingAsset[];
}

/**
 * The vault's own asset is left out of the amounts, as it isn't sold for itself. With no other
 * candidate there is nothing to ask, and the query stays disabled.
 */
function createLimitsQueryOptions({ asset, candidates }: Candidates, enabled: boolean) {
  const converted = candidates.filter((candidate) => candidate.asset !== asset);
  const payload = {
    amounts: converted.map((candidate) => ({ asset: candidate.asset, asset_class: 'currency' })),
    quotes: [{ asset, weight: '1' }],
    quote_type: 'sell',
    funding_type: 'balance',
    user_balances: [],
  };
  return {
    queryKey: getPtlQuoteLimitsV2CacheKeys({ payload }),
    queryFn: async () =>
      selectResult(await getPtlQuoteLimitsV2({ payload, options: requestOptions })).asset_limits,
    enabled: enabled && converted.length > 0,
  };
}

/** Which of the customer's assets can be turned into that of a vault. */
export function useHybridConversions({
  enableLimits = false,
  enabled = true,
}: {
  /** Holds each asset to what one instant trade can take. */
  enableLimits?: boolean;
  enabled?: boolean;
} = {}) {
  const isEnabled = useIsAuthenticated() && enabled;
  const strategies = useListStrategies({}, { enabled });
  const portfolio = usePortfolioDetail({ options: { enabled } });
  const tradable = useGetPtlAssets({
    params: { options: requestOptions },
    options: { enabled: isEnabled },
  });
  // Strategies and portfolio must have data, but the tradable assets need only have stopped
  // loading. If that query failed, its data is undefined and getConvertingAssets lets the
  // candidates through without that filter.
  const isKnown = enabled && strategies.data && portfolio.data && !tradable.isLoading;
  const offers: Candidates[] = isKnown
    ? vaultAssetsOf(strategies.data.items).map((asset) => ({
        asset,
        candidates: getConvertingAssets(asset, portfolio.data.assets, tradable.data),
      }))
    : [];
  // One query per offer in the same order, which is what lets limits[index] below belong to the
  // offer at that index.
  const limits = useQueries({
    queries: offers.map((offer) => createLimitsQueryOptions(offer, isEnabled && enableLimits)),
  });
  const hybridConversions = offers.flatMap(({ asset, candidates }, index) => {
    // Undefined while the limits are off, loading or failed; the candidates then pass with their
    // full balance.
    const caps = enableLimits ? limits[index]?.data : undefined;
    // A candidate that capConvertingAsset rejects becomes an empty list and vanishes. With limits
    // of 10 to 20, a balance of 50 is cut to 20 and one of 5 is dropped.
    const capped = candidates.flatMap(
      (candidate) => capConvertingAsset(candidate, caps?.[candidate.asset]?.spendLimits) ?? [],
    );
    return toHybridConversion(asset, capped);
  });
  return {
    hybridConversions,
    isLoading: [strategies, portfolio, tradable, ...limits].some(({ isLoading }) => isLoading),
    /** Then no conversion is known, though there may be some. */
    isError: enabled && [strategies, portfolio].some((query) => keepFailure(query).isError),
    // Covers the same two queries that decide isError.
    refetch: () => Promise.all([strategies.refetch(), portfolio.refetch()]),
  };
}

export function useStrategyConvertibleAssets({
  strategy,
  enableHybridConversionsLimits = false,
}: {
  strategy: EarnStrategy | undefined;
  enableHybridConversionsLimits?: boolean;
}) {
  // Without a hybrid strategy the queries below are disabled and the list of assets is empty.
  const enabled = strategy !== undefined && isHybridStrategy(strategy);
  const { hybridConversions, ...query } = useHybridConversions({
    enableLimits: enableHybridConversionsLimits,
    enabled,
  });
  const convertingAssets = hybridConversions
    .filter(({ asset }) => asset === strategy?.asset)
    .flatMap((conversion) => conversion.convertingAssets);
  // The candidates start out with the vault's own asset among them, so a single entry doesn't
  // count as something to convert.
  return {
    canConvertAssetsForStrategy: enabled && convertingAssets.length > 1,
    ...query,
    convertingAssets,
  };
}
