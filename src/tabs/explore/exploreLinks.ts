import { strIsAssetTab } from '@frontend/explore-content';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

export interface ExploreLink {
  filterType: 'all';
  tab?: string;
  /** A number in links of the first form, a text in those of the second. */
  sectionId?: number | string;
  nestedId?: number | string;
  redirectToDetails?: boolean;
}

type Segments = readonly (string | undefined)[];

export const isOneOfExploreMainTabs = (tab: string | undefined): tab is string =>
  tab !== undefined && strIsAssetTab(tab);

/** Tab, section, any marker, nested section: "crypto/12/section/7". */
export function handleExploreMainTabsV1([tab, section, marker, nested]: Segments): ExploreLink {
  if (!isOneOfExploreMainTabs(tab)) return { filterType: 'all' };
  const sectionId = Number.parseInt(section ?? '', 10);
  if (!sectionId) return { filterType: 'all', tab };
  const nestedId = marker ? Number.parseInt(nested ?? '', 10) : 0;
  return {
    filterType: 'all',
    tab,
    sectionId,
    redirectToDetails: true,
    ...(nestedId && { nestedId }),
  };
}

/** Tab, section, nested section, with "detail" at the end where the details are meant. */
export function handleExploreMainTabsV2([tab, section, third, fourth]: Segments): ExploreLink {
  if (!isOneOfExploreMainTabs(tab)) return { filterType: 'all' };
  if (!section) return { filterType: 'all', tab };
  const link: ExploreLink = { filterType: 'all', tab, sectionId: section };
  if (third === 'detail') return { ...link, redirectToDetails: true };
  return {
    ...link,
    ...(third && { nestedId: third }),
    ...(third && fourth === 'detail' && { redirectToDetails: true }),
  };
}

export const handleExploreMainTabs = (segments: Segments): ExploreLink =>
  getBooleanFlag('exploreConsumerBu')
    ? handleExploreMainTabsV2(segments)
    : handleExploreMainTabsV1(segments);
