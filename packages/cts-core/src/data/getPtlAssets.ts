/*
 * Serves the listed assets as a record keyed by their `name`, and looks one up in it by code and
 * class. `byName` builds the record from the backend's answer, and callers pass it to
 * `findPtlAsset`.
 */
import { keyByCode } from '@frontend/formatting-core';
import { type PtlAsset, selectResult } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { type getPtlAssets, useGetPtlAssets as usePtlAssetList } from '../operations';
import { asTradeRequest } from '../request';
import { type AnswerOf, type DataArgs, useDataOptions } from './dataQuery';

type Answer = AnswerOf<typeof getPtlAssets>;

export type PtlAssets = Readonly<Record<string, PtlAsset>>;

/** Nothing for a share whose code there stands for a coin. */
export function findPtlAsset(
  ptlAssets: PtlAssets | undefined,
  asset: string,
  assetClass = 'currency',
): PtlAsset | undefined {
  const entry = ptlAssets?.[asset];
  // An entry without a class matches whichever class is asked for. One listed as "currency" but
  // asked for as "equity" gives undefined, as does an unlisted code.
  return (entry?.asset_class ?? assetClass) === assetClass ? entry : undefined;
}

const byName = weakMapMemoize(
  (answer: Answer): PtlAssets => keyByCode(selectResult(answer), ({ name }) => name),
);

export const useGetPtlAssets = <Selected = PtlAssets>({
  params,
  options,
}: DataArgs<Answer, PtlAssets, Selected> = {}) =>
  usePtlAssetList({ params: asTradeRequest(params), options: useDataOptions(byName, options) });
