/*
 * Draws one section of the More tab. Sections of the kind `Cards` are handled here, with a mix of
 * built-in cards and cards that editors write; the rest go to the Explore tab's `CmsSection`. The
 * cards report to their section through `CardCountContext` as they come and go, and the section
 * hides its frame while the count is zero.
 */
import { ErrorBoundary, Layout } from '@frontend/design-system-ui-kit-mobile';
import { type ComponentType, useCallback, useState } from 'react';
import { type ExploreCmsSection, readItems } from '../content';
import { CmsSection, ExploreSection, SectionFrameContext } from '../explore';

import { type CardVariantProps, MoreBixoCard, MoreProCard, MoreTovikCard } from './cards/appCards';
import { ContentCard, type ContentCardItem } from './cards/ContentCard';
import { CardCountContext } from './cards/MoreCard';
import {
  MoreIposCard,
  MorePerpsCard,
  MorePropsCard,
  MoreRecurringBuysCard,
} from './cards/productCards';

/** The cards that the app brings, by the names that editors place them with. */
const BUILT_IN: Readonly<Record<string, ComponentType<CardVariantProps>>> = {
  MoreBixoCard,
  MoreIposCard,
  MorePerpsCard,
  MoreProCard,
  MorePropsCard,
  MoreRecurringBuysCard,
  MoreTovikCard,
};

interface CardItem extends ContentCardItem {
  type?: string;
  card?: string;
}

function SectionCard({ item }: { item: CardItem }) {
  if (item.type !== 'appCard') return <ContentCard item={item} />;
  // The name comes from editors. `Object.hasOwn` keeps one like `toString` from finding a member
  // that every object inherits. An unknown name draws nothing.
  const Card = Object.hasOwn(BUILT_IN, item.card ?? '') ? BUILT_IN[item.card ?? ''] : undefined;
  return Card ? <Card /> : null;
}

/**
 * Both frames are made once, so the context value changes only when the section turns from hidden
 * to shown or back.
 */
const FRAME = {};
const HIDDEN_FRAME = { style: { display: 'none' as const } };

/** Each card decides whether it shows, and without any there is no heading either. */
function CardsSection({ section }: { section: ExploreCmsSection }) {
  // Starts at zero, so the section is hidden until a card has mounted. Three cards make it 3, and
  // it hides again only when the last has gone. The cards stay mounted under a hidden frame, or
  // none could ever report.
  const [shown, setShown] = useState(0);
  // Must stay the same function: the effect in `MoreCard` depends on it and would otherwise
  // uncount and count again after each render.
  const count = useCallback((change: 1 | -1) => setShown((last) => last + change), []);
  return (
    <SectionFrameContext value={shown > 0 ? FRAME : HIDDEN_FRAME}>
      <ExploreSection draft={section.draft} hideTitle={section.hide_title} title={section.title}>
        <CardCountContext value={count}>
          <Layout gap={3}>
            {readItems<CardItem>(section.items).map((item) => (
              <ErrorBoundary
                key={item._key}
                fallback={null}
                name={`More: ${item.card ?? item._key}`}
              >
                <SectionCard item={item} />
              </ErrorBoundary>
            ))}
          </Layout>
        </CardCountContext>
      </ExploreSection>
    </SectionFrameContext>
  );
}

/** Cards of the app and of editors; every other kind looks as it does in Explore. */
export const MoreSection = ({ section }: { section: ExploreCmsSection }) =>
  section.kind === 'Cards' ? (
    <CardsSection section={section} />
  ) : (
    <CmsSection exploreTab="all" section={section} />
  );
