/*
 * Holds the English texts of the transaction error screen. The screen's hook reads the title and
 * the button texts, while getErrorContent picks heading and message by the kind of failure. Many
 * keys are put together at run time from a funding mode, a kind such as 'Card' or 'Start', or the
 * type of the backend's refusal.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The last parts of the keys are tied to code and can't be renamed here alone. Unknown, Start and
 * Card each need a Title and a Message. Under Zweb.Withdraw the name follows from the refusal, so
 * 'Too many requests' reads TooManyRequests, and a type without a text of its own ends at Generic.
 * A refused deposit has just two messages: Gone if the card, account or address no longer exists,
 * else Generic.
 */
export const errorTexts = defineTexts({
  'OneFunding.FundingTransactionError.Title.deposit': 'Deposit',
  'OneFunding.FundingTransactionError.Title.withdraw': 'Withdraw',
  'OneFunding.FundingTransactionError.TryAgain': 'Try again',
  'OneFunding.FundingTransactionError.ChooseAnother.deposit': 'Choose another way to pay',
  'OneFunding.FundingTransactionError.ChooseAnother.withdraw': 'Choose another destination',
  'OneFunding.FundingTransactionError.ContactSupport': 'Contact support',
  'OneFunding.FundingTransactionError.Reference': 'Reference for support: {{traceId}}',
  'OneFunding.FundingTransactionError.Unknown.Title': 'Something went wrong',
  'OneFunding.FundingTransactionError.Unknown.Message':
    'We couldn’t complete this step. Check your connection and try again.',
  'OneFunding.FundingTransactionError.Start.Title': 'We couldn’t load what this needs',
  'OneFunding.FundingTransactionError.Start.Message':
    'As soon as we can, it goes on by itself. You can also try again.',
  'OneFunding.FundingTransactionError.Card.Title': 'Your card payment didn’t go through',
  'OneFunding.FundingTransactionError.Card.Message': 'Try again, or choose another method.',
  'OneFunding.FundingTransactionError.Refused.deposit': 'We couldn’t start this deposit',
  'OneFunding.FundingTransactionError.Refused.withdraw': 'This withdrawal didn’t go through',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Generic':
    'Try again, or choose another way to pay. Support can help if it keeps happening.',
  'OneFunding.FundingTransactionError.Zweb.Deposit.Gone':
    'This way to pay was removed, or isn’t available any more. Choose another one.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.Generic':
    'Try again, or contact support if it keeps happening.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.InsufficientFunds':
    'Your available balance doesn’t cover this amount and its fee.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.TooManyRequests':
    'You’ve tried too often. Wait a moment, then try again.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownBankAccount':
    'This account is no longer linked. Choose another one.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UnknownWithdrawalAddress':
    'This address is no longer saved. Choose another one.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.VerificationRequired':
    'Verify your identity before you withdraw.',
  'OneFunding.FundingTransactionError.Zweb.Withdraw.UserLocked':
    'Withdrawals are paused on your account. Support can tell you more.',
});
/**
 * Components translate through this hook; getErrorContent is handed loadedTexts instead, because
 * it also has to ask whether a key exists.
 */
export const { useTranslation } = errorTexts;
