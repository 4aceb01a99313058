/*
 * Builds the press handlers for the main money actions. Each reports the press to tracking first
 * and then trades, opens a route or starts a funding flow. `deposit` and `withdraw` are falsy
 * where their flow can't be started, so a caller has to test them before use.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { openRoute, useOptionalRoute } from '../../base/navigation';
import { useLocalizedFunding } from '../../money/funding';
import { type TradeEntryAsset, type TradeOptions, useTradeCallbacks } from '../../trading/trade';

/**
 * The app's main actions, tracked under names that begin with `prefix`. A visitor can neither
 * `deposit` nor `withdraw`.
 */
export function useActionButtons(prefix = '', asset?: TradeEntryAsset) {
  const trade = useTradeCallbacks(asset);
  const { startLocalizedFunding } = useLocalizedFunding();
  const openFunding = useOptionalRoute('FundingModal');
  const track = (action: string) => trackingPlan.actionButtonPressed({ id: prefix + action });

  // Returns a function so that tracking waits for the press and doesn't happen on render: with the
  // prefix `home.`, a press on buy is tracked as `home.buy`.
  const start = (action: 'buy' | 'sell' | 'convert') => (options?: TradeOptions) => {
    track(action);
    return trade[action](options);
  };

  return {
    buy: start('buy'),
    sell: start('sell'),
    convert: start('convert'),
    transfer() {
      track('transfer');
      openRoute('ActionPanel', { filterCategory: 'TRANSFER' });
    },
    deposit:
      startLocalizedFunding &&
      (() => {
        track('deposit');
        startLocalizedFunding();
      }),
    withdraw:
      openFunding &&
      (() => {
        track('withdraw');
        openFunding({ screen: 'Withdraw', params: {} });
      }),
  };
}
