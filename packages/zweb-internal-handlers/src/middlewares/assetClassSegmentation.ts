/*
 * Translates a known asset class, found in query or payload, into a feature number within the
 * request's segmentation config; with an unknown class or none, the segmentation stays as it came.
 */
import { getPropertyFromRequestQueryOrPayload, type ZwebMiddleware } from './types';

export enum Feature {
  Instant = 1,
  EquitiesTrading = 16,
  FcmFuturesTrading = 18,
  TokenizedAssetTrading = 19,
}

const FEATURE_BY_ASSET_CLASS = new Map<unknown, Feature>([
  ['futures_contract', Feature.FcmFuturesTrading],
  ['equity', Feature.EquitiesTrading],
  ['equity_pair', Feature.EquitiesTrading],
  ['tokenized_asset', Feature.TokenizedAssetTrading],
]);

/** Tags requests about futures, equities and tokenized assets with their segmentation feature. */
export const assetClassSegmentation: ZwebMiddleware = async (input) => {
  // Both levels are copied, since setting `segmentation` below would otherwise write into the
  // caller's own config.
  const request = { ...input.request, config: { ...input.request?.config } };
  const feature = FEATURE_BY_ASSET_CLASS.get(
    getPropertyFromRequestQueryOrPayload(request, 'asset_class'),
  );
  if (feature !== undefined) {
    request.config.segmentation = { ...request.config.segmentation, feature };
  }
  return { ...input, request };
};
