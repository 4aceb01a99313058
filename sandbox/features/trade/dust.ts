/*
 * Finds the coins that a customer holds in amounts too small to trade, and quotes their exchange
 * into one asset. The list and the quote draw on the same selection, so what is listed can also be
 * named for a sweep. A quote first checks the cooldown, then takes the fee from the sum and opens
 * with a single draft for all coins.
 */
import type { BulkQuote, SweepableAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type Asset, isFiat, minimumTrade } from '../../seeds/assets';
import { isDelisted } from '../assetFacts/delistings';
import { rateOf } from '../market/prices';
import { entriesOf } from '../portfolio/ledger';
import { availableOf, positionsOf } from '../portfolio/positions';
import { checkPair, isBarredPair, toAmount } from './orders';
import { DAY_MS, type Trader } from './payment';
import { roundDown, roundUp } from './pricing';
import { openQuote } from './quotes';

const FEE_RATE = 0.03;

/** The coins of which the customer has too little to trade, with what each would bring. */
function dustOf({ world, customer }: Trader, into: Asset) {
  return positionsOf(world, customer).flatMap((position) => {
    const { asset } = position;
    const amount = availableOf(world, customer, position);
    const isCoin = asset.assetClass === 'currency' && !isFiat(asset) && !asset.tradeStatus;
    const isSwept = isCoin && !isDelisted(world, asset) && !isBarredPair(asset, into);
    // An amount equal to the minimum can be traded as usual, so it isn't dust. Empty positions are
    // left out too.
    if (!isSwept || amount.lte(0) || amount.gte(minimumTrade(asset))) return [];
    return [{ asset, amount, value: roundDown(amount.mul(rateOf(world, asset, into)), into) }];
  });
}

export const sweepableOf = (trader: Trader, into: Asset): SweepableAsset[] =>
  dustOf(trader, into).map((dust) => ({
    ...toAmount(dust),
    asset_class: dust.asset.assetClass,
    value: dust.value.toFixed(),
  }));

export function checkSweepCooldown({ world, customer }: Trader): void {
  // A failed sweep doesn't count, and one exactly a day old no longer blocks. executeQuote asks
  // again, since another sweep may have been booked after the quote was opened.
  const hasSwept = entriesOf(world, customer).some(
    ({ type, status, time }) =>
      type === 'dust_sweep' && status !== 'failed' && time > world.now() - DAY_MS,
  );
  if (hasSwept) throw new Refusal('Sweep cooldown');
}

export function openSweepQuote(trader: Trader, into: Asset, names?: readonly string[]): BulkQuote {
  checkSweepCooldown(trader);
  const dust = dustOf(trader, into).filter(({ asset }) => !names || names.includes(asset.asset));
  // The leading 0 is needed because Decimal.sum fails without arguments. With no dust the sum is
  // then 0, and the check below refuses it.
  const gross = Decimal.sum(0, ...dust.map(({ value }) => value));
  // The fee is rounded up once, on the sum and not per coin. With two decimals, a sum of 0.10
  // costs 0.01 and brings 0.09, while a sum of 0.01 is used up by its fee and refused.
  const fee = roundUp(gross.mul(FEE_RATE), into);
  // If any named asset isn't dust, the whole sweep is refused instead of going on without it. A
  // name given twice has the same result, as it matches only one position.
  if (gross.lte(fee) || (names && dust.length < names.length))
    throw new Refusal('Nothing to sweep');
  for (const { asset } of dust) checkPair(trader.world, { spend: asset, receive: into });
  const receive = { asset: into, amount: gross.minus(fee), fee };
  const swept = dust.map(({ asset, amount }) => ({ asset, amount }));
  const quote = openQuote(trader, {
    fundingType: 'balance',
    drafts: [{ type: 'dust_sweep', receive, swept }],
  });
  return {
    quote_id: quote.id,
    spends: dust.map((leg) => ({ ...toAmount(leg), value: leg.value.toFixed() })),
    receive: toAmount(receive),
    fee: toAmount({ asset: into, amount: fee }),
    expires_at: Math.floor(quote.expiresAt / 1000),
  };
}
