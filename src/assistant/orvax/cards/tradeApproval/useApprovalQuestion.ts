/*
 * Composes the title, body and action label of the question from the item's quotes. A single trade
 * names its spent and received amounts, while a basket names its assets and, if there is one, the
 * primary amount. Without a primary amount, the body spells out each leg instead. The payment
 * method always ends the body.
 */
import { useFormattedAsset, useNumberFormatter } from '@frontend/formatting-core';
import type { ApprovalMoneyValue } from '../../runtime/types';
import { useAgentWords } from '../../useAgentWords';
import type { ApprovalCardShellProps } from './ApprovalCardShell';
import {
  type ApprovalItem,
  deriveMultiTradeAssetSummary,
  deriveMultiTradePrimaryAmount,
  deriveSeparateTotal,
  getApprovalSide,
} from './approvalRules';
import { useTranslation } from './texts';

/** The whole trade in one sentence, for whoever doesn't swipe. */
export function useApprovalQuestion(item: ApprovalItem): ApprovalCardShellProps['question'] {
  const { t } = useTranslation();
  const formatNumber = useNumberFormatter();
  const write = ({ amount, asset }: ApprovalMoneyValue) => `${formatNumber(amount)} ${asset}`;
  const isMulti = item.kind === 'multi_trade_approval';
  const side = getApprovalSide(item);
  const spend = isMulti ? deriveMultiTradePrimaryAmount(item) : item.quote.spend;
  const receive = isMulti ? undefined : item.quote.receive;
  // Hooks have to run in the same order on each render, so this one and the two like it are called
  // even when there is no value to format.
  const amount = useFormattedAsset(spend?.amount, spend?.asset);
  const received = useFormattedAsset(receive?.amount, receive?.asset);
  const assets = isMulti ? deriveMultiTradeAssetSummary(item.legs).label : received;
  const separateTotal = isMulti ? undefined : deriveSeparateTotal(item);
  const total = useFormattedAsset(separateTotal?.amount, separateTotal?.asset);
  const action = t(`ORVAX_CHAT.TRADE_APPROVAL.ASK.ACTION_${side}`);
  const paymentMethod = useAgentWords()(item.paymentMethodLabel);
  const method = t('ORVAX_CHAT.TRADE_APPROVAL.ASK.METHOD', { method: paymentMethod });

  // Legs paid in USD and EUR, for example, have no common sum: the title lists just the assets,
  // and the amounts move into one LEG text per quote.
  if (isMulti && !spend) {
    const legs = item.legs.map(({ quote }) =>
      t('ORVAX_CHAT.TRADE_APPROVAL.ASK.LEG', {
        spend: write(quote.spend),
        receive: write(quote.receive),
      }),
    );
    return {
      title: t(`ORVAX_CHAT.TRADE_APPROVAL.ASK.EACH_${item.quoteType}`, { assets }),
      body: [...legs, method].join(' '),
      action,
    };
  }
  // A basket that is sold has its own title key, sellAll; a single sale uses sell.
  return {
    title: t(`ORVAX_CHAT.TRADE_APPROVAL.ASK.${isMulti && side === 'sell' ? 'sellAll' : side}`, {
      amount,
      assets,
    }),
    body: separateTotal
      ? `${t('ORVAX_CHAT.TRADE_APPROVAL.ASK.TOTAL', { total })} ${method}`
      : method,
    action,
  };
}
