/*
 * Holds the English texts of the withdrawal confirmation and of the status screen that follows it.
 * Amounts come in through {{amount}} already formatted with their asset, so no text adds a
 * currency of its own. A text may promise only what the code behind it does: those for a changed
 * fee and an expired rate ask for another confirm, and useSubmitWithdrawal has the fees or the
 * rate renewed for them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Many of these keys are put together at run time, so a search for the whole key finds no use of
 * it. The end of a Problem key is a WithdrawalProblem, the middle of a WithdrawalStatus key is a
 * stage such as onHold, and the lower-case memo and tag are picked by Destination. A new problem
 * needs its text here, and a new stage needs both a Title and a Description.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.Withdrawal.To': 'To',
  'OneFunding.Withdrawal.ToNamed': 'To {{name}}',
  'OneFunding.Withdrawal.memo': 'Memo',
  'OneFunding.Withdrawal.tag': 'Destination tag',
  'OneFunding.Withdrawal.Irreversible': 'A crypto withdrawal can’t be undone once it is sent.',
  'OneFunding.Withdrawal.NotLoaded': 'We couldn’t load the recipient. Nothing has been sent.',
  'OneFunding.Withdrawal.AboveMaximum.Text':
    'The most that you can withdraw now is {{amount}}, since a price has moved.',
  'OneFunding.Withdrawal.AboveMaximum.Button': 'Withdraw {{amount}}',
  'OneFunding.Withdrawal.Problem.feeChanged':
    'The fee has changed, so nothing was sent. Check the new total and confirm again.',
  'OneFunding.Withdrawal.Problem.outOfBounds':
    'With its fee, this amount is outside what you can withdraw now. Go back to change it.',
  'OneFunding.Withdrawal.Problem.addressNotApproved':
    'This address hasn’t been approved yet. Open the link in the e-mail we sent you.',
  'OneFunding.Withdrawal.Problem.addressNotVerified':
    'For this amount, the address has to be verified first. Go back to do that.',
  'OneFunding.Withdrawal.Problem.quoteExpired':
    'The quote has expired, so nothing was sent. Go back to see the new amounts.',
  'OneFunding.Withdrawal.Problem.requestExpired':
    'This Lightning request has expired. Ask the recipient for a new one.',
  'OneFunding.Withdrawal.Problem.requestPaid': 'This Lightning request has been paid already.',
  'OneFunding.Withdrawal.Problem.rateExpired':
    'The exchange rate has expired, so nothing was sent. Check the new total and confirm again.',
  'OneFunding.Withdrawal.Problem.accountRestricted':
    'Your account is restricted, so nothing was sent. Talk to support before you try again.',
  'OneFunding.Withdrawal.Problem.notPermitted':
    'Your organization doesn’t allow you to start withdrawals.',
  'OneFunding.WithdrawalStatus.underWay.Title': 'Your withdrawal is on its way',
  'OneFunding.WithdrawalStatus.underWay.Description':
    'We’re sending {{amount}}. You can follow it in your history.',
  'OneFunding.WithdrawalStatus.onHold.Title': 'Your withdrawal is on hold',
  'OneFunding.WithdrawalStatus.onHold.Description':
    'We’ll send {{amount}} as soon as it has been approved.',
  'OneFunding.WithdrawalStatus.sent.Title': 'Withdrawal sent',
  'OneFunding.WithdrawalStatus.sent.Description': 'We’ve sent {{amount}}.',
  'OneFunding.WithdrawalStatus.failed.Title': 'Your withdrawal didn’t go through',
  'OneFunding.WithdrawalStatus.failed.Description':
    'We couldn’t send {{amount}}. It’s back in your balance, with the fee.',
  'OneFunding.WithdrawalStatus.Done': 'Done',
  'OneFunding.WithdrawalStatus.ViewReceipt': 'View receipt',
});
