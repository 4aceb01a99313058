import { type AssetTab, useGetExplore as useExploreContent } from '@frontend/explore-content';
import { useConsumerContent, useRefetchOnFocus } from '../../content';

/** The sections of one tab, of which only the one on show is kept fresh. */
export function useGetExplore(assetTab: AssetTab, currentTab: AssetTab, enabled = true) {
  const query = useExploreContent({ ...useConsumerContent(), assetTab, enabled });
  useRefetchOnFocus(query.refetch, query.isStale, currentTab, assetTab);
  return query;
}
