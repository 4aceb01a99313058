/*
 * Shows the cards one per page in a swipeable carousel and reports each card to tracking as it
 * comes into view. The first card is reported from a mount effect and later ones from the page
 * change handler, which also moves the page count. The count lies over the corner of the carousel
 * and is left out when there is only one card.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import { Carousel, Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import type { GlintCard } from '../feed';
import { useTranslation } from '../texts';
import { GlintBoldText } from './GlintBoldText';
import { GlintSummaryItemCTA } from './GlintCTA';

/**
 * Taken out of the flow, the count adds no height, and touches pass through it to the card below.
 */
const CORNER = { position: 'absolute', bottom: 8, end: 0, pointerEvents: 'none' } as const;

/**
 * The index may point at nothing, as with `data[0]` of an empty list, and then nothing is sent.
 * `ctaAsset` is added only for a call to action that has an asset.
 */
function trackDisplay(card: GlintCard | undefined): void {
  if (!card) return;
  const { type: ctaType, asset } = card.cta;
  trackingPlan.glintCardDisplayed({
    cardId: card.id,
    cardType: card.type,
    ctaType,
    ...(asset && { ctaAsset: asset.asset }),
  });
}

export const GlintSummaryItem = ({ data, ...props }: LayoutProps & { data: GlintCard }) => (
  <Layout align="start" gap={3} grow justify="between" {...props}>
    <GlintBoldText tone="primary" type="body2">
      {data.title}
    </GlintBoldText>
    <Text tone="neutral" type="body2">
      {data.content}
    </Text>
    <GlintSummaryItemCTA card={data} />
  </Layout>
);

/**
 * `index` counts from zero, so index 0 of 3 reads "1 of 3". The cap matters when the list shrinks
 * under a later page: index 2 with 2 cards left reads "2 of 2", not "3 of 2".
 */
function GlintSummaryCarouselPagination({ total, index }: { total: number; index: number }) {
  const { t } = useTranslation();
  return (
    <Text tone="neutral" type="body3">
      {t('GLINT.PAGE', { page: `${Math.min(index + 1, total)}`, total: `${total}` })}
    </Text>
  );
}

export function GlintSummaryCarousel({
  data,
  spacingHorizontal = 0,
}: {
  data: readonly GlintCard[];
  spacingHorizontal?: SpacingStep;
}) {
  const [index, setIndex] = useState(0);
  // Reads the current `data` without making it a dependency, so a refreshed list doesn't report
  // its first card again.
  const trackFirst = useEffectEvent(() => trackDisplay(data[0]));
  useEffect(() => trackFirst(), []);

  function onPageChange(page: number) {
    setIndex(page);
    trackDisplay(data[page]);
  }

  return (
    <Layout>
      <Carousel fullHeight onPageChange={onPageChange} showPagination={false}>
        {data.map((card) => (
          <GlintSummaryItem data={card} key={card.id} spacingHorizontal={spacingHorizontal} />
        ))}
      </Carousel>
      {data.length > 1 && (
        <Layout spacingHorizontal={spacingHorizontal} style={CORNER}>
          <GlintSummaryCarouselPagination index={index} total={data.length} />
        </Layout>
      )}
    </Layout>
  );
}
