/*
 * Holds the English wording of the PayPal screens and hands out the useTranslation hook with which
 * they look it up by key. Double braces mark values that the caller passes in, such as days for
 * the hold notice and name for the removal text.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Several keys are put together at run time, so a text search for the full key misses their use.
 * The connect screen appends left, failed, unavailable or limit to "OneFunding.PayPal.Connect.",
 * and the confirmation screen picks Accounts.From or Accounts.Choose in the same way.
 */
export const { useTranslation } = defineTexts({
  'OneFunding.PayPal.Connect.Title': 'Connect your PayPal account',
  'OneFunding.PayPal.Connect.Text':
    'You approve it once with PayPal. After that, your deposits take one tap.',
  'OneFunding.PayPal.Connect.Button': 'Connect PayPal',
  'OneFunding.PayPal.Connect.left': 'You closed PayPal before finishing. No account was connected.',
  'OneFunding.PayPal.Connect.failed':
    'PayPal didn’t connect your account. Try again, or choose another method.',
  'OneFunding.PayPal.Connect.unavailable':
    'PayPal isn’t available in this version of the app. Choose another method.',
  'OneFunding.PayPal.Connect.limit': 'You can’t connect another PayPal account right now.',
  'OneFunding.PayPal.Hold':
    'You can trade with this deposit at once, and withdraw its value after {{days}} days.',
  'OneFunding.PayPal.NotReached': 'We couldn’t reach PayPal. Nothing has been paid: try again.',
  'OneFunding.PayPal.Accounts.Title': 'PayPal accounts',
  'OneFunding.PayPal.Accounts.Empty': 'No PayPal account is connected.',
  'OneFunding.PayPal.Accounts.Choose': 'Choose a PayPal account',
  'OneFunding.PayPal.Accounts.From': 'From PayPal',
  'OneFunding.PayPal.Accounts.Add': 'Connect an account',
  'OneFunding.PayPal.Remove.Button': 'Remove',
  'OneFunding.PayPal.Remove.Title': 'Remove this PayPal account?',
  'OneFunding.PayPal.Remove.Text':
    'To deposit from {{name}} again, you’ll have to connect it anew.',
  'OneFunding.PayPal.Remove.Done': 'PayPal account removed',
  'OneFunding.PayPal.Remove.Failed': 'We couldn’t remove the account. Try again.',
});
