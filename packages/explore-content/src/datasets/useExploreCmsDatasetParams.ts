import type { AssetTab } from '../assetTabs';
import { useCmsDemoMode } from '../demoMode';
import type { CmsDatasetRequest } from './useCmsDataset';

interface ExploreDataset {
  datasetName: string;
  assetTab: AssetTab;
  locale: string;
  baseUrl: string;
  isEditor?: boolean;
  isDev?: boolean;
}

/** Asks for the records of one explore tab, without the drafts unless in demo mode. */
export function useExploreCmsDatasetParams({
  datasetName,
  assetTab,
  locale,
  baseUrl,
  isEditor,
  isDev = false,
}: ExploreDataset): CmsDatasetRequest {
  const { isDemoMode } = useCmsDemoMode({ isEditor, isDev });
  const published = isDemoMode ? '' : 'draft.value==false and ';
  return {
    datasetName,
    locale,
    includeDrafts: isDev,
    responseType: 'whole dataset',
    filteringRule: `{{${published}"${assetTab}" in tabs.value}}`,
    baseUrl,
  };
}
