import { type PtlAsset, selectResult } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { type getPtlAssets, useGetPtlAssets as usePtlAssetList } from '../operations';
import { asTradeRequest } from '../request';
import { type AnswerOf, type DataArgs, useDataOptions } from './dataQuery';

type Answer = AnswerOf<typeof getPtlAssets>;

export type PtlAssets = Readonly<Record<string, PtlAsset>>;

const byName = weakMapMemoize(
  (answer: Answer): PtlAssets =>
    Object.fromEntries(selectResult(answer).map((asset) => [asset.name, asset])),
);

export const useGetPtlAssets = <Selected = PtlAssets>({
  params,
  options,
}: DataArgs<Answer, PtlAssets, Selected> = {}) =>
  usePtlAssetList({ params: asTradeRequest(params), options: useDataOptions(byName, options) });
