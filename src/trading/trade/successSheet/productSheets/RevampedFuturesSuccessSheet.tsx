/*
 * Tells that a futures position has been opened, and with which asset it was paid for if that
 * isn't the usual payment currency. It offers to show the position, where its route can be opened,
 * and to go back for another one.
 */
import { useCloseThen, useOptionalRoute } from '../../../../base/navigation';
import {
  FUTURES_PAYMENT_CURRENCY,
  useQueryInvalidationAfterSuccess,
} from '../../../../markets/futures';

import { SuccessSheet } from '../pieces';
import type { FuturesSuccessParams } from '../SuccessSheetParams';
import { listActions, useLeavingAction } from '../successSheetActions';
import { useTranslation } from '../texts';

export function RevampedFuturesSuccessSheet(params: FuturesSuccessParams) {
  const { usdAmount, asset, paymentAsset, side, ticker } = params;
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  useQueryInvalidationAfterSuccess();
  const openPosition = useOptionalRoute('FuturesPositionSheet');
  const showPosition = useLeavingAction()(
    {
      iconKey: 'LineChartUp',
      title: t('FUTURES.SUCCESS_SHEET.BUTTON'),
      description: t('FUTURES.PRICE_PREDICTION.SUCCESS.SHOW_POSITION_SUBTITLE'),
    },
    openPosition && (() => openPosition({ ticker, side })),
  );
  // Made without `useLeavingAction`, which would give no step when there is nothing to open. This
  // row therefore stays even if `showPosition` is undefined.
  const openAnother = {
    iconKey: 'Perps',
    title: t('FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_TITLE'),
    description: t('FUTURES.SUCCESS_SHEET.REVAMP.OPEN_ANOTHER_SUBTITLE'),
    // Closes the sheet with nothing to follow.
    onPress: () => closeThen(),
  };
  // $90 of BTC paid in USD reads "You opened a $90 BTC position", and paid in USDG it ends in
  // "with USDG".
  const title =
    paymentAsset === FUTURES_PAYMENT_CURRENCY
      ? t('FUTURES.SUCCESS_SHEET.REVAMP.TITLE_WITH_USD', { usdAmount, asset })
      : t('FUTURES.SUCCESS_SHEET.REVAMP.TITLE', { usdAmount, asset, paymentAsset });
  return <SuccessSheet actions={listActions(showPosition, openAnother)} title={title} />;
}
