/*
 * Shows the success sheet that belongs to the flow which has just finished. The route parameters
 * carry a flow tag, and the tag decides both the component and the shape of the parameters spread
 * into it. Haptic feedback is tied to the end of the screen's transition.
 */
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useTriggerHapticFeedback } from '../../../markets/markets';

import { DexSuccessSheet } from './productSheets/DexSuccessSheet';
import { IposSuccessSheet } from './productSheets/IposSuccessSheet';
import { RevampedEarnSuccessSheet } from './productSheets/RevampedEarnSuccessSheet';
import { RevampedFuturesSuccessSheet } from './productSheets/RevampedFuturesSuccessSheet';
import { TradeSuccessSheetRouter } from './tradeSheets/TradeSuccessSheetRouter';
import { useIaSuccessSheetRevampEnabled } from './useIaSuccessSheetRevampEnabled';

const logger = getLogger('success-sheet');

function useSuccessHapticFeedback() {
  const navigation = useRootNavigation();
  const trigger = useTriggerHapticFeedback();
  // The effect returns what addListener gives back, so the listener is removed on unmount.
  useEffect(
    () => navigation.addListener('transitionEnd', () => trigger('success')),
    [navigation, trigger],
  );
}

export function SuccessSheetScreen() {
  const params = useRouteParams<'SuccessSheet'>();
  useSuccessHapticFeedback();
  const isRevampEnabled = useIaSuccessSheetRevampEnabled();
  // A switched-off flag is only logged; the sheet still renders, so the customer sees the result
  // of the order.
  useEffect(() => {
    if (isRevampEnabled) return;
    logger.error('iaSuccessSheetRevampEnabled is false but still displaying the new success sheet');
  }, [isRevampEnabled]);

  // A new flow needs a member in SuccessSheetParams and a case here, or the screen stays empty.
  switch (params.flow) {
    case 'Futures':
      return <RevampedFuturesSuccessSheet {...params} />;
    case 'Trade':
      return <TradeSuccessSheetRouter {...params} />;
    case 'Earn':
      return <RevampedEarnSuccessSheet {...params} />;
    case 'Ipos':
      return <IposSuccessSheet {...params} />;
    case 'Dex':
      return <DexSuccessSheet {...params} />;
    default:
      return null;
  }
}
