/*
 * Fetches the components of the public status page and turns them into a getter for a method's
 * status. The cache holds the whole document; operational components are dropped on selection, and
 * the getter is built from the rest.
 */
import { VORLAN_STATUS_URL } from '@frontend/app-core';
import { useQueryResultOptimized } from '@frontend/hooks';
import { fetchInTime } from '@frontend/zweb-request';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';
import { createComponentStatusGetter, type StatusComponent } from './statusComponents';

export const STATUS_API_URL = `${VORLAN_STATUS_URL}/api/v2/components.json`;

const FRESH_FOR_MS = 300_000;

interface StatusDocument {
  components: StatusComponent[];
}

export async function getStatusData(): Promise<StatusDocument> {
  const response = await fetchInTime(STATUS_API_URL);
  // An HTTP error must be thrown for the query to count as failed; otherwise its body would be
  // parsed as the document.
  if (!response.ok) throw new Error('Failed to fetch status data');
  return response.json();
}

export const getStatusDataCacheKey = () => ['GET', 'status', 'data'];

export const selectComponents = ({ components }: StatusDocument) => components;

/**
 * Defined outside the hook, it keeps one identity, so React Query needn't select again at every
 * render.
 */
export const selectNonOperationalComponents = (document: StatusDocument) =>
  selectComponents(document).filter(({ status }) => status !== 'operational');

export const useNonOperationalStatusComponentsQuery = ({ enabled = true }: DataOptions = {}) =>
  useQuery({
    queryKey: getStatusDataCacheKey(),
    queryFn: getStatusData,
    select: selectNonOperationalComponents,
    staleTime: FRESH_FOR_MS,
    enabled,
  });

export function useGetFundingConsolidatedComponentStatus(options?: DataOptions) {
  const result = useNonOperationalStatusComponentsQuery(options);
  // The getter holds its answers in itself, so a new one at every render would lose them.
  const getStatus = useMemo(() => createComponentStatusGetter(result.data), [result.data]);
  return useQueryResultOptimized(result, getStatus);
}
