/*
 * Offers further ways to earn in two tabs, the customer's own assets and those to buy, under a
 * title with the best rate among the assets of the selected tab. The exported section starts as a
 * skeleton and mounts the real one when the platform is idle. From then on the selected tab
 * decides both the list and the badge, so the two speak of the same assets.
 */
import {
  Badge,
  Container,
  FailureMessage,
  Layout,
  Skeleton,
  Tabs,
} from '@frontend/design-system-ui-kit-mobile';
import { isRestakingStrategy } from '@frontend/earn-sdk';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../../base/appLoading';
import { useRootNavigation } from '../../../base/navigation';
import { waitForIdle } from '../../../base/platform';
import { getHighestRate, useIsAprToApyEnabled } from '../../../markets/earnRates';
import { findDelisting, getAssetUses, useAssetDelistings } from '../../../markets/markets';

import { useOfferedStrategies } from '../openStrategies';
import { BuyEarnAssetsSection } from './BuyEarnAssetsSection';
import { SectionHeader, SeeAllCta } from './SectionHeader';
import { useTranslation } from './texts';
import { useAllocatableAssets } from './useAllocatableAssets';
import { useBuyAndEarnListItems } from './useBuyAndEarnListItems';
import { YourAssetsSection } from './YourAssetsSection';

export type EarnMoreTab = 'your-assets' | 'explore';

interface EarnMoreTabsProps {
  selectedTab: EarnMoreTab;
  setSelectedTab: (tab: EarnMoreTab) => void;
  isLoading: boolean;
}

/**
 * Keeps no selection of its own: the parent passes the selected tab and has to update it in
 * setSelectedTab, or a press changes nothing.
 */
export function EarnMoreTabs({ selectedTab, setSelectedTab, isLoading }: EarnMoreTabsProps) {
  const { t } = useTranslation();
  return (
    <Tabs
      accessibilityLabel={t('CONSOLIDATED_EARN.TABLE.TITLE')}
      onChange={setSelectedTab}
      selectedTabId={selectedTab}
      size="md"
      skeleton={isLoading}
      spacingHorizontal={5}
      tabs={[
        { id: 'your-assets', label: t('CONSOLIDATED_EARN.TABLE.TAB_YOUR_ASSETS') },
        { id: 'explore', label: t('CONSOLIDATED_EARN.TABLE.TAB_ALL_ASSETS') },
      ]}
    />
  );
}

interface EarnMoreProps {
  /** On how many assets the customer earns. */
  totalEarningOn: number;
}

/** The best rate in the list of these assets. */
function BestRateBadge({ assets }: { assets: readonly { asset: string }[] }) {
  const { t } = useTranslation();
  const { strategies } = useOfferedStrategies();
  // A strategy counts if it takes allocations, is not a restaking one and belongs to a listed
  // asset. A higher rate on an asset outside the list is thus never quoted.
  const listed = strategies.filter(
    (strategy) =>
      strategy.can_allocate &&
      !isRestakingStrategy(strategy) &&
      assets.some(({ asset }) => asset === strategy.asset),
  );
  const rate = getHighestRate(listed, useIsAprToApyEnabled());
  const formatPercent = usePercentFormatter();
  // Nothing is shown rather than a best rate of 0. The hooks above have to stay above this return.
  if (rate === 0) return null;
  // Rates are in per cent while the formatter gets a fraction: 4.5 is passed as 0.045.
  const text = t('CONSOLIDATED_EARN.TABLE.BEST_RATE', { rate: formatPercent(rate / 100) });
  return <Badge size="sm" text={text} tone="positive" />;
}

function BestRateToBuyBadge() {
  const { bondedOrHybridBuyAndEarnListItems: items } = useBuyAndEarnListItems();
  const known = useSelector(assetsMapSelector);
  const delistings = useAssetDelistings();
  // Follows the conditions under which BuyAndEarnListItem renders a row: the asset is known and
  // can be bought. Without them the badge could quote the rate of an asset that the list leaves
  // out.
  const assets = items.byApr
    .map(({ asset }) => asset)
    .filter((one) => known[one.asset] && getAssetUses(findDelisting(delistings, one)).canBuy);
  return <BestRateBadge assets={assets} />;
}

function EarnMoreSection({ totalEarningOn }: EarnMoreProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // An error replaces the list only if there are no assets; those already loaded stay in view when
  // a later refetch fails.
  const { assets, isLoading, isError, refetch } = useAllocatableAssets();
  // No assets while loading or after a failure does not count as empty, otherwise the tab would
  // jump to 'explore' too early.
  const isEmpty = assets.length === 0 && !isLoading && !isError;
  const [chosenTab, setChosenTab] = useState<EarnMoreTab>();
  // Until the customer picks a tab, the selection follows the data: 'your-assets' while loading,
  // 'explore' once the list turns out empty. After a pick it stays put, whatever loads later.
  const selectedTab = chosenTab ?? (isEmpty ? 'explore' : 'your-assets');
  return (
    <Layout testID="EarnMore">
      <SectionHeader
        rightCta={<SeeAllCta onPress={() => navigation.navigate('AllocateToEarn')} />}
        spacingHorizontal={5}
        titleBadge={
          selectedTab === 'explore' ? <BestRateToBuyBadge /> : <BestRateBadge assets={assets} />
        }
        title={t(`CONSOLIDATED_EARN.TABLE.${totalEarningOn > 0 ? 'TITLE' : 'TITLE_FIRST'}`)}
      />
      <EarnMoreTabs isLoading={isLoading} selectedTab={selectedTab} setSelectedTab={setChosenTab} />
      <Container paddingSize="none" spacingHorizontal={5} spacingTop={4}>
        {selectedTab === 'explore' && <BuyEarnAssetsSection />}
        {selectedTab === 'your-assets' &&
          (isError && assets.length === 0 ? (
            <FailureMessage isRetrying={isLoading} onRetry={() => void refetch()} />
          ) : (
            <YourAssetsSection assets={assets} isLoading={isLoading} />
          ))}
      </Container>
    </Layout>
  );
}

/**
 * The styles are declared further down, which works because they are read on rendering, after the
 * module has been evaluated.
 */
const EarnMoreSkeleton = () => (
  <Layout aria-busy gap={4} spacingHorizontal={5}>
    <Skeleton style={styles.title} />
    <Skeleton style={styles.list} />
  </Layout>
);

/** Waits until the screen has slid in, so that the way there stays smooth. */
export function DeferredEarnMoreSection(props: EarnMoreProps) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    // The wait can't be called off, so this flag makes its result count for nothing if the section
    // unmounts first.
    let isCancelled = false;
    void waitForIdle().then(() => {
      if (!isCancelled) setIsDue(true);
    });
    return () => {
      isCancelled = true;
    };
  }, []);
  // The real section is not mounted before it is due, so its hooks do no work until then either.
  return isDue ? <EarnMoreSection {...props} /> : <EarnMoreSkeleton />;
}

const styles = StyleSheet.create({
  list: { height: 240, borderRadius: 20 },
  title: { height: 24, width: 160 },
});
