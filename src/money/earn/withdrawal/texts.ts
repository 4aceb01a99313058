/*
 * Holds the default texts on withdrawals and held amounts. Several keys are built at run time from
 * a status or a suffix such as _WITH_WAIT, so a search for the full key finds no use. The status
 * keys have to match the statuses letter for letter, in lower case.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EARN.PENDING_ALLOCATIONS.DONE_ON': 'until {{date}}',
  'EARN.PENDING_ALLOCATIONS.STATUS.bonding': 'Bonding',
  'EARN.PENDING_ALLOCATIONS.STATUS.deallocating': 'Being withdrawn',
  'EARN.PENDING_ALLOCATIONS.STATUS.exit_queue': 'Waiting to leave',
  'EARN.PENDING_ALLOCATIONS.STATUS.locked': 'In a fixed term',
  'EARN.PENDING_ALLOCATIONS.STATUS.pending': 'Being allocated',
  'EARN.PENDING_ALLOCATIONS.STATUS.unbonding': 'Unbonding',
  'EARN.SELECT_STRATEGY.DEALLOCATION_PERIOD': 'Time to withdraw: {{timePeriod}}',
  'EARN.WITHDRAWAL.FROM': 'You can withdraw from {{date}}',
  'EARN.WITHDRAWAL.FROM_WITH_WAIT': 'You can withdraw from {{date}}, which takes {{timePeriod}}',
  'EARN.WITHDRAWAL.NOW': 'You can withdraw now',
  'EARN.WITHDRAWAL.TERM': 'Fixed term: {{timePeriod}}',
  'EARN.WITHDRAWAL.TERM_UNKNOWN': 'Locked until its term ends',
});
