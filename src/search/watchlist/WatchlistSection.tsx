import {
  Button,
  Container,
  FailureMessage,
  Layout,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { getKey } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { AssetRow, PriceListItemSkeleton } from '../../markets';
import { useRootNavigation } from '../../navigation';
import { useUnifiedAssetDetailsNavigation } from '../../portfolio';
import { favoritesSelector } from '../../preferences/preferencesSlice';
import { SearchListTitleItem } from '../components/sectionHeaders';
import { useOfferedAssets } from '../engine/recents';
import { useTranslation } from './texts';

const MAX_ROWS = 5;

/** The beginning of the watchlist with live prices, and the ways to the rest and to changing it. */
export function WatchlistSection() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { canOpenAsset, navigateToAsset } = useUnifiedAssetDetailsNavigation();
  const favourites = useSelector(favoritesSelector);
  const { assets, isLoading, isError, refetch } = useOfferedAssets(favourites);
  const title = t('SEARCH.HEADER.WATCHLIST');
  const isEmpty = assets.length === 0 && !isLoading && !isError;

  const edit = () => navigation.navigate('Search', { variant: 'watchlist' });
  const build = () => navigation.navigate('Watchlist');
  const seeAll = () =>
    navigation.navigate('SimpleExternalAssetList', {
      assetNames: assets.map(({ asset, asset_class }) => ({ asset, asset_class })),
      assetTab: 'all',
      title,
    });

  return (
    <Container horizontalPaddingSize="md" testID="WatchlistSection" verticalPaddingSize="none">
      <SearchListTitleItem
        contentRight={isEmpty ? undefined : { title: t('WATCHLIST.EDIT'), onPress: edit }}
        title={title}
      />
      <Layout spacingBottom={3}>
        {assets.slice(0, MAX_ROWS).map((asset) => (
          <AssetRow
            key={getKey(asset)}
            asset={asset}
            onPress={canOpenAsset ? () => navigateToAsset(asset) : undefined}
          />
        ))}
        {assets.length === 0 && isLoading && <PriceListItemSkeleton verticalPaddingSize="md" />}
        {assets.length === 0 && isError && <FailureMessage onRetry={refetch} />}
        {isEmpty && (
          <StateMessage
            action={{ text: t('WATCHLIST.ADD'), onPress: build }}
            body={t('WATCHLIST.EMPTY')}
          />
        )}
        {assets.length > MAX_ROWS && (
          <Button emphasis="low" onPress={seeAll} text={t('COMMON.SEE_ALL')} />
        )}
      </Layout>
    </Container>
  );
}
