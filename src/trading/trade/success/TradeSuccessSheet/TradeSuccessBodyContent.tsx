/*
 * Picks the body of the success screen for a content type. The trade comes from the route's
 * parameters, while the up-sell state and the dismissal come in as props and are handed to the
 * bodies that need them.
 */
import type { ReactNode } from 'react';
import type { ProductsUpSellState } from '../ProductsUpSell/useProductsUpSellTradeSuccess';
import { SpinToWinSuccessBody } from '../successOffers/SpinToWinCard';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import {
  AutoConvertSuccessBody,
  AutoEarnSelectBody,
  AutoEarnSuccessBody,
  CustomOrdersSuccessBody,
  PlainSuccessBody,
  RecurringOrdersSuccessBody,
  TradeAssistantSuccessBody,
} from './bodies';
import type { TradeSuccessContentType } from './contentType';

export interface SuccessContentProps {
  successContentType: TradeSuccessContentType;
  productsUpSell: ProductsUpSellState;
  onDismiss: () => void;
}

export function TradeSuccessBodyContent(props: SuccessContentProps) {
  const trade = useTradeSuccessParams();
  // The up-sell differs from a plain success in its buttons, not in its body, so both share this
  // element.
  const plain = <PlainSuccessBody {...trade} />;
  const autoEarn = <AutoEarnSuccessBody onDone={props.onDismiss} trade={trade} />;
  // The Record type makes a missing content type a compile error. Building all the elements is
  // cheap and starts nothing: only the one returned is mounted, so the hooks and effects of the
  // others don't run.
  const bodies: Record<TradeSuccessContentType, ReactNode> = {
    Plain: plain,
    ProductsUpSell: plain,
    Recurring: <RecurringOrdersSuccessBody {...trade} />,
    PriceTarget: <CustomOrdersSuccessBody {...trade} />,
    AutoConvert: <AutoConvertSuccessBody />,
    AutoEarn: autoEarn,
    AutoEarnFullScreen: autoEarn,
    AutoEarnSelect: <AutoEarnSelectBody {...props.productsUpSell} />,
    SpinToWin: <SpinToWinSuccessBody {...trade} />,
    TradeAssistant: <TradeAssistantSuccessBody {...trade} />,
  };
  return bodies[props.successContentType];
}
