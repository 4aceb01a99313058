/*
 * Renders the buttons under the success body. The main button either leads on through the up-sell
 * flow or closes the screen, depending on the content type, and a second one opens the
 * transaction's details when that action is available.
 */
import {
  Actions,
  MainAction,
  OtherAction,
  useFloatingPanel,
} from '@frontend/design-system-ui-kit-mobile';
import { useViewTransactionDetailsAction } from '../../successSheet/successSheetActions';
import { tradedSideOf } from '../describeTrade';
import { useTranslation } from '../texts';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import type { SuccessContentProps } from './TradeSuccessBodyContent';

export function TradeSuccessButtons(props: SuccessContentProps) {
  const { successContentType, productsUpSell, onDismiss } = props;
  const { t } = useTranslation();
  // A sheet slides away before it is left; a page has nothing to slide.
  const panel = useFloatingPanel();
  const trade = useTradeSuccessParams();
  // The asset class is taken from whichever side counts as the traded one, not from a fixed side.
  const viewDetails = useViewTransactionDetailsAction({
    refId: trade.refId,
    assetClass: trade.amounts[tradedSideOf(trade)].asset_class,
  });
  const leadsOn =
    successContentType === 'ProductsUpSell' || successContentType === 'AutoEarnSelect';
  // The continue handler is wrapped in a function because navigateToNextScreen takes a flag:
  // handed over directly, it would receive the press event as a truthy hasEnrolled and skip the
  // enrolment.
  return (
    <Actions>
      {leadsOn ? (
        <MainAction
          loading={productsUpSell.isLoading}
          onPress={() => productsUpSell.navigateToNextScreen()}
          text={t('PTL.SUCCESS.CONTINUE')}
        />
      ) : (
        <MainAction
          onPress={() => void (panel?.dismiss ?? onDismiss)()}
          text={t('PTL.SUCCESS.DONE')}
        />
      )}
      {viewDetails && <OtherAction onPress={viewDetails.onPress} text={viewDetails.title} />}
    </Actions>
  );
}
