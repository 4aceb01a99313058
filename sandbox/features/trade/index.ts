/*
 * Joins the trading answers, jobs and sandbox controls into one feature. Two jobs drive what
 * happens after an order is placed: one settles orders that are overdue, the other fills waiting
 * stock orders and then runs due actions. Controls that change a price or the stock market run
 * that second job themselves, after the change, so its effect on waiting orders shows at once.
 */
import { defineFeature } from '../../core/feature';
import type { World } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { movePrice, requireAsset, slowPrices } from '../market/prices';
import { type MarketChange, setHalted, setStockMarket } from '../market/stockMarket';
import { claimOrders } from '../portfolio/claims';
import { tradeAnswers } from './answers';
import { draftTrade } from './draftTrade';
import { readAmount, readOrder } from './orders';
import { fillQueuedOrders, queuedOrdersOf } from './queuedOrders';
import { expireQuotes, openQuote, placeOrder, settleOverdueOrders } from './quotes';
import { actionsOf, isListed } from './scheduled/actions';
import { scheduledAnswers } from './scheduled/answers';
import { runDueActions } from './scheduled/running';
import { situations } from './situations';

function runWaitingOrders(world: World): void {
  fillQueuedOrders(world);
  runDueActions(world);
}

export const trade = defineFeature({
  answers: [...tradeAnswers, ...scheduledAnswers],
  situations,
  jobs: [settleOverdueOrders, runWaitingOrders],
  // Counts what is still open for this trader: queued stock orders not yet filled or ended, and
  // the actions that `isListed` lets through.
  claims: (trader) =>
    claimOrders({
      held: queuedOrdersOf(trader).length,
      others: actionsOf(trader).filter(isListed).length,
    }),
  controls: {
    /** With another phone, for so much of the money in the account. */
    buyElsewhere(
      world,
      { email, asset, amount }: { email: string; asset: string; amount: string },
    ) {
      const customer = requireCustomer(world, email);
      const trader = { world, customer };
      // Shaped like a request body so that `readOrder` checks it the same way; with no
      // `amount_asset` or `funding_type`, the amount is what is spent, from the balance.
      const spend_asset = { asset: customer.currency };
      const { terms, draft } = draftTrade(
        trader,
        readOrder({ spend_asset, receive_asset: { asset }, amount }),
      );
      const { fundingType } = draft;
      // Opened and placed in one go, so no quote is left waiting for an answer.
      placeOrder(openQuote(trader, { fundingType, terms, drafts: [draft] }));
    },
    expireQuotes,
    slowPrices,
    /** `to` is in US dollars; the price walks on from there. */
    movePrice(world, { asset, to }: { asset: string; to: string }) {
      movePrice(world, requireAsset(asset), readAmount(to, 18, 'to'));
      // Has to follow the price change, or waiting orders would be judged by the old price.
      runWaitingOrders(world);
    },
    stockMarket(world, change: MarketChange) {
      setStockMarket(world, change);
      runWaitingOrders(world);
    },
    haltStock(world, { asset, halted = true }: { asset: string; halted?: boolean }) {
      setHalted(world, requireAsset(asset), halted);
      runWaitingOrders(world);
    },
  },
});
