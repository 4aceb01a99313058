/*
 * Offers to repeat the trade just made as a recurring order, with a chart of what regular buys
 * would have come to. The amounts come from the success parameters, and a year of weekly prices
 * feeds `projectRegularBuys`. Accepting shows a toast and moves on to the next screen; skipping
 * moves on directly.
 */
import { MainAction, Text, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { parseDecimal, useAssetFormatter } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useGetPairTickHistory } from '@frontend/zweb-internal-handlers';
import { useTranslation } from '../texts';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import { projectRegularBuys } from './dcaProjection';
import { RecurringUpSellViewContent } from './RecurringUpSellViewContent';
import { UpSellScreen } from './UpSellScreen';
import { toRecurringOrderInput, useMakeRecurringOrder } from './useMakeRecurringOrder';
import { useProductsUpSellNavigation } from './useProductsUpSellNavigation';

const TEXTS = 'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL';
/**
 * The history's interval is given in minutes: 7 × 24 × 60 = 10080.
 */
const WEEK_MINUTES = 7 * 24 * 60;
const WEEKS = 52;

export function RecurringUpSellView() {
  const { t } = useTranslation();
  const trade = useTradeSuccessParams();
  const { spend, receive } = trade.amounts;
  const { navigateToNextScreen } = useProductsUpSellNavigation({ source: 'recurring' });
  const { makeItRecurring } = useMakeRecurringOrder({
    ...toRecurringOrderInput(trade),
    UNSAFE_handleSuccessNavigate() {
      ToastService.show({ tone: 'positive', title: t(`${TEXTS}.TOAST`) });
      navigateToNextScreen();
    },
  });
  // The pair is priced in what was spent: buying BTC with USD asks for `BTC/USD`.
  const history = useGetPairTickHistory({
    params: {
      path: { pair: `${receive.asset}/${spend.asset}` },
      query: { interval: WEEK_MINUTES, count: WEEKS },
    },
    // Without a history, the offer is made in words.
    options: { retry: false },
  });
  const weekly = parseDecimal(spend.amount);
  // Stays empty until the history is there, and also when the amount gives no usable number.
  // `promoteDca` needs at least 52 entries, so a shorter history, like an empty one, does not
  // promote the projection.
  const data = weekly && history.data ? projectRegularBuys(weekly, history.data.data) : [];
  const amount = useAssetFormatter(spend.asset)(spend.amount);

  return (
    <UpSellScreen
      mainAction={<MainAction onPress={makeItRecurring} text={t(`${TEXTS}.BUTTON`)} />}
      onSkip={navigateToNextScreen}
    >
      <RecurringUpSellViewContent
        asset={receive}
        data={data}
        dcaContentHeading={
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {t(`${TEXTS}.DCA.TITLE`, { amount, asset: receive.asset })}
          </Text>
        }
        isLoading={history.isLoading}
        onMountCallback={(hasChart) => trackingPlan.recurringUpSellViewed({ hasChart })}
        promoteDca={data.length >= WEEKS}
        spendAssetCode={spend.asset}
      />
    </UpSellScreen>
  );
}
