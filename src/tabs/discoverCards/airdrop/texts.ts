/*
 * Defines the airdrop texts and the `useTranslation` hook that reads them. Callers build the keys
 * at run time, from a status after `AIRDROP.CARD.` or a task kind between `AIRDROP.TASK.` and
 * `.TITLE` or `.BODY`. A search for a whole key may therefore find no use, and a new status or
 * kind needs entries here.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'AIRDROP.CARD.NOT_STARTED': 'Starts soon. See how to take part.',
  'AIRDROP.CARD.WINDOW_OPEN': 'Complete the tasks to get {{asset}}.',
  'AIRDROP.CARD.PARTIALLY_COMPLETED': 'Finish the tasks to get {{asset}}.',
  'AIRDROP.CARD.QUALIFIED': 'You qualify for the {{asset}} drop.',
  'AIRDROP.CARD.FAILED': 'This drop has ended.',
  'AIRDROP.TASK.TRADE_MIN.TITLE': 'Trade {{amount}} of {{asset}}',
  'AIRDROP.TASK.TRADE_MIN.BODY': 'Buys, sales and conversions count, without their fees.',
  'AIRDROP.TASK.TRADE_MAX.TITLE': 'Trade up to {{amount}} of {{asset}}',
  'AIRDROP.TASK.TRADE_MAX.BODY': 'Optional: the more you trade, the larger your share.',
  'AIRDROP.TASK.HOLD.TITLE': 'Hold {{amount}}',
  'AIRDROP.TASK.HOLD.BODY': 'Keep it in your account until the deadline.',
  // The golden plus sign follows it.
  'AIRDROP.TASK.SUBSCRIPTION.TITLE': 'Join {{APP_TITLE}}',
  'AIRDROP.TASK.SUBSCRIPTION.BODY': 'Become a member before the deadline.',
});
