/*
 * Lays out the page of one asset: header, notices, price chart, tabs and footer. `usePageAsset`
 * turns the route's name and class into the asset that the parts share, and its status decides
 * between the page and the message for an unknown asset. The account's access and what is hidden
 * for the asset decide which tabs exist. Tab bodies and footer report their layout to `heights`,
 * which `TabbedBody` receives together with the scroll view's ref.
 */
import { ErrorBoundary, Layout, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import { getKey, isUnifiedAssetClass } from '@frontend/trade-foundation';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';
import { AssetChart } from './chart/AssetChart';
import { AssetViewFooter } from './footer/AssetViewFooter';
import { AssetHeader } from './header/AssetHeader';
import { TwinSwitch } from './holdex/Holdex';
import { AssetNotices } from './notices/AssetNotices';
import { ActivityTab } from './pageTabs/ActivityTab';
import { OrderTab } from './pageTabs/OrderTab';
import { OverviewTab } from './pageTabs/OverviewTab';
import { TabbedBody } from './pageTabs/TabbedBody';
import { TAB_CONFIG, type TabId } from './pageTabs/TabFrame';
import { useTabContentHeight } from './pageTabs/useTabContentHeight';
import type { AssetParams, PageAsset } from './params';
import { assetViewTexts } from './texts';
import { useHideAssetInfo } from './useHideAssetInfo';
import { usePageAsset } from './usePageAsset';

const { useTranslation } = assetViewTexts;

function UnknownAsset({ asset }: { asset: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen header={<Screen.NavBar onBack={navigation.goBack} />}>
      <StateMessage
        body={t('ASSET_DETAIL.NOT_FOUND.BODY', { asset })}
        size="screen"
        title={t('ASSET_DETAIL.NOT_FOUND.TITLE')}
      />
    </Screen>
  );
}

function Price({ asset }: { asset: PageAsset }) {
  // Leaves out the switch between twins together with the chart.
  if (useHideAssetInfo(asset.asset, asset.asset_class).hideChart) return null;
  // The key remounts the chart for another asset, so no state of the previous one stays in it. The
  // error boundary takes the asset as its reset key, so that one asset's failure doesn't outlast a
  // change to the next.
  return (
    <ErrorBoundary name="Asset chart" resetKey={asset}>
      {isUnifiedAssetClass(asset.asset_class) && <TwinSwitch asset={asset} />}
      <AssetChart key={getKey(asset)} asset={asset} assetClass={asset.asset_class} />
    </ErrorBoundary>
  );
}

/** Reads no price: each figure in it follows its own, so that a tick renders nothing else. */
export function AssetView({
  assetName,
  assetClass,
  scrollToTop = false,
  transitionInstantly = false,
}: AssetParams) {
  const { asset, status, reload } = usePageAsset(assetName, assetClass);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const canAccountTrade = useSelector(tradingAccessSelector) === 'active';
  // Asks with the route's own name and class, not with those of the resolved `asset`.
  const isOffered = !useHideAssetInfo(assetName, assetClass).hideFooter;
  // Orders need both an active trading account and an asset whose footer isn't hidden. The other
  // two tabs have no condition of their own.
  const isTabShown = { overview: true, orders: canAccountTrade && isOffered, activity: true };
  // Signed out, the list is empty, yet `tab` falls back to 'overview', so the overview is still
  // shown below.
  const visibleTabs = isAuthenticated ? TAB_CONFIG.filter((id) => isTabShown[id]) : [];
  const [chosenTab, setChosenTab] = useState<TabId>('overview');
  // The choice is kept even while its tab is missing: if 'orders' drops out, the overview shows,
  // and if it returns, so does the customer's choice. Deriving the tab here spares an effect that
  // would have to correct the state.
  const tab = visibleTabs.includes(chosenTab) ? chosenTab : 'overview';
  const heights = useTabContentHeight({ tab });
  const list = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each other asset starts at the top
  useEffect(() => {
    // Runs on mount as well as on a change of asset, and only if the caller asked for it.
    // `transitionInstantly` makes it a jump in place of an animated scroll.
    if (scrollToTop) list.current?.scrollTo({ y: 0, animated: !transitionInstantly });
  }, [assetName, scrollToTop, transitionInstantly]);

  // Stands below all the hooks, which must run in the same order on every render, whatever the
  // status.
  if (status === 'unknown') return <UnknownAsset asset={assetName} />;
  // Each tab gets these same props, and through `onLayout` reports its size to the shared
  // `heights`.
  const shared = { asset, isAuthenticated, onLayout: heights.onTabLayout };
  return (
    <Screen
      footer={
        <ErrorBoundary name="Asset footer">
          <AssetViewFooter
            {...{ asset, assetName, assetClass }}
            onLayout={heights.onFooterLayout}
          />
        </ErrorBoundary>
      }
      header={<AssetHeader asset={asset} />}
      scrollable
      testID="AssetScreen"
    >
      <TabbedBody
        heights={heights}
        listRef={list}
        selectedTab={tab}
        top={
          <Layout spacingBottom={4} spacingTop={3}>
            <AssetNotices asset={asset} status={status} onReloadPress={reload} />
            <Price asset={asset} />
          </Layout>
        }
        visibleTabs={visibleTabs}
        onTabSelect={setChosenTab}
      >
        <ErrorBoundary name="Asset tab" resetKey={tab}>
          {tab === 'overview' && <OverviewTab {...shared} />}
          {tab === 'orders' && <OrderTab {...shared} canAccountTrade={canAccountTrade} />}
          {tab === 'activity' && <ActivityTab {...shared} assetClass={asset.asset_class} />}
        </ErrorBoundary>
      </TabbedBody>
    </Screen>
  );
}
