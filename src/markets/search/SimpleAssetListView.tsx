/*
 * Shows a titled list of assets with a back button, and tells why it is empty when it has no rows.
 * The generic view only lays out what its caller gives it: assets, row renderer and retry. The
 * screen's own component feeds it from the route's parameters, loads the data of the named assets
 * and opens an asset's details on a press.
 */
import {
  FailureMessage,
  Layout,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { ReactElement } from 'react';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import {
  PriceListItem,
  PriceListItemSkeletonList,
  useAssetsWithData,
  useUnifiedAssetDetailsNavigation,
} from '../markets';

import { SearchList } from './components/SearchList';
import { preFilterAssetsByTab } from './filterAssets';
import { useTranslation } from './texts';

/** With a `ticker` it is a market, of which one asset can have several. */
type Item = AssetReference & { ticker?: string };

/**
 * Several markets of one asset would clash if keyed by the asset alone, so the ticker is joined to
 * it: asset 'BTC' with ticker 'X1' gives 'BTC-X1'. Without a ticker the asset's own key will do.
 */
const keyOf = (item: Item) => (item.ticker ? `${item.asset}-${item.ticker}` : getAssetKey(item));

interface SimpleAssetListViewProps<Asset> {
  assets: readonly Asset[];
  title: string;
  description?: string;
  renderItem: (info: { item: Asset }) => ReactElement;
  onEndReached?: () => void;
  onBack: () => void;
  /** Set while the assets can't be loaded. */
  retry?: () => void;
  /** Unless given, a list without assets counts as one that is loading. */
  isLoading?: boolean;
}

/**
 * The order matters: a retry goes before loading, since `isLoading` is true by default and would
 * otherwise hide a failure behind placeholders.
 */
function WhyEmpty({ retry, isLoading }: { retry?: () => void; isLoading: boolean }) {
  const { t } = useTranslation();
  if (retry) return <FailureMessage onRetry={retry} />;
  if (isLoading) return <PriceListItemSkeletonList spacingHorizontal={0} />;
  return <StateMessage body={t('SEARCH.EMPTY')} />;
}

/** A titled list of assets that another screen has chosen. */
export const SimpleAssetListView = <Asset extends Item>({
  assets,
  title,
  description,
  onBack,
  retry,
  isLoading = true,
  ...list
}: SimpleAssetListViewProps<Asset>) => (
  <Screen header={<Screen.NavBar onBack={onBack} />} scrollable testID="SimpleAssetList">
    <SearchList
      {...list}
      data={assets}
      emptyComponent={<WhyEmpty isLoading={isLoading} retry={retry} />}
      header={
        <Layout gap={2} spacingBottom={4} spacingTop={3}>
          <Text accessibilityRole="header" type="editorial4">
            {title}
          </Text>
          {description ? <Text tone="neutral">{description}</Text> : null}
        </Layout>
      }
      keyExtractor={keyOf}
    />
  </Screen>
);

export function SimpleExternalAssetListView() {
  const navigation = useRootNavigation();
  const { assetNames, assetTab, title, description } = useRouteParams<'SimpleExternalAssetList'>();
  // The names are narrowed to the tab before the query, so data is requested just for assets that
  // the list can show.
  const { assets, isError, refetch } = useAssetsWithData(
    preFilterAssetsByTab(assetNames, assetTab),
  );
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  return (
    <SimpleAssetListView
      assets={assets}
      description={description}
      onBack={navigation.goBack}
      renderItem={({ item }) => (
        <PriceListItem
          asset={item}
          onPress={() => navigateToAsset(item)}
          verticalPaddingSize="lg"
        />
      )}
      retry={isError ? refetch : undefined}
      title={title}
    />
  );
}
