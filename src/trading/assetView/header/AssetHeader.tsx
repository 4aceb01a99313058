/*
 * Builds the navigation bar of an asset page: icon and name in the centre, the alert, share and
 * favourite buttons on the right, and a regulatory banner on top for GB accounts or devices. The
 * header itself checks only sign-in, for the alerts button. Whether sharing or alerts make sense
 * for this asset is settled inside those buttons, which render nothing when they do not apply.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { Share } from '@frontend/design-system-icons';
import { ErrorBoundary, Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { underlyingAsset } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { GBRegulatoryBanner, isGBAccountOrDeviceSelector } from '../../../components/NavBar';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';
import { useFavourite } from '../../../markets/search';

import { useAssetShareExperiment } from '../experiments';
import type { PageAsset } from '../params';
import { useTranslation } from '../texts';
import { useHideAssetInfo } from '../useHideAssetInfo';
import { AlertsButton } from './BellIcon';
import { FavoriteIconButton } from './FavoriteIconButton';
import { HeaderButton } from './HeaderButton';

interface Props {
  asset: PageAsset;
}

function FavouriteButton({ asset }: Props) {
  const { isFavourite, toggleFavourite } = useFavourite(asset);
  return <FavoriteIconButton active={isFavourite} onPress={toggleFavourite} />;
}

function ShareButton({ asset }: Props) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The share sheet for anything but a bundle is opened with the type 'asset-chart', so a page
  // that hides its chart offers no sharing either.
  const { hideChart } = useHideAssetInfo(asset.asset, asset.asset_class);
  const { isShareAssetExperimentEnabled } = useAssetShareExperiment();
  if (!isShareAssetExperimentEnabled || hideChart) return null;
  const shareSource = 'AssetDetails';
  // The two sheets take different params: the bundle sheet gets the symbol alone, the other the
  // whole asset.
  const share = () =>
    asset.asset_class === 'bundle'
      ? navigation.navigate('ShareBundleSheet', { bundleSymbol: asset.asset, shareSource })
      : navigation.navigate('ShareAssetSheet', { asset, shareSource, shareType: 'asset-chart' });
  return <HeaderButton accessibilityLabel={t('ASSET_DETAIL.SHARE')} icon={Share} onPress={share} />;
}

/**
 * The buttons share one error boundary with a null fallback: if one of them throws while
 * rendering, all of them disappear, but the title and the way back stay.
 */
export function AssetHeader({ asset }: Props) {
  const navigation = useRootNavigation();
  const name = useAssetName(asset);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isGB = useSelector(isGBAccountOrDeviceSelector);
  // Beside the buttons, a narrow screen has room for a code only. A bundle has none, and fewer buttons.
  const isNarrow = useIsNarrow();
  // With a narrow screen, a currency shows its code and a bundle its name. The accessibility label
  // is the full name in both cases, and the title stays a skeleton until that name is known, even
  // where the code is what will be shown.
  const showsCode = isNarrow && asset.asset_class !== 'bundle';
  return (
    <Screen.NavBar
      headerCenter={
        <Layout align="center" gap={3} horizontal justify="center" shrink>
          {!isNarrow && (
            <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="md" />
          )}
          <Text
            accessibilityLabel={name}
            accessibilityRole="header"
            aria-level={1}
            flexShrink={1}
            numberOfLines={1}
            skeleton={name === undefined}
            type={isNarrow ? 'label2' : 'label1'}
          >
            {showsCode ? getCommonAssetName(underlyingAsset(asset)) : name}
          </Text>
        </Layout>
      }
      headerRight={
        <ErrorBoundary name="Asset buttons" fallback={null}>
          {isAuthenticated && <AlertsButton asset={asset} />}
          <ShareButton asset={asset} />
          <FavouriteButton asset={asset} />
        </ErrorBoundary>
      }
      headerTop={isGB ? <GBRegulatoryBanner screen="Asset" /> : undefined}
      isGBDisclaimerShown={isGB}
      onBack={navigation.goBack}
    />
  );
}
