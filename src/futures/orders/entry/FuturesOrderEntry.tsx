/*
 * Opens the order flow for one contract. A visit passes through up to three gates: an earlier
 * order still unsettled is told first, an unknown ticker ends in a message, and the amount screen
 * appears only once the store holds a draft for this very contract. Leaving resets the draft.
 */
import { Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { LEVERAGE as PREDICTION_LEVERAGE } from '../../../explore/predictions/payout';
import { useRootNavigation, useRouteParams } from '../../../navigation';
import { FeatureStack } from '../../../router/FeatureStack';
import { useFuturesInstrumentInverse } from '../../instruments/useFuturesInstrument';
import { useGetMaxLeverage } from '../../useGetMaxLeverage';
import { futuresOrders } from '../futuresOrders';
import { useActiveInstrument } from '../payment/orderForm';
import { unsettledFuturesOrder } from '../placement';
import { useDefaultLeverageExperiment } from '../prerequisites/useDefaultLeverageExperiment';
import { useTranslation } from '../texts';
import { EarlierOrder } from './EarlierOrder';
import { listLeverages, toOfferedLeverage } from './leverages';

const { actions } = futuresOrders;

/** Begins an order for the contract, and leaves none behind. */
export function FuturesOrderEntry() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Kept from the first render, so later changes of the route's parameters don't alter an order
  // already begun.
  const [{ ticker = '', side, target }] = useState(useRouteParams<'FuturesOrderEntry'>());
  const instrument = useFuturesInstrumentInverse(ticker);
  const drafted = useActiveInstrument();
  const defaultLeverage = useDefaultLeverageExperiment();
  const highest = useGetMaxLeverage({ instrument });
  // Read once on mounting. After that, only the customer's going on from the earlier order clears
  // the way.
  const [isClear, setIsClear] = useState(() => unsettledFuturesOrder.get() === null);

  const begin = useEffectEvent(() => {
    if (!instrument) return;
    const offered = listLeverages(instrument, highest);
    const leverage = target ? PREDICTION_LEVERAGE : defaultLeverage;
    // The order matters: selecting the instrument starts a fresh form, choosing a side drops any
    // price target, and a prediction aims up or down by the side that is set. The target therefore
    // comes last.
    actions.selectInstrument(instrument, toOfferedLeverage(leverage, offered));
    if (side) actions.selectSide(side);
    if (target) actions.predict(target);
  });
  const symbol = instrument?.symbol;
  // Depends on the symbol and not on the instrument object, so that a refreshed object for the
  // same contract doesn't wipe what was typed.
  useEffect(() => {
    if (symbol) begin();
  }, [symbol]);
  // Returns `reset` as the clean-up, so it runs on unmounting and not now.
  useEffect(() => actions.reset, []);

  if (!isClear) return <EarlierOrder onContinue={() => setIsClear(true)} />;
  if (!instrument) {
    return (
      <Screen header={<Screen.NavBar onClose={navigation.goBack} />} testID="FuturesOrderEntry">
        <StateMessage
          body={t('FUTURES.UNKNOWN_CONTRACT.BODY')}
          size="screen"
          title={t('FUTURES.UNKNOWN_CONTRACT.TITLE')}
        />
      </Screen>
    );
  }
  // Effects run after rendering, so the first pass still finds no draft or that of another
  // contract. Drawing the stack then would show the wrong order.
  if (drafted?.symbol !== symbol) return null;
  return <FeatureStack initialRouteName="FuturesAmount" name="FuturesOrderEntry" />;
}
