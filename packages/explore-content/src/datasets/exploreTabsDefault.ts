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

const carousel = (
  kind: 'AssetCarousel' | 'PerpsCarousel',
  variant: string,
  title: string,
  subtitle: string,
): ContentSection => ({ _key: `default-${variant}`, kind, variant, title, subtitle });

/** Shown for a tab that the content service has no sections for. */
export const explore_tabs_default: readonly ExploreTabRecord[] = Object.values(AssetTabs).map(
  (tab) => ({
    tab,
    sections:
      tab === AssetTabs.Perps
        ? [carousel('PerpsCarousel', 'trendingPerps', 'Trending', 'The most traded contracts.')]
        : [
            carousel('AssetCarousel', 'mostPopular', 'Most popular', 'The largest first.'),
            carousel('AssetCarousel', 'gainers', 'Top gainers', 'The biggest rise first.'),
          ],
  }),
);
