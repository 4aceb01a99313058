/*
 * Translates the backend's asset classes into those that the icons know, and picks the outline of
 * the icon.
 */
import type { AssetClass, AssetIconVariant } from '@frontend/design-system-ui-kit-mobile';

/**
 * Several names can lead to one class. Anything absent here, a missing class included, is drawn as
 * `spot`.
 */
const ICON_CLASSES = new Map<string | undefined, AssetClass>([
  ['network', 'network'],
  ['bundle', 'bundle'],
  ['protocol', 'protocol'],
  ['tokenized_asset', 'tokenized_asset'],
  ['tokenizedasset', 'tokenized_asset'],
  ['currency', 'currency'],
  ['forex', 'currency'],
  ['synthetic_pair', 'currency'],
  ['external_pair', 'currency'],
  ['equity', 'equity'],
  ['equity_pair', 'equity'],
  ['fcm', 'fcm'],
  ['futures_contract', 'fcm'],
]);

/** The icons know fewer classes than the backend. */
export const getAssetClass = (assetClass: string | undefined): AssetClass =>
  ICON_CLASSES.get(assetClass) ?? 'spot';

/**
 * Compares the backend's own name, so pass the class before it is translated.
 */
export const getIconVariant = (assetClass: string | undefined): AssetIconVariant =>
  assetClass === 'bundle' ? 'hexagon' : 'circle';
