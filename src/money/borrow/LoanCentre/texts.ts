/*
 * Holds the English texts of the loan centre and makes the two translators that read them.
 * Components here get their words through the hook, while the info sheets use the plain function.
 * Several keys never appear whole in the code that uses them, because they are put together from a
 * prefix and a name, so a search for the full key can miss its use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { marginCallTexts } from '../texts';

/**
 * Before renaming or removing a key, look for its prefix as well. DETAIL ends in OWED or REPAID by
 * the loan's status, TOOLTIP takes its middle from FIGURES, FAQ from the list of questions, and
 * DISCLOSURE ends in the coin. Names in double braces are filled in by the caller and must match
 * what it passes: `date` for LOANS.DUE, `fee` for FAQ.COST.ANSWER. HEALTH.TITLE and HEALTH.BODY
 * serve both the first-use card and the health sheet, so new wording has to suit both. The margin
 * call texts come from the second argument, which is how MarginCallCard finds them here.
 */
export const loanCentreTexts = defineTexts(
  {
    'LOAN_CENTRE.TITLE': 'Borrow',
    'LOAN_CENTRE.HISTORY': 'Loan history',
    'LOAN_CENTRE.ABOUT': 'About borrowing',
    'LOAN_CENTRE.BORROW': 'Borrow',
    'LOAN_CENTRE.BORROW_MORE': 'Borrow more',
    'LOAN_CENTRE.REPAY_LOAN': 'Repay',

    'LOAN_CENTRE.HERO.BORROWED': 'Borrowed',
    'LOAN_CENTRE.HERO.RATE': '{{rate}} a year',
    'LOAN_CENTRE.HEALTH.FAILED': 'We couldn’t load how well your loans are secured.',
    'LOAN_CENTRE.HEALTH.TITLE': 'Loan health',
    'LOAN_CENTRE.HEALTH.STATUS.healthy': 'Healthy',
    'LOAN_CENTRE.HEALTH.STATUS.warning': 'Low',
    'LOAN_CENTRE.HEALTH.STATUS.danger': 'At risk',
    'LOAN_CENTRE.HEALTH.BODY':
      'It shows how well your holdings secure your loans. When it runs low, we ask you to repay a loan or to deposit money. If it goes on falling, we sell some of your holdings to repay for you.',

    'LOAN_CENTRE.HEALTH.GOT_IT': 'Got it',

    'LOAN_CENTRE.TOOLTIP.AVAILABLE_TO_BORROW.TITLE': 'Available to borrow',
    'LOAN_CENTRE.TOOLTIP.AVAILABLE_TO_BORROW.BODY':
      'What you can still borrow today. It moves with the prices of your holdings.',
    'LOAN_CENTRE.TOOLTIP.BORROWING_LIMIT.TITLE': 'Borrowing limit',
    'LOAN_CENTRE.TOOLTIP.BORROWING_LIMIT.BODY':
      'The most that all your loans together may come to, given the holdings that secure them.',
    'LOAN_CENTRE.TOOLTIP.DAILY_INTEREST.TITLE': 'Daily interest',
    'LOAN_CENTRE.TOOLTIP.DAILY_INTEREST.BODY':
      'What your loans cost you in a day. It adds up every four hours, and you pay it when you repay.',

    'LOAN_CENTRE.LOANS.TITLE': 'Your loans',
    'LOAN_CENTRE.LOANS.DUE': 'Due {{date}}',
    'LOAN_CENTRE.LOANS.DUE_TODAY': 'Due today',
    'LOAN_CENTRE.LOANS.NO_DATE': 'Open',

    'LOAN_CENTRE.INTRO.TITLE.boost': 'Boost your portfolio',
    'LOAN_CENTRE.INTRO.TITLE.expand': 'Expand your portfolio',
    'LOAN_CENTRE.INTRO.UP_TO': 'Borrow up to',
    'LOAN_CENTRE.INTRO.BODY': 'Borrow today, and keep every coin you own.',
    'LOAN_CENTRE.INTRO.KEEP': 'Your holdings stay yours, and earn as before',
    'LOAN_CENTRE.INTRO.INSTANT': 'The money arrives at once, without a credit check',
    'LOAN_CENTRE.INTRO.RATE': 'From {{rate}} a year. Repaying early can cost a fee',
    'LOAN_CENTRE.INTRO.TOO_LITTLE':
      'Your holdings don’t secure a loan yet. Deposit money, or coins that do, to start borrowing.',

    'LOAN_CENTRE.DETAIL.TITLE': 'Loan',
    'LOAN_CENTRE.DETAIL.OWED': 'You owe',
    'LOAN_CENTRE.DETAIL.BORROWED': 'Borrowed',
    'LOAN_CENTRE.DETAIL.INTEREST': 'Interest so far',
    'LOAN_CENTRE.DETAIL.EARLY_FEE': 'Early repayment fee',
    'LOAN_CENTRE.DETAIL.RATE': 'Yearly rate',
    'LOAN_CENTRE.DETAIL.STARTED': 'Started',
    'LOAN_CENTRE.DETAIL.DUE': 'Due',
    'LOAN_CENTRE.DETAIL.DUE_BODY':
      'On that day we repay what is left from your balance, and sell holdings if it isn’t enough.',
    'LOAN_CENTRE.DETAIL.REPAID': 'This loan is repaid',

    'LOAN_CENTRE.FAQ.TITLE': 'Good to know',
    'LOAN_CENTRE.FAQ.SECURITY.QUESTION': 'What secures my loan?',
    'LOAN_CENTRE.FAQ.SECURITY.ANSWER':
      'The cash on your account, and most of your coins. A few coins don’t count, and neither do stocks. You can go on trading them all, as long as enough is left to secure your loans.',
    'LOAN_CENTRE.FAQ.COST.QUESTION': 'What does it cost?',
    'LOAN_CENTRE.FAQ.COST.ANSWER':
      'A fee of {{fee}} comes off the payout. Interest adds up every four hours, and is paid when you repay.',
    'LOAN_CENTRE.FAQ.EARLY.QUESTION': 'Can I repay early?',
    'LOAN_CENTRE.FAQ.EARLY.ANSWER':
      'Any time, in full. Ending a loan before its last day can cost a fee. The loan always tells how much.',
    'LOAN_CENTRE.FAQ.FALL.QUESTION': 'What if prices fall?',
    'LOAN_CENTRE.FAQ.FALL.ANSWER':
      'We tell you when your holdings no longer secure your loans well. If they go on falling, we sell some of them to repay for you.',
    'LOAN_CENTRE.FAQ.MORE': 'Read more in the help centre',

    'LOAN_CENTRE.DISCLOSURE.USDG':
      'You borrow USDG, a coin that is worth one US dollar. Borrowing is risky: you can lose the holdings that secure a loan.',
    'LOAN_CENTRE.DISCLOSURE.EURC':
      'You borrow EURC, a coin that is worth one euro. Borrowing is risky: you can lose the holdings that secure a loan. Loans against crypto aren’t covered by a deposit guarantee.',
  },
  marginCallTexts,
);

/**
 * `t` can be called where hooks can't, as in the definitions of the info sheets. Components take
 * `useTranslation`, which follows the rules of hooks.
 */
export const { t, useTranslation } = loanCentreTexts;
