/*
 * Offers to repeat the trade just made as a recurring order. The amounts of that trade feed the
 * order, the projection and the heading, and the content component chooses between chart and plain
 * pitch. Accepting and skipping both end in the same navigation, but accepting gets there only
 * after the order has succeeded.
 */
import { MainAction, Text, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useTranslation } from '../texts';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import { RecurringUpSellViewContent } from './RecurringUpSellViewContent';
import { UpSellScreen } from './UpSellScreen';
import { toRecurringOrderInput, useMakeRecurringOrder } from './useMakeRecurringOrder';
import { useProductsUpSellNavigation } from './useProductsUpSellNavigation';
import { useRecurringBuyDcaProjection } from './useRecurringBuyDcaProjection';

const TEXTS = 'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL';

export function RecurringUpSellView() {
  const { t } = useTranslation();
  const trade = useTradeSuccessParams();
  const { spend, receive } = trade.amounts;
  const { navigateToNextScreen } = useProductsUpSellNavigation({ source: 'recurring' });
  // The order is derived from the finished trade and the current time, so the customer enters
  // nothing here.
  const { makeItRecurring } = useMakeRecurringOrder({
    ...toRecurringOrderInput(trade, useNow()),
    // Confirms with a toast before moving on, since the next screen does not show that the order
    // was made.
    UNSAFE_handleSuccessNavigate() {
      ToastService.show({ tone: 'positive', title: t(`${TEXTS}.TOAST`) });
      navigateToNextScreen();
    },
  });
  // Without data after a failed load, the content gets an empty list and promoteDca as false, and
  // so shows the plain pitch. Passing undefined instead would leave its spinner running.
  const { data, isLoading } = useRecurringBuyDcaProjection({
    amount: spend.amount,
    receiveAsset: receive.asset,
    spendAsset: spend.asset,
  });
  const amount = useAssetFormatter(spend.asset)(spend.amount);

  return (
    <UpSellScreen
      mainAction={<MainAction onPress={makeItRecurring} text={t(`${TEXTS}.BUTTON`)} />}
      onSkip={navigateToNextScreen}
    >
      <RecurringUpSellViewContent
        asset={receive}
        data={data?.points ?? []}
        dcaContentHeading={
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {t(`${TEXTS}.DCA.TITLE`, { amount, asset: receive.asset })}
          </Text>
        }
        isLoading={isLoading}
        onMountCallback={(hasChart) => trackingPlan.recurringUpSellViewed({ hasChart })}
        promoteDca={data?.visible === true}
        spendAssetCode={spend.asset}
      />
    </UpSellScreen>
  );
}
