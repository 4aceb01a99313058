/*
 * Builds the shared data for tests: a small asset map, a config and the services made from them,
 * which `tryBuildMethod` passes to the real `getFundingSDKMethod`. Nothing is mocked here, so the
 * methods come out with the SDK's own texts and amount format.
 */
import { sdkTranslateExists, sdkTranslateFn } from '../texts';
import type {
  FundingAssetInfo,
  FundingMethodV0,
  FundingSDKConfig,
  FundingSDKMethod,
} from '../types';
import { type FundingSDKMethodInputs, getFundingSDKMethod } from '../utils/getFundingSDKMethod';
import { createFormatAmountFn } from '../utils/numbers/amountFormat';

/**
 * Fiat is told by two funding decimals, not by the display: USDC (2, 6) shows two decimals yet is
 * no fiat, while EUR (2, 2) is.
 */
const info = (
  asset: string,
  name: string,
  display: number,
  funding: number,
): [string, FundingAssetInfo] => [
  asset,
  {
    asset,
    name,
    decimals: funding,
    display_decimals: display,
    fundingDecimals: funding,
    isFiat: funding === 2,
  },
];

export const assetInfoMap = new Map([
  info('USD', 'US Dollar', 2, 2),
  info('EUR', 'Euro', 2, 2),
  info('BRL', 'Brazilian Real', 2, 2),
  info('BTC', 'Bitcoin', 5, 8),
  info('ETH', 'Ethereum', 5, 10),
  info('USDC', 'USD Coin', 2, 6),
  info('XLM', 'Stellar', 5, 7),
]);

export const sdkConfig: FundingSDKConfig = { platform: 'CM', locale: 'en-US' };

/** What the model's functions take from the SDK's context and store. */
export const services = {
  sdkConfig,
  translateFn: sdkTranslateFn,
  translateExists: sdkTranslateExists,
  formatAmountFn: createFormatAmountFn({ assetInfoMap, sdkConfig }),
};

export const methodRecord = (fields: Partial<FundingMethodV0> = {}): FundingMethodV0 => ({
  name: 'Alder Bank (SEPA)',
  asset: 'USD',
  ...fields,
});

/**
 * `inputs` is spread last, so a `methodModel` in it replaces the record built from `fields`.
 */
export const tryBuildMethod = (
  fields?: Partial<FundingMethodV0>,
  inputs?: Partial<FundingSDKMethodInputs>,
) =>
  getFundingSDKMethod({
    ...services,
    mode: 'deposit',
    assetInfoMap,
    userInputs: {},
    methodModel: methodRecord(fields),
    ...inputs,
  });

/**
 * For tests that need a method: a missing one fails here, at the cause.
 */
export function buildMethod(...args: Parameters<typeof tryBuildMethod>): FundingSDKMethod {
  const method = tryBuildMethod(...args);
  if (!method) throw new Error('The record gives no method');
  return method;
}
