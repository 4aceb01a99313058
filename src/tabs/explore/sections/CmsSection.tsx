/*
 * Picks the component for a section by its kind and renders it inside its own error boundary. The
 * components in the table take the same two props; small adapters fit those that want something
 * else. A new kind needs an entry in the table to appear.
 */
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import type { ComponentType } from 'react';
import type { ExploreCmsSection } from '../../content';
import { FeaturedSection } from '../featured/FeaturedSection';
import { UpcomingIposSection } from '../ipos/UpcomingIposSection';
import { PredictionsSection } from '../predictions/PredictionsSection';
import { SpotlightSection } from '../spotlight/SpotlightSection';
import { AssetCarouselSection } from './AssetCarouselSection';
import { AssetGridSection } from './AssetGridSection';
import { BundleAssetCarouselSection } from './BundleAssetCarouselSection';
import { CategoriesSection } from './CategoriesSection';
import { PerpsAssetCarouselSection } from './PerpsAssetCarouselSection';

interface CmsSectionProps {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}

/**
 * Spreads the section into flat props. Fields that are missing stay undefined, so the defaults of
 * the bundle section apply, such as its limit of 3.
 */
const BundleCarousel = ({ section, exploreTab }: CmsSectionProps) => (
  <BundleAssetCarouselSection
    draft={section.draft}
    exploreTab={exploreTab}
    sectionViewLimit={section.section_view_limit}
    subtitle={section.subtitle}
    title={section.title}
    titleMeta={section.title_meta}
  />
);

/**
 * Passes on the draft mark alone, as the tab and the other fields are not used for this kind.
 */
const UpcomingIpos = ({ section }: CmsSectionProps) => (
  <UpcomingIposSection draft={section.draft} />
);

/** By the kind that editors choose. */
const SECTIONS: Readonly<Record<string, ComponentType<CmsSectionProps>>> = {
  AssetCarousel: AssetCarouselSection,
  AssetGrid: AssetGridSection,
  BundleCarousel,
  Categories: CategoriesSection,
  Featured: FeaturedSection,
  PerpsCarousel: PerpsAssetCarouselSection,
  Predictions: PredictionsSection,
  SpotlightCarousel: SpotlightSection,
  UpcomingIpos,
};

/** Nothing for a kind that this version doesn't know. What fails takes only itself away. */
export function CmsSection(props: CmsSectionProps) {
  const { kind } = props.section;
  // A plain lookup would also find what objects inherit: the kind 'constructor' would give a
  // function and be rendered as a component.
  const Section = Object.hasOwn(SECTIONS, kind) ? SECTIONS[kind] : undefined;
  return (
    Section && (
      <ErrorBoundary fallback={null} name={`Explore: ${kind}`}>
        <Section {...props} />
      </ErrorBoundary>
    )
  );
}
