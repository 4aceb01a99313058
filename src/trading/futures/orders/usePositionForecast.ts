import { useGetFuturesFeeEstimate } from '../fees/useFuturesFee';
import { calculateSize } from '../review/calculateSize';
import { useHeldPosition } from './entry/heldPosition';
import { forecastPosition } from './forecast';
import { useActiveInstrument, usePartialOrderForm } from './payment/orderForm';
import { getOpeningSlippage, isNotable } from './slippage';
import { useOrderBook } from './useOrderBook';

/** What the order being drafted makes of the customer's position; nothing while a part is unknown. */
export function usePositionForecast(margin: string, price: number | undefined) {
  const { side, leverage } = usePartialOrderForm();
  const instrument = useActiveInstrument() ?? undefined;
  const symbol = instrument?.symbol ?? '';
  const held = useHeldPosition(symbol, side);
  const size = calculateSize(Number(margin), leverage);
  const { feeEstimate } = useGetFuturesFeeEstimate({ amount: size, instrument });
  const book = useOrderBook(symbol);
  if (!price || !(size > 0)) return undefined;
  const found = book && getOpeningSlippage(book, side, size);
  // At a high leverage, a small part of the position is a large one of the stake.
  const slippage = isNotable(found, Math.min(size, Number(margin) * 4)) ? found : 0;
  const order = { side, leverage, margin, price, fee: feeEstimate, slippage };
  // Told where there are few offers: what is lost to them at once, in dollars.
  return { slippage, ...forecastPosition(order, held, instrument?.marginLevels) };
}
