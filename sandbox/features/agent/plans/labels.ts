/*
 * Writes amounts and lists as the chat shows them. Fiat gets its fixed number of decimals, while
 * other assets keep the digits that they have, without an exponent.
 */
import type { Decimal } from 'decimal.js';
import { type Asset, isFiat } from '../../../seeds/assets';
import type { Leg } from '../../portfolio/entries';

const SYMBOLS: Record<string, string | undefined> = { USD: '$', EUR: '€', GBP: '£', JPY: '¥' };

/**
 * The lookbehind stops grouping after a decimal point: 1234.5678 becomes 1,234.5678.
 */
const withThousands = (text: string) => text.replace(/\B(?<!\..*)(?=(\d{3})+(?!\d))/g, ',');

/** "0.5 ETH", "2,500.00 USD". */
export const toLabel = ({ asset, amount }: Leg): string =>
  `${withThousands(isFiat(asset) ? amount.toFixed(asset.decimals) : amount.toFixed())} ${asset.asset}`;

/** "$2,500.00" where the currency has a sign. */
export function toMoney(asset: Asset, amount: Decimal): string {
  const symbol = SYMBOLS[asset.asset];
  if (!symbol) return toLabel({ asset, amount });
  // The minus is taken off and put before the symbol, so a loss reads "-$5.00" and not "$-5.00".
  const sign = amount.isNegative() ? '-' : '';
  return `${sign}${symbol}${withThousands(amount.abs().toFixed(asset.decimals))}`;
}

/** Money with its sign, anything else with its ticker. */
export const toShort = (asset: Asset, amount: Decimal): string =>
  isFiat(asset) ? toMoney(asset, amount) : toLabel({ asset, amount });

/** "BTC, ETH and XRP". */
export const toSentence = (words: readonly string[]): string =>
  words.length < 2 ? words.join('') : `${words.slice(0, -1).join(', ')} and ${words.at(-1)}`;
