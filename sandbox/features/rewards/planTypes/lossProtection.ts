/*
 * Offers new customers cover for their first trade and pays back part of its loss once the cover
 * ends. Nothing about the offer is stored but the set of settled accounts; enrolment, the covered
 * buy and the dates are worked out from the ledger at each call. `plansOf` reads that set to tell
 * `running` from `complete`, so `reimburseLosses` has to run before it for the state to be
 * current.
 */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../../core/world';
import { customersState } from '../../../seeds/customers';
import { rateOf, requireAsset } from '../../market/prices';
import { localSum } from '../../membership/memberships';
import { filingOf } from '../../portfolio/entries';
import { addEntry, entriesOf } from '../../portfolio/ledger';
import { DAY_MS, type Trader } from '../../trade/payment';
import type { PlanType } from '../planType';
import { isIn } from '../situations';

const OFFER_MS = 3 * DAY_MS;
const COVER_MS = 30 * DAY_MS;
const COVERED_DOLLARS = 100;
const ELIGIBLE_ASSETS = ['BTC', 'ETH', 'SOL'];

/** The accounts whose cover has ended and was settled, with or without a payment. */
const settledState = worldState(() => new Set<string>());

/** A deposit or a withdrawal that is converted has two sides too. */
const tradesOf = ({ world, customer }: Trader) =>
  entriesOf(world, customer)
    .filter((entry) => filingOf(entry).area === 'simple_trading')
    .flatMap(({ status, time, spend, receive }) =>
      status === 'successful' && spend && receive ? [{ time, spend, receive }] : [],
    );

/**
 * Trades made since the world's start don't matter here, only older ones shut a customer out.
 * `every` is true for an empty list, so someone who never traded is enrolled.
 */
const isEnrolled = (trader: Trader) =>
  isIn(trader, 'lossProtection') ||
  tradesOf(trader).every(({ time }) => time >= trader.world.startedAt);

/**
 * `find` takes the first match in the ledger's order, so that order decides which trade counts as
 * the first.
 */
const firstTradeOf = (trader: Trader) =>
  tradesOf(trader).find(({ time }) => time >= trader.world.startedAt);

/** The first trade, if it bought an eligible coin in time, for money of the customer's currency. */
function coveredBuyOf(trader: Trader) {
  const trade = firstTradeOf(trader);
  // A first trade that fails one of these conditions isn't replaced by a later one. The time limit
  // is inclusive: a buy exactly three days after the start is covered.
  const isCovered =
    trade &&
    trade.time <= trader.world.startedAt + OFFER_MS &&
    trade.spend.asset.asset === trader.customer.currency &&
    ELIGIBLE_ASSETS.includes(trade.receive.asset.asset);
  return isCovered ? trade : undefined;
}

function plansOf(trader: Trader): IncentivePlan[] {
  if (!isEnrolled(trader)) return [];
  const { world, customer } = trader;
  const buy = coveredBuyOf(trader);
  // A first trade that isn't covered ends the offer at its own time. Without any trade the offer
  // ends three days after the start.
  const offerEnd = firstTradeOf(trader)?.time ?? world.startedAt + OFFER_MS;
  const end = buy ? buy.time + COVER_MS : offerEnd;
  const completed = settledState(world).has(customer.accountId);
  // Only an unused offer expires. A covered buy goes from `running` to `complete` instead.
  const expired = !buy && world.now() >= end;
  const stateAfterBuy = completed ? 'complete' : 'running';
  const stateWithoutBuy = expired ? 'suspended_no_trade' : 'waiting';
  // One sum serves as both the suggested spend and the highest reimbursement, as a larger buy is
  // covered only up to it.
  const covered = localSum(trader, COVERED_DOLLARS).toFixed();
  return [
    {
      name: 'loss_protection',
      plan_type: 'loss_protection',
      conditions: [],
      reward: 'nothing',
      loss_protection: {
        asset: customer.currency,
        spend_amount: covered,
        max_reimbursement_amount: covered,
        eligible_assets: ELIGIBLE_ASSETS,
      },
      instance: {
        reward_status: completed ? 'granted' : 'incomplete',
        completed,
        expired,
        loss_protection: {
          first_trade: {
            state: buy ? stateAfterBuy : stateWithoutBuy,
            timestamps: { end: new Date(end).toISOString() },
          },
        },
      },
    },
  ];
}

/** On day 31, pays back what the covered part of the buy has lost. */
function reimburseLosses(world: World): void {
  // Saves the walk through all customers. A covered buy can't be older than the world's start, so
  // no cover ends before this moment.
  if (world.now() < world.startedAt + COVER_MS) return;
  const settled = settledState(world);
  for (const customer of customersState(world)) {
    const trader = { world, customer };
    const buy = !settled.has(customer.accountId) && isEnrolled(trader) && coveredBuyOf(trader);
    if (!buy || world.now() < buy.time + COVER_MS) continue;
    // Marked before the loss is known, so a buy that gained counts as settled too, and a later run
    // can't pay a second time.
    settled.add(customer.accountId);

    const asset = requireAsset(customer.currency);
    // Uses the price at the end of the cover and not the current one, so the payment is the same
    // however late it is settled.
    const price = rateOf(world, buy.receive.asset, asset, buy.time + COVER_MS);
    // If 250 dollars bought coins now worth 150, the lost share is 1 − 150 / 250 = 0.4. The
    // covered part is the smaller of 250 and 100, so 40 dollars are paid. Coins worth 300 give a
    // share of −0.2, and the negative amount is dropped below.
    const lostShare = Decimal.sub(1, buy.receive.amount.mul(price).div(buy.spend.amount));
    const amount = Decimal.min(buy.spend.amount, localSum(trader, COVERED_DOLLARS))
      .mul(lostShare)
      .toDecimalPlaces(asset.displayDecimals, Decimal.ROUND_DOWN);
    if (amount.lte(0)) continue;
    addEntry(world, customer, {
      type: 'reward',
      rewardType: 'incentives',
      status: 'successful',
      time: buy.time + COVER_MS,
      receive: { asset, amount },
    });
  }
}

export const lossProtection: PlanType = { plansOf, settle: reimburseLosses };
