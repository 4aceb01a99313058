/*
 * Declares the English texts of the earn cards and exports the translation hook that is bound to
 * them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The two STATUS keys end in lower case, unlike the others, so a key that is put together from a
 * status has to match that spelling exactly.
 */
export const { useTranslation } = defineTexts({
  'ORVAX_CHAT.EARN.ACCEPTED': 'You liked this idea.',
  'ORVAX_CHAT.EARN.ALLOCATED': 'Allocated',
  'ORVAX_CHAT.EARN.CLOSED': 'No longer open.',
  'ORVAX_CHAT.EARN.DECLINED': 'You declined this.',
  'ORVAX_CHAT.EARN.GOT_IT': 'Got it',
  'ORVAX_CHAT.EARN.IDLE_BALANCE': 'Idle balance',
  'ORVAX_CHAT.EARN.LOCKUP': 'Lockup',
  'ORVAX_CHAT.EARN.NEXT': 'Next asset',
  'ORVAX_CHAT.EARN.OPEN': 'Choose an amount',
  'ORVAX_CHAT.EARN.PREVIOUS': 'Previous asset',
  'ORVAX_CHAT.EARN.PROJECTION': 'You could earn',
  'ORVAX_CHAT.EARN.STATUS.disabled': 'Off',
  'ORVAX_CHAT.EARN.STATUS.enabled': 'On',
  'ORVAX_CHAT.EARN.STRATEGY': 'Strategy',
  'ORVAX_CHAT.EARN.TITLE': 'Auto Earn',
});
