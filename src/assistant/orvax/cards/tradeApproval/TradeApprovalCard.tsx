/*
 * Puts the view that suits an approval item into the shared swipe shell. The controller hook
 * supplies the shell's swipe props, and a second hook supplies the question for those who confirm
 * without swiping.
 */
import { ApprovalCardShell } from './ApprovalCardShell';
import { type ApprovalItem, getApprovalSide } from './approvalRules';
import { BuyTradeVariant } from './BuyTradeApprovalView';
import { MultiTradeVariant } from './MultiTradeApprovalView';
import { SellTradeVariant } from './SellTradeApprovalView';
import { useApprovalCardController } from './useApprovalCardController';
import { useApprovalQuestion } from './useApprovalQuestion';

function Variant({ item }: { item: ApprovalItem }) {
  // Has to come before the side is looked at: a basket of purchases also has the side "buy" and
  // would be drawn as a single trade.
  if (item.kind === 'multi_trade_approval') return <MultiTradeVariant item={item} />;
  return getApprovalSide(item) === 'buy' ? (
    <BuyTradeVariant item={item} />
  ) : (
    <SellTradeVariant item={item} />
  );
}

/** A trade that the assistant has prepared. Nothing is ordered before the customer's swipe. */
export const TradeApprovalCard = ({ item }: { item: ApprovalItem }) => (
  <ApprovalCardShell {...useApprovalCardController(item)} question={useApprovalQuestion(item)}>
    <Variant item={item} />
  </ApprovalCardShell>
);
