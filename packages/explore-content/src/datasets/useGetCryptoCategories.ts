import {
  type AssetCategory,
  createGetAllAssetCategoriesQueryOptions,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { DURATION } from '../durations';
import { transformCryptoCategoriesCmsData } from '../transforms/categories';
import type { MarketGroupingItem } from '../transforms/marketGrouping';
import type { DatasetSettings } from './useContentDataset';

type Answer = Parameters<typeof selectResult<readonly AssetCategory[]>>[0];

const toCards = (answer: Answer): MarketGroupingItem[] =>
  selectResult<readonly AssetCategory[]>(answer).flatMap(
    (category) => transformCryptoCategoriesCmsData(category) ?? [],
  );

/** The themes among the coins, with what rose the most of each in the display asset. */
export const useGetCryptoCategories = ({
  displayAsset,
  enabled = true,
  queryClient,
  staleTime = DURATION.FIVE_MINUTES.MS,
}: Pick<DatasetSettings<never, never>, 'enabled' | 'queryClient' | 'staleTime'> & {
  displayAsset: string;
}) =>
  useQuery(
    createGetAllAssetCategoriesQueryOptions({
      params: { query: { display_asset: displayAsset } },
      options: { enabled, staleTime, select: toCards },
    }),
    queryClient,
  );
