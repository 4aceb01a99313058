import { useQuery } from '@tanstack/react-query';
import { ipoKeys, useIposService } from './iposService';

const FRESH_FOR_MS = 30_000;

/** The companies that are about to be listed, of the class that the customer is offered. */
export function useUpcomingIpos({ enabled = true }: { enabled?: boolean } = {}) {
  const { service, isIposEnabled } = useIposService();
  return useQuery({
    ...service.listUpcomingIposQueryOptions(),
    queryKey: ipoKeys.list(service.assetClass),
    staleTime: FRESH_FOR_MS,
    enabled: isIposEnabled && enabled,
  });
}
