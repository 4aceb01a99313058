/*
 * Maps the route names of the feature to their components.
 */
import { AssetDeepLink } from './AssetDeepLink';
import { FullScreenAssetView } from './FullScreenAssetView';

export const screens = { Asset: FullScreenAssetView, AssetDeepLink };
