import type { DirectFundingSessionRequest } from '@frontend/zweb-internal-handlers';
import { FundingMode } from '../constants/fundingMode';
import { METHOD_NAMES } from '../constants/methodNames';
import type { FundingSDKMethod, FxBaseCurrencyOptions } from '../types';
import { getFxBaseCurrency } from './assetNames';
import { getMoneyGramCountryCode } from './moneygram/requests';

export interface MoneyGramFxRateParams {
  asset: string;
  method: string;
  countryCode?: string;
}

export type FxRateParams = DirectFundingSessionRequest | MoneyGramFxRateParams;

export const isMoneyGramFxRateParams = (
  params: FxRateParams | undefined,
): params is Required<MoneyGramFxRateParams> =>
  params?.method === METHOD_NAMES.MONEYGRAM &&
  'countryCode' in params &&
  Boolean(params.countryCode);

export function getFxRateParamsForMethod(
  { mode, asset, name, models }: FundingSDKMethod,
  { fxBaseCurrencyOptions }: { fxBaseCurrencyOptions?: FxBaseCurrencyOptions } = {},
): FxRateParams | undefined {
  if (!asset || !name) return undefined;
  if (name === METHOD_NAMES.MONEYGRAM)
    return {
      asset,
      method: name,
      countryCode: getMoneyGramCountryCode(models.readSettings?.country),
    };
  const base = getFxBaseCurrency(asset, fxBaseCurrencyOptions);
  return {
    asset,
    method: name,
    direction: mode === FundingMode.Withdraw ? 'Withdraw' : 'Deposit',
    ...(base && { payload: { currency: asset, fx_currency: base } }),
  };
}
