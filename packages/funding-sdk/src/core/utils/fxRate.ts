import { roundCharge, roundCredit } from '@frontend/trading-utils';
import type { DirectFundingSessionRequest } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { FundingMode } from '../constants/fundingMode';
import { METHOD_NAMES } from '../constants/methodNames';
import type {
  FundingCalculatedFees,
  FundingFxRate,
  FundingLimitsRecord,
  FundingSDKMethod,
  FxBaseCurrencyOptions,
} from '../types';
import { getFxBaseCurrency } from './assetNames';
import { getPickupCountryCode } from './moneygram/requests';
import { getBig } from './values';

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
  sdkMethod: FundingSDKMethod,
  { fxBaseCurrencyOptions }: { fxBaseCurrencyOptions?: FxBaseCurrencyOptions } = {},
): FxRateParams | undefined {
  const { mode, asset, name } = sdkMethod;
  if (!asset || !name) return undefined;
  if (name === METHOD_NAMES.MONEYGRAM)
    return { asset, method: name, countryCode: getPickupCountryCode(sdkMethod) };
  const base = getFxBaseCurrency(asset, fxBaseCurrencyOptions);
  return {
    asset,
    method: name,
    direction: mode === FundingMode.Withdraw ? 'Withdraw' : 'Deposit',
    ...(base && { payload: { currency: asset, fx_currency: base } }),
  };
}

/** The price of one unit of the rate's base currency, for the method's direction. */
export const getFxPrice = (
  mode: FundingMode | undefined,
  rate: FundingFxRate | undefined,
): string | undefined => (mode === FundingMode.Withdraw ? rate?.fx_ask : rate?.fx_bid);

/**
 * What lies between the market's price and the one that is charged, as a share of it: the two
 * directions' prices stand as far from it. Nothing where a rate has but one.
 */
export function getFxMargin(rate: FundingFxRate | undefined): number | undefined {
  const [bid, ask] = [getBig(rate?.fx_bid), getBig(rate?.fx_ask)];
  if (!bid?.gt(0) || !ask?.gt(0) || bid.lte(ask)) return undefined;
  return bid.minus(ask).div(bid.plus(ask)).toNumber();
}

/**
 * Whether a deposit brings what its rate says. Its fee may be taken off, and a later rate may have
 * moved a little.
 */
export function isCreditedAtRate(
  credited: { asset: string; amount: string } | undefined,
  sent: string | undefined,
  rate: FundingFxRate | undefined,
): boolean {
  if (!sent || !credited || rate?.fx_base !== credited.asset) return true;
  const worth = Number(sent) / Number(rate.fx_bid);
  const amount = Number(credited.amount);
  return amount <= worth * 1.1 && amount >= worth / 10;
}

const multiply =
  (price: string) =>
  <Figure>(amount: Figure) =>
    getBig(amount)?.times(price).toFixed() ?? amount;

/** The limits of a balance in dollars, say, as those of a withdrawal in pesos. */
export function convertLimits(limits: FundingLimitsRecord, price: string): FundingLimitsRecord {
  const convert = multiply(price);
  const { daily, weekly, monthly, lifetime, limit, funding_limits } = limits;
  return {
    daily: convert(daily),
    weekly: convert(weekly),
    monthly: convert(monthly),
    lifetime: convert(lifetime),
    limit: limit && { limit: String(convert(limit.limit)), balance: convert(limit.balance) },
    funding_limits: funding_limits?.map((each) => ({
      ...each,
      limits:
        each.limit_type === 'amount' && each.limits
          ? Object.fromEntries(
              Object.entries(each.limits).map(([period, { maximum, remaining, used }]) => [
                period,
                { maximum: convert(maximum), remaining: convert(remaining), used: convert(used) },
              ]),
            )
          : each.limits,
    })),
  };
}

/** What is left of the limits of a balance while there is no rate: the equivalents in dollars. */
export const getEquivalentLimits = ({
  funding_limits,
}: FundingLimitsRecord): FundingLimitsRecord => ({
  funding_limits: funding_limits?.filter(({ limit_type }) => limit_type !== 'amount'),
});

/** Rounded as the backend does. The fee is what lies between, so that the parts add up. */
export function convertFees(
  fees: FundingCalculatedFees,
  { mode, rate, decimals }: { mode: FundingMode; rate: FundingFxRate; decimals: number },
): FundingCalculatedFees {
  const price = getFxPrice(mode, rate) ?? 1;
  const round = mode === FundingMode.Withdraw ? roundCharge : roundCredit;
  const convert = (amount: string) => round(new Decimal(amount).div(price), decimals);
  const [net, total] = [convert(fees.netAmount), convert(fees.totalAmount)];
  return {
    ...fees,
    inputAmount: convert(fees.inputAmount).toFixed(),
    feeAmount: total.minus(net).toFixed(),
    netAmount: net.toFixed(),
    totalAmount: total.toFixed(),
    feeDetails: { ...fees.feeDetails, fee: convert(fees.feeDetails.fee).toFixed() },
    fxBaseAsset: rate.fx_base,
  };
}
