/*
 * Shows the feed of cards to signed-in users, under its headers. The query waits for the sign-in,
 * and a second flag decides between the full list and the carousel. Placeholder lines stand in
 * until both the cards and the flag are known.
 */
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useIsConsumerMobileLandingEnabled } from '../../base/betaTesting';
import { GlintCardList } from './components/GlintCardList';
import { GlintSummaryCarousel } from './components/GlintSummaryCarousel';
import { GlintHomeHeader, GlintSubheader } from './components/headers';
import { useGlintQuery } from './useGlintQuery';

const Placeholder = () => (
  <Container>
    <Layout gap={3}>
      <Text skeleton skeletonWidth={160} type="body2" />
      <Text skeleton skeletonWidth={240} type="body2" />
      <Text skeleton skeletonWidth={200} type="body2" />
      <Text skeleton skeletonWidth={80} spacingTop={3} type="body2" />
    </Layout>
  </Container>
);

/** A summary to swipe through, or the whole list on the new landing. Nobody misses a failed feed. */
export function GlintSection() {
  const enabled = useSelector(isAuthenticatedSelector);
  const { data, isLoading } = useGlintQuery({ enabled });
  const landing = useIsConsumerMobileLandingEnabled();
  const cards = data?.cards ?? [];
  // An empty feed hides the whole section, headers included, but only after loading, so the
  // headers already stand above the placeholder. A failed query without data ends up here too, as
  // its cards fall back to an empty list.
  if (!enabled || (!isLoading && cards.length === 0)) return null;

  // Chosen before the flag has settled but not drawn until then, so one layout doesn't flash up
  // and give way to the other.
  const feed = landing.isConsumerMobileLandingEnabled ? (
    <GlintCardList cards={cards} />
  ) : (
    <Container horizontalPaddingSize="none" verticalPaddingSize="md">
      <GlintSummaryCarousel data={cards} spacingHorizontal={5} />
    </Container>
  );
  return (
    <Layout gap={3} spacingHorizontal={5} spacingTop={7} testID="GlintSection">
      <GlintHomeHeader />
      <GlintSubheader />
      {isLoading || landing.isLoading ? <Placeholder /> : feed}
    </Layout>
  );
}
