/*
 * Puts the Earn screen together: a frame with banners and pull to refresh, and within it the
 * summary, the switch between two tabs and the list of the current tab. The metadata and the
 * strategies decide which tabs are offered; the customer's choice, the route or the place where
 * money already earns decides which of them is open. A failed load is split in two: with nothing
 * known the content gives way to an error, with a part known that part is shown under a message to
 * retry. The tab shown is derived on each render from the stored choice and the offered tabs, so
 * it is one of those on offer or none.
 */
import { Search } from '@frontend/design-system-icons';
import {
  ErrorBoundary,
  IconButton,
  IncompleteMessage,
  Layout,
  PullToRefresh,
  QueryState,
  Screen,
  SegmentedControl,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  hasActiveAllocation,
  isAutoEarnStrategy,
  isEarning,
  isOnChainStrategy,
  useAllEarnStrategiesWithAllocation,
  useEarnMetadata,
} from '@frontend/earn-sdk';
import { type ReactNode, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { BalancesVisibilityButton } from '../../../components/balances';

import { EarnBanners } from '../banners/EarnBanners';
import { useRefetchFraudLivenessOnFocus } from '../gates/useRefetchFraudLivenessOnFocus';
import { useHasAutoEarn } from '../useHasAutoEarn';
import { useRefreshEarn } from '../useRefreshEarn';
import { AutoEarnTab } from './AutoEarnTab';
import { BondedEarnTab } from './BondedEarnTab';
import { EarnSummary } from './EarnSummary';
import { EARN_TABS, type EarnTab } from './tabs';
import { useTranslation } from './texts';

/**
 * Auto Earn counts as offered while its query loads or after it has failed, but only as long as
 * useHasAutoEarn gives no answer; a plain false from it is kept.
 */
function useOfferedTabs() {
  const { bonded, flex, isLoading } = useEarnMetadata();
  // If it came late, it would take the place of what the customer is reading.
  const hasAutoEarn = useHasAutoEarn() ?? (flex.query.isLoading || flex.query.isError);
  const { strategies, allocationsAlone } = useAllEarnStrategiesWithAllocation();
  // Doesn't decide whether a tab is offered, only how the second one is labelled: without on-chain
  // strategies it goes by the name of allocations.
  const hasStaking = strategies.some(isOnChainStrategy);
  // Fixed terms and the like are offered in more countries.
  const hasOthers = strategies.some(
    (strategy) =>
      !isAutoEarnStrategy(strategy) &&
      (strategy.can_allocate || (strategy.allocation && hasActiveAllocation(strategy.allocation))),
  );
  // Looked up by tab id in the filter below, so a tab added to EARN_TABS needs its entry here.
  // Allocations that came without their strategies are enough to offer the second tab, or the
  // customer couldn't reach them.
  const isOffered = {
    autoEarn: hasAutoEarn,
    bondedEarn: bonded.isAvailable || hasOthers || allocationsAlone !== undefined,
  };
  return { tabs: EARN_TABS.filter((tab) => isOffered[tab]), hasStaking, isLoading, flex };
}

/** Where the money is that earns: the first tab, unless all of it is in the second. */
function findEarningTab(strategies: readonly EarnStrategyWithAllocation[]): EarnTab {
  // Strategies without an allocation, or with one that isn't earning, have no say here.
  const earning = strategies.filter(({ allocation }) => allocation && isEarning(allocation));
  // One earning bonded strategy alone gives 'bondedEarn'; add an earning Auto Earn strategy and it
  // is 'autoEarn' again. With nothing earning it is 'autoEarn' too.
  return earning.length > 0 && !earning.some(isAutoEarnStrategy) ? 'bondedEarn' : 'autoEarn';
}

/**
 * Sets its own state while rendering, which React answers by rendering again at once. The test for
 * a missing chosenTab before each of those calls is what keeps this from going round forever.
 */
function EarnContent({ initialTab }: { initialTab: EarnTab | undefined }) {
  const { t } = useTranslation();
  const { tabs, hasStaking, isLoading, flex } = useOfferedTabs();
  const query = useAllEarnStrategiesWithAllocation();
  // The initial tab is read only on the first render; EarnFrame therefore keys this component by
  // it.
  const [chosenTab, setChosenTab] = useState(initialTab);
  // Only once: what earns later must not take away the tab that is being read.
  if (!chosenTab && query.isKnown) setChosenTab(findEarningTab(query.strategies));
  // Once the data is known, a later error or pause doesn't count as a failure, so what is on the
  // screen stays there.
  const hasFailed = !query.isKnown && (query.isError || query.isPaused);
  const isPartlyKnown = query.areStrategiesKnown || query.allocationsAlone !== undefined;
  // Auto Earn can tell nothing from a part.
  if (!chosenTab && hasFailed && isPartlyKnown) setChosenTab('bondedEarn');
  // A choice that isn't offered is passed over but kept: 'autoEarn' with only 'bondedEarn' on
  // offer shows 'bondedEarn', and takes effect if Auto Earn is offered later. With no tabs at all
  // this is undefined.
  const tab = chosenTab && tabs.includes(chosenTab) ? chosenTab : tabs[0];

  // The data is blanked and the child draws nothing, so only what QueryState shows by itself can
  // appear.
  if (hasFailed && !isPartlyKnown)
    return (
      <QueryState name="earn" query={{ ...query, data: undefined }} size="screen">
        {() => null}
      </QueryState>
    );
  // Waits for both queries, as otherwise customers would briefly read that Earn isn't available.
  // Until then the summary is drawn without any list.
  if (!tab && !isLoading && !query.isLoading)
    return (
      <StateMessage
        body={t('EARN.HOME.NOT_AVAILABLE.BODY')}
        size="screen"
        title={t('EARN.HOME.NOT_AVAILABLE.TITLE')}
      />
    );
  // A failure that gets this far has a part to show, hence the message above the content and not
  // in its place. Summary and lists have a boundary each, so that an error in one leaves the other
  // standing, and changing the tab resets that of the lists.
  return (
    <>
      {(hasFailed || query.isIncomplete) && <IncompleteMessage onRetry={query.refetch} />}
      <ErrorBoundary name="Earn summary">
        <EarnSummary
          payoutKind={tab === 'bondedEarn' ? 'bonded' : 'flex'}
          hasAutoEarn={tabs.includes('autoEarn')}
        />
      </ErrorBoundary>
      {tabs.length > 1 && (
        <SegmentedControl
          accessibilityLabel={t('EARN.HOME.TABS.LABEL')}
          emphasis="high"
          items={tabs.map((id) => ({
            id,
            label: t(`EARN.HOME.TABS.${id === 'bondedEarn' && !hasStaking ? 'allocations' : id}`),
          }))}
          onChange={setChosenTab}
          spacingHorizontal={5}
          spacingTop={7}
          value={tab}
        />
      )}
      <Layout spacingTop={5}>
        <ErrorBoundary name="Earn lists" resetKey={tab}>
          {tab === 'autoEarn' && (
            <QueryState name="Auto Earn" query={flex.query}>
              {() => <AutoEarnTab />}
            </QueryState>
          )}
          {tab === 'bondedEarn' && <BondedEarnTab />}
        </ErrorBoundary>
      </Layout>
    </>
  );
}

interface FrameProps {
  header: ReactNode;
  /** Without it, the tab that has something. */
  initialTab?: EarnTab;
  /**
   * Drawn below the tabs, within the same scroll view.
   */
  children?: ReactNode;
}

/**
 * The key makes EarnContent start afresh when another initial tab is passed. Without it a route
 * that asks for a different tab would change nothing, because the state keeps its first value.
 */
export function EarnFrame({ header, initialTab, children }: FrameProps) {
  const refresh = useRefreshEarn();
  useRefetchFraudLivenessOnFocus();
  return (
    <Screen header={header} scrollable spacingTop={3} testID="EarnView">
      <Screen.ScrollView refreshControl={<PullToRefresh onRefresh={refresh} refreshing={false} />}>
        <EarnBanners />
        <EarnContent key={initialTab} initialTab={initialTab} />
        {children}
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * Takes no props and finds its navigation itself, so it can be put into a header as it is.
 */
export function EarnActions() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <>
      <IconButton
        accessibilityLabel={t('EARN.HOME.SEARCH')}
        icon={Search}
        onPress={() => navigation.navigate('AllocateToEarn')}
      />
      <BalancesVisibilityButton />
    </>
  );
}

export function EarnView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The screen can be opened without parameters; the tab is then picked by where the money earns.
  const params = useRouteParams<'EarnView'>();
  return (
    <EarnFrame
      header={
        <Screen.NavBar
          headerRight={<EarnActions />}
          onBack={navigation.goBack}
          title={t('EARN.HOME.TITLE')}
        />
      }
      initialTab={params?.initialTab}
    />
  );
}
