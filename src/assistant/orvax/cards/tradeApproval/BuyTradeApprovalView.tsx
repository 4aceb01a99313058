/*
 * Shows a purchase that waits for approval: the asset bought, the amount spent in large type with
 * the approximate amount received beneath it, what pays, and the detail rows. A hook turns the
 * approval item into finished texts, the view only lays them out, and the variant joins the two
 * and decides which details are passed on.
 */
import { Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { TradeAssetIcon } from '../../../../markets/markets';
import type { TradeApprovalItem } from '../../projection/types';
import { useAgentWords } from '../../useAgentWords';
import { HeadlineAmount } from '../HeadlineAmount';
import { ApprovalPaymentMethodIconView } from './ApprovalPaymentMethodIconView';
import { deriveSeparateTotal } from './approvalRules';
import { useApprovalAssetInfo, useApprovalPaymentMethodIcon } from './paymentMethods';
import { ApprovalSummaryRow, TradeDetailRows } from './pieces';
import { useTranslation } from './texts';

/**
 * The payment label is used in two forms: reworded for display, but raw for the icon, because that
 * lookup compares it with the labels of the customer's balances.
 */
export function useBuyTradeApprovalViewController({
  quote: { spend, receive },
  paymentMethodLabel,
}: TradeApprovalItem) {
  const { t } = useTranslation();
  const amount = useAssetFormatter(receive.asset)(receive.amount);
  return {
    receiveAsset: receive.asset,
    ...useApprovalAssetInfo(receive.asset),
    spendFormatted: useAssetFormatter(spend.asset)(spend.amount),
    receiveApproxLabel: t('ORVAX_CHAT.TRADE_APPROVAL.THATS_APPROX', { amount }),
    paymentMethodLabel: useAgentWords()(paymentMethodLabel),
    paymentMethodIcon: useApprovalPaymentMethodIcon(paymentMethodLabel),
  };
}

/**
 * Follows whatever the hook returns. The details are added apart from it because the variant
 * filters them first.
 */
type BuyTradeApprovalViewProps = ReturnType<typeof useBuyTradeApprovalViewController> &
  Pick<TradeApprovalItem, 'details'>;

export const BuyTradeApprovalView = ({
  receiveAsset,
  assetName,
  assetTicker,
  spendFormatted,
  receiveApproxLabel,
  paymentMethodLabel,
  paymentMethodIcon,
  details,
}: BuyTradeApprovalViewProps) => (
  <>
    <Layout align="center" gap={4} horizontal>
      <TradeAssetIcon asset={receiveAsset} assetClass="currency" size="lg" />
      <Layout shrink>
        <Text type="label2">{assetName}</Text>
        <Text tone="neutral" type="body4">
          {assetTicker}
        </Text>
      </Layout>
    </Layout>
    <Layout gap={1}>
      <HeadlineAmount>{spendFormatted}</HeadlineAmount>
      <Text tone="neutral" type="label3">
        {receiveApproxLabel}
      </Text>
    </Layout>
    <Divider dashed />
    <ApprovalSummaryRow
      icon={<ApprovalPaymentMethodIconView icon={paymentMethodIcon} />}
      label={paymentMethodLabel}
    />
    <Divider dashed />
    <TradeDetailRows details={details} />
  </>
);

/**
 * Leaves out the TOTAL row when it would repeat the headline. With 100 USD spent and a TOTAL of
 * 100.00 USD, `deriveSeparateTotal` gives nothing and the row goes; with a TOTAL of 102 USD it
 * stays. Rows with other labels are kept.
 */
export const BuyTradeVariant = ({ item }: { item: TradeApprovalItem }) => (
  <BuyTradeApprovalView
    {...useBuyTradeApprovalViewController(item)}
    details={item.details?.filter(({ label }) => label !== 'TOTAL' || deriveSeparateTotal(item))}
  />
);
