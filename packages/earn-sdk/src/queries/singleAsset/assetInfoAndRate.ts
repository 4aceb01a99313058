/*
 * Looks up the information and the exchange rate of a single asset. The information is picked out
 * of one list of all assets, while the rate is requested for a single pair and then checked by
 * `singleAssetRateSelector`. Both single lookups go through `withoutFormerSelection`, so a
 * selection that finds nothing leaves no earlier data behind.
 */
import { assetListParam, queryRequestParam } from '@frontend/app-core';
import {
  type AssetInfo,
  type AssetRate,
  type getAssetInfo,
  type getAssetsRates,
  selectResult,
  useGetAssetInfo,
  useGetAssetsRates,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { ONE_MINUTE_MS } from '../../model/constants';
import { requestOptions } from '../../requestOptions';
import type { AnswerOf, CallerOptions } from '../types';
import { NothingFoundError, withoutFormerSelection } from './selectOrThrow';

type InfoAnswer = AnswerOf<typeof getAssetInfo>;
type RatesAnswer = AnswerOf<typeof getAssetsRates>;
type Options<Answer, Selected> = Omit<CallerOptions<Answer, Selected>, 'select'>;

/**
 * Shared by the list and the single lookup, so that both make the same request and can use one
 * cached answer.
 */
const infoParams = {
  query: assetListParam,
  options: requestOptions,
};

/** Of all assets; it never goes stale. */
export const useGetAssetInfoList = () =>
  useGetAssetInfo({ params: infoParams, options: { staleTime: Number.POSITIVE_INFINITY } });

export function useGetSingleAssetInfo({
  asset,
  options,
}: {
  asset: string;
  options?: Options<InfoAnswer, AssetInfo>;
}) {
  const select = useCallback(
    (answer: InfoAnswer) => {
      const info = selectResult(answer).find((candidate) => candidate.asset === asset);
      // `isNothingFound` recognises this by its being a string. An ordinary `Error` here would let
      // the information selected before stay in place.
      if (!info) throw 'Asset info not found';
      return info;
    },
    [asset],
  );
  return withoutFormerSelection(
    useGetAssetInfo({
      params: infoParams,
      options: { select, staleTime: Number.POSITIVE_INFINITY, ...options },
    }),
  );
}

/**
 * Returns the first rate of the answer, so the request has to name a single pair, as
 * `useGetSingleAssetRate` does.
 */
export function singleAssetRateSelector(
  answer: RatesAnswer,
  base?: string,
  quote?: string,
): AssetRate {
  const rates = selectResult(answer);
  // An empty answer ends here too, since `some` is false for an empty list.
  if (!rates.some((rate) => rate.base === base) || !rates.some((rate) => rate.quote === quote)) {
    throw new NothingFoundError('Asset rates not found');
  }
  const [rate] = rates;
  if (!rate) throw new NothingFoundError('Asset rate not found');
  return rate;
}

interface RateArgs<Selected> {
  asset: string | undefined;
  quoteAsset: string | undefined;
  /**
   * Receives the rate that was found, not the whole answer.
   */
  options?: Options<RatesAnswer, Selected> & { select?: (rate: AssetRate) => Selected };
}

export function useGetSingleAssetRate<Selected = AssetRate>({
  asset,
  quoteAsset,
  options: { select: selectFromRate, ...options } = {},
}: RateArgs<Selected>) {
  const select = useCallback(
    (answer: RatesAnswer) => {
      const rate = singleAssetRateSelector(answer, asset, quoteAsset);
      return selectFromRate ? selectFromRate(rate) : (rate as Selected);
    },
    [asset, quoteAsset, selectFromRate],
  );
  // The caller's options come last here, so an `enabled` among them replaces the check that both
  // assets are given; whoever passes one has to make that check too.
  return withoutFormerSelection(
    useGetAssetsRates<Selected>({
      params: {
        query: {
          base: [{ name: asset, class: 'currency' }],
          quote: [{ name: quoteAsset, class: 'currency' }],
          ...queryRequestParam,
        },
        options: requestOptions,
      },
      options: {
        staleTime: ONE_MINUTE_MS,
        enabled: Boolean(asset && quoteAsset),
        select,
        ...options,
      },
    }),
  );
}
