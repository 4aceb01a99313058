/*
 * Shows the activity of one bundle by handing its code to the general activity tab, with the asset
 * class fixed to "bundle". For an account that can't trade, or before the bundle is there, React
 * gets false or undefined and draws nothing.
 */
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { ActivityTab, type TabProps } from '../../assetView';

export const BundleActivityTab = ({
  canAccountTrade,
  referenceBundle,
  isAuthenticated,
  onLayout,
}: Pick<TabProps, 'isAuthenticated' | 'onLayout'> & {
  canAccountTrade: boolean;
  referenceBundle: ReferenceBundle | undefined;
}) =>
  canAccountTrade &&
  referenceBundle && (
    <ActivityTab
      asset={{ asset: referenceBundle.asset, asset_class: 'bundle' }}
      assetClass="bundle"
      isAuthenticated={isAuthenticated}
      onLayout={onLayout}
    />
  );
