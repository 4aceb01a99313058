/*
 * Shows the page of the asset named in the route, with a bundle going to its own view by name and
 * every other class to AssetView with all the params. Both report their metrics under "Asset".
 */
import { useRouteParams } from '../../base/navigation';
import { TimeToRender, useFreezeMetrics, useRunMarkerOnce } from '../../components/screenMetrics';
import { BundleDetailsView } from '../../trading/bundles';

import { AssetView } from './AssetView';

export function FullScreenAssetView() {
  const params = useRouteParams<'Asset'>();
  useRunMarkerOnce('Asset');
  useFreezeMetrics('Asset');
  return (
    <>
      {params.assetClass === 'bundle' ? (
        <BundleDetailsView symbol={params.assetName} />
      ) : (
        <AssetView {...params} />
      )}
      <TimeToRender name="Asset" />
    </>
  );
}
