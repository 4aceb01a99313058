/*
 * Lays out the sections of the rewards hub from the items and failures held in its context. The
 * featured item comes first, then special events, competitions, offers, referrals and completed
 * items. A section without items takes no space, title included, unless it was given a failure to
 * report. Item cards are keyed by `keyOf`, and `place` tells a card whether it is featured or one
 * of a list. The exports at the end cover the whole hub, an empty offers message, and that message
 * together with completed items.
 */
import { isPro } from '@frontend/design-system-core';
import { Sparkles } from '@frontend/design-system-mobile-illustrations';
import { FailureMessage, Layout, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { keepFailure, useLatestCallback } from '@frontend/hooks';
import { useCmsContentRecord } from '@frontend/rewards-core';
import { memo, useEffect } from 'react';
import { Rise, Section } from '../components';
import { useReferralsFeedbackTracker } from '../referrals/feedback';
import { CompletedSection } from './CompletedSection';
import { COMPETITIONS_SLUG } from './competitions/CompetitionsCard';
import { ItemCard } from './ItemCard';
import { keyOf, type RewardsHubItem } from './items/types';
import {
  type SectionFailure,
  useRewardsHubContext,
  useRewardsHubSections,
} from './RewardsHubContext';
import { useTranslation } from './texts';

type Items = readonly RewardsHubItem[];

export const FeaturedItem = ({ item }: { item: RewardsHubItem }) => (
  <ItemCard item={item} place="Featured" />
);

/**
 * A missing list counts as an empty one. A failure does not replace the items: it is shown below
 * those that are there.
 */
interface ItemsSectionProps {
  title: string;
  items: Items | undefined;
  failure?: SectionFailure;
}

/** Nothing without items, not even the title, unless they could not be loaded. */
const ItemsSection = ({ title, items = [], failure }: ItemsSectionProps) =>
  items.length === 0 && !failure ? null : (
    <Section title={title}>
      <Layout gap={4}>
        {items.map((item) => (
          <ItemCard item={item} key={keyOf(item)} place="Card" />
        ))}
        {failure && <FailureMessage {...failure} />}
      </Layout>
    </Section>
  );

/**
 * No failure is passed on, so without items this section disappears silently.
 */
export function SpecialEventsSection({ specialEventItems }: { specialEventItems?: Items }) {
  const { t } = useTranslation();
  return <ItemsSection items={specialEventItems} title={t('rewardsHub.sections.specialEvents')} />;
}

export function CompetitionsSection({ competitionItems }: { competitionItems: Items }) {
  const { t } = useTranslation();
  const words = keepFailure(useCmsContentRecord(COMPETITIONS_SLUG, competitionItems.length > 0));
  // The section stays while the content is loading, loaded or failed. If none of these holds, the
  // items are withheld, which removes the title too and so avoids a heading with nothing under it.
  const hasCard = words.data || words.isLoading || words.isError;
  return (
    <ItemsSection
      items={hasCard ? competitionItems : undefined}
      title={t('rewardsHub.sections.competitions')}
    />
  );
}

/**
 * Memoised per row, so a new list that keeps an item’s object does not render that row again.
 */
export const OffersListItem = memo(function OffersListItem({
  hubItem,
}: {
  hubItem: RewardsHubItem;
}) {
  return <ItemCard item={hubItem} place="Card" />;
});

export const OffersList = memo(function OffersList({ offersItems }: { offersItems: Items }) {
  return (
    <Layout gap={4}>
      {offersItems.map((item) => (
        <OffersListItem hubItem={item} key={keyOf(item)} />
      ))}
    </Layout>
  );
});

interface OffersSectionProps {
  offersItems: Items;
  failure?: SectionFailure;
}

export function OffersSection({ offersItems, failure }: OffersSectionProps) {
  const { t } = useTranslation();
  // Repeats the rule of `ItemsSection`, since the offers go through their own memoised list.
  // Without this check, an empty list would leave a title standing alone.
  if (offersItems.length === 0 && !failure) return null;
  return (
    <Section title={t(`rewardsHub.sections.offers${isPro ? '.pro' : ''}`)}>
      <OffersList offersItems={offersItems} />
      {failure && <FailureMessage {...failure} />}
    </Section>
  );
}

interface ReferralsSectionProps {
  referralItems?: Items;
  failure?: SectionFailure;
}

export function ReferralsSection({ referralItems, failure }: ReferralsSectionProps) {
  const { t } = useTranslation();
  const { onReferralsViewed } = useReferralsFeedbackTracker();
  // Nothing is counted in the pro flavour, or when the items are undefined at the time of the
  // call.
  const countView = useLatestCallback(() => {
    if (!isPro && referralItems) onReferralsViewed();
  });
  useEffect(() => countView(), [countView]);
  return (
    <ItemsSection
      failure={failure}
      items={referralItems}
      title={t('rewardsHub.sections.referrals')}
    />
  );
}

export function RewardsHubOffersEmpty() {
  const { t } = useTranslation();
  return (
    <StateMessage
      body={t('rewardsHub.offersEmpty.body')}
      illustration={Sparkles}
      size="screen"
      title={t('rewardsHub.offersEmpty.title')}
    />
  );
}

/**
 * The completed items stay reachable above the empty message, even when there is nothing else to
 * show.
 */
export function RewardsHubNoContent() {
  const { completedItems } = useRewardsHubSections();
  return (
    <>
      <CompletedSection completedItems={completedItems} />
      <RewardsHubOffersEmpty />
    </>
  );
}

export function RewardsHubSections() {
  const { failures, sections } = useRewardsHubContext();
  // The featured item is taken out, as it stands alone at the top; the rest feeds the sections
  // below.
  const { featuredItem, ...items } = sections;
  // The inner layout repeats the gap of 9, because the outer one sees the second `Rise` as a
  // single child and cannot space the sections inside it.
  return (
    <Layout gap={9}>
      {featuredItem && (
        <Rise order={0}>
          <FeaturedItem item={featuredItem} />
        </Rise>
      )}
      <Rise order={1}>
        <Layout gap={9}>
          <SpecialEventsSection specialEventItems={items.specialEventItems} />
          <CompetitionsSection competitionItems={items.competitionItems} />
          <OffersSection failure={failures.offers} offersItems={items.offersItems} />
          <ReferralsSection failure={failures.referrals} referralItems={items.referralItems} />
          <CompletedSection completedItems={items.completedItems} />
        </Layout>
      </Rise>
    </Layout>
  );
}
