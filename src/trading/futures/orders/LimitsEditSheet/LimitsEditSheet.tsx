import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { getFuturesTicker$ } from '@frontend/monorepo-websocket-legacy';
import { useState } from 'react';
import { useCloseThen } from '../../../../base/navigation';
import { futuresOrders, readTargets, triggers$ } from '../futuresOrders';
import { usePositionForecast } from '../usePositionForecast';
import { LimitsEditor } from './LimitsEditor';
import { useTranslation } from './texts';

/** Edits where the position closes by itself that the order being drafted will open. */
export function LimitsEditSheet() {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  // The draft's other fields don't change under the sheet, and a price that moved would move the ruler.
  const [draft] = useState(() => {
    const { activeForm, activeInstrument, limits } = futuresOrders.store.peek();
    const ticker$ = activeInstrument && getFuturesTicker$(activeInstrument.symbol.toUpperCase());
    const margin = triggers$.quoteAmount.peek();
    return { ...activeForm, limits, margin, price: ticker$?.price.peek() };
  });
  const { limits, leverage, margin, price, side } = draft;
  const forecast = usePositionForecast(margin, price);
  if (!price) {
    return <InfoSheet body={t('FUTURES.LIMITS.NO_PRICE')} title={t('FUTURES.LIMITS.TITLE')} />;
  }

  return (
    <LimitsEditor
      initial={{
        stopLoss: limits.stopLoss ?? 0,
        takeProfit: limits.takeProfit ?? Number.POSITIVE_INFINITY,
      }}
      leverage={leverage}
      onSave={(chosen) => {
        const { profit, stop } = readTargets(limits);
        futuresOrders.actions.selectLimits(chosen);
        // One that is left as it was keeps its exact price.
        if (profit && chosen.takeProfit === limits.takeProfit) futuresOrders.actions.aimAt(profit);
        if (stop && chosen.stopLoss === limits.stopLoss) futuresOrders.actions.keepStopLoss(stop);
        closeThen();
      }}
      price={price}
      resultAt={(move) => forecast?.resultAt(move)}
      side={side}
    />
  );
}
