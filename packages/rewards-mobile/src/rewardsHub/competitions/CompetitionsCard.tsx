/*
 * Shows the card that leads to the list of trading competitions, in a medium and a big form whose
 * words come from a content record. A factory ties a slug to a placeholder and a layout; the
 * component it returns loads the record and then draws a failure, the placeholder, nothing or the
 * content. `CompetitionsCard` picks the form by size, and the outermost component lets through one
 * kind of hub item.
 */
import { Foundation, isPro } from '@frontend/design-system-core';
import { ProStepsOnboarding } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Card,
  FailureMessage,
  Illustration,
  Layout,
  Skeleton,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { keepFailure } from '@frontend/hooks';
import { type CmsContentRecord, useCmsContentRecord } from '@frontend/rewards-core';
import type { ComponentType } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { HERO_HEIGHT, RewardsHubCardBig } from '../cardBig';
import type { RewardsHubCardSize } from '../cardSizes';
import { RewardsHubCardMedium } from '../cards';
import type { RewardsHubItem } from '../items/types';

const borderRadius = Foundation.borderRadius[5];

export const CompetitionsCardMediumLoading = () => (
  <Card>
    <Layout gap={5} horizontal justify="between">
      <Layout flex gap={3}>
        <Skeleton style={{ height: 20, borderRadius }} />
        <Skeleton style={{ width: '80%', height: 20, borderRadius }} />
        <Skeleton style={{ width: 80, height: 32, borderRadius }} />
      </Layout>
      <Skeleton style={{ width: 88, height: 88, borderRadius }} />
    </Layout>
  </Card>
);

/**
 * Picture above the texts, as in the big card, where the medium placeholder has them side by side.
 */
export const CompetitionsCardBigLoading = () => (
  <Card>
    <Layout align="center" gap={6} spacingVertical={5}>
      <Skeleton style={{ width: 200, height: 200, borderRadius }} />
      <Layout alignSelf="stretch" gap={3}>
        <Skeleton style={{ height: 24, borderRadius }} />
        <Skeleton style={{ width: '50%', height: 24, borderRadius }} />
      </Layout>
    </Layout>
  </Card>
);

interface ContentProps {
  content: CmsContentRecord;
  openList: () => void;
}

/**
 * The button needs its `key` because the buttons are handed over as an array.
 */
const Medium = ({ content: { heading, body, ctaLabel }, openList }: ContentProps) => (
  <RewardsHubCardMedium
    body={body}
    buttons={[<Button emphasis="high" key="seeAll" onPress={openList} size="xs" text={ctaLabel} />]}
    heading={heading}
    illustration={ProStepsOnboarding}
  />
);

/**
 * Made once outside the component, so that each render passes the same object.
 */
const TITLE_SPANS = { Color: <Text type={isPro ? 'editorial3' : 'heading3'} /> };

/**
 * Takes no `body` from the record: at this size the heading and the button label are all that is
 * shown of it.
 */
const Big = ({ content: { heading, ctaLabel }, openList }: ContentProps) => (
  <RewardsHubCardBig.RewardsHubCardBigComponent
    background={null}
    buttonsProps={[
      {
        emphasis: 'high',
        onPress: openList,
        size: 'lg',
        text: ctaLabel,
        tone: isPro ? 'primary' : 'neutral',
      },
    ]}
    height={HERO_HEIGHT}
    illustration={<Illustration source={ProStepsOnboarding} width={200} />}
    title={heading}
    titleComponents={TITLE_SPANS}
  />
);

/** Of the card in the hub's section. */
export const COMPETITIONS_SLUG = 'competitions-hub-card-medium';

/** All its words are the editors'. Without them there is no card. */
function createCompetitionsCard(
  slug: string,
  Loading: ComponentType,
  Content: ComponentType<ContentProps>,
) {
  // Each call makes a new component type, so the factory has to be called at module level. Called
  // during a render, it would make React unmount the card and start it afresh each time.
  return function CompetitionsContentCard() {
    const { incentives } = useRewardsNavigation();
    const { data, isError, isLoading, refetch } = keepFailure(useCmsContentRecord(slug));
    // Comes before the other checks, so a failed load without data offers a retry instead of
    // drawing nothing. `void` drops the result of `refetch`, which the button has no use for.
    if (isError) return <FailureMessage onRetry={() => void refetch()} />;
    if (isLoading) return <Loading />;
    // Loaded without a failure, but there is no record for this slug.
    if (!data) return null;
    return <Content content={data} openList={incentives.navigateToTradingCompetitionList} />;
  };
}

export const CompetitionsCardMedium = createCompetitionsCard(
  COMPETITIONS_SLUG,
  CompetitionsCardMediumLoading,
  Medium,
);

/**
 * It has a slug of its own, so its words can differ from those of the medium card.
 */
export const CompetitionsCardBig = createCompetitionsCard(
  'competitions-hub-card-big',
  CompetitionsCardBigLoading,
  Big,
);

interface CompetitionsCardProps {
  size: RewardsHubCardSize;
}

/**
 * A size other than `md` and `lg` draws nothing, and then no content is requested either, because
 * the hook sits in the inner cards.
 */
export function CompetitionsCard({ size }: CompetitionsCardProps) {
  if (size === 'md') return <CompetitionsCardMedium />;
  return size === 'lg' ? <CompetitionsCardBig /> : null;
}

/** Nothing for another kind of item. */
export const RewardsHubCompetitionsCard = ({
  hubItem,
  size,
}: CompetitionsCardProps & { hubItem: RewardsHubItem }) =>
  hubItem.kind === 'competitionCompetitions' ? <CompetitionsCard size={size} /> : null;
