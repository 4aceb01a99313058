import {
  buildContentUrl,
  type CmsResponseType,
  draftsPair,
  optionalPair,
} from '@frontend/content-sdk';
import { fetchInTime } from '@frontend/zweb-request';
import { type QueryClient, type UseQueryOptions, useQuery } from '@tanstack/react-query';

export interface CmsDatasetRequest {
  /** The whole address of the endpoint, path included. */
  baseUrl: string;
  datasetName: string;
  /** "dataset", or the name of a taxonomy, under which the answer then holds its entries. */
  include?: string;
  includeDrafts?: boolean;
  locale?: string;
  responseType?: CmsResponseType;
  filteringRule?: string;
  /** An editor sees drafts whatever `includeDrafts` says. */
  isEditor?: boolean;
}

export type CmsDatasetOptions<Body, Data> = Pick<
  UseQueryOptions<Body, Error, Data>,
  'select' | 'enabled' | 'staleTime' | 'gcTime' | 'placeholderData'
>;

async function getCmsDataset<Body>(
  {
    baseUrl,
    datasetName,
    include = 'dataset',
    includeDrafts,
    locale,
    responseType = 'whole dataset',
    filteringRule,
    isEditor,
  }: CmsDatasetRequest,
  signal: AbortSignal,
): Promise<Body> {
  const url = buildContentUrl(baseUrl, [
    ['dataset_name', datasetName],
    ['include', include],
    ['request_id', `csdk_${datasetName}`],
    ...optionalPair('locale', locale),
    ...draftsPair(includeDrafts || isEditor),
    ['response_type', responseType],
    ...optionalPair('filtering_rule', filteringRule),
  ]);
  const response = await fetchInTime(url, { signal });
  if (!response.ok) throw new Error(`Dataset "${datasetName}": HTTP ${response.status}`);
  return response.json();
}

/** The whole answer of one dataset read, on the query client that the app hands in. */
export function useCmsDataset<Body, Data = Body>({
  params,
  options,
  queryClient,
}: {
  params: CmsDatasetRequest;
  options?: CmsDatasetOptions<Body, Data>;
  queryClient: QueryClient;
}) {
  return useQuery<Body, Error, Data>(
    {
      queryKey: ['GET', 'cms', 'dataset', params],
      queryFn: ({ signal }) => getCmsDataset<Body>(params, signal),
      ...options,
    },
    queryClient,
  );
}
