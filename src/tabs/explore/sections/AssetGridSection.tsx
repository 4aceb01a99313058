/*
 * Shows the first assets of a list as cards that wrap onto new rows, with one set of press actions
 * shared by them. The variant goes through the same fallback as in the carousel, so a contract
 * variant asks for the default list here too.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { getKey } from '@frontend/trade-foundation';
import type { ExploreCmsSection } from '../../content';
import { useExploreAssets } from '../data/useExploreAssets';
import { AssetCard } from './AssetCard';
import { useAssetCardActions } from './AssetCarousel';
import { getListVariant } from './AssetCarouselSection';
import { ExploreSection } from './ExploreSection';

const DEFAULT_CARDS = 8;

/** A short list that is seen whole. */
export function AssetGridSection({
  section,
  exploreTab,
}: {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}) {
  const { title = '', title_meta: titleMeta, subclass, draft } = section;
  const { data } = useExploreAssets({
    assetTab: exploreTab,
    variant: getListVariant(section.variant),
    subclass,
  });
  const actions = useAssetCardActions({ title, titleMeta, exploreTab });
  // Loading and empty both end as [], so the grid leaves no placeholder and takes no room until
  // assets arrive. A section limit of 0 is kept by `??` and hides the grid.
  const shown = data?.slice(0, section.section_view_limit ?? DEFAULT_CARDS) ?? [];
  if (shown.length === 0) return null;
  return (
    <ExploreSection draft={draft} title={title}>
      <Layout gap={3} horizontal wrap>
        {shown.map((asset) => (
          <AssetCard {...actions} asset={asset} key={getKey(asset)} />
        ))}
      </Layout>
    </ExploreSection>
  );
}
