/*
 * Builds two screens, the hub itself and the full list of completed rewards, each inside a
 * provider of its own. Both read loading, failure and items from that provider's context and
 * choose between a placeholder, an error screen and the content. Pull to refresh and the retry
 * button call the same refetch, and the hub's bar and the error screen share one way of closing.
 */
import { isPro } from '@frontend/design-system-core';
import { ProWarning, WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Illustration,
  Layout,
  LoadingSpinner,
  PullToRefresh,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { usePullToRefresh, useUnmount } from '@frontend/hooks';
import { Fragment, useState } from 'react';
import { RewardsScreen } from '../components';
import { useRewardsNavigation } from '../navigation';
import { PAGE_INSET, renderCompletedItem } from './CompletedSection';
import { RewardsHubCardSmallSkeleton } from './cards';
import { keyOf } from './items/types';
import { type RewardsHubAppPieces, useRewardsHubContext } from './RewardsHubContext';
import { RewardsHubProvider } from './RewardsHubProvider';
import { RewardsHubNoContent, RewardsHubOffersEmpty, RewardsHubSections } from './sections';
import { useTranslation } from './texts';

const TITLE = isPro ? 'rewardsHub.title.pro' : 'rewardsHub.title';

/**
 * Asks at the moment of the press whether there is a screen to go back to. When the hub was opened
 * with nothing behind it, closing leads to the home screen instead.
 */
export function useRewardsHubGenericError() {
  const { canGoBack, common, goBack } = useRewardsNavigation();
  return { handleClose: () => (canGoBack() ? goBack() : common.backToHomeScreen()) };
}

function HubNavBar() {
  const { t } = useTranslation();
  const { handleClose } = useRewardsHubGenericError();
  return <RewardsScreen.NavBar onBack={handleClose} title={t(TITLE)} />;
}

/** An element and no component: the list hands itself in to it as a child. */
function useHubRefresh() {
  // Must run below the provider, as must everything here that reads the hub's context.
  const hub = useRewardsHubContext();
  return <PullToRefresh {...usePullToRefresh(hub.refetch, hub.isRefreshing)} />;
}

/**
 * Keeps the navigation bar, so the customer can leave while the content is still loading.
 */
export const RewardsHubLoading = () => (
  <RewardsScreen header={<HubNavBar />}>
    <Layout align="center" flex justify="center">
      <LoadingSpinner tone="brand" />
    </Layout>
  </RewardsScreen>
);

export function RewardsHubGenericError() {
  const { t } = useTranslation();
  const { handleClose } = useRewardsHubGenericError();
  // The retry button shows its own progress from isRefreshing, so this screen can stay in place
  // during the new attempt.
  const { isRefreshing, refetch } = useRewardsHubContext();
  return (
    <RewardsScreen
      footer={
        <Layout gap={3} spacingVertical={4}>
          <Button
            loading={isRefreshing}
            onPress={() => void refetch()}
            size="xl"
            text={t('rewardsHub.genericError.retry')}
          />
          <Button
            emphasis="low"
            onPress={handleClose}
            size="xl"
            text={t('rewardsHub.genericError.button')}
          />
        </Layout>
      }
      hasSafeArea
      header={<HubNavBar />}
    >
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
        <Illustration source={isPro ? ProWarning : WarningExclMark} width={192} />
        <Text
          accessibilityRole="header"
          textAlign="center"
          type={isPro ? 'editorial3' : 'heading3'}
        >
          {t('rewardsHub.genericError.title')}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t('rewardsHub.genericError.body')}
        </Text>
      </Layout>
    </RewardsScreen>
  );
}

function Hub() {
  const hub = useRewardsHubContext();
  const { hasFailed, isLoading, sections } = hub;
  const refreshControl = useHubRefresh();
  // Turning on the way out keeps the featured card from changing under the customer's eyes during
  // a visit.
  useUnmount(hub.turnFeatured);
  // Completed items are set apart because they don't count as something current: a customer with
  // nothing else gets the "no content" piece, unless something failed.
  const { completedItems, featuredItem, ...current } = sections;
  // Some of these lists may be undefined, and an empty one has length 0, so both count as nothing.
  const hasCurrent = featuredItem || Object.values(current).some((items) => items?.length);
  const isEmpty = !hasCurrent && completedItems.length === 0;
  // A card that appears asks again for what has failed. To take it away meanwhile would never end.
  const [hasLoaded, setHasLoaded] = useState(false);
  // Setting state during render makes React start this component again at once, before its
  // children. The check of hasLoaded stops that from looping, and the flag never goes back to
  // false.
  if (!isLoading && !hasLoaded) setHasLoaded(true);
  // During the first load the spinner stays even if some items are already there. Later loads
  // leave the content mounted: with 2 offers and isLoading true again, isEmpty is false and
  // hasLoaded is true, so the cards remain. Only an empty hub returns to the spinner.
  if (isLoading && (isEmpty || !hasLoaded)) return <RewardsHubLoading />;
  // Comes after the loading check, so an empty hub that is loading again shows the spinner and not
  // the old error.
  if (hasFailed && isEmpty) return <RewardsHubGenericError />;
  // With a failure and only completed items, the sections are drawn rather than "no content",
  // since what is missing may be what failed.
  return (
    <RewardsScreen header={<HubNavBar />} scrollable spacingHorizontal={PAGE_INSET} spacingTop={4}>
      <RewardsScreen.ScrollView refreshControl={refreshControl}>
        {hub.gbRegulatoryBanner && <Layout spacingBottom={5}>{hub.gbRegulatoryBanner}</Layout>}
        {hasCurrent || hasFailed ? <RewardsHubSections /> : <RewardsHubNoContent />}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/** Every completed reward, as a list. */
function CompletedRewards() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const { hasFailed, isLoading, sections } = useRewardsHubContext();
  const refreshControl = useHubRefresh();
  const { completedItems } = sections;
  // Items that did arrive are listed even when another part failed. Unlike in the hub, failure is
  // checked before loading here.
  if (hasFailed && completedItems.length === 0) return <RewardsHubGenericError />;
  return (
    <RewardsScreen
      header={<RewardsScreen.NavBar onBack={goBack} title={t('rewardsHub.sections.completed')} />}
      scrollable
      spacingHorizontal={PAGE_INSET}
      spacingTop={4}
    >
      <RewardsScreen.ScrollView refreshControl={refreshControl}>
        <Layout gap={4}>
          {isLoading && <RewardsHubCardSmallSkeleton />}
          {completedItems.map((item) => (
            <Fragment key={keyOf(item)}>{renderCompletedItem({ item })}</Fragment>
          ))}
        </Layout>
        {!isLoading && completedItems.length === 0 && <RewardsHubOffersEmpty />}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/**
 * The provider has to be a parent of CompletedRewards, because a component can't read a context
 * that it provides itself.
 */
export const RewardsHubCompleted = (props: RewardsHubAppPieces) => (
  <RewardsHubProvider {...props}>
    <CompletedRewards />
  </RewardsHubProvider>
);

/** The customer's rewards, with the pieces that the app brings. */
export const RewardsHubHome = (props: RewardsHubAppPieces) => (
  <RewardsHubProvider {...props}>
    <Hub />
  </RewardsHubProvider>
);
