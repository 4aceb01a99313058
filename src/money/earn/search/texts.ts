/*
 * Words the search screen. The prefix of a title or subtitle follows from the search type, and
 * each SECTION key ends in a marker of useEarnSearch.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'AUTOEARN.HOME.TITLE': 'Auto Earn',
  'AUTOEARN.SEARCH.SUBTITLE': 'With Auto Earn on, these earn by themselves while you hold them.',
  'BONDED_EARN.HOME.TITLE': 'Staking and vaults',
  'BONDED_EARN.SEARCH.SUBTITLE': 'Allocate what you hold, or buy something to allocate.',
  'EARN.SEARCH.EMPTY': 'Nothing can earn for you right now.',
  'EARN.SEARCH.SECTION.available-to-allocate': 'Ready to allocate',
  'EARN.SEARCH.SECTION.buy-to-earn': 'Buy and earn',
});
