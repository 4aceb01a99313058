/*
 * Turns a message into a wish and a wish into trade orders. readWish finds the side, the assets
 * and the sum, and leaves the sum undefined where none is said, so that the caller can ask or
 * assume one. toOrders then pairs the assets and decides on which side of each pair the amount
 * counts. Amounts that are converted or divided are rounded down on the way.
 */
import { Decimal } from 'decimal.js';
import { ASSETS, type Asset, findAsset, isFiat, isTokenized } from '../../../seeds/assets';
import { rateOf, requireAsset } from '../../market/prices';
import { availableBalance } from '../../portfolio/positions';
import type { Trader } from '../../trade/payment';
import { roundDown, type TradeOrder } from '../../trade/pricing';

const CURRENCIES: Record<string, string | undefined> = { $: 'USD', '€': 'EUR', '£': 'GBP' };
const NICKNAMES: Record<string, string | undefined> = { ether: 'ETH', 'alder & vane': 'ALDV' };
/** "1,234.5", "1.234,5", "0,5" and "50.5". */
const FIGURES =
  /[1-9]\d{0,2}(?:,\d{3})+(?:\.\d+)?(?!\d)|[1-9]\d{0,2}(?:\.\d{3})+,\d+|\d+(?:[.,]\d+)?/;
/**
 * The groups are the sign, the figures, the k and the word that follows: "$1.5k of bitcoin" gives
 * $, 1.5, k and "of". FIGURES must stay free of capturing groups, or these would shift.
 */
const AMOUNT = new RegExp(`([$€£])?\\s?(${FIGURES.source})\\s?(k\\b)?\\s*([a-z]+)?`, 'i');

const TRADABLE = ASSETS.filter((asset) => !isFiat(asset) && !isTokenized(asset));

/**
 * The word is escaped, so signs in a name aren't read as a pattern, and it has to stand alone:
 * "sol" isn't found in "sold".
 */
const hasWord = (text: string, word: string) =>
  new RegExp(`(^|[^\\w])${word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}($|[^\\w])`, 'i').test(text);

/** The assets that a message names, in the order in which it does. */
export function readAssets(text: string): Asset[] {
  const nicknames = Object.entries(NICKNAMES).flatMap(([name, asset]) =>
    hasWord(text, name) && asset ? [{ asset: requireAsset(asset), name }] : [],
  );
  const named = TRADABLE.flatMap((asset) => {
    // The full name is tried before the ticker, and the one found decides the asset's place in the
    // message.
    const name = [asset.name, asset.asset].find((word) => hasWord(text, word));
    return name ? [{ asset, name }] : [];
  });
  const places = [...named, ...nicknames].map(({ asset, name }) => ({
    asset,
    place: text.toLowerCase().indexOf(name.toLowerCase()),
  }));
  places.sort((one, other) => one.place - other.place);
  // The set keeps the first mention, so an asset named by both nickname and ticker appears once.
  return [...new Set(places.map(({ asset }) => asset))];
}

export interface Sum {
  asset: Asset;
  amount: Decimal;
}

/**
 * Commas that group thousands are removed; otherwise a comma is the decimal sign. "1,234" is 1234,
 * "0,5" is 0.5 and "1.234,5" is 1234.5, while "1.234" stays as it is.
 */
function toPlain(figures: string): string {
  const isGrouped = /^[1-9]\d{0,2}(,\d{3})+(\.|$)/.test(figures);
  if (isGrouped) return figures.replaceAll(',', '');
  return figures.includes(',') ? figures.replaceAll('.', '').replace(',', '.') : figures;
}

/** An amount with its asset; plain figures are money. */
export function readSum(text: string, currency: Asset): Sum | undefined {
  const [, symbol, figures, thousand, word = ''] = AMOUNT.exec(text) ?? [];
  if (!figures) return undefined;
  const amount = new Decimal(toPlain(figures)).mul(thousand ? 1000 : 1);
  const named = findAsset(word.toUpperCase()) ?? (word ? readAssets(word)[0] : undefined);
  // A currency sign outweighs the word after the figures. Without a sign that word decides, as in
  // "0.5 ETH", and if it names no asset the sum is in the customer's currency.
  const unit = symbol ? findAsset(CURRENCIES[symbol] ?? '') : named;
  return amount.gt(0) ? { asset: unit ?? currency, amount } : undefined;
}

export const worthOf = ({ world }: Trader, { asset, amount }: Sum, currency: Asset): Decimal =>
  roundDown(amount.mul(rateOf(world, asset, currency)), currency);

/** Money that the customer doesn't hold is meant as a worth. */
const inCurrency = (trader: Trader, sum: Sum, currency: Asset): Sum =>
  isFiat(sum.asset) ? { asset: currency, amount: worthOf(trader, sum, currency) } : sum;

/**
 * An undefined sum means that none was given, whereas a sum of zero can come from selling all of
 * something that isn't held. trade treats the two differently.
 */
export interface Wish {
  side: 'buy' | 'sell' | 'convert';
  assets: Asset[];
  /** For all the assets together, unless it is said to be for each. */
  sum: Sum | undefined;
  isForEach?: boolean;
}

const SIDES: [RegExp, Wish['side']][] = [
  [/\b(convert|swap|exchange)\b/i, 'convert'],
  [/\bsell\b/i, 'sell'],
];

export function readWish(trader: Trader, text: string): Wish {
  const currency = requireAsset(trader.customer.currency);
  const side = SIDES.find(([words]) => words.test(text))?.[1] ?? 'buy';
  const assets = readAssets(text);
  const [first] = assets;
  const sum = readSum(text, currency);
  const isAll = !sum && /\b(all|everything)\b/i.test(text);
  // The share is 0.5 for half, 1 for all and 0 for neither. Half counts even where a sum was
  // found.
  const share = /\bhalf\b/i.test(text) ? 0.5 : Number(isAll);
  // A share is measured against the balance of the first asset: "sell half my ETH" with 2 ETH
  // available sells 1. Buying has no such balance and goes on below.
  if (first && share && side !== 'buy') {
    const available = availableBalance(trader.world, trader.customer, first);
    return { side, assets, sum: { asset: first, amount: roundDown(available.mul(share), first) } };
  }
  return {
    side,
    assets,
    sum: sum && inCurrency(trader, sum, currency),
    isForEach: /\beach\b/i.test(text),
  };
}

/** One order for each asset that is bought, or the one for what is sold. */
export function toOrders(
  { world, customer }: Trader,
  { side, assets, sum, isForEach = false }: Wish,
): TradeOrder[] {
  const [first, second] = assets;
  if (!first || !sum) return [];
  const currency = requireAsset(customer.currency);
  // A sale or conversion makes one order, for the first asset. A conversion without a second asset
  // ends in the customer's currency.
  const pairs =
    side === 'buy'
      ? assets.map((receive) => ({ spend: currency, receive }))
      : [{ spend: first, receive: side === 'convert' && second ? second : currency }];
  return pairs.map((pair) => {
    // "Buy 0.5 ETH" fixes what is received, "Buy $50 of ETH" what is spent.
    const amountSide = sum.asset === pair.receive ? 'receive' : 'spend';
    // A sum in an asset outside the pair is turned into what is spent, at the current rate.
    const isOther = sum.asset !== pair.spend && sum.asset !== pair.receive;
    const amount = isOther
      ? roundDown(sum.amount.mul(rateOf(world, sum.asset, pair.spend)), pair.spend)
      : sum.amount;
    // 100 USD for three assets makes 33.33 for each, and the last cent stays unspent. Amounts to
    // receive aren't divided, nor is a sum said to be for each.
    const isShared = amountSide === 'spend' && !isForEach;
    const share = isShared ? roundDown(amount.div(pairs.length), pair.spend) : amount;
    return { ...pair, tradeType: side, amountSide, amount: share };
  });
}
