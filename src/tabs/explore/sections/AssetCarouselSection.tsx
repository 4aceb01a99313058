/*
 * Shows a section's assets as a carousel, either those that editors picked or a list named by the
 * section's variant. The section gives the limit and the query, the query feeds the carousel and a
 * long-interval refresh, and seeAll passes the same variant on to the full list.
 */
import type { AssetTab } from '@frontend/explore-content';
import { useLatestCallback } from '@frontend/hooks';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import { useRootNavigation } from '../../../base/navigation';
import { preFilterAssetsByTab } from '../../../markets/search';
import { type ExploreCmsSection, readAssets } from '../../content';

import { LONG_REFRESH_INTERVAL, useRefetchExploreTabData } from '../data/refetchRegistry';
import { trackExploreButtonClick } from '../data/tracking';
import { useExploreAssets } from '../data/useExploreAssets';
import { AssetCarouselBase } from './AssetCarousel';

export const DEFAULT_VIEW_LIMIT = 10;

const DEFAULT_VARIANT = 'mostPopular';
/** These list contracts, and not assets. */
const OTHER_VARIANTS = ['custom', 'trendingPerps', 'bullishPerps', 'bearishPerps'];

/**
 * A missing, empty or contract variant becomes the default, so 'bullishPerps' gives 'mostPopular';
 * other strings pass unchanged.
 */
export const getListVariant = (variant: string | undefined): string =>
  variant && !OTHER_VARIANTS.includes(variant) ? variant : DEFAULT_VARIANT;

interface AssetCarouselSectionProps {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}

export function AssetCarouselSection({ section, exploreTab }: AssetCarouselSectionProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { title = '', title_meta: titleMeta, subtitle = '', subclass, draft } = section;
  const limit = section.section_view_limit ?? DEFAULT_VIEW_LIMIT;
  const isCustom = section.variant === 'custom';
  const variant = getListVariant(section.variant);
  // Cut before the tab filter, so what the filter drops is not made up from entries beyond the
  // limit.
  const own = readAssets(section.asset_list?.slice(0, limit));
  const list = useExploreAssets(
    isCustom
      ? { assets: preFilterAssetsByTab(own, exploreTab), assetTab: exploreTab }
      : { assetTab: exploreTab, variant },
  );
  // The default makes loading look empty in `data`; the check for an empty list therefore reads
  // list.data, where undefined still differs from [].
  const { data = [], refetch } = list;
  useRefetchExploreTabData(
    exploreTab,
    useLatestCallback(() => void refetch()),
    false,
    LONG_REFRESH_INTERVAL,
    `useExploreAssets:${section._key}:${exploreTab}`,
  );

  // Tracking is not awaited, so it can't hold up the navigation.
  function seeAll() {
    void trackExploreButtonClick(title, titleMeta, 'AssetCarouselDetailList', exploreTab);
    navigation.navigate('ExploreSectionListView', {
      variant,
      title,
      subtitle,
      assetTab: exploreTab,
      subclass,
    });
  }

  // Nothing gains on a bad day. A list that is on its way, or failed, keeps its placeholders.
  if (list.data?.length === 0 && !list.isFailing) return null;
  // With a limit of 10, an 11th asset brings the button and exactly 10 do not. A custom list was
  // already cut, so it has nothing more to show.
  const hasMore = !isCustom && data.length > limit;
  return (
    <AssetCarouselBase
      data={isCustom ? data : data.slice(0, limit)}
      description={subtitle}
      draft={draft}
      exploreTab={exploreTab}
      onSeeAllPress={isCustom ? undefined : seeAll}
      rightText={hasMore ? t('COMMON.SEE_ALL') : undefined}
      title={title}
      titleMeta={titleMeta}
    />
  );
}
