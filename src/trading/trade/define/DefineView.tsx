/*
 * Picks the screen for defining a trade from the route params and renders it with those same
 * params. The choice is a lookup: chooseDefineView turns the params into a key, and the table
 * gives the component for it.
 */
import type { ComponentType } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { IpoDefineView } from '../ipos/IpoDefineView';
import type { DefineRouteParams } from '../router/params';
import { BuyDefineView } from './BuyDefineView';
import { chooseDefineView } from './chooseDefineView';
import { ConvertDefineView } from './convert/ConvertDefineView';
import { EquitiesDefineView } from './equities/EquitiesDefineView';
import { TokenizedAssetsDefineView } from './equities/TokenizedAssetsDefineView';
import { SellDefineView } from './SellDefineView';

type View = ComponentType<{ params: DefineRouteParams }>;

/**
 * The Record type is exhaustive, so a new result of chooseDefineView doesn't compile until it has
 * a view here.
 */
const VIEWS: Record<ReturnType<typeof chooseDefineView>, View> = {
  buy: BuyDefineView,
  sell: SellDefineView,
  convert: ConvertDefineView,
  equities: EquitiesDefineView,
  tokenized: TokenizedAssetsDefineView,
  ipo: IpoDefineView,
};

export function DefineView() {
  const params = useRouteParams<'Define', 'Trade'>();
  const View = VIEWS[chooseDefineView(params)];
  const { tradeType, spendAsset, receiveAsset, editingScheduledOrderSession } = params;
  // Another trade starts with an empty form.
  const key = [tradeType, spendAsset, receiveAsset, editingScheduledOrderSession?.action.id].join();
  // A changed key makes React unmount the old view and drop its state, even when the same
  // component is chosen again.
  return <View key={key} params={params} />;
}
