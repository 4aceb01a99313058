import { defineFeature } from '../../core/feature';
import type { World } from '../../core/world';
import { movePrice, requireAsset, slowPrices } from '../market/prices';
import { type MarketChange, setHalted, setStockMarket } from '../market/stockMarket';
import { tradeAnswers } from './answers';
import { readAmount } from './orders';
import { fillQueuedOrders } from './queuedOrders';
import { expireQuotes, settleOverdueOrders } from './quotes';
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
  controls: {
    expireQuotes,
    slowPrices,
    /** `to` is in US dollars; the price walks on from there. */
    movePrice(world, { asset, to }: { asset: string; to: string }) {
      movePrice(world, requireAsset(asset), readAmount(to, 18, 'to'));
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
