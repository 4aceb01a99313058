import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { openRoute } from '../../base/navigation';
import { useLocalizedFunding } from '../../money/funding';
import { type TradeEntryAsset, type TradeOptions, useTradeCallbacks } from '../../trading/trade';

/**
 * The app's main actions, tracked under names that begin with `prefix`. A visitor has no `deposit`.
 */
export function useActionButtons(prefix = '', asset?: TradeEntryAsset) {
  const trade = useTradeCallbacks(asset);
  const { startLocalizedFunding } = useLocalizedFunding();
  const track = (action: string) => trackingPlan.actionButtonPressed({ id: prefix + action });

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
  };
}
