/*
 * Lays out the page of one bundle: header, notices, chart, tabs and a footer with the trade
 * buttons. The symbol leads to two separate lookups, one for the bundle itself and one for what
 * the customer holds of it, so either can fail while the other still shows. Sign-in and trading
 * access decide which tabs there are. Heights measured by the footer and the tabs flow back
 * through `heights` into `TabbedBody`.
 */
import { ErrorBoundary, Layout, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SessionEndedNotice } from '../../../customer/signIn';
import { useAssetWithData } from '../../../markets/markets';
import {
  AssetHeader,
  FloatingButtonsFooter,
  Section,
  TAB_CONFIG,
  TabbedBody,
  TabFrame,
  type TabId,
  useTabContentHeight,
} from '../../assetView';

import { BreakdownAssetDetailsListItemSkeleton } from '../BreakdownAssetDetailsListItemSkeleton';
import {
  BundleHasDelistedAssetsNotification,
  BundleLoadingErrorNotification,
  BundleUpgradePendingNotification,
} from '../notices/BundleNotices';
import { BundleActivityTab } from '../pageTabs/BundleActivityTab';
import { BundleOrdersTab } from '../pageTabs/BundleOrdersTab';
import { useTranslation } from '../texts';
import { useUserBundle } from '../useUserBundle';
import { BundleChart } from './BundleChart';
import { Overview } from './Overview';

export function BundleDetailsView({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const mayTrade = useSelector(tradingAccessSelector) === 'active';
  // Both are needed for the orders and activity tabs. The footer looks at sign-in alone to choose
  // its variant.
  const canAccountTrade = isAuthenticated && mayTrade;
  const reference = { asset: symbol, asset_class: 'bundle' };
  // What is left in `query` goes to `QueryState` with a `data` of its own: the bundle if found,
  // null if the lookup succeeded without one, and undefined otherwise. Null is what tells a bundle
  // that doesn't exist from one still loading.
  const { asset, isSuccess, ...query } = useAssetWithData(reference);
  // An asset of another kind counts as not found. The check also narrows the type, so that `data`
  // can be read below.
  const bundle = asset?.kind === 'bundle' ? asset : undefined;
  // While this holds, a notice shows at the top and the footer is left out, so its buttons can't
  // be reached.
  const isUpgrading = bundle?.data.status === 'upgrade_pending';
  // A failed reload keeps the holding on screen: the error notice needs an error and no data. The
  // notice on delisted assets needs the data.
  const held = useUserBundle(symbol);
  // The list is empty until the bundle is known and the account may trade. The overview is drawn
  // even so, since `tab` falls back to it.
  const visibleTabs: readonly TabId[] = canAccountTrade && bundle ? TAB_CONFIG : [];
  const [chosenTab, setChosenTab] = useState<TabId>('overview');
  // The choice itself is kept. If 'orders' was chosen and the tabs go away, the overview shows,
  // and 'orders' returns with them.
  const tab = visibleTabs.includes(chosenTab) ? chosenTab : 'overview';
  const heights = useTabContentHeight({ tab });
  const list = useRef<ScrollView>(null);
  // The orders and activity tabs take the same two props, so they are gathered once. In practice
  // the bundle is there when either is drawn, because the tabs depend on it.
  const shared = { canAccountTrade, referenceBundle: bundle?.data };
  return (
    <Screen
      footer={
        bundle &&
        !isUpgrading && (
          <View onLayout={heights.onFooterLayout}>
            <FloatingButtonsFooter
              asset={reference}
              bundle={bundle}
              variant={isAuthenticated ? 'dynamic' : 'unauthenticated'}
            />
          </View>
        )
      }
      header={<AssetHeader asset={reference} />}
      scrollable
      testID="BundleScreen"
    >
      <TabbedBody
        heights={heights}
        listRef={list}
        onTabSelect={setChosenTab}
        selectedTab={tab}
        top={
          <Layout spacingBottom={4} spacingTop={3}>
            <SessionEndedNotice spacingBottom={5} spacingHorizontal={5} />
            {isUpgrading && (
              <BundleUpgradePendingNotification spacingBottom={5} spacingHorizontal={5} />
            )}
            {held.isError && !held.data && (
              <BundleLoadingErrorNotification onReload={() => void held.refetch()} />
            )}
            {held.data && (
              <BundleHasDelistedAssetsNotification
                balance={Number(held.data.total_value)}
                userBundle={held.data}
              />
            )}
            {bundle && bundle.data.allocations.length > 0 && (
              <ErrorBoundary name="Bundle chart">
                <BundleChart bundle={bundle.data} />
              </ErrorBoundary>
            )}
          </Layout>
        }
        visibleTabs={visibleTabs}
      >
        {tab === 'overview' && (
          <TabFrame id="overview" onLayout={heights.onTabLayout}>
            <QueryState
              empty={{ body: t('BUNDLES_V2.DETAILS.NOT_FOUND') }}
              name="Bundle"
              query={{ ...query, data: bundle ?? (isSuccess ? null : undefined) }}
              skeleton={
                <Section title={t('BUNDLES_V2.DETAILS.ALLOCATION')}>
                  <BreakdownAssetDetailsListItemSkeleton />
                </Section>
              }
            >
              {(found) => found && <Overview bundle={found.data} held={held.data} />}
            </QueryState>
          </TabFrame>
        )}
        {tab === 'orders' && (
          <TabFrame id="orders" onLayout={heights.onTabLayout}>
            <BundleOrdersTab {...shared} />
          </TabFrame>
        )}
        {tab === 'activity' && (
          <BundleActivityTab
            {...shared}
            isAuthenticated={isAuthenticated}
            onLayout={heights.onTabLayout}
          />
        )}
      </TabbedBody>
    </Screen>
  );
}
