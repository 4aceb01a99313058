import type { TradeSuccessParams } from './TradeSuccessParams';

type Trade<Field extends keyof TradeSuccessParams> = Pick<TradeSuccessParams, Field>;

/** The order is placed, and nothing has been traded yet. */
export const isScheduled = ({
  orderType,
  equityOrderQueued,
}: Trade<'equityOrderQueued' | 'orderType'>): boolean =>
  orderType.type !== 'instant' || Boolean(equityOrderQueued?.type);

/** The side that the trade is about: the other is what it was paid with, or sold for. */
export const tradedSideOf = ({ type }: Trade<'type'>) => (type === 'sell' ? 'spend' : 'receive');

const SIDES = { spend: 'SPEND', receive: 'RECEIVE' } as const;

export function getTitleTextKey(
  trade: Trade<'amountAsset' | 'amounts' | 'equityOrderQueued' | 'orderType' | 'type'>,
) {
  const { type, amountAsset, amounts } = trade;
  const timing = isScheduled(trade) ? 'SCHEDULED' : 'INSTANT';
  const side = SIDES[amountAsset];
  if (type === 'convert') return `PTL.SUCCESS.HEADINGS.${timing}.CONVERT.${side}` as const;
  const unit = amounts[amountAsset].asset_class === 'equity' ? 'SHARES' : side;
  return `PTL.SUCCESS.HEADINGS.${timing}.${type === 'buy' ? 'BUY' : 'SELL'}.${unit}` as const;
}
