import { useNow } from '@frontend/hooks';
import { useCallback } from 'react';
import { getDailySeed, seededShuffle } from '../dailyShuffle';
import {
  type StockCategoryRecord,
  transformStockCategoriesCmsData,
} from '../transforms/categories';
import type { MarketGroupingItem } from '../transforms/marketGrouping';
import { type DatasetSettings, useContentDataset } from './useContentDataset';

interface CategoriesBody {
  taxonomyEquityCategory: readonly StockCategoryRecord[];
}

const DATASET = 'taxonomyEquityCategory';

/** The stock categories, in an order that changes once a day and is the same for everybody. */
export function useGetEquityCategories(
  settings: DatasetSettings<CategoriesBody, MarketGroupingItem[]>,
) {
  const seed = getDailySeed(useNow());
  const select = useCallback(
    ({ taxonomyEquityCategory }: CategoriesBody) =>
      seededShuffle(taxonomyEquityCategory, seed).flatMap(
        (record) => transformStockCategoriesCmsData(record) ?? [],
      ),
    [seed],
  );
  return useContentDataset(
    { datasetName: DATASET, include: DATASET, includeDrafts: settings.isDev },
    select,
    settings,
  );
}
