/*
 * Draws the portfolio tab, choosing by sign-in state between the welcome for visitors and the
 * customer's holdings. For customers, one query yields the sections, which are flattened into a
 * single list of headings and rows; everything else on the screen is the header, footer or empty
 * state of that list. Whether sections are undefined, empty or filled decides which of these parts
 * appear. A pull or a retry runs through one refresh function, which also remembers who asked, so
 * that only the matching spinner turns.
 */
import { quoteSelector } from '@frontend/app-core';
import {
  ErrorBoundary,
  FailureMessage,
  Layout,
  PullToRefresh,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useMarketListsFailure } from '@frontend/formatting-core';
import { KycBanner } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../base/preferences';
import { BalancesVisibilityButton } from '../../components/balances';
import { GlobalNotifications } from '../../components/GlobalNotifications';
import { TabBarPlaceHolder } from '../../components/TabBar';
import { useUnifiedAssetDetailsNavigation } from '../../markets/markets';
import { DustSweepEntry } from '../../trading/trade';
import { HistoryButton } from '../../trading/transactions';
import { TabNavBar } from '../header';
import { RecentActivity } from './activity/RecentActivity';
import { BalanceRow } from './balances/BalanceRow';
import { BalancesHeader } from './balances/BalancesHeader';
import { BalancesListLoader } from './balances/BalancesListLoader';
import { useCollapsedSections } from './balances/collapsedSections';
import { keyOfListItem, toListItems } from './balances/listItems';
import { SectionHeader } from './balances/SectionHeader';
import { usePortfolioCategoryAssetBalances } from './balances/usePortfolioCategoryAssetBalances';
import { AccountClosureInitiatedBanner } from './banners/AccountClosureInitiatedBanner';
import { BundleHoldings } from './cards/BundleHoldings';
import { DefiEarnCard } from './cards/DefiEarnCard';
import { DexHoldings } from './cards/DexHoldings';
import { FuturesHoldings } from './cards/FuturesHoldings';
import { NothingOwned } from './cards/NothingOwned';
import { Introductions } from './introductions/triggers';
import {
  useDexPortfolioDegradedNotification,
  useFuturesMissingNotification,
  useOutdatedNotification,
} from './notices/notices';
import { PortfolioLoggedOutView } from './PortfolioLoggedOutView';
import { PortfolioSummary } from './PortfolioSummary';
import { PortfolioActions } from './quickAccess/PortfolioActions';
import { PortfolioQuickAccessGrid } from './quickAccess/PortfolioQuickAccessGrid';
import { useTranslation } from './texts';
import { useCheckReferralCodeValidity } from './useCheckReferralCodeValidity';
import { useRefreshPortfolioData } from './useRefreshPortfolioData';

/** Left on, the list would scroll past a notice that appears above what it shows. */
const FROM_THE_TOP = { disabled: true };

/** The list adds its header's height to this, and each row asks for its line. */
const DRAW_DISTANCE = 200;

/**
 * Remembers whether the customer owned anything, so that the next start can lay out the screen
 * before the balances arrive. The list names the values that may be stored.
 */
const hasHoldings$ = defineLastAnswer('has_holdings', [true, false]);

/** Reads no price: each figure in it follows its own, so that a tick renders nothing else. */
function SignedInPortfolio() {
  const { t } = useTranslation();
  const balancesHidden = !useSelector(balancesVisibilitySelector);
  const quoteAsset = useSelector(quoteSelector);
  // Here undefined sections mean that no answer has come yet, and an empty array means that the
  // customer owns nothing. The code below keeps the two apart.
  const { sections, isFailing, isPaused, updatedAt, refetch } = usePortfolioCategoryAssetBalances();
  const collapsed = useCollapsedSections();
  const { onRefresh } = useRefreshPortfolioData();
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  // Tells which control started the refresh, and is undefined when none is running. A reload that
  // nobody asked for therefore shows no spinner.
  const [askedBy, setAskedBy] = useState<'pull' | 'retry'>();
  // A failure counts as missing only when there is nothing to show. If a reload fails after
  // sections have arrived, they stay on screen and the outdated notice is given the failure and
  // the time of the last update.
  const isMissing = isFailing && !sections;
  // Offline, a request waits for the network, and no spinner should wait with it.
  const busyWith = isPaused ? undefined : askedBy;
  // False both while loading and for an empty portfolio, so whatever must tell these apart asks
  // for sections itself. The stored answer is given undefined while loading, since false would be
  // taken for a real answer; with nothing remembered either, the actions are shown.
  const hasHoldings = Boolean(sections?.length);
  // While loading, they hold the room that nearly every customer will need.
  const hasActions = useLastAnswer(hasHoldings$, sections && hasHoldings) ?? true;

  const marketLists = useMarketListsFailure();
  // These are hooks, so they run on every render in this order, whether or not they have something
  // to tell. The results go to GlobalNotifications in the list header.
  const notices = [
    useOutdatedNotification({ isFailing, updatedAt }),
    useDexPortfolioDegradedNotification(),
    useFuturesMissingNotification(),
  ];

  // Shared by the pull and the retry button. It must call onRefresh before refetch, because with
  // cancelRefetch set to false the second call joins a request that is already running instead of
  // starting over.
  async function refresh(by: typeof askedBy) {
    setAskedBy(by);
    // Neither this nor the retry of the market lists is awaited, so the spinner follows the
    // balances alone and a slow side request cannot hold it.
    onRefresh();
    marketLists.retry();
    // Joins the request that the refresh has started.
    await refetch({ cancelRefetch: false });
    setAskedBy(undefined);
  }

  // Fills the empty list while there are no sections: the failure with its retry button if the
  // request has failed, otherwise the skeleton. An empty portfolio never gets here, as the list
  // then shows NothingOwned.
  const withoutSections = isMissing ? (
    <FailureMessage
      body={t('PORTFOLIO.ERROR.BODY')}
      size="screen"
      title={t('PORTFOLIO.ERROR.TITLE')}
      isRetrying={busyWith === 'retry'}
      onRetry={() => void refresh('retry')}
    />
  ) : (
    <BalancesListLoader />
  );

  // Each part has its own error boundary, so that a crash in one card leaves the rest standing;
  // those with a null fallback just vanish. The list reuses its cells, so the boundary of a row
  // resets when its key changes, or one broken holding would blank the next one drawn in that
  // cell. Item types keep headings and rows from reusing each other's cells. In the footer,
  // futures, on-chain holdings and on-chain earn do not depend on hasHoldings, so they can appear
  // below an empty list.
  return (
    <Screen
      header={
        <TabNavBar
          actions={
            <>
              <HistoryButton />
              <BalancesVisibilityButton />
            </>
          }
          screen="Portfolio"
        />
      }
      scrollable
      spacingTop={3}
      testID="PortfolioScreen"
    >
      <Introductions />
      <Screen.FlashList
        data={toListItems(sections ?? [], collapsed)}
        drawDistance={DRAW_DISTANCE}
        getItemType={({ kind }) => kind}
        keyExtractor={keyOfListItem}
        renderItem={({ item }) => (
          <ErrorBoundary name="Holding" resetKey={keyOfListItem(item)}>
            {item.kind === 'section' ? (
              <SectionHeader quoteAsset={quoteAsset} item={item} />
            ) : (
              <BalanceRow
                quoteAsset={quoteAsset}
                item={item}
                onPress={() => navigateToAsset(item.asset)}
              />
            )}
          </ErrorBoundary>
        )}
        ListHeaderComponent={
          <>
            <ErrorBoundary name="Notices" fallback={null}>
              <AccountClosureInitiatedBanner spacingBottom={5} />
              <KycBanner spacingBottom={5} spacingHorizontal={5} />
              <GlobalNotifications
                additionalNotifications={notices}
                spacingHorizontal={5}
                spacingBottom={5}
              />
            </ErrorBoundary>
            {!isMissing && (
              <ErrorBoundary name="Portfolio summary">
                <PortfolioSummary balancesHidden={balancesHidden} quoteAsset={quoteAsset} />
              </ErrorBoundary>
            )}
            <ErrorBoundary name="Quick access" fallback={null}>
              <Layout spacingTop={5}>
                {hasActions && <PortfolioActions />}
                <PortfolioQuickAccessGrid />
              </Layout>
            </ErrorBoundary>
            {hasHoldings && <BalancesHeader />}
          </>
        }
        ListEmptyComponent={sections ? <NothingOwned /> : withoutSections}
        ListFooterComponent={
          <>
            <ErrorBoundary name="Futures" fallback={null}>
              <FuturesHoldings quoteAsset={quoteAsset} />
            </ErrorBoundary>
            <ErrorBoundary name="Bundles" fallback={null}>
              {hasHoldings && <BundleHoldings quoteAsset={quoteAsset} />}
            </ErrorBoundary>
            <ErrorBoundary name="On-chain holdings" fallback={null}>
              <DexHoldings />
            </ErrorBoundary>
            <ErrorBoundary name="Small balances" fallback={null}>
              {hasHoldings && <DustSweepEntry />}
            </ErrorBoundary>
            <ErrorBoundary name="On-chain earn" fallback={null}>
              <DefiEarnCard />
            </ErrorBoundary>
            <ErrorBoundary name="Recent activity" fallback={null}>
              {sections && <RecentActivity />}
            </ErrorBoundary>
            <TabBarPlaceHolder />
          </>
        }
        maintainVisibleContentPosition={FROM_THE_TOP}
        refreshControl={
          <PullToRefresh refreshing={busyWith === 'pull'} onRefresh={() => void refresh('pull')} />
        }
      />
    </Screen>
  );
}

/**
 * The two views are separate components, so the balance queries of the signed-in one do not run
 * for visitors, and its local state is dropped on sign-out. The referral check stands before the
 * choice and runs for both.
 */
export function PortfolioScreen() {
  useCheckReferralCodeValidity();
  return useSelector(isAuthenticatedSelector) ? <SignedInPortfolio /> : <PortfolioLoggedOutView />;
}
