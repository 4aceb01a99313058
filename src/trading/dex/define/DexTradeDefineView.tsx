/*
 * Chooses between the sell and the buy form by the route's tradeType. Whatever isn't 'sell', a
 * missing type included, gets the buy form.
 */
import { useRouteParams } from '../../../base/navigation';
import { DexBuyDefineView } from './DexBuyDefineView';
import { DexSellDefineView } from './DexSellDefineView';

/** The amount of an on-chain trade. */
export function DexTradeDefineView() {
  const { tradeType, tokenId } = useRouteParams<'DexTradeDefine', 'DexTrade'>();
  return tradeType === 'sell' ? (
    <DexSellDefineView tokenId={tokenId} />
  ) : (
    <DexBuyDefineView tokenId={tokenId} />
  );
}
