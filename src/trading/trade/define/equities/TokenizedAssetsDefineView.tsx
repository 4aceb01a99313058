import type { DefineRouteParams } from '../../router/params';
import { BuyDefineView } from '../BuyDefineView';
import { namedAsset, tradeTypeOf } from '../chooseDefineView';
import { SellDefineView } from '../SellDefineView';
import { useTokenizedMarket } from './useTokenizedMarket';

/** A tokenized stock is traded like any coin, but keeps the hours of its market. */
export function TokenizedAssetsDefineView({ params }: { params: DefineRouteParams }) {
  const market = useTokenizedMarket({
    spend: namedAsset(params, 'spend'),
    receive: namedAsset(params, 'receive'),
  });
  const View = tradeTypeOf(params) === 'sell' ? SellDefineView : BuyDefineView;
  return <View market={market} params={params} />;
}
