import type { BundleQuote, BundleQuoteLeg } from '@frontend/zweb-internal-handlers';
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { bundles as contents } from '../../content/seeds/bundles';
import { answer, type CustomerCall } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { dollarPrice, rateOf } from '../market/prices';
import { freeBundleOf } from '../portfolio/bundled';
import type { Leg } from '../portfolio/entries';
import { splitByWeight } from '../trade/bundleParts';
import { meansOf } from '../trade/limits';
import { checkPair, readAmount, readAsset, readFundingType } from '../trade/orders';
import { priceTrade, roundDown, roundUp } from '../trade/pricing';
import { type Draft, openQuote } from '../trade/quotes';
import { bundleFor } from './answers';

const SMALLEST_DOLLARS = 10;
const LARGEST_DOLLARS = 250_000;
/** How far the prices may have fallen since the amount was typed. */
const FALLEN = 0.99;
/** Who asks for nearly all of it, at the prices of a moment ago, leaves nothing behind. */
const ALL = 0.998;
const PROSPECTIVE_ID = 'Q00000-PREVIEW-VORLAN';

interface Part {
  /** Of the coin. */
  leg: Leg;
  /** What it costs or brings, without its fee. */
  net: Decimal;
  fee: Decimal;
}

const nameOf = (symbol: string) =>
  contents.find((bundle) => bundle.symbol === symbol)?.name ?? symbol;

const sum = (amounts: readonly Decimal[]) => Decimal.sum(0, ...amounts);

const isBuy = (call: CustomerCall) => asRecord(asRecord(call.body).operation).op === 'Buy';

const worthOf = (call: CustomerCall, legs: readonly Leg[], money: Asset) =>
  sum(
    legs.map(({ asset, amount }) => roundDown(amount.mul(rateOf(call.world, asset, money)), money)),
  );

function priceBuy(call: CustomerCall, money: Asset, amount: Decimal, fundingType: string): Part[] {
  const { allocations, status } = bundleFor(call, call.path.symbol);
  if (status !== 'tradable' || allocations.length === 0) throw new Refusal('Asset is not tradable');
  const shares = splitByWeight(
    amount,
    money,
    allocations.map(({ weight }) => weight),
  );
  return allocations.map(({ asset }, index) => {
    const receive = readAsset(asset);
    const share = shares[index] ?? new Decimal(0);
    if (receive !== money) checkPair(call.world, { spend: money, receive });
    const terms = priceTrade(call.world, {
      spend: money,
      receive,
      amount: share,
      amountSide: 'spend',
      fundingType,
    });
    const fee = terms.spend.fee ?? new Decimal(0);
    return { leg: terms.receive, net: share.minus(fee), fee };
  });
}

function priceSale(call: CustomerCall, money: Asset, amount: Decimal): Part[] {
  const symbol = call.path.symbol ?? '';
  const held = freeBundleOf(call.world, call.customer, symbol);
  const worth = worthOf(call, held, money);
  // The prices of the amount that was typed are a moment old.
  if (worth.isZero() || amount.mul(FALLEN).gt(worth)) {
    throw new Refusal('Insufficient funds', { field: symbol });
  }
  const share = amount.gte(worth.mul(ALL)) ? new Decimal(1) : amount.div(worth);
  return held.map((leg) => {
    const sold = roundDown(leg.amount.mul(share), leg.asset);
    const terms = priceTrade(call.world, {
      spend: leg.asset,
      receive: money,
      amount: sold,
      amountSide: 'spend',
    });
    return {
      leg: { asset: leg.asset, amount: sold },
      net: terms.receive.amount,
      fee: terms.receive.fee ?? new Decimal(0),
    };
  });
}

function toQuote(id: string, draft: Draft, parts: readonly Part[], money: Leg): BundleQuote {
  const toLeg = ({ asset, amount }: Leg, net: Decimal, fee: Decimal): BundleQuoteLeg => ({
    asset: asset.asset,
    asset_class: asset.assetClass,
    total: amount.toFixed(),
    in_display: { total: net.toFixed(), fee: fee.toFixed(), asset: money.asset.asset },
  });
  const coins = parts.map(({ leg, net, fee }) => toLeg(leg, net, fee));
  const paid = [toLeg(money, money.amount, sum(parts.map(({ fee }) => fee)))];
  const sides = draft.spend ? { spends: paid, receives: coins } : { spends: coins, receives: paid };
  return { quote_id: id, ...sides, spread_percent: '0.5' };
}

function priceBundle(call: CustomerCall) {
  const body = asRecord(call.body);
  const { asset, amount: typed } = asRecord(body.amount);
  const money = readAsset(asset);
  const amount = readAmount(typed, money.decimals);
  const dollars = amount.mul(dollarPrice(call.world, money));
  const buys = isBuy(call);
  const fundingType = buys
    ? readFundingType(asRecord(body.operation).funding_type ?? undefined)
    : 'balance';
  if (buys && dollars.lt(SMALLEST_DOLLARS)) {
    throw new Refusal('Quantity is too small for asset', { field: call.path.symbol });
  }
  if (dollars.gt(LARGEST_DOLLARS)) throw new Refusal('Not enough depth on book');
  const parts = buys ? priceBuy(call, money, amount, fundingType) : priceSale(call, money, amount);
  const coins = parts.map(({ leg, fee }) => ({
    ...leg,
    fee: fee.mul(rateOf(call.world, money, leg.asset)),
  }));
  const fee = sum(parts.map((part) => part.fee));
  const paid = { asset: money, amount: buys ? amount : sum(parts.map(({ net }) => net)), fee };
  const symbol = call.path.symbol ?? '';
  const core = {
    bundle: { id: symbol, name: nameOf(symbol) },
    trade_type: buys ? ('buy' as const) : ('sell' as const),
  };
  const draft: Draft = buys
    ? { type: 'bundle_trade', core, fundingType, spend: paid, bought: coins }
    : { type: 'bundle_trade', core, fundingType, receive: paid, swept: coins };
  return { draft, parts, paid, fundingType };
}

function limitsOf(call: CustomerCall): api.QuoteLimits {
  const body = asRecord(call.body);
  const money = readAsset(body.asset);
  const inMoney = (dollars: number) => new Decimal(dollars).div(dollarPrice(call.world, money));
  const smallest = roundUp(inMoney(isBuy(call) ? SMALLEST_DOLLARS : 1), money);
  const fundingType = readFundingType(asRecord(body.operation).funding_type ?? undefined);
  const means = isBuy(call)
    ? meansOf(call, { spend: money, receive: money, fundingType }, fundingType)
    : worthOf(call, freeBundleOf(call.world, call.customer, call.path.symbol ?? ''), money);
  const side = {
    minimum_tradable_amount: smallest.toFixed(),
    maximum: roundDown(Decimal.min(means, inMoney(LARGEST_DOLLARS)), money).toFixed(),
    precision: money.decimals,
  };
  return { spendLimits: side, receiveLimits: side };
}

export const bundleQuoteAnswers = [
  answer(api.getBundleQuoteLimits, limitsOf),
  answer(api.getProspectiveBundleQuote, (call) => {
    const { draft, parts, paid } = priceBundle(call);
    return toQuote(PROSPECTIVE_ID, draft, parts, paid);
  }),
  answer(api.newBundleQuote, (call) => {
    const { draft, parts, paid, fundingType } = priceBundle(call);
    const { id, expiresAt } = openQuote(call, { fundingType, drafts: [draft] });
    return { ...toQuote(id, draft, parts, paid), expires_at: Math.floor(expiresAt / 1000) };
  }),
];
