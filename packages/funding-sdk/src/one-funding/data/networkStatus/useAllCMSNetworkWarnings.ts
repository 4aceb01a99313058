/*
 * Loads the network warnings that editors keep in a CMS dataset and unwraps them into plain
 * values. A general hook queries a dataset by its name in the SDK's locale; the warnings hook on
 * top of it parses each record's rule from JSON text.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useFundingSDKContext } from '../../context';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';
import { getCMSData, getCMSDataCacheKey, isProdZweb } from '../wwwDomainRequest';

export const CMS_NETWORK_WARNINGS_DATASET_NAME = 'funding_method_warnings_v3';

/** Editors may leave any of it out. */
interface WarningRecord {
  jsonlogic?: { value: string };
  message?: { value: string };
  sort_weight?: { value: number };
}

export function useCMSDataset<Entry>(dataset_name: string, { enabled = true }: DataOptions = {}) {
  const { sdkConfig } = useFundingSDKContext();
  // One object serves both the cache key and the request, so the two can't drift apart. Drafts are
  // asked for only outside production.
  const query = {
    dataset_name,
    locale: sdkConfig.locale,
    include: 'dataset',
    response_type: 'whole dataset',
    ...(!isProdZweb() && { drafts: true }),
  };
  return useQuery({
    queryKey: getCMSDataCacheKey({ query }),
    queryFn: () => getCMSData<{ dataset: Entry[] }>(query, sdkConfig),
    select: ({ data }) => data.dataset,
    enabled,
  });
}

/**
 * Text that doesn't parse gives undefined instead of throwing, so one broken rule doesn't cost the
 * other warnings; its record stays in the list with its message and weight.
 */
function parseRule(text = ''): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const parseCMSNetworkWarningsDataset = (records: readonly WarningRecord[]) =>
  records.map(({ jsonlogic, message, sort_weight }) => ({
    jsonlogic: parseRule(jsonlogic?.value),
    message: message?.value,
    sort_weight: sort_weight?.value,
  }));

export function useAllCMSNetworkWarnings(options?: DataOptions) {
  const result = useCMSDataset<WarningRecord>(CMS_NETWORK_WARNINGS_DATASET_NAME, options);
  // Parsing makes new objects, so it runs again only when the dataset changes.
  const warnings = useMemo(
    () => result.data && parseCMSNetworkWarningsDataset(result.data),
    [result.data],
  );
  return useQueryResultOptimized(result, warnings);
}
