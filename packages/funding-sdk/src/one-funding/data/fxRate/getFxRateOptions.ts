/*
 * Chooses where a rate comes from: MoneyGram for params that are recognised as its own, a direct
 * funding session for the others. Either way the selected data is a rate or undefined.
 */
import type { FundingFxRate } from '../../../core/types';
import {
  buildMoneyGramFxRatePayload,
  type FxRateParams,
  isMoneyGramFxRateParams,
} from '../../../core/utils';
import type { AwaitedOptions } from '../queryGate/awaitQuery';
import { createFetchFxRateOptions } from './fxRateOptions';
import { createFetchMoneyGramFxRateOptions } from './moneyGramOptions';

type FxRateOptions = AwaitedOptions<unknown, FundingFxRate | undefined>;

/** What is cached differs between the two, and only `select` ever reads it. */
export function getFxRateOptions(params: FxRateParams): FxRateOptions {
  if (!isMoneyGramFxRateParams(params)) return createFetchFxRateOptions(params) as FxRateOptions;
  // The asset doubles as the currency to receive: MXN with country MX asks for MXN received in MX.
  const { asset, method, countryCode } = params;
  return createFetchMoneyGramFxRateOptions(
    buildMoneyGramFxRatePayload(asset, method, {
      receive: { country: countryCode, currency: asset },
    }),
  ) as FxRateOptions;
}
