/*
 * Fetches a whole dataset of the content system as a cached query and returns its entries.
 */
import { CMS_DATA_BASE_URL } from '@frontend/content-sdk';
import { initiatedThrough } from '@frontend/security-mobile';
import { zwebRequestCustom } from '@frontend/zweb-request';
import { useQuery } from '@tanstack/react-query';
import { SIGN_UP_INITIATOR } from '../session/handlers';

export function useCMSDataset<Entry>(dataset_name: string, { enabled = true } = {}) {
  // The request parameters are part of the query key, so different datasets are cached apart.
  const query = {
    dataset_name,
    locale: 'en-US',
    include: 'dataset',
    response_type: 'whole dataset',
  };
  return useQuery({
    queryKey: ['GET', 'cms', 'data', query],
    async queryFn() {
      // The base address is split because the request takes domain and path separately; the empty
      // `basePath` keeps anything from being put between them.
      const { origin, pathname } = new URL(CMS_DATA_BASE_URL());
      const { data } = await zwebRequestCustom({
        path: pathname,
        query,
        config: { domain: origin, basePath: '' },
        options: initiatedThrough(SIGN_UP_INITIATOR),
        custom: { parser: (response) => response.json() as Promise<{ dataset: Entry[] }> },
      });
      return data.dataset;
    },
    enabled,
  });
}
