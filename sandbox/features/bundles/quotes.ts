/*
 * Answers three bundle calls: the limits, a preview and a quote that can be traded. Preview and
 * new quote share one path: priceBundle reads the request into a PricedBundle, and toQuote gives
 * that the shape of the answer. Only the new quote goes on to check the markets and then open a
 * quote from the draft, so a refusal by the check leaves nothing opened.
 */
import type { BundleQuote, BundleQuoteLeg } from '@frontend/zweb-internal-handlers';
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { asRecord, readOneOf } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { dollarPrice } from '../market/prices';
import type { Leg } from '../portfolio/entries';
import { meansOf } from '../trade/limits';
import { readAmount, readAsset, readFundingType, toAmount } from '../trade/orders';
import { roundDown, roundUp } from '../trade/pricing';
import { openQuote } from '../trade/quotes';
import {
  checkMarkets,
  LARGEST_DOLLARS,
  type PricedBundle,
  priceBundleBuy,
  priceBundleSale,
  SMALLEST_DOLLARS,
  sellableBundleOf,
  sum,
  worthOf,
} from './pricing';

const PROSPECTIVE_ID = 'Q00000-PREVIEW-VORLAN';

function isBuy({ body }: CustomerCall): boolean {
  const op = readOneOf(asRecord(asRecord(body).operation).op, ['Buy', 'Sell'], 'op');
  if (!op) throw new Refusal('Invalid arguments', { field: 'op' });
  return op === 'Buy';
}

/**
 * The money side is one leg and the coins are many. Which of them is spent depends on draft.spend:
 * when it is set the money goes out and the coins come in, otherwise the two swap.
 */
function toQuote(id: string, { parts, paid, paymentFee, saved, draft }: PricedBundle): BundleQuote {
  const money = paid.asset;
  const toLeg = ({ asset, amount }: Leg, net: Decimal, fee: Decimal): BundleQuoteLeg => ({
    asset: asset.asset,
    asset_class: asset.assetClass,
    total: amount.toFixed(),
    in_display: { total: net.toFixed(), fee: fee.toFixed(), asset: money.asset },
  });
  const coins = parts.map(({ leg, net, fee }) => toLeg(leg, net, fee));
  // The money leg bears the fees of all parts together, while each coin leg shows its own.
  const whole = [toLeg(paid, paid.amount, sum(parts.map(({ fee }) => fee)))];
  return {
    quote_id: id,
    spends: draft.spend ? whole : coins,
    receives: draft.spend ? coins : whole,
    spread_percent: '0.5',
    payment_fee: paymentFee.gt(0) ? toAmount({ asset: money, amount: paymentFee }) : undefined,
    fee_discount: saved.gt(0) ? toAmount({ asset: money, amount: saved }) : undefined,
  };
}

function priceBundle(call: CustomerCall, { isEstimate = false } = {}): PricedBundle {
  const body = asRecord(call.body);
  const { asset, amount: typed } = asRecord(body.amount);
  const money = readAsset(asset);
  // The asset has to be read first, since its decimals decide how the amount is read.
  const amount = readAmount(typed, money.decimals);
  const symbol = call.path.symbol ?? '';
  // A sale ends here: it is funded from the balance whatever the body says, and takes no notice of
  // isEstimate.
  if (!isBuy(call)) {
    return priceBundleSale(call, { symbol, money, amount, fundingType: 'balance' });
  }
  const fundingType = readFundingType(asRecord(body.operation).funding_type ?? undefined);
  return priceBundleBuy(call, { symbol, money, amount, fundingType, isEstimate });
}

function limitsOf(call: CustomerCall): api.QuoteLimits {
  const body = asRecord(call.body);
  const money = readAsset(body.asset);
  // At a dollar price of 1.25, for example, 10 dollars become 8 units of the money.
  const inMoney = (dollars: number) => new Decimal(dollars).div(dollarPrice(call.world, money));
  // Rounded up, so that the least amount isn't worth less than the dollar floor. The maximum below
  // is rounded down for the same reason, to stay within the means and the dollar ceiling.
  const smallest = roundUp(inMoney(isBuy(call) ? SMALLEST_DOLLARS : 1), money);
  const fundingType = readFundingType(asRecord(body.operation).funding_type ?? undefined);
  const request = { spend: money, receive: money, fundingType, balance: body.user_balance };
  const means = isBuy(call)
    ? meansOf(call, request, fundingType)
    : worthOf(call, sellableBundleOf(call, call.path.symbol ?? ''), money);
  const side = {
    minimum_tradable_amount: smallest.toFixed(),
    maximum: roundDown(Decimal.min(means, inMoney(LARGEST_DOLLARS)), money).toFixed(),
    precision: money.decimals,
  };
  return { spendLimits: side, receiveLimits: side };
}

export const bundleQuoteAnswers = [
  answer(api.getBundleQuoteLimits, limitsOf),
  answer(api.getProspectiveBundleQuote, (call) =>
    toQuote(PROSPECTIVE_ID, priceBundle(call, { isEstimate: true })),
  ),
  answer(api.newBundleQuote, (call) => {
    const priced = priceBundle(call);
    checkMarkets(
      call,
      priced.parts.map(({ leg }) => leg.asset),
    );
    const { draft } = priced;
    const { id, expiresAt } = openQuote(call, {
      fundingType: draft.fundingType ?? 'balance',
      drafts: [draft],
    });
    // From milliseconds to whole seconds, rounded down so that the stated end isn't later than the
    // real one.
    return { ...toQuote(id, priced), expires_at: Math.floor(expiresAt / 1000) };
  }),
];
