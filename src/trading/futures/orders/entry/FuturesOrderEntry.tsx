/*
 * Turns the ticker of the route into an order draft in the shared futuresOrders store, then hands
 * over to the stack of screens that work on it. An earlier order that is still open comes first,
 * in EarlierOrder, and an unknown contract or a restricted customer ends in a message. The draft
 * is filled by an effect, after a render, so the stack waits until the store holds this contract.
 * Leaving resets the draft.
 */
import { useTap } from '@frontend/app-core';
import { Warning } from '@frontend/design-system-icons';
import { Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { FeatureStack } from '../../../../base/router';
import { isRestrictedFromFutures$, useFuturesInstrumentInverse } from '../../../../markets/futures';

import { LEVERAGE as PREDICTION_LEVERAGE } from '../../predictions/payout';
import { useGetMaxLeverage } from '../../useGetMaxLeverage';
import { futuresOrders } from '../futuresOrders';
import { useActiveInstrument } from '../payment/orderForm';
import { hasNoOpenOrder } from '../placement';
import { useDefaultLeverageExperiment } from '../prerequisites/useDefaultLeverageExperiment';
import { useTranslation } from '../texts';
import { EarlierOrder } from './EarlierOrder';
import { findHeldPosition, keepLimits } from './heldPosition';
import { listLeverages, toOfferedLeverage } from './leverages';

const { actions } = futuresOrders;

const GROWING = { flexGrow: 1 };

/** Begins an order for the contract, and leaves none behind. */
export function FuturesOrderEntry() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Kept from the first render, so later changes to the route's parameters don't disturb a draft
  // that has begun.
  const [{ ticker = '', side, target }] = useState(useRouteParams<'FuturesOrderEntry'>());
  const instrument = useFuturesInstrumentInverse(ticker);
  const drafted = useActiveInstrument();
  // Known only once the terms are accepted, which stand before the first order.
  const isRestricted = useTap(isRestrictedFromFutures$);
  const defaultLeverage = useDefaultLeverageExperiment();
  const highest = useGetMaxLeverage({ instrument });
  const [isClear, setIsClear] = useState(hasNoOpenOrder);

  // As an effect event it reads the latest maximum and instrument, yet doesn't run again when they
  // change. A target takes PREDICTION_LEVERAGE; otherwise the held position's leverage goes before
  // the default. toOfferedLeverage rounds down: 7 with 1, 2, 3, 5 and 10 on offer gives 5.
  const begin = useEffectEvent(() => {
    if (!instrument) return;
    const offered = listLeverages(instrument, highest);
    const held = findHeldPosition(instrument.symbol, side ?? 'buy');
    const leverage = target ? PREDICTION_LEVERAGE : (held?.leverage ?? defaultLeverage);
    actions.selectInstrument(instrument, toOfferedLeverage(leverage, offered));
    if (side) actions.selectSide(side);
    if (held) keepLimits(held);
    if (target) actions.predict(target);
  });
  const symbol = instrument?.symbol;
  // An earlier order may turn out to have opened the position that this one adds to.
  useEffect(() => {
    // The effect hangs on the symbol and not on the instrument object, since new data for the same
    // contract would otherwise begin the draft again over what was typed.
    if (symbol && isClear) begin();
  }, [symbol, isClear]);
  // The effect only returns reset, which React then runs as the cleanup on unmount.
  useEffect(() => actions.reset, []);

  if (!isClear) return <EarlierOrder onContinue={() => setIsClear(true)} />;
  if (!instrument || isRestricted) {
    const reason = isRestricted ? 'RESTRICTED' : 'UNKNOWN_CONTRACT';
    return (
      <Screen header={<Screen.NavBar onClose={navigation.goBack} />} testID="FuturesOrderEntry">
        <StateMessage
          action={
            isRestricted
              ? {
                  text: t('COMMON.CONTACT_SUPPORT'),
                  onPress: () => void openSupportService.openSupport(),
                }
              : undefined
          }
          body={t(`FUTURES.${reason}.BODY`)}
          mark={{ icon: Warning, tone: 'warning' }}
          size="screen"
          style={GROWING}
          title={t(`FUTURES.${reason}.TITLE`)}
        />
      </Screen>
    );
  }
  // The effect that selects the instrument runs after this render, so for a moment the store holds
  // no contract or another one.
  if (drafted?.symbol !== symbol) return null;
  return <FeatureStack initialRouteName="FuturesAmount" name="FuturesOrderEntry" />;
}
