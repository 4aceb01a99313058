import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import {
  DEFAULT_MAX_ORDER_SIZE,
  FUTURES_PAYMENT_CURRENCY,
  MINIMUM_ORDER_AMOUNT,
} from '../../../../markets/futures';
import { shouldShowInDefaultCurrency } from '../payment/paymentMethods';
import type { FuturesPaymentMethod } from '../types';

export interface FuturesConversionRate {
  rateFound: true;
  /** Dollars for one unit of the asset that amounts are typed in. */
  asset: number;
  /** Units of it for one dollar. */
  display: number;
}

type PaidAsset = Partial<Pick<FuturesPaymentMethod, 'asset'>> | null | undefined;

export const calculateSize = (value: number, divisor: number | undefined): number =>
  divisor ? value / divisor : 0;

export const calculateFundingAmount = (amount: number, price: number): number | null =>
  amount && price ? amount * price : null;

const isInDollars = (method: PaidAsset) =>
  method?.asset?.asset === FUTURES_PAYMENT_CURRENCY || shouldShowInDefaultCurrency(method);

type Leveraged = Pick<FuturesInstrument, 'symbol'> & {
  marginLevels?: readonly { initialMargin: number; numNonContractUnits?: number }[];
};

/** The largest margin that the instrument takes at a leverage, in what the amount is typed in. */
export function getMaxOrderSize(
  instrument: Leveraged | null | undefined,
  leverage: number,
  method: PaidAsset,
  rate?: FuturesConversionRate,
): number {
  const level = instrument?.marginLevels?.find(
    ({ initialMargin }) => initialMargin === 1 / leverage,
  );
  if (!level?.numNonContractUnits) return DEFAULT_MAX_ORDER_SIZE;
  const cap = level.numNonContractUnits / leverage;
  if (isInDollars(method)) return cap;
  return rate?.asset ? cap / rate.asset : DEFAULT_MAX_ORDER_SIZE;
}

/** Every stablecoin counts as a dollar here. */
export function getMinOrderSize(
  asset: Pick<FuturesPaymentMethod['asset'], 'asset' | 'subclass'> | undefined,
  rate?: FuturesConversionRate,
): number {
  const isDollar =
    !asset ||
    asset.subclass === 'stable_coin' ||
    isInDollars({ asset: { asset_class: 'currency', ...asset } });
  return isDollar || !rate?.asset ? MINIMUM_ORDER_AMOUNT : MINIMUM_ORDER_AMOUNT / rate.asset;
}

/** The smallest number among them. */
export function getMinAvailableAmount(...amounts: unknown[]): number | undefined {
  const finite = amounts.filter((amount): amount is number => Number.isFinite(amount));
  return finite.length > 0 ? Math.min(...finite) : undefined;
}

interface Asks {
  asks?: readonly (readonly [price: number, quantity: number])[];
}

const isPositive = (value: number) => Number.isFinite(value) && value > 0;

/** What can be bought in dollars before the price has risen by the band. */
export function maxUsdSpendWithinPctBuyExternalRef(
  book: Asks | undefined,
  refPrice: number,
  bandPct = 0.2,
  contractMultiplier = 1,
): { maxTradeSize: number } {
  if (!book?.asks?.length) throw new Error('Missing asks');
  if (!isPositive(refPrice)) throw new Error('refPrice must be > 0');
  if (!Number.isFinite(bandPct) || bandPct < 0) throw new Error('bandPct must be >= 0');
  if (!isPositive(contractMultiplier)) throw new Error('contractMultiplier must be > 0');

  const limit = refPrice * (1 + bandPct);
  const end = book.asks.findIndex(([price]) => price > limit);
  const reached = end < 0 ? book.asks : book.asks.slice(0, end);
  const maxTradeSize = reached
    .filter(([price, quantity]) => Number.isFinite(price) && isPositive(quantity))
    .reduce((sum, [price, quantity]) => sum + price * quantity * contractMultiplier, 0);
  return { maxTradeSize };
}

/** One unit of the last digit less, exact at any length. */
export function floorLastDecimal(amount: string): string {
  const [whole = '', fraction] = amount.split('.');
  if (!fraction) return amount;
  if (/^0+$/.test(fraction)) return whole;
  const lowered = (BigInt(fraction) - 1n).toString().padStart(fraction.length, '0');
  return `${whole}.${lowered}`;
}
