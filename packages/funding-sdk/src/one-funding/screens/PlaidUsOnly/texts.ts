/*
 * Defines the wording for linking, listing and removing bank accounts and for confirming a
 * deposit, and gives out the useTranslation hook that looks it up by key. Some keys are never
 * written out where they are used: the connect screen puts new, renewal or full in the middle of
 * the key at run time. Each of those three therefore needs both a Title and a Text here, and
 * renaming one means changing the topic values there as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled in by the caller and have to match what it passes: with days
 * set to 5, the hold text ends in "withdraw it after 5 days".
 */
export const { useTranslation } = defineTexts({
  'OneFunding.PlaidUS.Connect.new.Title': 'Link your bank account',
  'OneFunding.PlaidUS.Connect.new.Text':
    'Sign in to your bank with Plaid. We never see your password, and move money only when you ask us to.',
  'OneFunding.PlaidUS.Connect.renewal.Title': 'Reconnect {{bank}}',
  'OneFunding.PlaidUS.Connect.renewal.Text':
    'Sign in to your bank again to keep using this account.',
  'OneFunding.PlaidUS.Connect.full.Title': 'You can’t link another bank',
  'OneFunding.PlaidUS.Connect.full.Text':
    'Remove one of your linked banks to make room for a new one.',
  'OneFunding.PlaidUS.Connect.Button': 'Continue with Plaid',
  'OneFunding.PlaidUS.Connect.Unavailable':
    'Plaid isn’t available in this version of the app. Choose another method.',
  'OneFunding.PlaidUS.Accounts.Title': 'Linked accounts',
  'OneFunding.PlaidUS.Accounts.Empty': 'No linked accounts',
  'OneFunding.PlaidUS.Accounts.Add': 'Link another bank',
  'OneFunding.PlaidUS.Accounts.Reconnect': 'Reconnect',
  'OneFunding.PlaidUS.Accounts.Remove': 'Remove',
  'OneFunding.PlaidUS.Accounts.NotYours': 'Not in your name',
  'OneFunding.PlaidUS.Accounts.LinkLapsed': 'Link expired',
  'OneFunding.PlaidUS.Accounts.NotInstant': 'No instant withdrawals',
  'OneFunding.PlaidUS.Remove.Title': 'Remove this account?',
  'OneFunding.PlaidUS.Remove.Account': 'This account',
  'OneFunding.PlaidUS.Remove.Text':
    '{{account}} at {{bank}} will no longer pay for deposits or orders, including recurring ones.',
  'OneFunding.PlaidUS.Remove.Failed': 'We couldn’t remove this account. Try again.',
  'OneFunding.PlaidUS.NameMismatch.Title': 'This account isn’t in your name',
  'OneFunding.PlaidUS.NameMismatch.Text':
    'The name on your bank account has to match your name with us.',
  'OneFunding.PlaidUS.NameMismatch.Choose': 'Choose another account',
  'OneFunding.PlaidUS.Hold':
    'I understand that I can trade with this money now, and withdraw it after {{days}} days.',
  'OneFunding.PlaidUS.AutoConvert': 'We convert it to {{asset}} as it arrives.',
  'OneFunding.PlaidUS.Authorization':
    'By confirming, you authorize {{entity}} to debit this amount from your bank account once.',
});
