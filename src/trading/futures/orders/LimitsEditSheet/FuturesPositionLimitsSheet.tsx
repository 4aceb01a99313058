/*
 * Lets the user change the stop-loss and take-profit of a position that is already open. The sheet
 * turns the position's open triggers into price moves in per cent, and the editor works on those.
 * On saving, each changed move becomes a trigger price again and is sent as an order of its own,
 * the stop first. As the two orders can't succeed or fail as one, the state remembers what has
 * been saved, and the failure text tells a partial change from none.
 */
import { InfoSheet, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { type FuturesInstrument, sendFuturesOrder } from '@frontend/futures-handlers';
import { useAsyncMutex } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useState } from 'react';
import { useCloseThen, useRouteParams } from '../../../../base/navigation';
import {
  DEFAULT_MAX_LOSS_RATIO,
  type FuturesPosition,
  useContractPosition,
} from '../../../../markets/futures';

import { useContract } from '../../instruments/useContract';
import { invalidateOpenOrdersQueries } from '../../ledger/futuresLedger';
import { useOpenTriggersForSymbol } from '../../ledger/openOrders';
import { getTriggerDetails } from '../../positionDetail/triggers';
import { useFuturesPositionsObservable } from '../../positions/livePositions';
import { roundToInstrumentPrecision, withTickSize } from '../orderPayload';
import { isVenueRefusal } from '../placement';
import { type Limits, LimitsEditor } from './LimitsEditor';
import { t } from './texts';
import { getMove, getTriggerPrice } from './triggerPrice';

interface OpenPosition {
  position: FuturesPosition;
  instrument: FuturesInstrument;
}

/** Each takes the place of the position's earlier limit of the same kind; null takes it away. */
async function sendLimit(
  { position, instrument }: OpenPosition,
  orderType: 'stop' | 'take_profit',
  price: number | null,
) {
  // The order closes the position, so it takes the opposite side: a bought position gets a sell. A
  // null price passes through `&&` unrounded and removes the limit.
  const body = {
    symbol: instrument.symbol,
    side: position.type === 'buy' ? ('sell' as const) : ('buy' as const),
    orderType,
    stopPrice: price && Number(roundToInstrumentPrecision(price, withTickSize(instrument, price))),
    triggerSignal: 'mark' as const,
    reduceOnly: true,
  };
  try {
    await sendFuturesOrder({ body });
  } catch (error) {
    // A refusal is a definite answer, so sending again is pointless. After any other error the
    // order may or may not have arrived, and it is sent once more; if that fails too, the error
    // goes to the caller.
    if (isVenueRefusal(error)) throw error;
    // Perhaps only the answer was lost. A second time, it changes nothing more.
    await sendFuturesOrder({ body });
  }
}

const describeFailure = (error: unknown, hasChanged: boolean) => {
  // The order of the tests matters. Without a clear refusal nobody knows what holds, even if the
  // stop went through. If the stop was saved and the take-profit then refused, the text says so,
  // whatever the reason for the refusal.
  if (!isVenueRefusal(error)) return t('FUTURES.LIMITS.UNKNOWN');
  if (hasChanged) return t('FUTURES.LIMITS.PARTLY');
  const isPassed = error instanceof Error && error.message === 'Order:Invalid stop price';
  return t(isPassed ? 'FUTURES.LIMITS.PASSED' : 'FUTURES.LIMITS.FAILED');
};

function PositionLimits({ position, instrument, initial }: OpenPosition & { initial: Limits }) {
  const closeThen = useCloseThen();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [failure, setFailure] = useState<string>();
  /** What holds at the venue. */
  const [saved, setSaved] = useState(initial);
  // The ruler must not move under the finger with each tick.
  const [price] = useState(position.markPrice);
  const { type: side, maxFixedLeverage: leverage = 1 } = position;
  // Counts from the same resting price as the editor, so the trigger sent is the one shown, apart
  // from rounding. Infinity becomes null, which removes the limit.
  const priceOf = (move: number) =>
    Number.isFinite(move) ? getTriggerPrice(price, move, side) : null;

  const save = (limits: Limits) =>
    withMutex(async () => {
      setFailure(undefined);
      let hasChanged = false;
      const order = { position, instrument };
      try {
        // Only what differs from the saved limits is sent; Infinity equals itself, so an absent
        // take-profit that stays absent sends nothing.
        if (limits.stopLoss !== saved.stopLoss) {
          await sendLimit(order, 'stop', priceOf(limits.stopLoss));
          hasChanged = true;
          // If the take-profit fails next, the sheet stays open, and another press then skips the
          // stop that is already in place.
          setSaved((known) => ({ ...known, stopLoss: limits.stopLoss }));
        }
        if (limits.takeProfit !== saved.takeProfit) {
          await sendLimit(order, 'take_profit', priceOf(limits.takeProfit));
          hasChanged = true;
        }
        closeThen(() => hasChanged && ToastService.show({ text: t('FUTURES.LIMITS.SAVED') }));
      } catch (error) {
        getLogger('futures').warn('Limits could not be changed', { error });
        setFailure(describeFailure(error, hasChanged));
      } finally {
        // Also after a failure, since one limit may have changed all the same. It isn't awaited,
        // so the sheet doesn't wait for it.
        void invalidateOpenOrdersQueries();
      }
    });

  // The result adds the move to the gain so far: with `netUSD` 12 and `costUSD` 1000, a move of -3
  // gives 12 - 30 = -18 dollars.
  return (
    <LimitsEditor
      failure={failure}
      initial={initial}
      isOpen
      isSaving={isExecuting}
      largestLoss={position.margin * DEFAULT_MAX_LOSS_RATIO}
      leverage={leverage}
      onSave={(limits) => void save(limits)}
      price={price}
      resultAt={(move) =>
        position.netUSD === undefined
          ? undefined
          : position.netUSD + (position.costUSD * move) / 100
      }
      side={side}
    />
  );
}

/** Edits where an open position closes by itself. */
export function FuturesPositionLimitsSheet() {
  const { ticker } = useRouteParams<'FuturesPositionLimitsSheet'>();
  const { instrument } = useContract(ticker);
  // The screen below rests, and the position may end meanwhile.
  useFuturesPositionsObservable();
  const position = useContractPosition(ticker);
  const { openTriggers } = useOpenTriggersForSymbol(ticker);
  // This also replaces an editor in use once the position has ended, so no limit can be sent for
  // it from here.
  if (!position || !instrument) {
    return <InfoSheet body={t('FUTURES.LIMITS.GONE')} title={t('FUTURES.LIMITS.TITLE')} />;
  }
  const { markPrice, type } = position;
  const { stopLossTrigger, takeProfitTrigger } = getTriggerDetails(position, openTriggers);
  const moveOf = (trigger: { stopPrice: number } | undefined) =>
    trigger && getMove(markPrice, trigger.stopPrice, type);
  // `initial` is worked out anew with each mark price, but the editor and the saved limits keep
  // the first one, which belongs to the price that was frozen in the same render.
  return (
    <PositionLimits
      initial={{
        stopLoss: moveOf(stopLossTrigger) ?? 0,
        takeProfit: moveOf(takeProfitTrigger) ?? Number.POSITIVE_INFINITY,
      }}
      instrument={instrument}
      position={position}
    />
  );
}
