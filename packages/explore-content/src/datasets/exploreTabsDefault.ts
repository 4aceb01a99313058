import { type AssetTab, AssetTabs } from '../assetTabs';

/** One section of an explore tab or of a content screen; what else it holds depends on its kind. */
export interface ContentSection {
  _key: string;
  kind: string;
  title?: string;
  [field: string]: unknown;
}

export interface ExploreTabRecord {
  tab: AssetTab;
  sections: readonly ContentSection[];
}

const assetCarousel = (variant: string, title: string): ContentSection => ({
  _key: `default-${variant}`,
  kind: 'AssetCarousel',
  variant,
  title,
});

/** Shown for a tab that the content service has no sections for. */
export const explore_tabs_default: readonly ExploreTabRecord[] = Object.values(AssetTabs).map(
  (tab) => ({
    tab,
    sections:
      tab === AssetTabs.Perps
        ? [assetCarousel('trendingPerps', 'Trending')]
        : [
            assetCarousel('mostPopular', 'Most popular'),
            assetCarousel('topGainers', 'Top gainers'),
          ],
  }),
);
