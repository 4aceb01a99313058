import { InfoCircle } from '@frontend/design-system-icons';
import {
  ErrorBoundary,
  IconButton,
  Layout,
  ListItem,
  QueryState,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { openInAppBrowser } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { ReferenceBundle, UserBundle } from '@frontend/zweb-internal-handlers';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useGetUserAssetBlacklist } from '../../api/operations';
import { AboutAsset } from '../../assetView/description/About';
import { FloatingButtonsFooter } from '../../assetView/footer/FloatingButtonsFooter';
import { AssetHeader } from '../../assetView/header/AssetHeader';
import { Section } from '../../assetView/sections/Section';
import { ActivityTab, type TabId } from '../../assetView/tabs';
import { TabbedBody } from '../../assetView/tabs/TabbedBody';
import { TabFrame } from '../../assetView/tabs/TabFrame';
import { useTabContentHeight } from '../../assetView/tabs/useTabContentHeight';
import { useAssetWithData, useDisplayCurrency } from '../../markets';
import { useRootNavigation } from '../../navigation';
import { AssetBalancesListItem, DefaultAssetAllocationListItem } from '../allocation/rows';
import {
  BundleHasDelistedAssetsNotification,
  BundleLoadingErrorNotification,
} from '../notices/BundleNotices';
import { Trans, useTranslation } from '../texts';
import { useUserBundle } from '../useUserBundle';
import { toAllocationRows } from './allocationRows';
import { BundleChart } from './BundleChart';

const VISIBLE_TABS: readonly TabId[] = ['overview', 'activity'];

function Holding({ held }: { held: UserBundle }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter(useDisplayCurrency());
  const unbundle = () =>
    navigation.navigate('UnbundleView', {
      userBundle: { asset: held.asset },
      amount: Number(held.total_value),
    });
  return (
    <Section
      action={<TextLink onPress={unbundle} text={t('BUNDLES.BALANCE.ACTIONS.UNBUNDLE')} />}
      title={t('BUNDLES.BALANCE.TITLE')}
    >
      <Text testID="BundleValue" type="heading3">
        {format(held.total_value)}
      </Text>
    </Section>
  );
}

function Allocation({ bundle, held }: { bundle: ReferenceBundle; held: UserBundle | undefined }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isHeld = Boolean(held?.holdings.length);
  const hint = (
    <Layout align="center" gap={1} horizontal>
      <Text tone="neutral" type="body3">
        {t('BUNDLES_V2.DETAILS.ALLOCATION_HINT')}
      </Text>
      <IconButton
        accessibilityLabel={t('BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER')}
        emphasis="low"
        icon={InfoCircle}
        onPress={() => navigation.navigate('BundleTargetAllocationsBottomSheet')}
        size="xs"
      />
    </Layout>
  );
  return (
    <Section
      action={isHeld && hint}
      testID="BundleAllocation"
      title={t('BUNDLES_V2.DETAILS.ALLOCATION')}
    >
      {toAllocationRows(bundle, held).map(({ asset, weight, holding, actualWeight }) =>
        isHeld ? (
          <AssetBalancesListItem
            key={asset.asset}
            actualWeight={actualWeight}
            asset={asset}
            assetBalance={holding?.balance}
            preferredCurrencyBalance={holding?.value ?? '0'}
            targetWeight={weight / 100}
          />
        ) : (
          <DefaultAssetAllocationListItem key={asset.asset} asset={asset} weight={weight} />
        ),
      )}
    </Section>
  );
}

function LeaveOutRow() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const assets = useGetUserAssetBlacklist().data?.assets ?? [];
  return (
    <ListItem
      onPress={() => navigation.navigate('Search', { variant: 'bundleAssetsBlacklist' })}
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{t('BUNDLES.LEAVE_OUT.TITLE')}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {t('BUNDLES.LEAVE_OUT.BODY', {
            assets: assets.join(', '),
            context: assets.length > 0 ? 'some' : undefined,
          })}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

function BundlePastPerformanceDisclaimer() {
  return (
    <Text
      accessibilityRole="link"
      onPress={() => void openInAppBrowser('gbDisclaimerPastPerformance')}
      textAlign="center"
      tone="dimmed"
      type="body4"
    >
      <Trans
        components={{ Link: <Text textDecorationLine="underline" tone="dimmed" type="body4" /> }}
        i18nKey="BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER"
      />
    </Text>
  );
}

function Overview({ bundle, held }: { bundle: ReferenceBundle; held: UserBundle | undefined }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return (
    <>
      {held && held.holdings.length > 0 && <Holding held={held} />}
      <Allocation bundle={bundle} held={held} />
      {isAuthenticated && <LeaveOutRow />}
      <AboutAsset asset={{ asset: bundle.asset, asset_class: 'bundle' }} />
      <TextLink
        onPress={() => navigation.navigate('BundleDetailsRiskSheet')}
        text={t('BUNDLES_V2.DETAILS.RISK')}
      />
      <BundlePastPerformanceDisclaimer />
    </>
  );
}

export function BundleDetailsView({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const reference = { asset: symbol, asset_class: 'bundle' };
  const { asset, isSuccess, ...query } = useAssetWithData(reference);
  const bundle = asset?.kind === 'bundle' ? asset : undefined;
  const held = useUserBundle(symbol);
  const [tab, setTab] = useState<TabId>('overview');
  const heights = useTabContentHeight({ tab });
  const list = useRef<ScrollView>(null);
  return (
    <Screen
      footer={
        bundle && (
          <FloatingButtonsFooter
            asset={reference}
            bundle={bundle}
            variant={isAuthenticated ? 'dynamic' : 'unauthenticated'}
          />
        )
      }
      header={<AssetHeader asset={reference} />}
      scrollable
      testID="BundleScreen"
    >
      <TabbedBody
        heights={heights}
        listRef={list}
        onTabSelect={setTab}
        selectedTab={tab}
        top={
          <Layout spacingBottom={4} spacingTop={3}>
            {held.isError && !held.data && (
              <BundleLoadingErrorNotification onReload={() => void held.refetch()} />
            )}
            <BundleHasDelistedAssetsNotification
              balance={held.data && Number(held.data.total_value)}
              userBundle={held.data}
            />
            {bundle && bundle.data.allocations.length > 0 && (
              <ErrorBoundary name="Bundle chart">
                <BundleChart bundle={bundle.data} />
              </ErrorBoundary>
            )}
          </Layout>
        }
        visibleTabs={isAuthenticated && bundle ? VISIBLE_TABS : []}
      >
        {tab === 'activity' ? (
          <ActivityTab
            asset={reference}
            assetClass="bundle"
            isAuthenticated={isAuthenticated}
            onLayout={heights.onTabLayout}
          />
        ) : (
          <TabFrame id="overview" onLayout={heights.onTabLayout}>
            <QueryState
              empty={{ body: t('BUNDLES_V2.DETAILS.NOT_FOUND') }}
              name="Bundle"
              query={{ ...query, data: bundle ?? (isSuccess ? null : undefined) }}
            >
              {(found) => found && <Overview bundle={found.data} held={held.data} />}
            </QueryState>
          </TabFrame>
        )}
      </TabbedBody>
    </Screen>
  );
}
