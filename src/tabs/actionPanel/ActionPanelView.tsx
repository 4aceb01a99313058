/*
 * Chooses the panel from the route's params: `TRANSFER` gets the transfer panel, and everything
 * else, missing params included, the trading panel.
 */
import { useRouteParams } from '../../base/navigation';
import { TradingActionPanel } from './TradingActionPanel';
import { TransferActionPanel } from './TransferActionPanel';

export function ActionPanelView() {
  const params = useRouteParams<'ActionPanel'>();
  return params?.filterCategory === 'TRANSFER' ? (
    <TransferActionPanel />
  ) : (
    <TradingActionPanel {...params} />
  );
}
