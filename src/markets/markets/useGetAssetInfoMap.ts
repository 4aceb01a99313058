/*
 * Reads the list of assets and hands it out keyed by asset code, or as whatever the caller's
 * `select` picks from that map. The map is memoized by the answer object, so callers that get the
 * same answer share one map.
 */
import { assetListParam } from '@frontend/app-core';
import { keyByCode } from '@frontend/formatting-core';
import {
  type AssetInfo,
  type getAssetInfo,
  selectResult,
  useGetAssetInfo,
} from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { keepPreviousData } from '@tanstack/react-query';
import { useCallback } from 'react';

type Answer = Awaited<ReturnType<typeof getAssetInfo>>;

export type AssetInfoMap = Readonly<Record<string, AssetInfo>>;

/** Every row of a list may ask, and the answer is long. */
const toMap = weakMapMemoize(
  (answer: Answer): AssetInfoMap => keyByCode(selectResult(answer), ({ asset }) => asset),
);

export function useGetAssetInfoMap<Selected = AssetInfoMap>({
  enabled = true,
  select,
}: {
  enabled?: boolean;
  select?: (assets: AssetInfoMap) => Selected;
} = {}) {
  // Kept stable so that the query needn't select again while answer and `select` stay the same; an
  // inline `select` gives that up.
  const selectFromMap = useCallback(
    // Without a `select`, `Selected` is the map.
    (answer: Answer) => (select ? select(toMap(answer)) : (toMap(answer) as Selected)),
    [select],
  );
  return useGetAssetInfo({
    params: { query: assetListParam },
    options: {
      enabled,
      placeholderData: keepPreviousData,
      select: selectFromMap,
    },
  });
}
