/*
 * Reads the one settings record that belongs to the running app and takes from it the list of
 * featured item ids. Without an app slug there is no rule to ask by, so the query stays off and
 * the list is empty.
 */
import { deepUnwrapCms, makeFilteringRule } from '@frontend/content-sdk';
import { isRecord } from '@frontend/guards';
import { useMemo } from 'react';
import { datasetName } from '../appConstants';
import { useAppSlug } from './filters';
import { useRewardsCms } from './useRewardsCms';

function readFeaturedItemIds(settings: unknown): string[] {
  const record = isRecord(settings) ? deepUnwrapCms(settings) : undefined;
  const ids = isRecord(record) ? record.featuredItemIds : undefined;
  return Array.isArray(ids)
    ? ids.filter((id): id is string => typeof id === 'string' && id !== '')
    : [];
}

/** Which items of the rewards hub editors want featured. */
export function useRewardsHubSettings() {
  const app = useAppSlug();
  const { data, isLoading, error } = useRewardsCms({
    params: {
      datasetName: datasetName('rewards_hub_settings'),
      blockQueries: false,
      responseType: 'single record',
      filteringRule: app && makeFilteringRule({ app }),
    },
    options: { enabled: app !== undefined },
  });
  // Reading builds a new array, so the memo keeps the same one for callers until the data changes.
  const featuredItemIds = useMemo(() => readFeaturedItemIds(data), [data]);
  return { isLoading, featuredItemIds, error };
}
