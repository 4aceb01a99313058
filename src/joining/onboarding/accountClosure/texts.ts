/*
 * Holds the texts of the closure flow in one table and exports the functions that read it. Callers
 * mostly build a key from a screen's prefix and a value they have at hand, such as a reason, a
 * failure or an outcome. A search for a full key may therefore find no use of it although the text
 * is shown. Before a key is renamed or removed, look for its prefix and for the values that can
 * follow it. ClosureFrame does the same with TITLE and BODY, and asks `hasText` first, so a step
 * may go without either.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The last part of a key follows what the code puts there: lower-case reason names match REASONS,
 * REFUSED and UNKNOWN match the failures, and CLOSED and SIGNED_OUT each need a _BODY for the
 * toast. Where a text counts something, _one and _other are its plural forms: a count of 1 reads
 * "1 loan is open", and 12 reads "12 loans are open". The placeholders in double braces must keep
 * their names in each form. UNKNOWN occurs under two prefixes with two meanings: a blocker that
 * support has to settle, and a closure request without a clear answer.
 */
export const closureTexts = defineTexts({
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.TITLE': 'Close your account',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BODY': 'Here is what to know before you go.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.NEXT': 'Continue',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BALANCES': 'Withdraw your money and cancel your orders first.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.DOCUMENTS':
    'Download the statements that you need for your taxes while you can sign in.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.RECORDS':
    'We keep the records that the law requires us to keep.',

  'ONBOARDING.ACCOUNT_CLOSURE_REASON.TITLE': 'Why are you leaving?',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.BODY': 'Choose all that apply.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.NEXT': 'Continue',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.another_account': 'I have another account',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.fees': 'The fees are too high',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.hard_to_use': 'The app is hard to use',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.missing_features': 'It lacks assets or features that I need',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.not_investing': 'I’ve stopped investing',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.other': 'Something else',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.security': 'I’m worried about security or privacy',

  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.TITLE': 'Before you close it',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.NEXT': 'Continue',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.FIRST_VISIT':
    'These stand in the way. Settle them at your own pace, and come back when you’re done.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.LATER_VISIT': 'Here is what is still left to settle.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR': 'Nothing stands in the way',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR_BODY':
    'You have nothing left to withdraw, and nothing is under way.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN': 'Something needs our help',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN.HINT': 'Contact support to settle it',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_one': 'You hold {{count}} asset',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_other': 'You hold {{count}} assets',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.HINT':
    'Withdraw everything, or sell it and withdraw the money',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.SELL': 'Sell',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.WITHDRAW': 'Withdraw',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_one': '{{count}} asset is earning rewards',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_other': '{{count}} assets are earning rewards',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn.HINT': 'Unstake before you withdraw',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_one': '{{count}} loan is open',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_other': '{{count}} loans are open',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan.HINT': 'Repay what you owe',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership': 'Your membership goes on',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership.HINT':
    'The store bills you for it until you cancel it, even once your account is closed',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_one': '{{count}} order is scheduled',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_other': '{{count}} orders are scheduled',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders.HINT': 'Cancel all your orders',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_one': '{{count}} transaction is under way',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_other': '{{count}} transactions are under way',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending.HINT': 'Wait until all is settled',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_one': '{{count}} futures position is open',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_other': '{{count}} futures positions are open',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures.HINT': 'Close all your positions',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_one': 'You hold {{count}} on-chain token',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_other': 'You hold {{count}} on-chain tokens',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain.HINT':
    'Sell them first: their wallet closes with your account',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_one':
    'You hold {{count}} asset in your Bixo account',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_other':
    'You hold {{count}} assets in your Bixo account',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay.HINT': 'Transfer everything to this account first',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_one':
    '{{count}} funded account can still bring you money',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_other':
    '{{count}} funded accounts can still bring you money',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props.HINT':
    'Close its positions, and have your profit paid out',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards': 'Rewards of {{amount}} are still to be paid',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards.HINT':
    'You lose them if you close your account before payday',

  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.TITLE': 'Close it for good?',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.BODY': 'This can’t be undone.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.NEXT': 'Close my account',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SKIP': 'Keep my account',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CONFIRM_CHECK':
    'I understand that my account will be closed permanently.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGN_IN':
    'You’re signed out on every device, and can’t sign in again.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DEPOSITS':
    'Anything sent to your deposit addresses afterwards may be lost.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DUST':
    'You give up any remainder that is worth less than 1 US dollar in all.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.REFUSED':
    'We couldn’t close your account. Go back to see what stands in the way.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.UNKNOWN':
    'We got no answer. Try again: an account that was closed gets an e-mail that says so.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT': 'You’re signed out',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT_BODY':
    'If your account was closed, we’ve sent you an e-mail.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED': 'Your account is closed',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED_BODY': 'We’ve sent you a confirmation by e-mail.',
});

/**
 * Components take `t` from `useTranslation`, while the bare `t` is for code that runs outside
 * rendering, such as the toast after a closure. That toast reads its texts when the outcome is
 * known, not when the module loads. `hasText` takes a full key with its prefix, just as `t` does,
 * and lets a caller tell an absent text from one to show. All three are bound to the table above,
 * so a key from another table doesn't belong here.
 */
export const { t, useTranslation, hasText } = closureTexts;
