/*
 * Shows a sale or a conversion that waits for approval, with what is given and what comes back as
 * two rows of equal weight, then the details. The hook chooses the wording and passes the amounts
 * on unformatted; the row components format them.
 */
import { Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { TradeApprovalItem } from '../../projection/types';
import { AssetStack } from '../AssetStack';
import { TradeDetailRows, TradeSideRow } from './pieces';
import { useTranslation } from './texts';

export function useSellTradeApprovalViewController(item: TradeApprovalItem) {
  const { t } = useTranslation();
  const { quote, displaySide, spendEquivalent, receiveEquivalent, details } = item;
  const { spend, receive } = quote;
  const names = { spend: spend.asset, receive: receive.asset };
  // Only the title and subtitle depend on this. Whatever is not "convert" is worded as a sale.
  const isConvert = displaySide === 'convert';
  return {
    title: t(`ORVAX_CHAT.TRADE_APPROVAL.${isConvert ? 'CONVERT_ASSETS' : 'SELL_ASSETS'}`),
    subtitle: t(
      `ORVAX_CHAT.TRADE_APPROVAL.${isConvert ? 'CONVERT_SUBTITLE' : 'SELL_SUBTITLE'}`,
      names,
    ),
    spendLabel: t('ORVAX_CHAT.TRADE_APPROVAL.YOU_PAY'),
    receiveLabel: t('ORVAX_CHAT.TRADE_APPROVAL.YOU_RECEIVE'),
    spend,
    receive,
    spendEquivalent,
    receiveEquivalent,
    details,
  };
}

/**
 * The spent asset comes first, both in the icons and in the rows. A side without an equivalent
 * simply lacks its second line. Unlike in the purchase view, the details are not filtered, as
 * there is no headline amount here for a total to repeat.
 */
export const SellTradeApprovalView = ({
  title,
  subtitle,
  spendLabel,
  receiveLabel,
  spend,
  receive,
  spendEquivalent,
  receiveEquivalent,
  details,
}: ReturnType<typeof useSellTradeApprovalViewController>) => (
  <>
    <Layout align="center" gap={4} horizontal>
      <AssetStack assets={[spend.asset, receive.asset]} />
      <Layout shrink>
        <Text type="label2">{title}</Text>
        <Text tone="neutral" type="body4">
          {subtitle}
        </Text>
      </Layout>
    </Layout>
    <Divider dashed />
    <TradeSideRow equivalent={spendEquivalent} label={spendLabel} value={spend} />
    <TradeSideRow equivalent={receiveEquivalent} label={receiveLabel} value={receive} />
    <Divider dashed />
    <TradeDetailRows details={details} />
  </>
);

export const SellTradeVariant = ({ item }: { item: TradeApprovalItem }) => (
  <SellTradeApprovalView {...useSellTradeApprovalViewController(item)} />
);
