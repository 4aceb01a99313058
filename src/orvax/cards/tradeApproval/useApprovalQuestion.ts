/*
 * Builds the title, body and button label of an approval question from a single or a multi-trade
 * item. Side, amounts and assets are derived first, then put into texts whose keys are completed
 * with the side.
 */
import { useFormattedAsset } from '@frontend/formatting-core';
import type { ApprovalCardShellProps } from './ApprovalCardShell';
import {
  type ApprovalItem,
  deriveMultiTradeAssetSummary,
  deriveMultiTradePrimaryAmount,
  getApprovalSide,
} from './approvalRules';
import { useTranslation } from './texts';

/** The whole trade in one sentence, for whoever doesn't swipe. */
export function useApprovalQuestion(item: ApprovalItem): ApprovalCardShellProps['question'] {
  const { t } = useTranslation();
  const isMulti = item.kind === 'multi_trade_approval';
  const side = getApprovalSide(item);
  const spend = isMulti ? deriveMultiTradePrimaryAmount(item) : item.quote.spend;
  const receive = isMulti ? undefined : item.quote.receive;
  const amount = useFormattedAsset(spend?.amount, spend?.asset);
  // Called for a multi-trade item too, with undefined, because a hook may not be skipped between
  // renders.
  const received = useFormattedAsset(receive?.amount, receive?.asset);
  const assets = isMulti ? deriveMultiTradeAssetSummary(item.legs).label : received;
  // ASK.sellAll names `assets` before `amount`, where ASK.sell does the reverse.
  return {
    title: t(`ORVAX_CHAT.TRADE_APPROVAL.ASK.${isMulti && side === 'sell' ? 'sellAll' : side}`, {
      amount,
      assets,
    }),
    body: t('ORVAX_CHAT.TRADE_APPROVAL.ASK.METHOD', { method: item.paymentMethodLabel }),
    action: t(`ORVAX_CHAT.TRADE_APPROVAL.ASK.ACTION_${side}`),
  };
}
