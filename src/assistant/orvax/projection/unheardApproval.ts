import type { OrvaxChatItem } from './types';

const isApproved = (item: OrvaxChatItem) =>
  (item.kind === 'approval' ||
    item.kind === 'trade_approval' ||
    item.kind === 'multi_trade_approval') &&
  item.decision === 'approved';

const isFromAgent = (item: OrvaxChatItem) =>
  item.kind === 'artifact' ||
  (item.kind === 'text_message' && item.role === 'assistant' && item.text.trim() !== '');

/** Whether the agent has said nothing since the customer's last approval: it may be done, or not. */
export const isApprovalUnheardOf = (items: readonly OrvaxChatItem[]): boolean =>
  items.findLastIndex(isApproved) > items.findLastIndex(isFromAgent);
