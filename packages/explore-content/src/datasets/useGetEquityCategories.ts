import { FACADE_CMS_BASE_URL } from '@frontend/content-sdk';
import type { QueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { getDailySeed, seededShuffle } from '../dailyShuffle';
import { useCmsDemoMode } from '../demoMode';
import { DURATION } from '../durations';
import {
  type StockCategoryRecord,
  transformStockCategoriesCmsData,
} from '../transforms/categories';
import type { MarketGroupingItem } from '../transforms/marketGrouping';
import { type CmsDatasetOptions, useCmsDataset } from './useCmsDataset';

interface CategoriesBody {
  taxonomyEquityCategory: readonly StockCategoryRecord[];
}

/** What every dataset hook of this package takes from the app. */
export interface DatasetSettings<Body, Data>
  extends Pick<CmsDatasetOptions<Body, Data>, 'placeholderData'> {
  enabled?: boolean;
  baseUrl?: string;
  queryClient: QueryClient;
  isEditor?: boolean;
  isDev?: boolean;
  locale?: string;
  staleTime?: number;
}

/** The stock categories, in an order that changes once a day and is the same for everybody. */
export function useGetEquityCategories({
  enabled = true,
  baseUrl = FACADE_CMS_BASE_URL(),
  queryClient,
  isEditor,
  isDev,
  locale,
  staleTime = DURATION.FIVE_MINUTES.MS,
  placeholderData,
}: DatasetSettings<CategoriesBody, MarketGroupingItem[]>) {
  const { isDemoMode } = useCmsDemoMode({ isEditor, isDev });
  const seed = getDailySeed();
  // The query cache selects again whenever this function is another one.
  const select = useCallback(
    ({ taxonomyEquityCategory }: CategoriesBody) =>
      seededShuffle(taxonomyEquityCategory, seed).flatMap(
        (record) => transformStockCategoriesCmsData(record) ?? [],
      ),
    [seed],
  );
  return useCmsDataset<CategoriesBody, MarketGroupingItem[]>({
    params: {
      datasetName: 'taxonomyEquityCategory',
      include: 'taxonomyEquityCategory',
      includeDrafts: isDev,
      baseUrl,
      locale,
      isEditor,
    },
    options: {
      enabled,
      select,
      gcTime: DURATION.WEEK.MS,
      staleTime: isDemoMode ? 0 : staleTime,
      placeholderData,
    },
    queryClient,
  });
}
