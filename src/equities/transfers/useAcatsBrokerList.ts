/*
 * Reads the list of brokers from a CMS dataset, in the customer's locale, and unwraps it to a
 * plain array.
 */
import { useCmsDataset, useCmsDemoMode } from '@frontend/explore-content';
import { useCmsConfig } from '../../markets';

const HOUR_MS = 3_600_000;

interface Broker {
  name: { value: string };
  logo?: { value?: { url?: string } };
}

/**
 * Declared outside the hook, so that its identity is stable and the selection isn't run anew on
 * each render.
 */
const selectBrokers = ({ dataset }: { dataset: Broker[] }) => dataset;

export function useAcatsBrokerList() {
  const { baseUrl, locale, isDev, isEditor, queryClient } = useCmsConfig();
  const { isDemoMode } = useCmsDemoMode({ isDev, isEditor });
  // A list counts as fresh for an hour and stays cached for a day (24 × 3,600,000 = 86,400,000 ms)
  // once unused. In demo mode it is stale at once.
  return useCmsDataset({
    params: { baseUrl, datasetName: 'pro_brokers_nonprod', includeDrafts: isDev, locale },
    options: { select: selectBrokers, gcTime: 24 * HOUR_MS, staleTime: isDemoMode ? 0 : HOUR_MS },
    queryClient,
  });
}
