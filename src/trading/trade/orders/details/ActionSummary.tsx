/*
 * Draws the head of an order's details: the summary with its status badge, a countdown for an
 * active market-open order, and the notice about an error. It gathers what the notice needs, such
 * as the error, the asset's name and the deposit and support handlers. The edit handler comes from
 * the parent.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { Badge, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useRootNavigation } from '../../../../base/navigation';
import { useDepositCurrency } from '../../payment/useDepositCurrency';
import { useOrderDescription } from '../useOrderDescription';
import { useScheduledOrderError } from '../useScheduledOrderError';
import { ActionErrorNotification } from './ActionErrorNotification';
import { MarketOpenCountdown } from './MarketOpenCountdown';
import { SummaryHeader } from './SummaryHeader';
import { useTranslation } from './texts';

/**
 * The badge looks up its tone by the order's status, so a new status needs an entry here.
 */
const STATUS_TONES = {
  active: 'positive',
  paused: 'warning',
  completed: 'neutral',
  cancelled: 'neutral',
} as const;

/** What the order is, and what is wrong with it. */
export function ActionSummary({
  action,
  onEdit,
}: {
  action: SanitizedScheduledAction;
  onEdit: () => void;
}) {
  const { t } = useTranslation();
  // `amountAsset` tells which side the order's amount is fixed in. With 'spend' the notice formats
  // it in the spent asset, otherwise in the received one.
  const { type, status, trigger, amountAsset, spendAsset, receiveAsset } = action;
  const { asset, assetName, name, amount, when } = useOrderDescription(action);
  const { openMessaging } = useContactSupport({ screenName: 'ActionDetails' });
  const { navigate } = useRootNavigation();
  // The deposit screen is opened with the currency this hook gives for the spent asset, not with
  // the asset itself.
  const paidIn = useDepositCurrency(spendAsset.asset);
  const deposit = { screen: 'DeeplinkFunding', params: { assetName: paidIn } } as const;
  return (
    <Layout gap={5}>
      <SummaryHeader
        amount={amount}
        asset={asset}
        badge={
          <Badge
            emphasis="low"
            size="sm"
            text={t(`ORDERS.STATUS.${status}`)}
            tone={STATUS_TONES[status]}
          />
        }
        spacingVertical={3}
        subtitle={when}
        title={t(`ORDER_DETAILS.TITLE.${type}`, { name })}
      />
      {trigger.type === 'market_open' && status === 'active' && (
        <MarketOpenCountdown assetClass="tokenized_asset" />
      )}
      <ActionErrorNotification
        {...useScheduledOrderError(action)}
        action={action}
        assetName={assetName}
        errorData={{ amountAsset: amountAsset === 'spend' ? spendAsset : receiveAsset }}
        onContactSupport={openMessaging}
        onDeposit={() => navigate('FundingModal', deposit)}
        onEdit={onEdit}
      />
    </Layout>
  );
}
