import { useCmsDataset, useCmsDemoMode } from '@frontend/explore-content';
import { useCmsConfig } from '../../../markets/markets';

const HOUR_MS = 3_600_000;

export interface Broker {
  name: { value: string };
  logo?: { value?: { url?: string } };
  /** Its number at the depository, by which the transfer finds it. */
  number?: { value?: string };
  /** What an account number looks like there. */
  account_number_example?: { value?: string };
}

/** Editors may have left out a name, without which a broker can't be chosen. */
const selectBrokers = ({ dataset }: { dataset: Partial<Broker>[] }) =>
  dataset.filter((broker): broker is Broker => Boolean(broker.name?.value));

export function useAcatsBrokerList() {
  const { baseUrl, locale, isDev, isEditor, queryClient } = useCmsConfig();
  const { isDemoMode } = useCmsDemoMode({ isDev, isEditor });
  return useCmsDataset({
    params: { baseUrl, datasetName: 'pro_brokers_nonprod', includeDrafts: isDev, locale },
    options: { select: selectBrokers, gcTime: 24 * HOUR_MS, staleTime: isDemoMode ? 0 : HOUR_MS },
    queryClient,
  });
}
