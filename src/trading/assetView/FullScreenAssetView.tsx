/*
 * Shows the page for the route's asset: a class of 'bundle' goes to the `BundlePage` slot, any
 * other to `AssetView`. The screen metrics run under the name 'Asset' in both cases.
 */
import { useRouteParams } from '../../base/navigation';
import { ScreenSlot } from '../../base/router';
import { TimeToRender, useFreezeMetrics, useRunMarkerOnce } from '../../components/screenMetrics';

import { AssetView } from './AssetView';

export function FullScreenAssetView() {
  const params = useRouteParams<'Asset'>();
  useRunMarkerOnce('Asset');
  useFreezeMetrics('Asset');
  return (
    <>
      {params.assetClass === 'bundle' ? (
        <ScreenSlot name="BundlePage" symbol={params.assetName} />
      ) : (
        <AssetView {...params} />
      )}
      <TimeToRender name="Asset" />
    </>
  );
}
