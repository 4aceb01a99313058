/*
 * Decides what stands at the bottom of an asset page: nothing, the cool-off button or the floating
 * trade buttons. The hide rules win over the cool-off state, and that state wins over the check
 * for an asset code.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { KycCoolOffButton, kycTradingStateSelector } from '@frontend/onboarding-mobile';
import { View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import type { PageAsset } from '../params';
import { useHideAssetInfo } from '../useHideAssetInfo';
import { FloatingButtonsFooter } from './FloatingButtonsFooter';

interface AssetViewFooterProps extends Pick<ViewProps, 'onLayout'> {
  asset: PageAsset;
  assetName: string;
  assetClass: string;
}

export function AssetViewFooter({ asset, assetName, assetClass, onLayout }: AssetViewFooterProps) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const tradingState = useSelector(kycTradingStateSelector);
  // The selectors above must stay ahead of the first return, since React needs the same hooks in
  // the same order on each render.
  if (useHideAssetInfo(assetName, assetClass).hideFooter) return null;
  if (tradingState === 'coolOff') return <KycCoolOffButton />;
  if (!asset.asset) return null;
  return (
    <View onLayout={onLayout}>
      <FloatingButtonsFooter
        asset={asset}
        variant={isAuthenticated ? 'dynamic' : 'unauthenticated'}
      />
    </View>
  );
}
