/*
 * Defines the English texts of stock lending and gives out `t`, `Trans` and `useTranslation` bound
 * to them. Components such as the payout rows take the hook, while code that runs outside
 * rendering, such as the failure handling in `useSetStockLending`, calls `t` directly. A key is
 * the link between a text and its callers, so the two must be renamed together.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces must match what the caller passes: the pending payout row gives `time` to
 * `SUBTITLE.TODAY` and `count` to `SUBTITLE.DAYS`. That row asks for `DAYS` without an ending, and
 * the count picks the form: 1 gives "In 1 day", 3 gives "In 3 days". It uses `TODAY` for anything
 * below 1, so no form for zero is needed. The `<Link>` pair in `INTRO.TERMS` marks a part of the
 * sentence and has to survive a change of wording.
 */
export const { t, Trans, useTranslation } = defineTexts({
  'STOCK_LENDING.ENTRY.BODY': 'Lend your whole shares, and get a monthly reward',
  'STOCK_LENDING.ENTRY.BODY_enabled': 'Your whole shares may be lent out',
  'STOCK_LENDING.ENTRY.BODY_paused': 'Lending is switched off',
  'STOCK_LENDING.ENTRY.TITLE': 'Stock lending',
  'STOCK_LENDING.FAILED': 'We couldn’t change this. Please try again.',
  'STOCK_LENDING.INTRO.BODY':
    'Others pay to borrow your whole shares. You keep them, and get a part of what is paid.',
  'STOCK_LENDING.INTRO.CONFIRM': 'Agree and start lending',
  'STOCK_LENDING.INTRO.POINT_REWARD_BODY':
    'It depends on how much a stock is wanted, and is paid in dollars.',
  'STOCK_LENDING.INTRO.POINT_REWARD_TITLE': 'A reward each month',
  'STOCK_LENDING.INTRO.POINT_RISK_BODY':
    'Shares on loan may not be protected by SIPC; cash of the same worth secures them. You can’t vote with them.',
  'STOCK_LENDING.INTRO.POINT_RISK_TITLE': 'What you give up',
  'STOCK_LENDING.INTRO.POINT_SELL_BODY': 'Lending never stands in the way of a sale.',
  'STOCK_LENDING.INTRO.POINT_SELL_TITLE': 'Sell whenever you like',
  'STOCK_LENDING.INTRO.TERMS':
    'By going on you accept the <Link>terms of fully paid securities lending</Link>.',
  'STOCK_LENDING.INTRO.TITLE': 'Earn on the stocks you hold',
  'STOCK_LENDING.ON_LOAN_EMPTY.BODY': 'Only whole shares can be lent. We’re looking for borrowers.',
  'STOCK_LENDING.ON_LOAN_EMPTY.TITLE': 'None of your stocks is on loan',
  'STOCK_LENDING.OVERVIEW.LENDING_PAUSED': 'Lending is switched off',
  'STOCK_LENDING.OVERVIEW.LENDING_PAUSED_BODY':
    'Your shares stay with you, and earn nothing. What they have earned so far is still paid.',
  'STOCK_LENDING.OVERVIEW.NEXT_PAYOUT': 'Next payout',
  'STOCK_LENDING.OVERVIEW.ON_LOAN': 'On loan',
  'STOCK_LENDING.OVERVIEW.PAYOUTS': 'Payouts',
  'STOCK_LENDING.OVERVIEW.RE_ENROLL_IN_STOCKS_LENDING': 'Lend my stocks again',
  'STOCK_LENDING.OVERVIEW.SINCE_YESTERDAY': 'since the last trading day',
  'STOCK_LENDING.OVERVIEW.STOP': 'Stop lending',
  'STOCK_LENDING.OVERVIEW.TITLE': 'Stock lending',
  'STOCK_LENDING.OVERVIEW.TOTAL': 'Earned so far',
  'STOCK_LENDING.PAYOUTS_LIST.EMPTY': 'Your payouts will show here.',
  'STOCK_LENDING.PAYOUTS_LIST.PENDING': 'Pending',
  'STOCK_LENDING.PAYOUTS_LIST.SUBTITLE.DAYS_one': 'In {{count}} day',
  'STOCK_LENDING.PAYOUTS_LIST.SUBTITLE.DAYS_other': 'In {{count}} days',
  'STOCK_LENDING.PAYOUTS_LIST.SUBTITLE.TODAY': 'Today, {{time}}',
  'STOCK_LENDING.PAYOUTS_LIST.TITLE': 'Payouts',
  'STOCK_LENDING.STOP.BODY':
    'Your shares come back to you, and earn nothing more. You can switch lending on again at any time.',
  'STOCK_LENDING.STOP.CONFIRM': 'Stop lending',
  'STOCK_LENDING.STOP.TITLE': 'Stop lending your stocks?',
  'TRANSACTIONS.TITLE_V2_WITH_ASSET.FPSL_REWARD': 'Stock lending reward',
});
