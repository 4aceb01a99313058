import { localeSelector } from '@frontend/app-core';
import { type CmsResponseType, fetchCmsDataset } from '@frontend/content-sdk';
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { getUatAccess } from '../appConstants';
import { useUserCountry } from './account';

interface RewardsCmsRequest<Dataset, Data> {
  params: {
    datasetName: string;
    /** Nothing is asked while this is on. */
    blockQueries: boolean;
    responseType?: CmsResponseType;
    filteringRule?: string;
  };
  options?: Pick<
    UseQueryOptions<Dataset, Error, Data>,
    'select' | 'retryDelay' | 'staleTime' | 'notifyOnChangeProps'
  > & {
    enabled?: boolean;
  };
}

/** The records of a rewards dataset, or the one that was asked for, as they arrive. */
export function useRewardsCms<Dataset = unknown, Data = Dataset>({
  params: { blockQueries, ...dataset },
  options,
}: RewardsCmsRequest<Dataset, Data>) {
  const enabled = !blockQueries && (options?.enabled ?? true);
  const request = {
    ...dataset,
    requestId: `csdk_${dataset.datasetName}`,
    countryCode: useUserCountry({ enabled }),
    locale: useSelector(localeSelector),
  };
  return useQuery<Dataset, Error, Data>({
    ...options,
    enabled,
    queryKey: ['GET', 'cms', 'rewards', request],
    queryFn: async () => {
      const { baseUrl, headers } = getUatAccess() ?? {};
      const answer = await fetchCmsDataset<Dataset>({ ...request, baseUrl }, { headers });
      // The client takes any JSON for an answer, an error's too.
      if (answer === undefined) throw new Error(`No dataset "${dataset.datasetName}"`);
      return answer;
    },
  });
}

/** Loads a dataset ahead of the screen that shows it, and never draws its caller anew. */
export function usePrefetchRewardsCms<Dataset = unknown>({
  params,
  options,
}: RewardsCmsRequest<Dataset, Dataset>): void {
  useRewardsCms({ params, options: { ...options, notifyOnChangeProps: [] } });
}
