/*
 * Holds the wording of the futures history. The whole object is exported besides useTranslation,
 * because getEntryTitle derives the type of its result from these keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The keys with a position action are put together in getEntryTitle, for instance opened_position
 * and long, so their lower-case parts have to match those values exactly.
 */
export const futuresHistoryTexts = defineTexts({
  'FUTURES.HISTORY.TITLE': 'Futures history',
  'FUTURES.HISTORY.opened_position.long': 'Opened long {{asset}}',
  'FUTURES.HISTORY.opened_position.short': 'Opened short {{asset}}',
  'FUTURES.HISTORY.closed_position.long': 'Closed long {{asset}}',
  'FUTURES.HISTORY.closed_position.short': 'Closed short {{asset}}',
  'FUTURES.HISTORY.liquidated_position.long': 'Liquidated long {{asset}}',
  'FUTURES.HISTORY.liquidated_position.short': 'Liquidated short {{asset}}',
  'FUTURES.HISTORY.FUNDING': 'Funding for {{asset}}',
  'FUTURES.HISTORY.FROM_BALANCE': 'From your balance',
  'FUTURES.HISTORY.TO_BALANCE': 'To your balance',
  'FUTURES.HISTORY.OTHER': 'Futures account',
  'FUTURES.HISTORY.ONLY_FEE': 'Fee',
  'FUTURES.HISTORY.FEE': 'Fee {{fee}}',
  'FUTURES.HISTORY.FAILED': 'We couldn’t load your futures history.',
});

export const { useTranslation } = futuresHistoryTexts;
